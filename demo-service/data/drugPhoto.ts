/*
 * Draws a picture of a drug as SVG and renders it to a PNG, so that no image files are needed. The
 * look selects the outline, the described colour tints it, and a scored tablet shows its line on
 * the front. Tablets and caplets appear twice at different angles, patches and bottles once in the
 * middle.
 */
import { Resvg } from '@resvg/resvg-js';
import type { Drug } from './drugs';

/**
 * Keyed by the exact colour text of the dictionary; a colour missing here, or a drug without a
 * description, is drawn white.
 */
const COLOURS: Record<string, string> = { 白色: '#FCFBF7', 淡黃色: '#F7E6A0', 粉紅色: '#F2B8C2' };

/**
 * Each shape is centred near the origin, so that it can be turned in place before it is moved.
 */
const shapes: Record<Drug['look'], string> = {
  tablet:
    '<circle r="92" fill="url(#face)"/><circle r="78" fill="none" stroke="#000" stroke-opacity=".06" stroke-width="4"/>',
  caplet: '<rect x="-128" y="-58" width="256" height="116" rx="58" fill="url(#face)"/>',
  patch:
    '<rect x="-140" y="-98" width="280" height="196" rx="16" fill="url(#face)"/><path d="M-40-98V98" stroke="#000" stroke-opacity=".12" stroke-width="3"/>',
  bottle: `<rect x="-44" y="-150" width="88" height="52" rx="10" fill="#3B6D99"/>
    <rect x="-76" y="-92" width="152" height="236" rx="26" fill="#C98A4B"/>
    <rect x="-76" y="-30" width="152" height="112" fill="#FFF"/>
    <path d="M-52 0H40M-52 26H10M-52 52H28" stroke="#8FB3CE" stroke-width="10" stroke-linecap="round"/>`,
};

/** A drawn photo of a drug: its front, or its back without the line. */
export function drawDrug({ look, outward }: Drug, isFront: boolean): Buffer {
  const line =
    outward?.carve && isFront ? '<path d="M0-76V76" stroke="#000" stroke-opacity=".18" stroke-width="6"/>' : '';
  // The shadow belongs to the outer group, which isn't rotated, so it falls in the same direction
  // however the drug is turned.
  const copy = (x: number, turn: number) =>
    `<g filter="url(#shadow)"><g transform="translate(${x} 270) rotate(${turn})">${shapes[look]}${line}</g></g>`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 720 540">
    <defs>
      <radialGradient id="face" cx=".38" cy=".32" r=".8">
        <stop offset="0" stop-color="#FFF"/><stop offset=".5" stop-color="${COLOURS[outward?.color ?? ''] ?? '#FFF'}"/>
        <stop offset="1" stop-color="#D9D4C8"/>
      </radialGradient>
      <linearGradient id="table" x2="0" y2="1"><stop stop-color="#8FA9BC"/><stop offset="1" stop-color="#B9CAD6"/></linearGradient>
      <filter id="shadow"><feDropShadow dx="6" dy="12" stdDeviation="9" flood-opacity=".28"/></filter>
    </defs>
    <rect width="720" height="540" fill="url(#table)"/>
    ${look === 'patch' || look === 'bottle' ? copy(360, 0) : copy(205, isFront ? 0 : 24) + copy(515, isFront ? 18 : -12)}
  </svg>`;
  // The 720 by 540 drawing becomes 1200 by 900 pixels. It contains no text, so loading the system
  // fonts would be wasted time.
  return new Resvg(svg, { fitTo: { mode: 'width', value: 1200 }, font: { loadSystemFonts: false } }).render().asPng();
}
