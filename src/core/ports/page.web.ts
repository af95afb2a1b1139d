const TAGS: Record<string, string> = { 'zh-TW': 'zh-Hant-TW', 'zh-CN': 'zh-Hans-CN', en: 'en' };

// The toolkit lets the space bar press buttons only.
const CHOICES = '[role="radio"], [role="checkbox"], [role="switch"], [role="tab"], [role="option"]';

function pressChoice(event: KeyboardEvent) {
  const { target } = event;
  if (event.key !== ' ' || !(target instanceof HTMLElement)) return;
  if (target instanceof HTMLInputElement || !target.matches(CHOICES)) return;
  event.preventDefault();
  if (!event.repeat) target.click();
}

/** Makes the page around the app fit its language and the keyboard. */
export function preparePage(locale: string) {
  // Browsers choose the shapes of Chinese characters by it.
  document.documentElement.lang = TAGS[locale] ?? locale;
  document.addEventListener('keydown', pressChoice);
}
