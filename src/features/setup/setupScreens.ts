import type { StepParams } from './useIsForward';

export { BasicCustomInfo } from './screens/BasicCustomInfo';
export { BasicInfo } from './screens/BasicInfo';
export { BodyMeasurement } from './screens/BodyMeasurement';
export { DailyAchieve } from './screens/DailyAchieve';
export { InitSetup } from './screens/InitSetup';
export { StandardValue } from './screens/StandardValue';

declare module '../../navigation/params' {
  interface RouteParams {
    InitSetup: StepParams;
    BasicInfo: StepParams;
    BasicCustomInfo: StepParams;
    BodyMeasurement: StepParams;
    StandardValue: StepParams;
    DailyAchieve: StepParams;
  }
}
