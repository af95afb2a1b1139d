import { useRoute } from '@react-navigation/native';
import type { SetupParams } from '../../../navigation/params';

/** Whether the step before led here. After a fresh start or on the way back it isn't in the stack, nor is its data. */
export const useIsForward = () => (useRoute().params as SetupParams | undefined)?.fromInit === 'Y';
