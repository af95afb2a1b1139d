export type FileKind = 'pdf' | 'image';

/** The page that draws files of a kind. The one for documents is large: nothing loads it before somebody opens one. */
export async function loadPage(kind: FileKind) {
  const { html } = await (kind === 'pdf' ? import('./pdfPage.json') : import('./imagePage.json'));
  return html;
}
