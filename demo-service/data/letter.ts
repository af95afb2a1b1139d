const page =
  (margin: number) =>
  (...paragraphs: string[]) =>
    `<style>body{margin:${margin}px;font-size:17px;line-height:26px;color:#000}p{margin:0 0 16px}a{color:#3B6D99}</style>${paragraphs
      .map((text) => `<p>${text}</p>`)
      .join('')}`;

/** HTML as the editors of the service write it. Where the app shows a push message it has a margin already. */
export const letter = page(6);
export const story = page(16);
