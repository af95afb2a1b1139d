/** Phones show the app once. */
export const otherTabs = {
  tellLogout: (): void => undefined,
  hearLogout: (_onLogout: () => void) => (): void => undefined,
};
