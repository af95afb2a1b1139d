import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { OutlinedDate } from '../../../components/fields/OutlinedFields';
import { FilterPage } from '../../../components/page/FilterPage';
import { useAppDispatch } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { DAY_FORMAT, daysBetween, dayOf, startOfDay } from '../dayStamp';
import { returnDateRangeAction } from '../diaryActions';
import { OWN_RANGE } from '../statisticRange';
import { useToday } from '../../../core/useToday';

const MOST_DAYS = 30;

/** Chooses the days of the statistics. */
export function DiarySearch() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'DiarySearch'>>().params;
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const today = useToday();
  const [selectDate1, setSelectDate1] = useState(dayOf(model.preDay));
  const [selectDate2, setSelectDate2] = useState(dayOf(model.curDay));

  const close = () => {
    dispatch(returnDateRangeAction(model.preDay, model.curDay, model.rangeIndex, model.rangeValue));
    goBack();
  };
  const checkDateValid = () => {
    const days = daysBetween(selectDate1, selectDate2) + 1;
    if (days < 1) return showAlert({ content: I18n.t('questionnaire.dateError') });
    if (days > MOST_DAYS) return showAlert({ content: I18n.t('diarySearch.dateGap') });
    dispatch(
      returnDateRangeAction(startOfDay(selectDate1).getTime(), startOfDay(selectDate2).getTime(), OWN_RANGE, days),
    );
    goBack();
  };

  return (
    <FilterPage title={I18n.t('diarySearch.title')} onClose={close} onConfirm={checkDateValid}>
      <OutlinedDate
        name={I18n.t('diarySearch.startDate')}
        format={DAY_FORMAT}
        date={selectDate1}
        maxDate={today}
        onChange={setSelectDate1}
      />
      <OutlinedDate
        name={I18n.t('diarySearch.endDate')}
        format={DAY_FORMAT}
        date={selectDate2}
        maxDate={today}
        onChange={setSelectDate2}
      />
    </FilterPage>
  );
}
