import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { TolvyTextInputField } from '../../../components/fields/TolvyTextInputField';
import { WideButton } from '../../../components/page/PageFooter';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useQuestion, useRequest } from '../../../core/store/useRequest';
import { useIsUnderWay } from '../../../core/store/underWay';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { getBodyTempInfo, saveTemperature } from '../bodyTemperatureActions';
import type { getBodyTempInfoEpic, saveTemperatureEpic } from '../bodyTemperatureEpics';
import { StatementHint } from '../components/StatementHint';
import { isStatementDue, isTemperature } from '../temperatureRules';

/** Reports the temperature of the day, once the health statement is signed. */
export function BodyTemperature() {
  const { params } = useRoute<RouteProp<ScreenParamList, 'BodyTemperature'>>();
  const { isFocused, dispatch: move } = useNavigation();
  const { navigate, replaceStack } = useAppNavigation();
  const store = useAppStore();
  const isReading = useAppSelector(({ bodyTemperature }) => bodyTemperature.isLoading);
  // Whoever comes back before the answer would report the same again.
  const isLoading = useIsUnderWay('SAVE_TEMPERATURE_INFO_REQUEST') || isReading;
  const [temperature, setTemperature] = useState('');
  const [isHintShown, setHintShown] = useState(false);

  const tellFailure = () => showAlert({ content: store.getState().bodyTemperature.errorMsg });
  const load = useQuestion<typeof getBodyTempInfoEpic>((answer) => {
    if (isFailure(answer)) return tellFailure();
    if (isStatementDue(answer.payload)) return replaceStack('BodyTemperatureStatement', { isForce: true });
    // The params outlast the visit, the reason doesn't.
    if (params?.isFromStatement) move(CommonActions.setParams({ isFromStatement: false }));
    else setHintShown(isFocused());
  });
  useEffect(() => {
    load(getBodyTempInfo({ accountUID: AppGlobal.uid, companyId: AppGlobal.companyId }));
  }, [load]);

  const save = useRequest<typeof saveTemperatureEpic>((answer) => {
    if (isFailure(answer)) return tellFailure();
    setTemperature('');
    showAlert({ content: I18n.t('bodyTemperature.thanks'), buttons: [{ text: I18n.t('bodyTemperature.end') }] });
  });
  const doSaveTemperature = () => {
    Keyboard.dismiss();
    save(
      saveTemperature({
        accountUID: AppGlobal.uid,
        accountID: AppGlobal.loginId,
        checkTime: Date.now(),
        dataOwner: AppGlobal.companyId,
        valueTxt: temperature,
      }),
    );
  };

  const doGoToStatement = () => navigate('BodyTemperatureStatement');
  const doCloseDialog = (isGoing: boolean) => {
    setHintShown(false);
    if (isGoing) doGoToStatement();
  };

  return (
    <ScreenPage isLoading={isLoading}>
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <View style={styles.note}>
          <Text accessibilityRole="header" style={styles.noteTitle}>
            {I18n.t('bodyTemperature.declaration')}
          </Text>
          <Text style={styles.noteText}>{I18n.t('bodyTemperature.warning')}</Text>
        </View>
        <View style={[styles.part, styles.button]}>
          <WideButton isSecond label={I18n.t('bodyTemperature.fillHealthStatement')} onPress={doGoToStatement} />
        </View>
        <View style={sharedStyles.th}>
          <Text accessibilityRole="header" style={sharedStyles.thTxt}>
            {I18n.t('menu.label.BodyTemperatureNavigator')}
          </Text>
        </View>
        <View style={[styles.part, styles.line]}>
          <TolvyTextInputField
            name={I18n.t('bodyTemperature.temperature.header')}
            placeholder={I18n.t('bodyTemperature.temperature.placeholder')}
            type="number"
            isRequired
            maxLength={4}
            value={temperature}
            updateFromProps
            onSubmitEditing={({ input }) => setTemperature(input)}
          />
          <View style={[styles.button, styles.submit]}>
            <WideButton
              label={I18n.t('common.submit')}
              isDisabled={!isTemperature(temperature)}
              onPress={doSaveTemperature}
            />
          </View>
        </View>
      </ScrollView>
      <StatementHint isVisible={isHintShown} onClose={doCloseDialog} />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  note: {
    padding: 12,
    paddingHorizontal: 16,
    gap: 12,
    borderBottomWidth: hairline,
    borderBottomColor: color.bandLine,
    backgroundColor: color.band,
  },
  noteTitle: { ...text.small, color: color.note },
  noteText: { ...text.sub, color: color.inkMuted },
  part: { backgroundColor: color.white },
  line: { borderBottomWidth: hairline, borderBottomColor: color.bandLine },
  button: { flexDirection: 'row', padding: 16 },
  submit: { paddingTop: 20 },
});
