import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { color } from '../../../components/theme';
import { useAppContext, useSyncEnd } from '../../../core/AppContext';
import { isFailure } from '../../../core/store/Action';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import type { AnswerOf } from '../../../core/store/requestEpic';
import { useAnswers } from '../../../core/store/useRequest';
import { getPostParams, postMessage } from '../../../core/sync/postMessage';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useIsSlow } from '../../../core/useIsSlow';
import { GlucoseRows } from '../components/GlucoseRows';
import { getGlucoseAllData } from '../glucoseActions';
import type { getGlucoseAllDataEpic } from '../glucoseEpics';
import { GLUCOSE_WRITES } from '../glucoseTypes';
import { useGlucoseEditor } from '../useGlucoseEditor';

/** Every glucose value of the person, by day. */
export function GlucoseList() {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const isSlow = useIsSlow(useAppSelector(({ glucose }) => glucose.isLoading));
  const glucoseGroupData = useAppSelector(({ glucose }) => glucose.glucoseGroupData);
  const rows = useMemo(() => glucoseGroupData.flatMap(({ data, ...day }) => [day, ...data]), [glucoseGroupData]);
  const [answer, setAnswer] = useState<'success' | 'failure'>();
  const goToDetailPage = useGlucoseEditor();

  const load = useCallback(() => void dispatch(getGlucoseAllData()), [dispatch]);
  useEffect(load, [load]);
  const { getSyncStatus, hasSyncFailed } = useAppContext();
  useSyncEnd(load);
  useAnswers(GLUCOSE_WRITES, load);
  useAnswers<AnswerOf<typeof getGlucoseAllDataEpic>>(
    ['GET_GLUCOSE_ALL_LIST_SUCCESS', 'GET_GLUCOSE_ALL_LIST_FAILURE'],
    (given) => {
      setAnswer(isFailure(given) ? 'failure' : 'success');
      const { errorMsg } = store.getState().glucose;
      if (isFailure(given) && errorMsg && rows.length > 0) showAlert({ content: errorMsg });
    },
  );

  let content;
  if (rows.length > 0) {
    content = <GlucoseRows rows={rows} onPress={goToDetailPage} footer={<View style={styles.end} />} />;
  } else if (answer === 'failure') {
    content = <FailedLoad onRetry={load} />;
  } else if (answer && hasSyncFailed()) {
    content = <FailedLoad onRetry={() => void postMessage(getPostParams('execute'))} />;
  } else if (answer) {
    content = (
      <EmptyState
        text={I18n.t(getSyncStatus() ? 'initSetup.healthDataSync' : 'glucose.list.noData')}
        picture={images.bg_image_glucose}
        pictureStyle={styles.picture}
      />
    );
  }
  return <ScreenPage isLoading={isSlow}>{content}</ScreenPage>;
}

const styles = StyleSheet.create({
  end: { height: 1, backgroundColor: color.line },
  picture: { width: 216, height: 216 },
});
