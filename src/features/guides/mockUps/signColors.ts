import { StyleSheet } from 'react-native';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../../charts/vitalSigns';

export const signColors = StyleSheet.create({
  heartRate: { color: BACKGROUND_COLOR[TYPE_INDEX.heartRate] },
  activity: { color: BACKGROUND_COLOR[TYPE_INDEX.activity] },
  sleep: { color: BACKGROUND_COLOR[TYPE_INDEX.sleep] },
});
