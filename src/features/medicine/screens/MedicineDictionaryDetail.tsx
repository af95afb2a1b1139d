import { type RouteProp, useRoute } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { AttachmentPicker } from '../../../components/files/AttachmentPicker';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ListEnd } from '../../../components/page/ListEnd';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { sharedStyles } from '../../../components/sharedStyles';
import { useAppSelector } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useHeader } from '../../../navigation/useHeader';
import { DrugBanner } from '../components/DrugBanner';
import { DrugFacts } from '../components/DrugFacts';
import { queryMedicineDetail } from '../medicineDetailActions';
import type { queryMedicineItemEpic } from '../medicineEpics';

/** One drug: its licence, its looks and how to take it. */
export function MedicineDictionaryDetail() {
  const { licenseId, orderCode, item } = useRoute<RouteProp<ScreenParamList, 'MedicineDetail'>>().params;
  const { info, outward, usage, tmpImgList } = useAppSelector(({ medicineDetail }) => medicineDetail);
  const question = queryMedicineDetail({ licenseId, orderCode });
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof queryMedicineItemEpic>(question);
  // The store keeps the drug that was open before.
  const isGiven = data !== undefined;
  const photos = (isGiven && tmpImgList) || item?.data || [];

  useHeader({
    title: I18n.t('medicineDictionaryDetail.title'),
    right:
      photos.length > 0 ? (
        <AttachmentPicker data={photos} name={I18n.t('medicineDictionaryDetail.drug_image')} style={styles.photos}>
          <Image source={images.btn_nv_picture} style={sharedStyles.nav_icon} />
        </AttachmentPicker>
      ) : undefined,
  });

  const hasInfo = info.allBlank === false;
  const isBlank = !hasInfo && outward.allBlank !== false && usage.allBlank !== false;
  return (
    <ScreenPage isLoading={isLoading}>
      {isGiven && !isBlank && (
        <ScrollView tabIndex={0}>
          {hasInfo && <DrugBanner name={info.name} englishName={info.name_en} />}
          <DrugFacts
            title={I18n.t('medicineDictionaryDetail.drug_info')}
            facts={info}
            names={['license_id', 'effective_date', 'dosage_forms', 'drug_type']}
            manufacturer={info.manufacturer}
          />
          <DrugFacts
            title={I18n.t('medicineDictionaryDetail.drug_outward')}
            facts={outward}
            names={['outward', 'color', 'shape', 'carve', 'spec_dosage_forms', 'odor', 'remark1', 'remark2']}
          />
          <DrugFacts
            title={I18n.t('medicineDictionaryDetail.drug_usage')}
            facts={usage}
            names={['usage', 'indications', 'main_ingredient_resume']}
          />
          <ListEnd />
        </ScrollView>
      )}
      {isGiven && isBlank && (
        <EmptyState picture={images.background_image_medicine} text={I18n.t('medicineDictionary.noDataMsg')} />
      )}
      {hasFailed && <FailedLoad onRetry={reload} />}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  photos: { minWidth: 67, height: 44, paddingRight: 20, alignItems: 'flex-end', justifyContent: 'center' },
});
