import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useLoaded } from '../../components/page/useLoaded';
import { useAppSelector } from '../../core/store/hooks';
import type { AnswerOf } from '../../core/store/requestEpic';
import { useAnswers } from '../../core/store/useRequest';
import { useLatest } from '../../core/useLatest';
import { useAppNavigation } from '../../navigation/useAppNavigation';
import { dayOf, parseLocalDateTxtToUTCTime, parseUTCTimeToLocalDateTxt } from './dayStamp';
import { getDiaryByDateAction, getDiarySettingAction } from './diaryActions';
import type {
  deleteDiaryEpic,
  getDiaryByDateEpic,
  getDiarySettingEpic,
  makeNewDiaryEpic,
  saveDiarySettingEpic,
} from './diaryEpics';

type Change = AnswerOf<typeof makeNewDiaryEpic | typeof deleteDiaryEpic | typeof saveDiarySettingEpic>;

/** A day with its entry, kept true to whatever the screens above change, also when they were left before the answer. */
export function useDiaryDay() {
  const isExistData = useAppSelector(({ diary }) => diary.isExistData);
  /** The first entry was saved since the items came, which say whether there are any. */
  const [isBegun, setBegun] = useState(false);
  const hasEntries = isExistData || isBegun;

  const [day, setDay] = useState(() => dayOf(Date.now()));
  const items = useLoaded<typeof getDiarySettingEpic>(getDiarySettingAction());
  const entry = useLoaded<typeof getDiaryByDateEpic>(
    hasEntries ? getDiaryByDateAction({ oneDate: parseLocalDateTxtToUTCTime(day) }) : null,
    { isOutdatedByReload: true },
  );

  const showDay = (next: string) => {
    if (next === day) entry.reload();
    else setDay(next);
  };
  const reload = () => {
    setBegun(false);
    items.reload();
    entry.reload();
  };

  /** The list of all entries lies over the day, and shows by itself what changes there. */
  const isListOpen = useRef(false);
  useAnswers<Change>(['MAKE_NEW_DIARY_SUCCESS', 'DELETE_DIARY_SUCCESS', 'SAVE_DIARY_SETTING_SUCCESS'], (answer) => {
    if (isListOpen.current) return;
    if (answer.type === 'DELETE_DIARY_SUCCESS') reload();
    if (answer.type === 'SAVE_DIARY_SETTING_SUCCESS' && answer.payload) items.reload();
    if (answer.type === 'MAKE_NEW_DIARY_SUCCESS' && answer.payload.success) {
      setBegun(true);
      showDay(parseUTCTimeToLocalDateTxt(answer.request.params.diaryDate));
    }
  });

  const navigation = useNavigation();
  const { navigate } = useAppNavigation();
  const comeBack = useLatest(() => {
    if (isListOpen.current) reload();
    isListOpen.current = false;
  });
  useEffect(() => navigation.addListener('focus', () => comeBack.current()), [navigation, comeBack]);

  return {
    day,
    showDay,
    hasEntries,
    items,
    entry,
    openList: () => {
      isListOpen.current = true;
      navigate('DiaryAllData');
    },
  };
}
