import { applyMiddleware, createStore, type Middleware } from 'redux';
import { createEpicMiddleware } from 'redux-observable';
import { navigationMiddleware } from '../../navigation/navigationMiddleware';
import type { Action } from './Action';
import { errorHandleMiddleware } from './errorHandleMiddleware';
import { composeRootReducer, resetMiddleware } from './resetState';
import { rootEffects } from './rootEffects';
import { rootEpic } from './rootEpic';
import { rootReducer, type RootState } from './rootReducer';
import { createEffectsMiddleware } from './sessionEffects';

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
