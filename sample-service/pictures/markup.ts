const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
}

/** Makes any text safe inside HTML and SVG, in attributes too. */
export const escapeText = (text: string) => text.replace(/[&<>"']/g, (sign) => entities[sign] ?? '')

/** A square drawing on a ground of 100 by 100. */
export const drawing = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 100 100">${content}</svg>`

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`

export const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`

/** Short bold letters, centred on a point. */
export const letters = (text: string, x: number, y: number, size: number, fill: string) =>
  `<text x="${x}" y="${y + size * 0.36}" font-size="${size}" fill="${fill}" text-anchor="middle" font-family="Arial,Helvetica,sans-serif" font-weight="800">${escapeText(text)}</text>`
