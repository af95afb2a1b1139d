import type { Drawn } from './phones';

/** Nobody has the phone's fonts here: a Chinese character is as wide as it is high, others are about half of that. */
const widthOf = (text: string, fontSize: number) =>
  [...text].reduce((width, character) => width + (character > '\u2e80' ? 1 : 0.54) * fontSize, 0);

/** What stays together: a word, or a Chinese character. */
const PIECES = /\n|[^\S\n]|[\u2e80-\uffff]|[^\s\u2e80-\uffff]+/gu;

const lettersOf = (node: Drawn | string): string =>
  typeof node === 'string' ? node : node.children.map(lettersOf).join('');

/** The size of a text in that much room. */
export function textSize(text: Drawn, room: number) {
  const { fontSize = 14, lineHeight = Number(fontSize) * 1.2 } = text.style;
  const widths = [0];
  for (const piece of lettersOf(text).match(PIECES) ?? []) {
    const width = piece === '\n' ? 0 : widthOf(piece, Number(fontSize));
    const line = widths.at(-1) ?? 0;
    if (piece === '\n' || (line > 0 && line + width > room)) widths.push(width);
    else widths[widths.length - 1] = line + width;
  }
  const shown = widths.slice(0, text.isField && !text.isMultiline ? 1 : text.lines || undefined);
  return { width: Math.min(room, Math.max(...shown)), height: shown.length * Number(lineHeight) };
}
