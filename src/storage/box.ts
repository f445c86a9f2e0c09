import { type IDBPDatabase, type IDBPObjectStore, openDB } from 'idb'

/**
 * Boxes keep values on the device, in the order of their keys. All of them are object stores of one
 * database. A box doesn't hold its values: it hands them to `show` when it is opened and after
 * every change, made here or in another tab. Whoever makes one shows it himself, at once.
 */
const boxNames = ['Theme', 'userDataLocal', 'pokemon', 'favorite'] as const
export type BoxName = (typeof boxNames)[number]
export type Values = ReadonlyMap<IDBValidKey, unknown>

export interface Change {
  /** A value without a key gets the next free number and so comes last. */
  put?: { key?: string; value: unknown }[]
  remove?: IDBValidKey[]
}

export interface Box {
  /** Settles when the values are there, or can't be had for now. */
  opened: Promise<void>
  /**
   * Plans a change over what is stored, writes it whole or not at all, then shows what is stored.
   * Tells whether the device keeps the change. One that the database is late for is made later.
   */
  change(plan: (stored: Values) => Change): Promise<boolean>
}

let connection: Promise<IDBPDatabase> | undefined
const forgetConnection = () => {
  connection = undefined
}

/**
 * Browsers may drop a connection while the app is in the background: the next use opens it anew.
 * It takes the version that is there, which may be one that a newer app has left behind.
 */
function database(): Promise<IDBPDatabase> {
  connection ??= openDB('verdigrove', undefined, {
    upgrade(created) {
      for (const name of boxNames) created.createObjectStore(name, { autoIncrement: true })
    },
    blocking(_current, _next, event) {
      ;(event.target as IDBDatabase).close()
      forgetConnection()
    },
    terminated: forgetConnection,
  })
  connection.catch(forgetConnection)
  return connection
}

async function valuesIn(
  store: IDBPObjectStore<unknown, [BoxName], BoxName, IDBTransactionMode>,
): Promise<Values> {
  const [keys, values] = await Promise.all([store.getAllKeys(), store.getAll()])
  return new Map(keys.map((key, index) => [key, values[index]]))
}

/**
 * A busy device takes its time. And in Safari's engine a page that is left while it creates the
 * database can lock it until the tab is closed: then nothing answers, not even with an error.
 */
const longestWait = 5000
const inTime = <T>(answer: Promise<T>) =>
  Promise.race([
    answer,
    new Promise<never>((_, reject) =>
      setTimeout(reject, longestWait, new Error('The database gives no answer')),
    ),
  ])

export function openBox(name: BoxName, show: (stored: Values) => void): Box {
  const report = (error: unknown) => console.error(`Box "${name}":`, error)
  let otherTabs: BroadcastChannel

  /** Changes on their way to the device. Until the last one is there, what shows is newer. */
  let underWay = 0
  const showStored = (stored: Values) => {
    if (!underWay) show(stored)
  }
  const load = async () => showStored(await valuesIn((await database()).transaction(name).store))

  async function open() {
    otherTabs = new BroadcastChannel(`verdigrove-${name}`)
    await load()
    otherTabs.onmessage = () => load().catch(report)
  }

  async function write(plan: (stored: Values) => Change): Promise<boolean> {
    let isKept = false
    try {
      const { store, done } = (await database()).transaction(name, 'readwrite')
      const { put = [], remove = [] } = plan(await valuesIn(store))
      // What can't be stored throws at once, so it has to come before anything is deleted.
      await Promise.all([
        ...put.map(({ key, value }) => store.put(value, key)),
        ...remove.map((key) => store.delete(key)),
        done,
      ])
      isKept = true
      otherTabs.postMessage('changed')
    } catch (error) {
      report(error)
    }
    underWay -= 1
    if (!underWay) await load().catch(report)
    return isKept
  }

  const opening = open()
  return {
    opened: inTime(opening).catch((error) => {
      report(error)
      showStored(new Map())
    }),
    change(plan) {
      underWay += 1
      return inTime(opening.then(() => write(plan))).catch(() => false)
    },
  }
}
