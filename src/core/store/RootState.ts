import type { GlobalState } from './globalReducer';
import type { NetworkState } from './networkReducer';

/** The whole state. Each feature declares its own slice beside its reducer. */
export interface RootState {
  readonly global: GlobalState;
  readonly network: NetworkState;
}
