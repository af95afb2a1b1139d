/*
 * Shows a web page built from an HTML string and tries messages in both directions. The button
 * calls handleMsg through the page's ref, the script in the HTML lists the message and posts one
 * back, and what WebPage passes to onMessage appears as text below.
 */
import { useRef, useState } from 'react';
import { Text } from '../../components/text/Text';
import { text } from '../../components/theme';
import type { PageHandle } from '../../components/web/PageViewProps';
import { WebPage } from '../../components/web/WebPage';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

/**
 * Holds one link of each kind to try: web, mail, a path within the site, an address with a leading
 * space, an image map and a link inside a drawing. The script reaches the elements with the ids
 * "storage" and "heard" as global names, so the ids and the script must change together. Reading
 * localStorage throws where storage is denied, and the catch turns that into the visible text.
 * Each message is added as text, not as markup, and answered with the page's current height.
 */
const article = `<h2>冬天量血壓</h2>
<p>先坐著休息五分鐘，再把手臂放在與心臟同高的桌面上。Measure twice and keep the second reading.</p>
<p><a href="https://example.com/pressure">更多說明</a> · <a href="mailto:nurse@example.com">寫信給護理師</a> · <a href="/menu">內部頁面</a></p>
<p><a href=" https://example.com/pasted">貼上的連結</a>
  <img alt="診間地圖" width="60" height="26" usemap="#rooms" src="data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg'/%3E"><map name="rooms"><area alt="診間" shape="default" href="https://example.com/room"></map>
  <svg width="60" height="26"><a xlink:href="https://example.com/drawing"><text y="18">圖中連結</text></a></svg></p>
<p id="storage"></p><ul id="heard"></ul>
<script>
  function handleMsg(message) {
    heard.append(Object.assign(document.createElement('li'), { textContent: JSON.stringify(message) }));
    ReactNativeWebView.postMessage(JSON.stringify({ type: 'setHeight', height: document.documentElement.offsetHeight }));
  }
  try { localStorage.length; storage.textContent = 'Storage open'; } catch { storage.textContent = 'Storage closed'; }
</script>`;

/** HTML as records of the service bring it along. */
export function WebSamples() {
  // Null until the page has mounted, which is why the button uses optional chaining and does
  // nothing before then.
  const page = useRef<PageHandle>(null);
  const [heard, setHeard] = useState('');
  return (
    <Sample title="WebPage">
      <WebPage ref={page} html={article} title="Article" onMessage={setHeard} />
      <Text style={text.caption}>{heard}</Text>
      <DemoButton label="handleMsg" onPress={() => page.current?.handleMsg({ action: 'submit' })} />
    </Sample>
  );
}
