import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { TolvyTextField } from '../../../components/fields/TolvyTextField';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { color } from '../../../components/theme';
import { useAppSelector } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { companyInfoAction } from '../profileActions';
import type { getCompanyInfoEpic } from '../profileEpics';
import type { CompanyInfo } from '../profileService';

/** Whom people can call in an emergency, and when. */
export function EnterpriseEmergencyInfo() {
  const stored = useAppSelector(({ enterprise }) => enterprise.companyInfo);
  const known = 'emergencyPhone' in stored ? (stored as CompanyInfo) : undefined;
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof getCompanyInfoEpic>(companyInfoAction(), { known });
  return (
    <ScreenPage isLoading={isLoading}>
      {hasFailed && <FailedLoad onRetry={reload} />}
      {data && (
        <ScrollView>
          <Image source={images.banner_ss_5_2} resizeMode="cover" style={styles.banner} />
          <View style={styles.fields}>
            <TolvyTextField name={I18n.t('enterpriseInfo.emergencyServiceHours')} value={data.emergencyServiceHours} />
            <TolvyTextField isTel name={I18n.t('enterpriseInfo.emergencyPhone')} value={data.emergencyPhone} />
          </View>
        </ScrollView>
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', height: 176 },
  fields: { paddingVertical: 8, backgroundColor: color.white },
});
