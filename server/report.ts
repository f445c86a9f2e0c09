const minute = 60_000

/** Troubles that were reported, each with how often it has come again since its last line. */
const lasting = new Map<string, number>()

/**
 * Tells the operator what went wrong: at once with its details, and while it lasts once a minute
 * how often it came again.
 */
export function report(trouble: string, details: string): void {
  const times = lasting.get(trouble)
  lasting.set(trouble, (times ?? -1) + 1)
  if (times !== undefined) return
  print(`${trouble}: ${details}`)
  const timer = setInterval(() => {
    const again = lasting.get(trouble)
    if (again) {
      print(`${trouble}: ${again} more times within a minute`)
      lasting.set(trouble, 0)
    } else {
      lasting.delete(trouble)
      clearInterval(timer)
    }
  }, minute)
  timer.unref()
}

const print = (line: string) => console.error(`${new Date().toISOString()} ${line}`)
