import type { ImageSourcePropType } from 'react-native';
import type { TextKey } from '../../../i18n/zh-TW';
import { images } from '../../../images/images';

/** By which a record refers to others: the visit it belongs to, test results, findings. */
export type Reference = 'hosRec' | 'M005' | 'M006';

/** How the rows of a record are laid out. */
export type TableName = 'orders' | 'dental' | 'stay' | 'tests' | 'findings' | 'checkup';

export interface MhbKind {
  /** What the third line of the list and the diagnosis are taken from. */
  describedBy?: 'disease' | 'other';
  /** Without one such a record stands in the list only. */
  card?: { ground: 'card_detail_1' | 'card_detail_2' | 'card_detail_3'; dateLabel: TextKey };
  /** Over the second date, where one is shown. */
  secondDateLabel?: TextKey;
  /** As what such a record takes part in the pages, also without any reference. */
  page?: Reference;
  table?: TableName;
  icon: ImageSourcePropType;
  largeIcon: ImageSourcePropType;
}

/** All that differs between the types of records. */
export const MHB_TYPES: Readonly<Record<string, MhbKind>> = {
  M001: {
    describedBy: 'disease',
    card: { ground: 'card_detail_1', dateLabel: 'healthBook.treatmentDate' },
    secondDateLabel: 'healthBook.treatmentDate2',
    page: 'hosRec',
    table: 'orders',
    icon: images.ic_bankbook_m01,
    largeIcon: images.ic_bankbook_m01_large,
  },
  M002: {
    describedBy: 'disease',
    card: { ground: 'card_detail_1', dateLabel: 'healthBook.hospitalizeDate' },
    secondDateLabel: 'healthBook.dischargeDate',
    page: 'hosRec',
    table: 'stay',
    icon: images.ic_bankbook_m02,
    largeIcon: images.ic_bankbook_m02_large,
  },
  M003: {
    describedBy: 'disease',
    card: { ground: 'card_detail_1', dateLabel: 'healthBook.treatmentDate' },
    secondDateLabel: 'healthBook.treatmentDate2',
    page: 'hosRec',
    table: 'dental',
    icon: images.ic_bankbook_m03,
    largeIcon: images.ic_bankbook_m03_large,
  },
  M004: {
    describedBy: 'other',
    card: { ground: 'card_detail_1', dateLabel: 'healthBook.dataDate' },
    icon: images.ic_bankbook_m04,
    largeIcon: images.ic_bankbook_m04_large,
  },
  M005: {
    card: { ground: 'card_detail_2', dateLabel: 'healthBook.examineDate2' },
    page: 'M005',
    table: 'tests',
    icon: images.ic_bankbook_m05,
    largeIcon: images.ic_bankbook_m05_large,
  },
  M006: {
    card: { ground: 'card_detail_3', dateLabel: 'healthBook.examineDate' },
    page: 'M006',
    table: 'findings',
    icon: images.ic_bankbook_m06,
    largeIcon: images.ic_bankbook_m06_large,
  },
  M007: {
    icon: images.ic_bankbook_m07,
    largeIcon: images.ic_bankbook_m07_large,
  },
  M008: {
    describedBy: 'other',
    card: { ground: 'card_detail_1', dateLabel: 'healthBook.dataDate' },
    icon: images.ic_bankbook_m08,
    largeIcon: images.ic_bankbook_m08_large,
  },
  M009: {
    describedBy: 'other',
    card: { ground: 'card_detail_1', dateLabel: 'healthBook.dataDate' },
    icon: images.ic_bankbook_m09,
    largeIcon: images.ic_bankbook_m09_large,
  },
  M010: {
    describedBy: 'disease',
    card: { ground: 'card_detail_1', dateLabel: 'healthBook.treatmentDate' },
    page: 'hosRec',
    table: 'orders',
    icon: images.ic_bankbook_m10,
    largeIcon: images.ic_bankbook_m10_large,
  },
  M011: {
    card: { ground: 'card_detail_1', dateLabel: 'healthBook.examineDate' },
    table: 'checkup',
    icon: images.ic_bankbook_m11,
    largeIcon: images.ic_bankbook_m11_large,
  },
};
