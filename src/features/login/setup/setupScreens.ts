export { BasicCustomInfo } from './BasicCustomInfo';
export { BasicInfo } from './BasicInfo';
export { BodyMeasurement } from './BodyMeasurement';
export { DailyAchieve } from './DailyAchieve';
export { InitSetup } from './InitSetup';
export { StandardValue } from './StandardValue';

/** "Y" after the step before it, "N" on the way back, and why it was opened at login. */
export interface StepParams {
  fromInit?: 'Y' | 'N';
  dataFrom?: 'unfinished';
}

export interface SetupParams {
  InitSetup: StepParams;
  BasicInfo: StepParams;
  BasicCustomInfo: StepParams;
  BodyMeasurement: StepParams;
  StandardValue: StepParams;
  DailyAchieve: StepParams;
}
