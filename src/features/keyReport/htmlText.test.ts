import { readHtml, styleOfSpan } from './htmlText';

const textOf = (html: string) => readHtml([html]).map(({ runs }) => runs.map(({ text }) => text).join(''));

test.each([
  ['plain text with "<"', 'GPT < 40 &amp; GOT', ['GPT < 40 & GOT']],
  ['line breaks of the service', '多喝水\r\n多運動', ['多喝水\n多運動']],
  ['line breaks in markup, once each', '一<br>\n  二<br/><br/>三', ['一\n二\n\n三']],
  ['paragraphs, without the spaces of the source', '<p> 一 </p>\n  <div>二<p>三</p></div>', ['一', '二', '三']],
  ['what a picture shows', '<p>如圖<img src="x" alt="（量血壓）"></p>', ['如圖（量血壓）']],
  ['cells apart', '<table><tr><td>鈉</td><td>6 g</td></tr></table>', ['鈉  6 g']],
  ['no scripts, styles or comments', '一<script>alert("x")</script><style>p{}</style><!-- 二 -->三', ['一三']],
  ['what an open tag leaves', '<p>一<b>二', ['一二']],
])('reads %s', (_case, html, expected) => {
  expect(textOf(html)).toEqual(expected);
});

test('an open comment ends with its own text, and plain texts stay as they are', () => {
  const paragraphs = readHtml(['一<!-- 二', null, { plain: 'GPT<40 & <b>三</b>' }, '<p>四</p>']);
  expect(paragraphs.map(({ runs, hasGap }) => [runs.map(({ text }) => text).join(''), hasGap])).toEqual([
    ['一', false],
    ['GPT<40 & <b>三</b>', false],
    ['四', true],
  ]);
});

test('lists keep their signs and numbers', () => {
  const list = readHtml(['<ul><li>一</li><li>二</li></ul><ol><li>三</li><li>四</li></ol>五']);
  expect(list.map(({ marker }) => marker)).toEqual(['•', '•', '1.', '2.', undefined]);
});

test('an element in a styled span keeps its text and the style of the span', () => {
  const [paragraph] = readHtml([`痛時<span style="color:'#CC2B1D'">請<b>立即</b>就醫</span>。`]);
  const red = { color: '#CC2B1D' };
  expect(paragraph?.runs).toEqual([
    { text: '痛時', style: {}, isInSpan: false },
    { text: '請', style: red, isInSpan: true },
    { text: '立即', style: { ...red, fontWeight: 'bold' }, isInSpan: true },
    { text: '就醫', style: red, isInSpan: true },
    { text: '。', style: {}, isInSpan: false },
  ]);
});

test.each([
  [
    "font-weight:bold;app-size:20;color:'#FF0000';text-decoration:none",
    { fontWeight: 'bold', fontSize: 20, color: '#FF0000', textDecorationLine: 'underline' },
  ],
  ['color:red; font-weight:bold;Color:blue;background:url(http://x)', { color: 'red' }],
])('a span with "%s" is drawn so', (css, expected) => {
  expect(styleOfSpan(css)).toEqual(expected);
});

test('links lead nowhere but to pages, numbers and mail', () => {
  const [paragraph] = readHtml(['<a href="https://example.org">頁</a><a href="javascript:alert(1)">碼</a>']);
  expect(paragraph?.runs.map(({ href }) => href)).toEqual(['https://example.org', undefined]);
});
