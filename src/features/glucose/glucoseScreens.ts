import type { GlucoseFigures, GlucoseView } from '../charts/rangeSummary';
import type { Sent } from '../charts/sentTimes';
import type { EditorAction } from './glucoseTypes';

export { GlucoseDetail } from './screens/GlucoseDetail';
export { GlucoseIconList } from './screens/GlucoseIconList';
export { GlucoseList } from './screens/GlucoseList';
export { GlucoseSetting } from './screens/GlucoseSetting';

export interface GlucoseParams {
  /** The range and the figures of the card that opens it; nothing when the menu does. */
  GlucoseManager: Sent<GlucoseView & GlucoseFigures> | undefined;
  GlucoseDetail: { action: EditorAction; isFromList?: boolean };
}
