/** "none" means that the browser is offline. */
export interface NetworkEvent {
  type: string;
  details?: unknown;
}

const now = (): NetworkEvent => ({ type: navigator.onLine ? 'other' : 'none' });

/** Reports the present state and every change of it. Gives the operation that ends it. */
export function listenToNetwork(onChange: (event: NetworkEvent) => void) {
  const report = () => onChange(now());
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  report();
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}

export const readNetwork = () => Promise.resolve(now());
