import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { PageFooter, WideButton } from '../../../components/page/PageFooter';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { openLink } from '../../../components/web/openLink';
import { appConfig } from '../../../core/appConfig';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { useIsUnderWay } from '../../../core/store/underWay';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { getBodyTempInfo, saveHealthStatement } from '../bodyTemperatureActions';
import type { saveHealthStatementEpic } from '../bodyTemperatureEpics';
import { SymptomFields } from '../components/SymptomFields';
import { YesNoFields } from '../components/YesNoFields';
import { answer, answersOf, isComplete, newStatement, QUESTIONS, tick } from '../statement';

const SIGNED = { isFromStatement: true };

/** What people declare on travels, symptoms and contacts, and answer for with their name. */
export function BodyTemperatureStatement() {
  const { params } = useRoute<RouteProp<ScreenParamList, 'BodyTemperatureStatement'>>();
  const { goBack, replaceStack } = useAppNavigation();
  const store = useAppStore();
  const isReading = useAppSelector(({ bodyTemperature }) => bodyTemperature.isLoading);
  // Whoever comes back before the answer would sign the same again.
  const isLoading = useIsUnderWay('SAVE_HEALTH_STATEMENT_REQUEST') || isReading;
  const [statement, setStatement] = useState(newStatement);

  const leave = () => (params?.isForce ? replaceStack('BodyTemperature', SIGNED) : goBack());
  const save = useRequest<typeof saveHealthStatementEpic>((sent) => {
    if (isFailure(sent)) return showAlert({ content: store.getState().bodyTemperature.errorMsg });
    showAlert({
      content: I18n.t('common.success_save'),
      buttons: [{ text: I18n.t('common.confirm'), onPress: leave }],
    });
  });
  const doSubmit = () => {
    Keyboard.dismiss();
    const { uid, companyId, loginId } = AppGlobal;
    const versionId = store.getState().bodyTemperature.tempInfo.versionInfo?.id;
    if (!versionId) {
      showAlert({ content: I18n.t('bodyTemperature.error') });
      store.dispatch(getBodyTempInfo({ accountUID: uid, companyId }));
      return;
    }
    const questionnaireInfo = answersOf(statement);
    save(saveHealthStatement({ accountUId: uid, companyId, createBy: loginId, versionId, questionnaireInfo }));
  };

  return (
    <ScreenPage isLoading={isLoading} style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <View style={[sharedStyles.th, styles.band]}>
          <Text accessibilityRole="header" style={sharedStyles.thTxt}>
            {I18n.t('bodyTemperatureStatement.header')}
          </Text>
        </View>
        <View style={styles.questions}>
          {QUESTIONS.map((question) =>
            'details' in question ? (
              <YesNoFields
                key={question.id}
                question={question}
                formData={statement.formData}
                onChange={(id, input) => setStatement((former) => answer(former, question, id, input))}
              />
            ) : (
              <SymptomFields
                key={question.id}
                symptoms={statement.symptoms}
                other={statement.other}
                onChecked={(symptom) => setStatement((former) => tick(former, symptom))}
                onName={(other) => setStatement((former) => ({ ...former, other }))}
              />
            ),
          )}
        </View>
        <View style={styles.laws}>
          <Text style={styles.law}>{I18n.t('bodyTemperatureStatement.law1')}</Text>
          <Text style={styles.law}>{I18n.t('bodyTemperatureStatement.law2')}</Text>
        </View>
        <TolvyTouchableOpacity
          accessibilityRole="link"
          activeOpacity={0.6}
          onPress={() => openLink(appConfig.covidInfoUrl)}
          style={styles.link}
        >
          <Text style={styles.linkText}>{I18n.t('bodyTemperatureStatement.reference')}</Text>
        </TolvyTouchableOpacity>
      </ScrollView>
      <PageFooter>
        <WideButton label={I18n.t('common.submit')} isDisabled={!isComplete(statement)} onPress={doSubmit} />
      </PageFooter>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: color.white },
  // The header has a line of its own.
  band: { borderTopWidth: 0 },
  // The first question stands closer to the band.
  questions: { marginTop: -8, paddingBottom: 24 },
  laws: {
    padding: 16,
    gap: 8,
    borderTopWidth: hairline,
    borderBottomWidth: hairline,
    borderColor: color.bandLine,
    backgroundColor: color.band,
  },
  law: { ...text.caption, color: color.inkMuted },
  link: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  linkText: { ...text.sub, color: color.primary },
});
