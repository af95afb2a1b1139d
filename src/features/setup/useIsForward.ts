import { useRoute } from '@react-navigation/native';

/** "Y" after the step before it, "N" on the way back, and why it was opened at login. */
export interface StepParams {
  fromInit?: 'Y' | 'N';
  dataFrom?: 'unfinished';
}

/** Whether the step before led here. After a fresh start or on the way back it isn't in the stack, nor is its data. */
export const useIsForward = () => (useRoute().params as StepParams | undefined)?.fromInit === 'Y';
