import { useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ListEnd } from '../../../components/page/ListEnd';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { IS_EN } from '../../../i18n/localeUtils';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { DrugRow } from '../components/DrugRow';
import { queryMedicine } from '../medicineActions';
import { isSearching } from '../medicineReducer';
import type { MedicineRow } from '../medicineRow';
import { useMedicineDetail } from '../shared/useMedicineDetail';

/** The drugs found by the last search. */
export function MedicineDictionary() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { medicineList, isEmptyContent, answered } = useAppSelector(({ medicine }) => medicine);
  const isLoading = useAppSelector(isSearching);
  const openDetail = useMedicineDetail();

  const open = useCallback(
    (item: MedicineRow) => openDetail({ licenseId: item.licenseId, appearanceId: item.appearanceId, item }),
    [openDetail],
  );

  useHeader({
    right: (
      <View style={sharedStyles.nav_multi_icons_container}>
        <HeaderButton
          side="right"
          isPaired
          name={I18n.t('menu.label.QueryMedicineRecordNavigator')}
          icon={images.btn_nv_history}
          onPress={() => navigate('QueryMedicineRecord')}
        />
        <HeaderButton
          side="right"
          isPaired
          name={I18n.t('common.search')}
          icon={images.btn_nv_search}
          onPress={() => navigate('QueryMedicine')}
        />
      </View>
    ),
  });

  return (
    <ScreenPage isLoading={isLoading} style={styles.page}>
      {answered && (
        <View style={styles.condition}>
          <Text style={styles.label}>{I18n.t('medicineDictionary.searchResult')}</Text>
          <Text style={styles.names}>
            {answered.cName + answered.eName || I18n.t('medicineDictionary.allMedicine')}
          </Text>
        </View>
      )}
      {answered?.hasFailed ? (
        <FailedLoad onRetry={() => dispatch(queryMedicine({ cName: answered.cName, eName: answered.eName }))} />
      ) : isEmptyContent === false ? (
        <FlatList
          ListFooterComponent={ListEnd}
          data={medicineList}
          keyExtractor={({ licenseId, appearanceId }) => `${licenseId}_${appearanceId}`}
          renderItem={({ item }) => <DrugRow drug={item} onOpen={open} />}
          initialNumToRender={8}
          maxToRenderPerBatch={5}
          windowSize={7}
        />
      ) : (
        <EmptyState
          picture={images.background_image_medicine}
          text={I18n.t(isEmptyContent ? 'medicineDictionary.noDataMsg' : 'medicineDictionary.noSearchMsg')}
        />
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: color.white },
  condition: {
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    // The Chinese text ends with a wide colon.
    columnGap: IS_EN ? 6 : 0,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.ground,
  },
  label: { ...text.sub, color: color.inkMuted },
  names: { ...text.sub, color: color.ink, fontWeight: 'bold' },
});
