import { I18n } from '../../i18n/I18n';
import type { TypeIndex } from '../charts/vitalSigns';
import type { SeqName } from './cardOrder';

export interface CardItem {
  typeIndex: TypeIndex;
  /** The screen that it opens. */
  name: 'HeartRate' | 'BloodPressure' | 'Activity' | 'Sleep' | 'GlucoseManager';
  seqName: SeqName;
  title: string;
  unitTxt: string;
}

export const CARD_ITEMS: readonly CardItem[] = [
  {
    typeIndex: 0,
    name: 'HeartRate',
    seqName: 'Heartrate',
    title: I18n.t('healthRecord.heartRhythm.title'),
    unitTxt: I18n.t('healthRecord.heartRhythm.unit'),
  },
  {
    typeIndex: 1,
    name: 'BloodPressure',
    seqName: 'BloodPressure',
    title: I18n.t('healthRecord.bloodPressure.title'),
    unitTxt: I18n.t('healthRecord.bloodPressure.unit'),
  },
  {
    typeIndex: 2,
    name: 'Activity',
    seqName: 'Exercise',
    title: I18n.t('healthRecord.activity.title'),
    unitTxt: I18n.t('healthRecord.activity.stepUnit'),
  },
  { typeIndex: 3, name: 'Sleep', seqName: 'Sleep', title: I18n.t('healthRecord.sleeping.title'), unitTxt: '%' },
  {
    typeIndex: 4,
    name: 'GlucoseManager',
    seqName: 'Glucose',
    title: I18n.t('healthRecord.bloodGlucose.title'),
    unitTxt: I18n.t('healthRecord.bloodGlucose.unit'),
  },
];
