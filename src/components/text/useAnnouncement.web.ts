/** Browsers hear of news by their roles and live regions. */
export const useAnnouncement = (_text: string | undefined, _kind?: 'news' | 'fault' | 'change') => {};
