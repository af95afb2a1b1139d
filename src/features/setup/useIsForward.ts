import { useRoute } from '@react-navigation/native';
import type { StepParams } from './setupScreens';

/** Whether the step before led here. After a fresh start or on the way back it isn't in the stack, nor is its data. */
export const useIsForward = () => (useRoute().params as StepParams | undefined)?.fromInit === 'Y';
