/**
 * Writes palette.css, the colour scheme that follows from the seed colour.
 * Run it with `npm run theme` after a change to the seed.
 */
import { writeFileSync } from 'node:fs'
import {
  argbFromHex,
  Hct,
  hexFromArgb,
  MaterialDynamicColors,
  SchemeTonalSpot,
} from '@material/material-color-utilities'

const seed = '#027740'
const colours = new MaterialDynamicColors()
const roles = {
  accent: colours.primary(),
  'on-accent': colours.onPrimary(),
  'accent-soft': colours.primaryContainer(),
  'on-accent-soft': colours.onPrimaryContainer(),
  text: colours.onSurface(),
  'text-soft': colours.onSurfaceVariant(),
}

function palette(dark: boolean): string {
  const scheme = new SchemeTonalSpot(Hct.fromInt(argbFromHex(seed)), dark, 0)
  return Object.entries(roles)
    .map(([name, role]) => `  --${name}: ${hexFromArgb(role.getArgb(scheme))};`)
    .join('\n')
}

writeFileSync(
  new URL('palette.css', import.meta.url),
  `/* Generated from the seed colour by generate.ts. */
:root {
${palette(false)}
}

:root[data-theme="dark"] {
${palette(true)}
}
`,
)
