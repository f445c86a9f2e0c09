/** Each fits a team, a player and a competition alike; "@" stands for the name. */
const stories = [
  [
    '@: five things we learned this week',
    'Form, fitness and a few surprises. Our reporters look back on seven busy days and ahead to the next round.',
  ],
  [
    'What the numbers say about @',
    'Shots, duels and kilometres: the figures behind the last ten matches tell a different story from the table.',
  ],
  [
    '@ back in the spotlight',
    'A packed stadium, a late winner and a debate that goes on long after the final whistle.',
  ],
  [
    'The big question around @',
    'Everybody has an opinion. We asked three former professionals for theirs, and they did not agree.',
  ],
  [
    '@ in pictures: the best moments of the month',
    'Joy, rain and one very determined dog on the pitch. Our photographers choose their favourites.',
  ],
  [
    'Fans have their say on @',
    'More than four thousand readers answered our questions. The clearest result is also the least expected one.',
  ],
  [
    'How @ prepares for the decisive weeks',
    'Short nights, long journeys and little time to train. A look behind the scenes of a crowded calendar.',
  ],
  [
    'Preview: what to expect from @ this weekend',
    'Probable line-ups, the latest on injuries and the duel that could decide everything.',
  ],
  [
    '@: the quiet work behind the success',
    'Nobody cheers for them, but without them nothing works: a visit to the analysts, cooks and groundskeepers.',
  ],
  [
    'Three lessons from the latest match of @',
    'A change of system at the break turned the game around. Why it may well stay that way.',
  ],
  [
    'Young talents to watch around @',
    'They are not yet twenty and already close to the first team. Six names to remember.',
  ],
  [
    'Then and now: @ ten years ago',
    'Other shirts, other heroes, the same hope. A walk through the archive.',
  ],
] as const

/**
 * What a news card and its article page share. The texts are plain, so whoever writes them into
 * HTML has to pass them through escapeText first.
 */
interface Story {
  /**
   * Contains the subject as the address gave it, whatever signs that holds.
   */
  title: string
  /**
   * Comes from the list unchanged and does not name the subject.
   */
  snippet: string
  /** Where the drawn picture stands, without its size. */
  picture: string
}

/** Any whole number names a story, the same one for ever. */
export function storyAbout(subject: string, number: number): Story {
  // The remainder wraps round the twelve stories: 14 gives entry 2, the one about the spotlight.
  // Numbers 2 and 14 thus share their text, but the picture keeps the full number and differs in
  // its id. A negative number or NaN finds no entry and gets the first story. Below, the name goes
  // in through a function, because a plain string with "$&" in it would be read as a replacement
  // pattern; replace changes one "@" only, so a title may hold no more than one.
  const [title, snippet] = stories[number % stories.length] ?? stories[0]
  return {
    title: title.replace('@', () => subject),
    snippet,
    picture: `/th?id=${encodeURIComponent(`${subject}-${number}`)}`,
  }
}
