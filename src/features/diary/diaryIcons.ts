import type { ImageSourcePropType } from 'react-native';
import { images } from '../../images/images';
import type { DiaryItem } from './diaryService';

// prettier-ignore
const CODES = [
  'Happy', 'Normal', 'Unhappy',
  'RegularHours', 'HealthyDiet', 'Defecation', 'Exercise', 'DrinkWater',
  'Cough', 'Sputum', 'NasalCongestion', 'Sneeze', 'RunnyNose', 'Fever', 'Tremble', 'ColdSweat',
  'Dizziness', 'Headache', 'ToothpPain', 'EyeDiscomfort', 'Tinnitus',
  'NeckPain', 'ShoulderPain', 'UpperBackPain', 'LowerBackPain', 'WaistPain', 'Backache', 'BodyAches',
  'ChestTightness', 'ChestPain', 'Cramp', 'Edema', 'Palpitation', 'ColdHandFeet', 'Dysmenorrhea',
  'Hiccups', 'StomachAcid', 'Nausea', 'Flatulence', 'AbdominalPain', 'Diarrhea', 'Constipation', 'Fart', 'PoorAppetite',
  'Itch', 'Rash', 'Blister',
  'UrinationDifficult', 'FrequentUrination', 'Hematuria',
  'Insomnia', 'Dreamful', 'Burnout', 'Depressed', 'Irritability', 'Tension',
] as const;

/** The pictures by `itemCode`. */
export const imgArray: Readonly<Record<string, ImageSourcePropType>> = Object.fromEntries(
  CODES.map((code) => [code, images[code]]),
);

/** Stand for items that have no picture of their own. */
const DEFAULTS: Readonly<Record<string, (typeof CODES)[number]>> = {
  'DiaryC-Mood': 'Normal',
  'DiaryC-Habit': 'RegularHours',
  'DiaryGS-Cold': 'Cough',
  'DiaryGS-Head': 'Dizziness',
  'DiaryGS-Skeleton': 'NeckPain',
  'DiaryGS-Body': 'Cramp',
  'DiaryGS-Digest': 'StomachAcid',
  'DiaryGS-Skin': 'Itch',
  'DiaryGS-Urin': 'UrinationDifficult',
  'DiaryGS-Psychology': 'Dreamful',
};

type Kind = Pick<DiaryItem, 'category' | 'itemGroup'>;

function getDefaultPicture({ category, itemGroup }: Kind) {
  const code = DEFAULTS[category] ?? DEFAULTS[itemGroup];
  if (!code) console.warn('itemGroup:', itemGroup);
  return code && images[code];
}

export const iconOf = (item: Kind & Pick<DiaryItem, 'itemCode'>) => imgArray[item.itemCode] ?? getDefaultPicture(item);
