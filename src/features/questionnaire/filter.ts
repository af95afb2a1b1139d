import dayjs from 'dayjs';
import { AppGlobal } from '../../core/AppGlobal';
import { I18n } from '../../i18n/I18n';
import type { Categories, ListParams } from './questionnaireService';

/** The conditions of the list. Days are written as people read them. */
export interface Filter {
  categoryKey: ListParams['id'];
  selectDate1: string;
  selectDate2: string;
  statusKey: ListParams['status'];
}

/** All of the last year. */
export const newFilter = (): Filter => ({
  categoryKey: null,
  selectDate1: dayjs().subtract(1, 'year').format(AppGlobal.formatDate),
  selectDate2: dayjs().format(AppGlobal.formatDate),
  statusKey: 0,
});

/** What is asked of the service: from the first moment of one day to the last of the other. */
export const getParams = ({ categoryKey, selectDate1, selectDate2, statusKey }: Filter): ListParams => ({
  id: categoryKey,
  startDate: dayjs(selectDate1).startOf('day').valueOf(),
  endDate: dayjs(selectDate2).endOf('day').valueOf(),
  status: statusKey,
});

export const statusOptions = () =>
  [
    { key: 0, label: I18n.t('questionnaire.all') },
    { key: 1, label: I18n.t('questionnaire.done') },
    { key: 2, label: I18n.t('questionnaire.unDone') },
  ] as const;

export const categoryOptions = (categories: Categories = []) => [
  { key: null, label: I18n.t('questionnaire.all') },
  ...Object.entries(categories).map(([key, label]) => ({ key, label })),
];
