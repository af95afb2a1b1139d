import { useAppNavigation } from '../../navigation/useAppNavigation';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

/** Screens to which nothing in the app leads. */
const screens = ['HealthReportSelector'] as const;

export const ScreenSamples = () => {
  const { navigate } = useAppNavigation();
  return (
    <Sample title="Screens">
      {screens.map((name) => (
        <DemoButton key={name} label={name} onPress={() => navigate(name)} />
      ))}
    </Sample>
  );
};
