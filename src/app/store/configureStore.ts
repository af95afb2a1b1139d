import { applyMiddleware, createStore, type Middleware } from 'redux';
import { createEpicMiddleware } from 'redux-observable';
import { navigationMiddleware } from '../../navigation/navigationMiddleware';
import type { Action } from '../../core/store/Action';
import { errorHandleMiddleware } from '../../core/store/errorHandleMiddleware';
import { composeRootReducer, resetMiddleware } from '../../core/store/resetState';
import { rootEffects } from './rootEffects';
import { rootEpic } from './rootEpic';
import type { RootState } from '../../core/store/RootState';
import { rootReducer } from './rootReducer';
import { createEffectsMiddleware } from '../../core/store/sessionEffects';

/** Builds the one store of a run. */
export function configureStore() {
  const epicMiddleware = createEpicMiddleware<Action, Action, RootState>();
  const store = createStore(
    composeRootReducer(rootReducer),
    applyMiddleware(
      resetMiddleware,
      epicMiddleware as Middleware<object, RootState>,
      createEffectsMiddleware(rootEffects),
      navigationMiddleware,
      errorHandleMiddleware,
    ),
  );
  epicMiddleware.run(rootEpic);
  return store;
}
