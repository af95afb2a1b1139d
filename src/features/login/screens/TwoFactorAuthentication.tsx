import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { GradientPage } from '../../../components/page/GradientPage';
import { NavBarToast } from '../../../components/banners/NavBarToast';
import { NetInfoToast } from '../../../components/banners/NetInfoToast';
import { Text } from '../../../components/text/Text';
import { useAppContext } from '../../../core/AppContext';
import { AppGlobal } from '../../../core/AppGlobal';
import { useSystemBack } from '../../../core/ports/systemBack';
import type { Action } from '../../../core/store/Action';
import { showNetInfo } from '../../../core/store/netInfoActions';
import { useQuestion } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { doCheckIsApprove, doSendOTP, doVerifyOTP, doVerifySignature } from '../authActions';
import { ButtonFoot } from '../components/ButtonFoot';
import { LoginButton } from '../components/LoginButton';
import { LoginField, loginStyles } from '../components/LoginField';
import { useCountdown } from '../components/useCountdown';
import type { loginSendOTPEpic, loginVerifyBiometricsEpic, loginVerifyOTPEpic } from '../loginEpics';
import { hasNoNetwork, useAppDispatch, useAppSelector } from '../../../core/store/hooks';

const TRIES = 3;
/** A code sent now may be followed by the next one after this many seconds. */
const WAIT = 179;
const MOBILE = /^09\d{8}$/;

/** Where people prove who they are once more: with the phone's sensor, or with a code sent by SMS. */
export function TwoFactorAuthentication() {
  const dispatch = useAppDispatch();
  const { doLogout } = useAppContext();
  const { isLoading, isOTP, biometryType, loginInfo, errorMsgTFA } = useAppSelector((state) => state.auth);
  const isAway = useAppSelector(hasNoNetwork);
  const sensor = isOTP ? null : biometryType;
  const sensorName = sensor ? I18n.t(`biometrics.${sensor}`) : '';

  const [isBySensor, setBySensor] = useState(sensor !== null);
  const [isPrompting, setPrompting] = useState(sensor !== null);
  const [knownPhone] = useState(AppGlobal.mobile ?? '');
  const [phone, setPhone] = useState(knownPhone);
  const [code, setCode] = useState('');
  const [sendsLeft, setSendsLeft] = useState(TRIES);
  const [checksLeft, setChecksLeft] = useState(TRIES);
  // Whoever has passed only goes on from where the login broke off.
  const [isPassed, setPassed] = useState(false);
  const countdown = useCountdown(WAIT);

  const handOn = () => {
    if (loginInfo) dispatch(doCheckIsApprove(loginInfo));
  };
  const takeResult = ({ type }: Action) => {
    setPrompting(false);
    if (type.endsWith('_SUCCESS')) {
      setPassed(true);
      handOn();
    } else if (type.endsWith('_FAILURE')) {
      setChecksLeft(checksLeft - 1);
      if (checksLeft === 1) doLogout();
    }
  };
  const send = useQuestion<typeof loginSendOTPEpic>(({ type }) => {
    if (type !== 'LOGIN_SEND_OTP_SMS_SUCCESS') return;
    setSendsLeft(sendsLeft - 1);
    countdown.start();
  });
  const verify = useQuestion<typeof loginVerifyOTPEpic | typeof loginVerifyBiometricsEpic>(takeResult);

  const online = (act: () => void) => () => {
    if (isAway) return void dispatch(showNetInfo());
    Keyboard.dismiss();
    act();
  };
  const verifyBySensor = () => {
    setPrompting(true);
    verify(doVerifySignature());
  };

  const [isEntering] = useState(sensor !== null);
  useEffect(() => {
    if (isEntering) verify(doVerifySignature());
  }, [isEntering, verify]);
  useSystemBack(() => {
    if (!isLoading) doLogout();
  }, useIsFocused());

  const isBusy = isLoading || isPrompting;
  const isPhoneValid = MOBILE.test(phone);
  const canSubmit = !isBusy && code !== '' && isPhoneValid;
  const submit = online(isPassed ? handOn : () => verify(doVerifyOTP(code)));
  return (
    <GradientPage title={I18n.t('login.tfa')} onBack={doLogout} isBackDisabled={isLoading} isLoading={isLoading}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[loginStyles.form, styles.form]}
      >
        {isBySensor ? (
          <>
            <Text style={loginStyles.linkText}>{I18n.t('login.verifying')}</Text>
            <LoginButton
              text={I18n.t('login.reverify') + sensorName}
              isDisabled={isBusy}
              onPress={online(isPassed ? handOn : verifyBySensor)}
            />
          </>
        ) : (
          <>
            {knownPhone ? (
              <Text style={loginStyles.linkText}>{knownPhone}</Text>
            ) : (
              <LoginField
                placeholder={I18n.t('login.phonePlaceholder')}
                keyboardType="number-pad"
                autoComplete="tel"
                maxLength={10}
                value={phone}
                onChangeText={setPhone}
              />
            )}
            <Text style={loginStyles.linkText}>{I18n.t('login.optTip')}</Text>
            <LoginField
              placeholder={I18n.t('login.code')}
              autoComplete="one-time-code"
              returnKeyType="go"
              value={code}
              onChangeText={setCode}
              onSubmitEditing={canSubmit ? submit : undefined}
            />
            <View style={styles.buttons}>
              <View style={styles.button}>
                <LoginButton
                  text={
                    countdown.left > 0 ? I18n.t('login.countDown', { ss: countdown.left }) : I18n.t('login.resendCode')
                  }
                  isDisabled={isBusy || countdown.left > 0 || sendsLeft === 0 || !isPhoneValid}
                  onPress={online(() => send(doSendOTP(phone)))}
                />
              </View>
              <View style={styles.button}>
                <LoginButton text={I18n.t('common.submit')} isDisabled={!canSubmit} onPress={submit} />
              </View>
            </View>
          </>
        )}
        <ButtonFoot isBusy={isLoading}>
          {sensor && (
            <TouchableOpacity
              accessibilityRole="button"
              onPress={() => setBySensor(!isBySensor)}
              style={loginStyles.link}
            >
              <Text style={loginStyles.linkText}>{I18n.t('common.change') + (isBySensor ? ' OTP' : sensorName)}</Text>
            </TouchableOpacity>
          )}
        </ButtonFoot>
      </ScrollView>
      <NavBarToast isShowToast={errorMsgTFA !== ''} errorMsg={errorMsgTFA} isShowClose={false} />
      <NetInfoToast />
    </GradientPage>
  );
}

const styles = StyleSheet.create({
  form: { paddingTop: 48 },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
});
