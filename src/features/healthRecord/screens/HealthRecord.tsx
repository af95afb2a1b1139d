import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { SyncSign } from '../../../components/page/SyncSign';
import { sharedStyles } from '../../../components/sharedStyles';
import { useAppContext, useSyncEnd } from '../../../core/AppContext';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useAnswers, useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { handOver } from '../../charts/handedSummary';
import type { OnChangeRange } from '../../charts/rangeSummary';
import { GLUCOSE_WRITES } from '../../glucose/glucoseTypes';
import { setHealthRecordSeqSettingAction } from '../../login/authActions';
import type { setHealthRecordSeqSettingEpic } from '../../login/sessionEpics';
import { CARD_ITEMS, type CardItem } from '../cardItems';
import { settingOf, shownNames } from '../cardOrder';
import { buildAnew, figuresOf, NO_REPORTS, takeReport } from '../cardReports';
import { FilterModal } from '../components/FilterModal';
import { HealthCard } from '../components/HealthCard';

/** The cards in the order of the person's setting. */
const readCards = () =>
  shownNames(AppGlobal.healthRecordSeqSetting, Boolean(AppGlobal.glucose)).flatMap((name) =>
    CARD_ITEMS.filter(({ seqName }) => seqName === name),
  );

/** The other vital signs have screens, but no cards. */
const isDrawn = ({ name }: CardItem) => name === 'BloodPressure' || name === 'GlucoseManager';

/** The vital signs as cards, with their newest data. */
export function HealthRecord() {
  const { params } = useRoute<RouteProp<ScreenParamList, 'HealthRecord'>>();
  const navigation = useNavigation();
  const { navigate } = useAppNavigation();
  const { getSyncStatus } = useAppContext();
  const isSyncing = getSyncStatus();
  const isSaving = useAppSelector(({ auth }) => auth.recordIsloading);
  const [cardItems, setCardItems] = useState(readCards);
  const [reports, setReports] = useState(NO_REPORTS);

  const onChange: OnChangeRange = (summary, typeIndex) =>
    setReports((former) => takeReport(former, summary, typeIndex, cardItems.length));
  const rebuild = () => setReports(buildAnew);
  useAnswers(GLUCOSE_WRITES, rebuild);
  useSyncEnd(rebuild);

  const saveOrder = useRequest<typeof setHealthRecordSeqSettingEpic>((answer) => {
    if (!isFailure(answer)) setCardItems(readCards());
  });
  const closeOrder = () => navigation.dispatch(CommonActions.setParams({ isOrdering: false }));
  const doComplete = (order: readonly string[]) => {
    closeOrder();
    saveOrder(setHealthRecordSeqSettingAction(settingOf(order)));
  };

  const goToDetail = ({ name, typeIndex }: CardItem) =>
    navigate(name, { summary: handOver(reports.summaries[typeIndex] ?? {}) });

  useHeader({
    right: (
      <View style={sharedStyles.nav_multi_icons_container}>
        {isSyncing && <SyncSign />}
        {!reports.isEmpty && (
          <HeaderButton
            side="right"
            isPaired={isSyncing}
            name={I18n.t('menu.label.IotLinkNavigator')}
            icon={images.btn_nv_tutorial}
            onPress={() => navigate('IotLink')}
          />
        )}
      </View>
    ),
  });

  return (
    <ScreenPage isLoading={isSaving}>
      <ScrollView contentContainerStyle={styles.cards}>
        {cardItems.filter(isDrawn).map((item) => (
          <HealthCard
            key={`${item.name} ${reports.build}`}
            item={item}
            figures={figuresOf(reports, item.typeIndex)}
            onChangeRange={onChange}
            onPress={() => goToDetail(item)}
          />
        ))}
      </ScrollView>
      <FilterModal isVisible={params?.isOrdering ?? false} doComplete={doComplete} doCloseModal={closeOrder} />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, padding: 12, paddingHorizontal: 16 } });
