import { applyMiddleware, createStore, type Middleware } from 'redux';
import { createEpicMiddleware } from 'redux-observable';
import { navigationMiddleware } from '../../navigation/navigationMiddleware';
import { authEffects } from '../../features/login/authEffects';
import type { Action } from './Action';
import { createErrorHandleMiddleware } from './errorHandleMiddleware';
import { globalEffects } from './sessionEffects';
import { composeRootReducer, resetMiddleware } from './resetState';
import { rootEpic } from './rootEpic';
import { rootReducer, type RootState } from './rootReducer';

/** Builds the one store of a run. */
export function configureStore() {
  const epicMiddleware = createEpicMiddleware<Action, Action, RootState>();
  const store = createStore(
    composeRootReducer(rootReducer),
    applyMiddleware(
      resetMiddleware,
      epicMiddleware as Middleware<object, RootState>,
      navigationMiddleware,
      createErrorHandleMiddleware([authEffects, globalEffects]),
    ),
  );
  epicMiddleware.run(rootEpic);
  return store;
}
