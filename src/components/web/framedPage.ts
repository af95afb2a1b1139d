const forAttribute = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');

// Inside a script element only its end tag could end it early.
const forScript = (script: string) => script.replaceAll('</', '<\\/');

/**
 * The HTML of a page as a sandboxed frame shows it: with its own address for relative links, the channel that phones
 * offer, and a script that runs when all is there.
 */
export function framedPage(html: string, uri: string, script = ''): string {
  const head = `<base href="${forAttribute(uri)}"><script>
window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') };
window.addEventListener('load', () => { ${forScript(script)} });
</script>`;
  return /<head[^>]*>/i.test(html) ? html.replace(/<head[^>]*>/i, (tag) => tag + head) : head + html;
}
