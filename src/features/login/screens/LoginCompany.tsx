import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Dialog } from '../../../components/dialogs/Dialog';
import { GradientPage } from '../../../components/page/GradientPage';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { NavBarToast } from '../../../components/banners/NavBarToast';
import { NetInfoToast } from '../../../components/banners/NetInfoToast';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';
import { Opener } from '../../../components/touch/Opener';
import { SwitchWords } from '../../../components/touch/SwitchWords';
import { TolvySwitch } from '../../../components/touch/TolvySwitch';
import { DEVICE_H, FOOTER_EMPTY, FOOTER_LOGO_BOTTOM } from '../../../core/deviceConstants';
import { useSystemBack } from '../../../core/ports/systemBack';
import { showNetInfo } from '../../../core/store/netInfoActions';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import {
  doChangeLoginCompanyAccount,
  doCleanCompanyId,
  doCleanCompanyLoginErrorMsg,
  doCloseLoginMsg,
  doCreateLoginCompanyAccount,
  doDeleteLoginCompanyAccount,
  doForceLogin,
  doLogin,
  getCompanyDomain,
  goToCompanyForgetPassword,
  onCompanyLoginFormFieldChange,
} from '../authActions';
import { loginInfoOf } from '../authState';
import { AccountInfoModal } from '../components/AccountInfoModal';
import { ButtonFoot } from '../components/ButtonFoot';
import { CompanyField } from '../components/CompanyField';
import { LoginButton } from '../components/LoginButton';
import { LoginField, loginStyles } from '../components/LoginField';
import { useLookupRetry } from '../components/useLookupRetry';
import { withoutAccount } from '../loginRecords';
import { isOffline, useAppDispatch, useAppSelector } from '../../../core/store/hooks';

/** People of this company are told how to log in. */
const TIP_COMPANY = 'corvane';

