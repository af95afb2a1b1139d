const nameOf = (key: string) => `texts/${key}`;

/** Small texts, readable before the first drawing. */
export const RNOzvinFileSystem = {
  /** What lies under "languages", for the start of the app. */
  get languages() {
    return localStorage.getItem(nameOf('languages')) ?? '';
  },
  getStringByKey: (key: string) => {
    const text = localStorage.getItem(nameOf(key));
    return text === null ? Promise.reject(new Error(`No text under ${key}`)) : Promise.resolve(text);
  },
  setStringByKey: async (key: string, base64: string) => {
    localStorage.setItem(nameOf(key), base64);
    return Promise.resolve(true);
  },
};
