import { I18n } from '../../i18n/I18n';
import type { NetworkEvent } from '../ports/network';

export interface NetworkState {
  /** The banner's words. */
  title: string;
  isConnected: boolean;
  isShowNetInfo: boolean;
  /** How many network actions this run has seen. */
  times: number;
}

type NetworkAction =
  { type: 'ALERT_NETWORK_ERROR'; title?: string; payload?: NetworkEvent } | { type: 'CLOSE_NETWORK_ERROR' };

const initial: NetworkState = {
  title: I18n.t('Network.notConnectedMsg'),
  isConnected: true,
  isShowNetInfo: false,
  times: 0,
};

// Goes on through logouts, unlike the slice.
let count = 0;

export function networkReducer(state: NetworkState = initial, action: NetworkAction): NetworkState {
  if (action.type === 'CLOSE_NETWORK_ERROR') {
    return { ...state, times: ++count, isConnected: true, isShowNetInfo: false };
  }
  if (action.type !== 'ALERT_NETWORK_ERROR') return state;

  const title = action.title || I18n.t('Network.notConnectedMsg');
  const times = ++count;
  if (!action.payload) return { ...state, times, title, isShowNetInfo: true };
  return action.payload.type === 'none'
    ? { times, title, isConnected: false, isShowNetInfo: true }
    : { ...state, times, isConnected: true, isShowNetInfo: false };
}
