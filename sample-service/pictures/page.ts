import { escapeText } from './markup'

/** A plain page that reads well on a phone, in light and dark, on its own and in a frame. */
export const page = (title: string, content: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeText(title)}</title>
<style>
:root { color-scheme: light dark }
body { max-width: 40rem; margin: 0 auto; padding: 1rem; font: 1.0625rem/1.55 system-ui, sans-serif }
h1 { font-size: 1.5rem; line-height: 1.25 }
img { display: block; width: 100%; height: auto; border-radius: .75rem }
</style>
</head>
<body>
${content}
</body>
</html>
`
