const CHANNEL = 'logout';

/** The same person in other tabs of the browser. */
export const otherTabs = {
  tellLogout: () => {
    const channel = new BroadcastChannel(CHANNEL);
    channel.postMessage(null);
    channel.close();
  },
  /** Gives the operation that ends the listening. */
  hearLogout: (onLogout: () => void) => {
    const channel = new BroadcastChannel(CHANNEL);
    channel.onmessage = onLogout;
    return () => channel.close();
  },
};
