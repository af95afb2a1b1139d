import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { tellFailure } from '../../components/dialogs/showAlert';
import { type Action, isFailure } from '../../core/store/Action';
import { useAppSelector, useAppStore } from '../../core/store/hooks';
import type { RootState } from '../../core/store/RootState';
import { useQuestion } from '../../core/store/useRequest';
import {
  getDefaultDataYearParams,
  hasPassbook,
  type Kinds,
  setGetDataListParams,
  setGetYearParams,
} from './calendarKinds';
import { getDataListAction, getDataYearsAction, getReportType } from './healthScheduleActions';
import type { getDataListEpic, getDataYearsEpic, getFileNameBasicByTypeEpic } from './healthScheduleEpics';
import type { HealthScheduleState } from './healthScheduleReducer';
import type { Day } from './timelineRows';

interface Shown extends Pick<HealthScheduleState, 'cardItem' | 'dataYear'> {
  indicatorIndex: number;
  /** Of the selected year, page after page. */
  days: readonly Day[];
  /** The last date that an answer has covered. */
  last: string;
}

const nothing: Shown = { cardItem: [], dataYear: [], indicatorIndex: 0, days: [], last: '' };

const NO_TYPES: Kinds['bookType'] = [];
const selectKinds = ({ healthSchedule: { checkType, resvType, bookType } }: RootState): Kinds => ({
  checkType,
  resvType,
  bookType: hasPassbook() ? bookType : NO_TYPES,
});

/** The years that have records, and those of the selected one, ten dates at a time. */
export function useTimeline() {
  const store = useAppStore();
  const kinds = useAppSelector(selectKinds, shallowEqual);
  const [shown, setShown] = useState(nothing);
  // An answer may be quicker than the next drawing.
  const current = useRef(nothing);
  const show = useCallback((next: Shown) => {
    current.current = next;
    setShown(next);
  }, []);
  const [stage, setStage] = useState<'waiting' | 'failed' | 'answered'>('waiting');

  /** Asks the last question again. */
  const again = useRef<() => void>(() => undefined);

  // Where nothing is on show, the failure stands in its place.
  const fail = (answer: Action) => {
    setStage('failed');
    if (current.current.days.length > 0) tellFailure(answer);
  };
  const askTypes = useQuestion<typeof getFileNameBasicByTypeEpic>((answer) => {
    if (isFailure(answer)) fail(answer);
  });
  const askYears = useQuestion<typeof getDataYearsEpic>((answer) => {
    if (isFailure(answer)) return fail(answer);
    const { cardItem, dataYear } = store.getState().healthSchedule;
    openYear({ ...nothing, cardItem, dataYear });
  });
  const askDates = useQuestion<typeof getDataListEpic>((answer) => {
    if (isFailure(answer)) return fail(answer);
    const { dataItems, dataList } = store.getState().healthSchedule;
    const days = dataItems.map(({ date }, index) => ({ date, entries: dataList[index]?.array ?? [] }));
    // Whatever makes the former dates obsolete has emptied the list, and dropped the questions that were under way.
    const former = current.current;
    const next = { ...former, days: [...former.days, ...days], last: answer.request.body.endDate ?? former.last };
    show(next);
    // Records may have gone since the dates were told. Then the next ones follow by themselves.
    if (days.length === 0) askNext(next);
    else setStage('answered');
  });

  const ask = useCallback((question: () => void) => {
    again.current = () => {
      setStage('waiting');
      question();
    };
    again.current();
  }, []);
  const askNext = ({ dataYear, indicatorIndex, last }: Shown) => {
    const query = setGetDataListParams(kinds, dataYear[indicatorIndex] ?? [], last);
    if (!query.startDate) return setStage('answered');
    ask(() => askDates(getDataListAction(query)));
  };
  const openYear = (next: Shown) => {
    show(next);
    askNext(next);
  };

  useEffect(() => ask(() => askTypes(getReportType())), [ask, askTypes]);

  // Kinds change twice: when the types are there, and when a filter is confirmed. Those of the last visit don't count.
  const [formerKinds] = useState(kinds);
  const areKindsKnown = kinds !== formerKinds;
  const isFirst = useRef(true);
  useEffect(() => {
    if (!areKindsKnown) return;
    show(nothing);
    const query = getDataYearsAction(isFirst.current ? getDefaultDataYearParams() : setGetYearParams(kinds));
    ask(() => askYears(query));
    isFirst.current = false;
  }, [ask, askYears, show, areKindsKnown, kinds]);

  const { cardItem, dataYear, indicatorIndex, days, last } = shown;
  const hasMore = last !== '' && last < (dataYear[indicatorIndex]?.at(-1) ?? '');
  return {
    stage,
    kinds: areKindsKnown ? kinds : null,
    years: useMemo(() => cardItem.map(({ title }) => title), [cardItem]),
    indicatorIndex,
    days,
    hasMore,
    setIndicator: (index: number) => openYear({ ...shown, indicatorIndex: index, days: [], last: '' }),
    viewMore: () => askNext(shown),
    retry: () => again.current(),
  };
}
