/** The steps of the first setup that show dots. National ID and birthday are for those who may set them. */
const ALL = ['InitSetup', 'BasicInfo', 'BasicCustomInfo', 'BodyMeasurement', 'StandardValue', 'DailyAchieve'] as const;
export type SetupStep = (typeof ALL)[number];

export const setupSteps = (isPersonalModify: boolean): readonly SetupStep[] =>
  isPersonalModify ? ALL : ALL.filter((step) => step !== 'BasicCustomInfo');

const neighbour = (step: SetupStep, isPersonalModify: boolean, distance: 1 | -1) => {
  const steps = setupSteps(isPersonalModify);
  return steps[steps.indexOf(step) + distance] ?? step;
};
export const stepBefore = (step: SetupStep, isPersonalModify: boolean) => neighbour(step, isPersonalModify, -1);
export const stepAfter = (step: SetupStep, isPersonalModify: boolean) => neighbour(step, isPersonalModify, 1);
