import { ScrollView } from 'react-native';
import { ApplicationGuide } from '../components/ApplicationGuide';
import { useMhbFailures } from '../components/useMhbPage';

/** How to get the health passbook into the app. */
export function HealthBookApplication() {
  useMhbFailures();
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <ApplicationGuide />
    </ScrollView>
  );
}
