import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { PagedList, type Paging } from '../../../components/page/PagedList';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { color, hairline } from '../../../components/theme';
import { FOOTER_EMPTY } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { EntryRow } from '../components/EntryRow';
import type { DiaryEntry } from '../diaryService';
import { useDiaryRecords } from '../useDiaryRecords';

/** Every entry of the diary, or those that a filter finds. */
export function DiaryAllData() {
  const { navigate } = useAppNavigation();
  const { entries, beginning, isLoading, hasFailed, hasMore, reload, viewMore } = useDiaryRecords();

  useHeader({
    right: (
      <HeaderButton
        side="right"
        name={I18n.t('diarySelect.title')}
        icon={images.btn_nv_filter}
        onPress={() => navigate('DiarySelect')}
      />
    ),
  });

  return (
    <ScreenPage isLoading={isLoading}>
      {hasFailed && <FailedLoad onRetry={reload} />}
      {entries?.length === 0 && (
        <EmptyState
          picture={images.bg_image_diary_nodata}
          pictureStyle={styles.picture}
          text={I18n.t('diary.allNoData')}
        />
      )}
      {entries && entries.length > 0 && (
        <EntryList key={beginning} entries={entries} hasMore={hasMore} isLoading={isLoading} onMore={viewMore} />
      )}
    </ScreenPage>
  );
}

function EntryList({ entries, ...paging }: Paging & { entries: readonly DiaryEntry[] }) {
  const { navigate } = useAppNavigation();
  const [expanded, setExpanded] = useState<readonly string[]>([]);
  const open = useCallback((detail: DiaryEntry) => navigate('DiaryEdit', { model: { detail } }), [navigate]);
  const expand = useCallback(({ id }: DiaryEntry) => setExpanded((ids) => [...ids, id]), []);
  return (
    <PagedList
      {...paging}
      data={entries}
      keyExtractor={(_entry, index) => `section_${index}`}
      renderItem={({ item }) => (
        <EntryRow entry={item} isExpanded={expanded.includes(item.id)} onOpen={open} onExpand={expand} />
      )}
      ItemSeparatorComponent={Gap}
      ListFooterComponent={<View style={styles.end} />}
      initialNumToRender={3}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      windowSize={3}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  picture: { width: 187, height: 187 },
  gap: {
    height: 12,
    borderTopWidth: hairline,
    borderBottomWidth: hairline,
    borderColor: color.bandLine,
    backgroundColor: color.band,
  },
  end: { minHeight: FOOTER_EMPTY, borderTopWidth: hairline, borderTopColor: color.line },
});
