/** The name of the block of a page that speaks the app's language. */
export function pageLanguage(locale: string): string {
  const name = locale.toLowerCase();
  if (name.includes('hans') || name.includes('cn')) return 'zh_CN';
  return name.includes('en') ? 'en_US' : 'zh_TW';
}

interface Look {
  /** White text for a page on the gradient. */
  isWhite?: boolean;
}

/** Shows the block of one language of a page that holds all three. */
export const showLanguageBlock = (locale: string, { isWhite = false }: Look = {}) => `
  const style = document.createElement('style');
  style.textContent = ${JSON.stringify(
    isWhite ? 'h1,h2,li,p{color:#fff!important} .warning{background:transparent!important}' : '',
  )};
  document.head.appendChild(style);
  const container = document.getElementById('policyContainer');
  if (container) {
    Object.assign(container.style, { background: 'transparent', border: '0', textAlign: 'justify' });
    const first = container.querySelector(':scope > div');
    if (first) first.style.display = 'none';
  }
  const block = document.querySelector('div[name=${pageLanguage(locale)}]');
  if (block) block.style.display = 'inline';`;
