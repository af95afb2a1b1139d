import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Dispatch, Store } from 'redux';
import type { Action } from './Action';
import type { RootState } from './RootState';

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<Dispatch<Action>>();
export const useAppStore = useStore.withTypes<Store<RootState, Action>>();

/** For the steps of a login, which may be there to take a session online that was opened without the service. */
export const hasNoNetwork = ({ network }: RootState) => !network.isConnected;

/** Nothing can be asked of the service now: the session was opened without it, or the phone has no network. */
export const isOffline = (state: RootState) => state.auth.isOfflineLogin || hasNoNetwork(state);
