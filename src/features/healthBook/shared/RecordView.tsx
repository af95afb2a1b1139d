import { useCallback, useEffect, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ListEnd } from '../../../components/page/ListEnd';
import { Pager } from '../../../components/page/Pager';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useQuestion } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { useMedicineDetail } from '../../medicine/shared/useMedicineDetail';
import { queryXmldetaildata, queryXmlM011Detaildata } from '../healthBookActions';
import type { queryXmlDetaildataEpic, queryXmlDetailM011dataEpic } from '../healthBookEpics';
import type { FileNameMap } from '../healthBookReducer';
import { MasterCard } from './MasterCard';
import { passbookDetailStyles } from './passbookDetailStyles';
import { RecordLine } from './RecordLine';
import { type RecordPage, recordPages } from './recordPages';
import { recordHead, recordRows, type Separator } from './recordRows';

interface Props {
  selectedMainId: string;
  mhbType: string;
  /** The records for which one entry stands; the first of them is the one that opens. */
  ref009?: readonly string[];
  fileNameMap: FileNameMap;
  /** Joins year, month and day. */
  separator: Separator;
  /** A card without pages shows long names in full. */
  isWhole?: boolean;
}

const requestFor = ({ kind, id }: RecordPage, fromRef: boolean) =>
  kind === 'M011'
    ? queryXmlM011Detaildata(id)
    : queryXmldetaildata({ mainId: id, orderCodes: '', refFlag: 'Y', fromRef });

/** One record of the passbook, with the records that belong to it on pages beside it. */
export function RecordView({ selectedMainId, mhbType, ref009, fileNameMap, separator, isWhole = false }: Props) {
  const record = useAppSelector(({ healthBook }) => healthBook.detailList);
  const isLoading = useAppSelector(({ healthBook }) => healthBook.isLoading);
  const openMedicine = useMedicineDetail();
  // The store keeps the record that was open before: without pages nothing of it shows.
  const [pages, setPages] = useState<readonly RecordPage[] | null>(null);
  const [hasFailed, setFailed] = useState(false);
  /** The page on show, and the one whose record is there. */
  const [index, setIndex] = useState(0);
  const [shownIndex, setShownIndex] = useState(0);

  const request = useQuestion<typeof queryXmlDetaildataEpic | typeof queryXmlDetailM011dataEpic>((answer) => {
    if (isFailure(answer)) {
      setFailed(pages === null);
      setIndex(shownIndex);
      return;
    }
    setPages(pages ?? recordPages(answer.payload, selectedMainId, ref009));
    setShownIndex(index);
  });
  const load = useCallback(() => {
    setFailed(false);
    request(requestFor({ kind: mhbType, id: selectedMainId }, false));
  }, [request, mhbType, selectedMainId]);
  useEffect(load, [load]);
  const onIndexChanged = (next: number) => {
    const page = pages?.[next];
    if (!page) return;
    setIndex(next);
    request(requestFor(page, true));
  };

  const callMedicineDictionaryDetail = useCallback((orderCode: string) => openMedicine({ orderCode }), [openMedicine]);
  const rows = useMemo(() => recordRows(record, separator), [record, separator]);
  const hasArrows = rows.some(({ orderCode }) => orderCode);
  const head = Array.isArray(record) ? null : recordHead(record.mhbType);

  if (!pages) {
    return <ScreenPage isLoading={isLoading}>{hasFailed && <FailedLoad onRetry={load} />}</ScreenPage>;
  }
  const isEmpty = Array.isArray(record);
  const isPaged = pages.length > 0 && !isEmpty;
  const card = (
    <MasterCard
      record={record}
      askedType={pages[index]?.kind ?? mhbType}
      isPaged={isPaged}
      isWhole={isWhole}
      fileNameMap={fileNameMap}
      separator={separator}
    />
  );
  return (
    <ScreenPage isLoading={isLoading}>
      {isPaged ? (
        <Pager
          name={I18n.t('recordContent')}
          pages={pages}
          renderPage={() => card}
          index={index}
          onIndexChanged={onIndexChanged}
          style={passbookDetailStyles.wrapper}
        />
      ) : (
        <View style={passbookDetailStyles.alone}>{card}</View>
      )}
      {isEmpty && <Text style={styles.empty}>{I18n.t('healthReport.noRecordContent')}</Text>}
      {!isEmpty && !(isPaged && isLoading) && (
        <View style={styles.table}>
          {head && <RecordLine row={head} hasArrows={hasArrows} />}
          <FlatList
            key={record.mainId}
            data={rows}
            keyExtractor={(_row, at) => String(at)}
            renderItem={({ item }) => (
              <RecordLine row={item} hasArrows={hasArrows} onOpen={callMedicineDictionaryDetail} />
            )}
            ListFooterComponent={ListEnd}
            tabIndex={0}
            initialNumToRender={12}
            maxToRenderPerBatch={5}
            windowSize={7}
          />
        </View>
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  empty: { ...text.sub, margin: 16, color: color.inkSoft, textAlign: 'center' },
  table: { flex: 1, borderTopWidth: hairline, borderTopColor: color.line },
});
