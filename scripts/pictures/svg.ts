/** A drawing in layout units; `render.ts` makes the files of one, two and three times that size. */
export interface Picture {
  width: number;
  height: number;
  body: string;
}

export const picture = (width: number, height: number, ...body: string[]): Picture => ({
  width,
  height,
  body: body.join(''),
});

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

export const circle = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;

export const area = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

/** A line with round ends and corners. */
export const stroke = (d: string, colour: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/** A gradient to fill with `url(#id)`, from one corner or edge of the shape to another. */
export const gradient = (id: string, [x1, y1, x2, y2]: [number, number, number, number], ...colours: string[]) =>
  `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">` +
  colours.map((colour, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="${colour}"/>`).join('') +
  '</linearGradient>';

/** Short numbers keep the files small. */
export const round = (value: number) => Math.round(value * 100) / 100;

export const group = (transform: string, ...body: string[]) => `<g transform="${transform}">${body.join('')}</g>`;

/** What of the drawing lies inside the shape. The id has to be unique in its picture. */
export const clip = (id: string, shape: string, ...body: string[]) =>
  `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${body.join('')}</g>`;
