import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { showAlert, tellFailure } from '../../../components/dialogs/showAlert';
import { EmptyState } from '../../../components/page/EmptyState';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline, radius, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { AppGlobal } from '../../../core/AppGlobal';
import { DEVICE_W, FOOTER_EMPTY } from '../../../core/deviceConstants';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useQuestion } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { ReportHead } from '../shared/ReportHead';
import { RiskCard } from '../components/RiskCard';
import { getRiskItems, getRunIdByReport, startHraEngine } from '../healthReportActions';
import type { getRiskItemsEpic } from '../healthReportEpics';
import type { ReportItem } from '../healthReportService';
import { followRisk, newRiskChain, type RiskEpic } from '../riskChain';

/** The rows that a finding names, in its order. */
const itemsOf = (reportDetailIds: string, items: readonly ReportItem[]) =>
  reportDetailIds.split(',').flatMap((id) => items.filter(({ reportDetailId }) => id && reportDetailId === id.trim()));

/** Lets the service assess the risks of the report from which people came, or shows what it found the last time. */
export function Hra() {
  const { goBack } = useAppNavigation();
  const isLoadingHra = useAppSelector(({ healthReport }) => healthReport.isLoadingHra);
  const { dispatch } = useNavigation();
  const [{ report }] = useState(useRoute<RouteProp<ScreenParamList, 'Hra'>>().params);
  const store = useAppStore();
  const [{ reportOfItemsAll, reportContentItemsAll }] = useState(() => store.getState().healthReport);
  const hasItems = reportOfItemsAll === report.id;
  const [reportContentItems, setItems] = useState(hasItems ? reportContentItemsAll : []);
  const [{ hraResult, hraStatus, hraRunningTime }, setChain] = useState(newRiskChain);
  const chain = useRef(newRiskChain);

  const follow = useQuestion<RiskEpic>((answer) => {
    const step = followRisk(chain.current, answer);
    chain.current = step.chain;
    setChain(step.chain);
    if (step.next) return follow(step.next);
    console.log(`state: ${answer.type}, - No RiskAssessment`);
    const isLate =
      answer.type === 'HRA_START_ENGINE_FAILURE' && (answer.payload as Error | null)?.message === 'timeout';
    if (isLate) {
      showAlert({
        content: I18n.t('warnMsg.HraEngineConnectError'),
        buttons: [{ text: I18n.t('common.confirm2'), onPress: goBack }],
      });
    } else if (isFailure(answer) && !answer.isTimeout && step.chain.hraStatus === '') {
      // The findings on show are those of an earlier run.
      showAlert({ content: I18n.t('healthReport.hra.execFailed') });
    }
  });
  const loadItems = useQuestion<typeof getRiskItemsEpic>((answer) => {
    if (!isFailure(answer)) setItems(answer.payload);
    else tellFailure(answer);
  });

  useEffect(() => {
    follow(report.hraFlag ? getRunIdByReport(report) : startHraEngine(report));
    // Whoever comes back to the screen looks at that run, and begins no other one.
    dispatch(CommonActions.setParams({ report: { ...report, hraFlag: true } }));
    if (!hasItems) loadItems(getRiskItems(report.id));
  }, [report, hasItems, follow, dispatch, loadItems]);
  useHeader({ title: I18n.t('healthReport.healthRiskAnalysis') });

  const { checkDate, formName, hospitalName } = report;
  return (
    <ScreenPage isLoading={isLoadingHra}>
      <ReportHead checkup={`${showDate(checkDate, AppGlobal.formatDate, '')} ${formName}`} hospital={hospitalName} />
      {hraStatus === '' ? (
        <ScrollView tabIndex={0} contentContainerStyle={styles.cards}>
          {hraResult.map((finding) => (
            <RiskCard key={finding.id} finding={finding} items={itemsOf(finding.reportDetailIds, reportContentItems)} />
          ))}
        </ScrollView>
      ) : (
        <ScrollView>
          <EmptyState
            picture={hraStatus === 'allGood' ? images.bg_image_hra_allgood : images.bg_image_hra_noresult}
            pictureStyle={styles.picture}
            text={I18n.t(hraStatus === 'allGood' ? 'healthReport.hra.allGood' : 'healthReport.hra.execFailed')}
          />
          {hraStatus === 'allGood' && <Text style={styles.notice}>{I18n.t('healthReport.hra.hraNotice')}</Text>}
        </ScrollView>
      )}
      <View style={styles.footer}>
        <Text style={styles.time}>
          {I18n.t('healthReport.hra.lastExecTime')}
          {DEVICE_W <= 370 && '\n'}
          {hraRunningTime.trim()}
        </Text>
        <TolvyTouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.8}
          onPress={() => follow(startHraEngine(report))}
          style={styles.button}
        >
          <Text style={styles.buttonText}>{I18n.t('healthReport.hra.execButton')}</Text>
        </TolvyTouchableOpacity>
      </View>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 12, paddingHorizontal: 16, paddingBottom: 32 },
  picture: { ...StyleSheet.flatten(sharedStyles.empty_square), marginTop: 60 },
  notice: { ...text.caption, margin: 16, color: color.inkMuted, textAlign: 'center' },
  footer: {
    minHeight: size.footer,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    marginBottom: FOOTER_EMPTY,
    borderTopWidth: hairline,
    borderTopColor: color.line,
    backgroundColor: color.white,
  },
  time: { ...text.caption, flex: 1, marginRight: 8, color: color.inkMuted },
  button: {
    width: 112,
    height: size.button,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.button,
    backgroundColor: color.primary,
  },
  buttonText: { ...text.sub, fontWeight: 'bold', color: color.white, textAlign: 'center' },
});
