/*
 * Gives a button to each of several screens, so they can be opened from the showcase. The plain
 * ones need no parameters, the vital signs get a handed-over summary for the current week, and the
 * last button opens the health record in its ordering mode.
 */
import dayjs from 'dayjs';
import { useAppNavigation } from '../../navigation/useAppNavigation';
import { handOver } from '../charts/handedSummary';
import type { DateRange } from '../charts/chartTypes';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

/**
 * "as const" keeps the exact names, so that navigate can check each one against the known routes.
 */
const PLAIN = ['HealthReportSelector', 'DataSync', 'DataGrant'] as const;
const VITAL_SIGNS = ['HeartRate', 'Activity', 'Sleep'] as const;

/** This week, which the screen then reads for itself. */
const openedWith = () => {
  // Worked out on each press, not once on loading, so the week is the one in which the button is
  // pressed.
  const dateRange: DateRange = [dayjs().startOf('week').toDate(), dayjs().endOf('week').toDate()];
  return { summary: handOver({ rangeType: 'week', dateRange, dataSize: 0 }) };
};

/** Screens to which nothing in the app leads. */
export const ScreenSamples = () => {
  const { navigate } = useAppNavigation();
  return (
    <Sample title="Screens">
      {PLAIN.map((name) => (
        <DemoButton key={name} label={name} onPress={() => navigate(name)} />
      ))}
      {VITAL_SIGNS.map((name) => (
        <DemoButton key={name} label={name} onPress={() => navigate(name, openedWith())} />
      ))}
      <DemoButton label="Order of the health cards" onPress={() => navigate('HealthRecord', { isOrdering: true })} />
    </Sample>
  );
};
