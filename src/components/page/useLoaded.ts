import { useCallback, useEffect, useState } from 'react';
import { type Action, isFailure } from '../../core/store/Action';
import type { AnswerOf, RequestEpic, RequestOf } from '../../core/store/requestEpic';
import { useQuestion } from '../../core/store/useRequest';
import { useLatest } from '../../core/useLatest';
import { tellFailure } from '../dialogs/showAlert';

type SuccessOf<Sender> = Extract<AnswerOf<Sender>, { type: `${string}_SUCCESS` }>;
/** What an epic answers when all went well. */
export type DataOf<Sender> = SuccessOf<Sender> extends { payload: infer Data } ? Data : never;

interface Loaded<Data> {
  /** The question that all this belongs to. */
  key: string;
  data?: Data;
  isLoading: boolean;
  hasFailed: boolean;
}

interface Options<Data> {
  /** What an earlier visit has left, to be shown until the first answer. */
  known?: Data;
  /** Tells that newer data could not be had, while the former ones stay on show. */
  onFailure?: (answer: Action) => void;
  /** What is on show counts no more once it is asked for again. */
  isOutdatedByReload?: boolean;
  /** What is on show stays while another question is asked, and when that fails. */
  outlivesQuestion?: boolean;
}

/**
 * What a screen shows from the service. Asks as the screen opens and anew when the question changes; null asks nothing.
 * Only the answer to the last question counts. `hasFailed` says that there is nothing to show: `FailedLoad` stands in
 * its place then and takes `reload`. `renew` is for what may have changed: what is on show stays until the answer is there.
 */
export function useLoaded<Sender extends RequestEpic<never, unknown>>(
  question: RequestOf<Sender> | null,
  {
    known,
    onFailure = tellFailure,
    isOutdatedByReload = false,
    outlivesQuestion = false,
  }: Options<DataOf<Sender>> = {},
) {
  const key = JSON.stringify(question);
  const [loaded, setLoaded] = useState<Loaded<DataOf<Sender>>>({
    key,
    data: known,
    isLoading: question !== null,
    hasFailed: false,
  });
  const former = outlivesQuestion ? loaded.data : undefined;
  const shown = loaded.key === key ? loaded : { key, data: former, isLoading: question !== null, hasFailed: false };
  const latest = useLatest({ question, shown, onFailure, isOutdatedByReload });

  const ask = useQuestion<Sender>((answer: Action) => {
    const { data: before } = latest.current.shown;
    const hasFailed = isFailure(answer);
    setLoaded({
      key: JSON.stringify(answer.request),
      data: hasFailed ? before : (answer.payload as DataOf<Sender>),
      isLoading: false,
      hasFailed: hasFailed && before === undefined,
    });
    if (hasFailed && before !== undefined) latest.current.onFailure(answer);
  });

  const load = useCallback(
    (isOutdated: boolean) => {
      const { question: asked, shown: before } = latest.current;
      if (asked === null) return;
      setLoaded({ ...before, ...(isOutdated && { data: undefined }), isLoading: true, hasFailed: false });
      // Each question is an action of its own: by it the answers are told apart.
      ask({ ...(asked as Action) } as RequestOf<Sender>);
    },
    [ask, latest],
  );
  const renew = useCallback(() => load(false), [load]);
  const reload = useCallback(() => load(latest.current.isOutdatedByReload), [load, latest]);
  useEffect(reload, [reload, key]);

  return { data: shown.data, isLoading: shown.isLoading, hasFailed: shown.hasFailed, reload, renew };
}
