import 'pdfjs-dist/legacy/build/pdf.worker.mjs';
import { getDocument, type PDFPageProxy, VerbosityLevel } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { isFramed, startPage, zoomInFrame } from './page';

/** What documents expect of their reader: tables of Chinese characters, fonts of signs, decoders. Base64 by file name. */
declare const READER_FILES: Record<string, string>;

class ReaderFiles {
  async fetch({ filename }: { filename: string }) {
    const base64 = READER_FILES[filename];
    if (!base64) throw new Error(`The page has no ${filename}`);
    return Uint8Array.from(atob(base64), (char) => char.charCodeAt(0));
  }
}

/** Beyond it phones refuse to draw. */
const MAX_PIXELS = 2 ** 24;

async function draw(page: PDFPageProxy, sheet: HTMLElement) {
  const { width, height } = page.getViewport({ scale: 1 });
  // Twice the size, so that zooming in by the browser's own means stays sharp.
  const wanted = (sheet.clientWidth / width) * Math.max(2, devicePixelRatio);
  const viewport = page.getViewport({ scale: Math.min(wanted, Math.sqrt(MAX_PIXELS / (width * height))) });
  const canvas = document.createElement('canvas');
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  await page.render({ canvas, viewport }).promise;
  // Screen readers say what stands inside.
  const { items } = await page.getTextContent();
  canvas.textContent = items.map((item) => ('str' in item ? item.str + (item.hasEOL ? '\n' : '') : '')).join('');
  sheet.replaceChildren(canvas);
}

startPage(async (data) => {
  const pdf = await getDocument({
    data,
    BinaryDataFactory: ReaderFiles,
    useWorkerFetch: false,
    isEvalSupported: false,
    verbosity: VerbosityLevel.ERRORS,
  }).promise;
  const pages = new Map<Element, PDFPageProxy>();
  // Only pages near the visible part are kept as pictures.
  const watcher = new IntersectionObserver(
    (changes) => {
      for (const { target, isIntersecting } of changes) {
        const page = pages.get(target);
        if (!isIntersecting) target.replaceChildren();
        else if (page) draw(page, target as HTMLElement).catch(console.warn);
      }
    },
    { rootMargin: '100%' },
  );

  for (let number = 1; number <= pdf.numPages; number += 1) {
    const page = await pdf.getPage(number);
    const { width, height } = page.getViewport({ scale: 1 });
    const sheet = document.createElement('section');
    sheet.style.aspectRatio = `${width} / ${height}`;
    document.body.append(sheet);
    if (number === 1) await draw(page, sheet);
    pages.set(sheet, page);
  }
  const watchAll = () => {
    watcher.disconnect();
    for (const sheet of pages.keys()) watcher.observe(sheet);
  };
  if (!isFramed) return watchAll();
  zoomInFrame({ start: 1, min: 1, max: 4 }, (scale) => {
    document.body.style.width = `${scale * 100}%`;
    watchAll();
  });
});
