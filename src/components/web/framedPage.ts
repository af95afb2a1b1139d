export const forAttribute = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');

// Inside a script element only its end tag could end it early.
const forScript = (script: string) => script.replaceAll('</', '<\\/');

/** What a framed page sends: a text of its own, a link that was pressed, the way within it, or that it has loaded. */
export interface FrameMessage {
  text?: string;
  link?: string;
  /** The places to which people have gone since it loaded, such as "#pollen". */
  places?: readonly string[];
}

/** What a framed page with an address is told: to go one place back, or that another page comes in its stead. */
export type FrameOrder = 'back' | 'leave';

/**
 * Follows the way within a page that shows something else at each place. Each is an entry in the browser's history, which
 * must be gone before the frame is: back would lead the next one there.
 */
const trackPlaces = (place: string) => `let places = [];
// Neither the place where the page begins nor the way out is news to it.
let isSilent = ${place !== ''};
if (isSilent) location.replace(location.href.split('#')[0] + ${forScript(JSON.stringify(place))});
history.replaceState({ step: 0 }, '');
addEventListener('hashchange', (event) => {
  if (isSilent) {
    isSilent = places.length > 0;
    return event.stopImmediatePropagation();
  }
  const step = history.state?.step ?? places.length + 1;
  places = [...places, location.hash].slice(0, step);
  history.replaceState({ step }, '');
  app.postMessage({ places });
});
const orders = {
  back: () => history.back(),
  leave: () => {
    isSilent = places.length > 0;
    if (isSilent) history.go(-places.length);
  },
};`;

/**
 * Links to a place within the page lead there. Others are shown in the place of a page that has an address; those of a
 * given text open outside. Parts of a picture and of a drawing can be links, too.
 */
const sendLinks = (hasAddress: boolean) => `document.addEventListener('click', (event) => {
  const link = event.target.closest('a, area');
  const address = link?.getAttribute('href') ?? link?.getAttribute('xlink:href') ?? null;
  if (address === null || event.defaultPrevented${hasAddress ? " || link.getAttribute('target')" : ''}) return;
  event.preventDefault();
  const { href } = new URL(address, document.baseURI);
  const [place, mark] = href.split('#');
  if (mark !== undefined && place === document.baseURI) ${
    hasAddress ? 'location.hash = mark' : 'document.getElementById(decodeURIComponent(mark))?.scrollIntoView()'
  };
  else app.postMessage({ link: ${hasAddress ? 'href' : 'address'} });
});`;

interface Options {
  /** Where the page comes from, for its relative links. Without it the links open outside. */
  uri?: string;
  /** Where in the page people have been. */
  place?: string;
  script?: string;
}

/** The HTML of a page as a sandboxed frame shows it, with a channel to the app like the one that phones offer. */
export function framedPage(html: string, { uri, place = '', script = '' }: Options): string {
  const head = `${uri ? `<base href="${forAttribute(uri)}">` : ''}<script>{
const { port1: app, port2 } = new MessageChannel();
parent.postMessage('', '*', [port2]);
document.documentElement.lang ||= '${document.documentElement.lang}';
${uri ? trackPlaces(place) : 'const orders = {};'}
app.onmessage = ({ data }) => (orders[data] ? orders[data]() : window.handleMsg?.(JSON.parse(data)));
window.ReactNativeWebView = { postMessage: (text) => app.postMessage({ text: String(text) }) };
document.addEventListener('DOMContentLoaded', () => { ${forScript(script)} });
window.addEventListener('load', () => app.postMessage({}));
${sendLinks(Boolean(uri))}
}</script>`;
  return /<head(\s[^>]*)?>/i.test(html) ? html.replace(/<head(\s[^>]*)?>/i, (tag) => tag + head) : head + html;
}
