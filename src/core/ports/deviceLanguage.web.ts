/** The tag of the browser's first language, without the formats that take their time at the start. */
export const deviceLanguage = (): string | undefined => navigator.language;
