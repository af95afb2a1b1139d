const forAttribute = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');

// Inside a script element only its end tag could end it early.
const forScript = (script: string) => script.replaceAll('</', '<\\/');

/** What a framed page sends: a text of its own, a link that was pressed, or that it has loaded. */
export interface FrameMessage {
  text?: string;
  link?: string;
}

/**
 * Links to a place within the page scroll there. Others are shown in the place of a page that has an address; those of a
 * given text open outside. Parts of a picture and of a drawing can be links, too.
 */
const sendLinks = (hasAddress: boolean) => `document.addEventListener('click', (event) => {
  const link = event.target.closest('a, area');
  const address = link?.getAttribute('href') ?? link?.getAttribute('xlink:href') ?? null;
  if (address === null || event.defaultPrevented${hasAddress ? " || link.getAttribute('target')" : ''}) return;
  event.preventDefault();
  const { href } = new URL(address, document.baseURI);
  const [place, mark] = href.split('#');
  if (mark !== undefined && place === document.baseURI) document.getElementById(decodeURIComponent(mark))?.scrollIntoView();
  else app.postMessage({ link: ${hasAddress ? 'href' : 'address'} });
});`;

interface Options {
  /** Where the page comes from, for its relative links. Without it the links open outside. */
  uri?: string;
  script?: string;
}

/** The HTML of a page as a sandboxed frame shows it, with a channel to the app like the one that phones offer. */
export function framedPage(html: string, { uri, script = '' }: Options): string {
  const head = `${uri ? `<base href="${forAttribute(uri)}">` : ''}<script>{
const { port1: app, port2 } = new MessageChannel();
parent.postMessage('', '*', [port2]);
document.documentElement.lang ||= '${document.documentElement.lang}';
app.onmessage = ({ data }) => window.handleMsg?.(JSON.parse(data));
window.ReactNativeWebView = { postMessage: (text) => app.postMessage({ text: String(text) }) };
document.addEventListener('DOMContentLoaded', () => { ${forScript(script)} });
window.addEventListener('load', () => app.postMessage({}));
${sendLinks(Boolean(uri))}
}</script>`;
  return /<head(\s[^>]*)?>/i.test(html) ? html.replace(/<head(\s[^>]*)?>/i, (tag) => tag + head) : head + html;
}
