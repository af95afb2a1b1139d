import { InteractionManager } from 'react-native';

const TAGS: Record<string, string> = { 'zh-TW': 'zh-Hant-TW', 'zh-CN': 'zh-Hans-CN', en: 'en' };

// The toolkit lets the space bar press buttons only, and Enter no link that leads to no other page.
const UNPRESSED: Record<string, string> = {
  ' ': '[role="radio"], [role="checkbox"], [role="switch"], [role="tab"], [role="option"]',
  Enter: '[role="link"]:not(a)',
};

function pressByKey(event: KeyboardEvent) {
  const { target, key } = event;
  const unpressed = UNPRESSED[key];
  if (!unpressed || !(target instanceof HTMLElement)) return;
  if (target instanceof HTMLInputElement || !target.matches(unpressed)) return;
  event.preventDefault();
  if (!event.repeat) target.click();
}

/**
 * Lists hear of their place once more 100 ms after they were scrolled. Where their screen was left meanwhile that was
 * dropped, and they would come back without the rows that stand there.
 */
const returning = new ResizeObserver((entries) => {
  for (const { target } of entries) if (target.clientHeight > 0) target.dispatchEvent(new Event('scroll'));
});
const scrolled = new WeakSet<HTMLElement>();

/** What lies under a screen isn't displayed, and its lists would take that for a jump to their beginning. */
function dropHiddenScroll(event: Event) {
  const { target } = event;
  if (!(target instanceof HTMLElement)) return;
  if (target.clientHeight === 0) event.stopPropagation();
  if (scrolled.has(target)) return;
  scrolled.add(target);
  returning.observe(target);
}

/** Long lists wait with their next rows until nothing else is to be done. While people scroll browsers never say so. */
const ROWS_TIME = 50;

/** Makes the page around the app fit its language and the keyboard. */
export function preparePage(locale: string) {
  // A page around the app could lead people's presses astray.
  if (window.top !== window) throw new Error('The app runs in no frame');
  // Browsers choose the shapes of Chinese characters by it.
  document.documentElement.lang = TAGS[locale] ?? locale;
  // Before the toolkit, which keeps to itself the keys that it half understands.
  document.addEventListener('keydown', pressByKey, true);
  document.addEventListener('scroll', dropHiddenScroll, true);
  InteractionManager.setDeadline(ROWS_TIME);
}
