import { StyleSheet, View } from 'react-native';
import { color } from '../../../components/theme';
import { type SetupStep, setupSteps } from '../setupSteps';

interface Props {
  step: SetupStep;
  isPersonalModify: boolean;
}

/** Shows how far the setup has come. */
export const InitSettingStepBar = ({ step, isPersonalModify }: Props) => (
  <View style={styles.bar}>
    {setupSteps(isPersonalModify).map((name) => (
      <View key={name} style={[styles.dot, name !== step && styles.other]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', paddingTop: 16, paddingBottom: 40 },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 4.5, backgroundColor: color.primary },
  other: { opacity: 0.32 },
});
