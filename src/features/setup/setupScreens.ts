export { BasicCustomInfo } from './screens/BasicCustomInfo';
export { BasicInfo } from './screens/BasicInfo';
export { BodyMeasurement } from './screens/BodyMeasurement';
export { DailyAchieve } from './screens/DailyAchieve';
export { InitSetup } from './screens/InitSetup';
export { StandardValue } from './screens/StandardValue';

/** "Y" after the step before it, "N" on the way back, and why it was opened at login. */
export interface StepParams {
  fromInit?: 'Y' | 'N';
  dataFrom?: 'unfinished';
}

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
