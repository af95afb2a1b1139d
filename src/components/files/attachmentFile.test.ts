/*
 * Checks that `fileKind` goes by the end of the name, ignores case and otherwise gives null.
 */
import { fileKind } from './attachmentFile';

test.each([
  ['report.pdf', 'pdf'],
  ['REPORT.PDF', 'pdf'],
  ['reportpdf', 'pdf'],
  ['photo.JPG', 'image'],
  ['chart.png', 'image'],
  ['photo.jpeg', null],
  ['report.pdf.zip', null],
  ['', null],
  [null, null],
])('%p is shown as %p', (label, kind) => {
  expect(fileKind(label)).toBe(kind);
});
