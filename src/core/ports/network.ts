import NetInfo from '@react-native-community/netinfo';

// iPhones would ask a public address every minute for what nobody here wants to know.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** "none" means that the phone is offline. */
export interface NetworkEvent {
  type: string;
  details?: unknown;
}

/** Reports the present state and every change of it. Gives the operation that ends it. */
export const listenToNetwork = (onChange: (event: NetworkEvent) => void) =>
  NetInfo.addEventListener(({ type, details }) => onChange({ type, details }));

/** Never fails: a phone that can't tell may well be connected. */
export const readNetwork = (): Promise<NetworkEvent> =>
  NetInfo.fetch().then(
    ({ type, details }) => ({ type, details }),
    () => ({ type: 'unknown' }),
  );
