/** Small texts under keys. The phones' store would serve one browser tab alone. */
export const keyValueStore = {
  getItem: async (key: string) => Promise.resolve(localStorage.getItem(key)),
  setItem: async (key: string, value: string) => {
    localStorage.setItem(key, value);
    return Promise.resolve();
  },
};
