/** Breaks a sentence after its first comma. */
export const caption = (sentence: string) => sentence.replace(/(，|, )/, '$1\n');
