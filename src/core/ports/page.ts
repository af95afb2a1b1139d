/** Phones know the language of their texts, and have their own ways to press things without a finger. */
export const preparePage = (_locale: string) => undefined;
