import { useCallback, useEffect, useMemo, useState } from 'react';
import { SectionList, View } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useQuestion } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { DrugRow } from '../components/DrugRow';
import { historyDays } from '../historyDays';
import { queryMedicineHistory } from '../medicineActions';
import type { queryMedicineHistoryEpic } from '../medicineEpics';
import { isLoadingHistory } from '../medicineReducer';
import type { MedicineRow } from '../medicineRow';
import { useMedicineDetail } from '../shared/useMedicineDetail';

const SIZE = 15;

/** What the person looked up before, by day. Every visit begins with the latest page. */
export function QueryMedicineRecord() {
  const [page, setPage] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const stored = useAppSelector(({ medicine }) => medicine.medicineHistoryList);
  const isLoading = useAppSelector(isLoadingHistory);
  const openDetail = useMedicineDetail();
  const history = page > 0 ? stored : null;
  const days = useMemo(() => historyDays(history?.content ?? [], AppGlobal.formatDate), [history]);

  const request = useQuestion<typeof queryMedicineHistoryEpic>((answer) => {
    setFailed(isFailure(answer));
    if (!isFailure(answer)) setPage(page + 1);
    else if (!answer.isTimeout) console.warn('MedicineHistoryList:', I18n.t('queryMedicineRecord.errorMsg'));
  });
  const loadFirst = useCallback(() => request(queryMedicineHistory(0, SIZE, [])), [request]);
  useEffect(loadFirst, [loadFirst]);

  const open = useCallback((item: MedicineRow) => openDetail({ licenseId: item.licenseId, item }), [openDetail]);
  const loadMore = () => {
    if (history && !history.last && !isLoading) request(queryMedicineHistory(page, SIZE, history.content));
  };

  return (
    <ScreenPage isLoading={isLoading}>
      {hasFailed && !history ? (
        <FailedLoad onRetry={loadFirst} />
      ) : history?.content.length ? (
        <SectionList
          sections={days}
          keyExtractor={({ licenseId, datetime }, index) => `${licenseId}_${datetime}_${index}`}
          renderSectionHeader={({ section }) => (
            <View style={sharedStyles.th}>
              <Text style={sharedStyles.thTxt}>{section.title}</Text>
            </View>
          )}
          renderItem={({ item }) => <DrugRow drug={item} onOpen={open} />}
          stickySectionHeadersEnabled
          initialNumToRender={10}
          maxToRenderPerBatch={5}
          windowSize={7}
          onEndReached={loadMore}
          onEndReachedThreshold={0.01}
        />
      ) : (
        // Nothing is said before the answer is there.
        <EmptyState
          picture={images.background_image_medicine}
          text={history ? I18n.t('queryMedicineRecord.noDataMsg') : ''}
        />
      )}
    </ScreenPage>
  );
}
