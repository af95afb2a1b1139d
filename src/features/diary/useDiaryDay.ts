import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useLoaded } from '../../components/page/useLoaded';
import { useOutdated } from '../../components/page/useOutdated';
import { useAppSelector } from '../../core/store/hooks';
import { useAnswers } from '../../core/store/useRequest';
import { useLatest } from '../../core/useLatest';
import { useAppNavigation } from '../../navigation/useAppNavigation';
import { dayOf, parseLocalDateTxtToUTCTime, parseUTCTimeToLocalDateTxt } from './dayStamp';
import { getDiaryByDateAction, getDiarySettingAction } from './diaryActions';
import { type Change, ENTRY_ENDS, faultOf, useIsEntryChanging } from './diaryChanges';
import type { getDiaryByDateEpic, getDiarySettingEpic } from './diaryEpics';

const CHANGES = [...ENTRY_ENDS, 'SAVE_DIARY_SETTING_SUCCESS', 'SAVE_DIARY_SETTING_FAILURE'] as const;

/** A day with its entry, kept true to whatever the screens above change, also when they were left before the answer. */
export function useDiaryDay() {
  const isExistData = useAppSelector(({ diary }) => diary.isExistData);
  /** The first entry was saved since the items came, which say whether there are any. */
  const [isBegun, setBegun] = useState(false);
  const hasEntries = isExistData || isBegun;
  useAnswers(['GET_DIARY_SETTING_SUCCESS'], () => setBegun(false));

  const [day, setDay] = useState(() => dayOf(Date.now()));
  const items = useLoaded<typeof getDiarySettingEpic>(getDiarySettingAction(), { isOutdatedByReload: true });
  const entry = useLoaded<typeof getDiaryByDateEpic>(
    hasEntries ? getDiaryByDateAction({ oneDate: parseLocalDateTxtToUTCTime(day) }) : null,
    { isOutdatedByReload: true },
  );

  const showDay = (next: string) => {
    if (next === day) entry.reload();
    else setDay(next);
  };
  const reload = () => {
    items.reload();
    entry.reload();
  };

  const navigation = useNavigation();
  /** The list of all entries lies over the day, and shows by itself what changes there. */
  const isListOpen = useRef(navigation.getState()?.routes.some(({ name }) => name === 'DiaryAllData'));
  const outdate = useOutdated(() => {
    items.renew();
    entry.renew();
  });
  useAnswers<Change>(CHANGES, (answer) => {
    if (isListOpen.current) return;
    if (faultOf(answer)) {
      outdate();
    } else if (answer.type === 'MAKE_NEW_DIARY_SUCCESS') {
      setBegun(true);
      showDay(parseUTCTimeToLocalDateTxt(answer.request.params.diaryDate));
    } else if (answer.type === 'DELETE_DIARY_SUCCESS') {
      reload();
    } else {
      items.reload();
    }
  });

  const isChanging = useIsEntryChanging();
  const failed = [items, entry].filter(({ hasFailed }) => hasFailed);
  const retry = () => failed.forEach(({ reload: again }) => again());

  const { navigate } = useAppNavigation();
  const comeBack = useLatest(() => {
    if (isListOpen.current) reload();
    // What can't be had here may have come to a form meanwhile.
    else retry();
    isListOpen.current = false;
  });
  useEffect(() => navigation.addListener('focus', () => comeBack.current()), [navigation, comeBack]);

  return {
    day,
    showDay,
    hasEntries,
    entry: failed.length === 0 && !isChanging ? entry.data : undefined,
    isEmpty: items.data && !hasEntries,
    isLoading: items.isLoading || entry.isLoading || isChanging,
    hasFailed: failed.length > 0,
    retry,
    openList: () => {
      isListOpen.current = true;
      navigate('DiaryAllData');
    },
  };
}
