const LONGEST = { cName: 15, eName: 60 } as const;

/** The name of a drug as a row has room for it. */
export const cutName = (name: string, language: keyof typeof LONGEST) =>
  name.length > LONGEST[language] ? `${name.slice(0, LONGEST[language])}...` : name;
