import type { CardParams } from '../charts/handedSummary';
import type { EditorAction, GlucoseDetail as Detail } from './glucoseTypes';

export { GlucoseDetail } from './screens/GlucoseDetail';
export { GlucoseIconList } from './screens/GlucoseIconList';
export { GlucoseList } from './screens/GlucoseList';
export { GlucoseManager } from './screens/GlucoseManager';
export { GlucoseSetting } from './screens/GlucoseSetting';

declare module '../../navigation/params' {
  interface RouteParams {
    /** Nothing when the menu opens it. */
    GlucoseManager: CardParams | undefined;
    GlucoseDetail: { action: EditorAction; detail: Detail };
  }
}