/** Where members of an enterprise log in with company code, account and password. */
export function LoginCompany() {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useAppNavigation();
  const auth = useAppSelector((state) => state.auth);
  const isAway = useAppSelector(isOffline);
  const [isPasswordHidden, setPasswordHidden] = useState(true);
  const [isChoosing, setChoosing] = useState(false);
  const { companyId, companyShortName, companyPhoto, isCreateAccountInfo: isNewAccount, errorMsgLogin } = auth;

  const [codeAtEntry] = useState(companyId);
  useEffect(() => {
    if (codeAtEntry) dispatch(getCompanyDomain(codeAtEntry));
  }, [dispatch, codeAtEntry]);
  const retryLookup = useLookupRetry();

  const isDisabled = auth.isLoading || auth.disabledCompanyLogin;
  const isBusy = auth.isLoading && !auth.isFindingCompany;
  useSystemBack(() => undefined, useIsFocused() && isBusy);

  const touchForm = () => {
    if (errorMsgLogin) dispatch(doCleanCompanyLoginErrorMsg());
    retryLookup();
  };
  const remember = (isSaved: boolean) => dispatch(onCompanyLoginFormFieldChange('isSaved', isSaved));
  const login = () => {
    if (isAway) return void dispatch(showNetInfo());
    Keyboard.dismiss();
    dispatch(doLogin(loginInfoOf(auth)));
  };
  const forgot = () => {
    dispatch(goToCompanyForgetPassword());
    navigate('ForgetPassword', { isFromCompany: true });
  };

  return (
    <GradientPage
      title={I18n.t('login.companyLogin')}
      onBack={goBack}
      right={<HeaderButton side="right" isWhite text={I18n.t('login.forget')} onPress={forgot} />}
      hasError={errorMsgLogin !== ''}
      isLoading={isBusy}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={loginStyles.form}
      >
        <Text style={styles.tip}>{companyId.toLowerCase() === TIP_COMPANY ? I18n.t('login.loginTip') : ''}</Text>
        <CompanyField
          code={companyId}
          name={companyShortName}
          onClear={isNewAccount ? () => dispatch(doCleanCompanyId()) : undefined}
          isFinding={auth.isFindingCompany}
          onFocus={touchForm}
          onChange={(value) => dispatch(onCompanyLoginFormFieldChange('companyId', value))}
          onFind={(code) => dispatch(getCompanyDomain(code))}
        />
        <LoginField
          placeholder={I18n.t('common.accountId')}
          maxLength={60}
          autoComplete="username"
          editable={isNewAccount}
          value={auth.accountId}
          onFocus={touchForm}
          onChangeText={(value) => dispatch(onCompanyLoginFormFieldChange('accountId', value.trim()))}
        />
        <LoginField
          placeholder={I18n.t('login.password')}
          maxLength={60}
          autoComplete="current-password"
          returnKeyType="go"
          secureTextEntry={isPasswordHidden}
          value={auth.password}
          onFocus={touchForm}
          onChangeText={(value) => dispatch(onCompanyLoginFormFieldChange('password', value))}
          onSubmitEditing={isDisabled ? undefined : login}
          button={
            <TouchableOpacity
              accessibilityRole="switch"
              accessibilityLabel={spoken('showPassword')}
              aria-checked={!isPasswordHidden}
              onPress={() => setPasswordHidden(!isPasswordHidden)}
              style={styles.showPassword}
            >
              <Image source={isPasswordHidden ? images.mima_hide_white : images.mima_show_white} style={styles.eye} />
            </TouchableOpacity>
          }
        />
        <View style={styles.remember}>
          {isNewAccount && (
            <>
              <SwitchWords value={auth.isSaved} onValueChange={remember}>
                <Text style={loginStyles.linkText}>{I18n.t('login.remember')}</Text>
              </SwitchWords>
              <TolvySwitch name={I18n.t('login.remember')} value={auth.isSaved} onValueChange={remember} />
            </>
          )}
        </View>
        <LoginButton text={I18n.t('login.login')} isDisabled={isDisabled} onPress={login} />
        <ButtonFoot isBusy={isBusy}>
          {auth.userAccountInfos.length > 0 && (
            <Opener accessibilityRole="button" onPress={() => setChoosing(true)} style={loginStyles.link}>
              <Text style={loginStyles.linkText}>{I18n.t('login.changeAccount')}</Text>
            </Opener>
          )}
        </ButtonFoot>
      </ScrollView>
      {companyId !== '' && companyPhoto && (
        <View style={styles.logoBar}>
          <Image source={companyPhoto} resizeMode="contain" style={styles.logo} />
        </View>
      )}
      <NavBarToast
        isShowToast={errorMsgLogin !== ''}
        errorMsg={errorMsgLogin}
        onClose={() => dispatch(doCleanCompanyLoginErrorMsg())}
      />
      <NetInfoToast />
      <Dialog
        show={auth.isShowDialogLogin}
        content={auth.dialogContent}
        showCancel
        cancelFun={() => dispatch(doCloseLoginMsg())}
        confirmFun={() => dispatch(doForceLogin(loginInfoOf(auth)))}
      />
      <AccountInfoModal
        isVisible={isChoosing}
        accounts={auth.userAccountInfos}
        onClose={() => setChoosing(false)}
        doChangeAccount={(account) => dispatch(doChangeLoginCompanyAccount(account))}
        doCreateAccount={() => dispatch(doCreateLoginCompanyAccount())}
        doDeleteAccount={(account) => {
          if (auth.storageData) dispatch(doDeleteLoginCompanyAccount(withoutAccount(auth.storageData, account)));
        }}
      />
    </GradientPage>
  );
}

const styles = StyleSheet.create({
  // With the bar above, the form begins at a seventh of the height.
  tip: {
    minHeight: Math.max(30, DEVICE_H / 7 - 76),
    fontSize: 13,
    lineHeight: 18,
    color: color.white,
    textAlign: 'center',
  },
  showPassword: { width: 44, height: 42, alignItems: 'center', justifyContent: 'center' },
  eye: { width: 24, height: 24 },
  remember: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  logoBar: {
    height: 44 + FOOTER_LOGO_BOTTOM + FOOTER_EMPTY,
    paddingBottom: FOOTER_EMPTY,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  logo: { width: 140, height: 20 },
});
