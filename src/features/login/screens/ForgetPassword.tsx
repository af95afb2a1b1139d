import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DatePicker } from '../../../components/pickers/DatePicker';
import { Dialog } from '../../../components/dialogs/Dialog';
import { GradientPage } from '../../../components/page/GradientPage';
import { NavBarToast } from '../../../components/banners/NavBarToast';
import { NetInfoToast } from '../../../components/banners/NetInfoToast';
import { color } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { useSystemBack } from '../../../core/ports/systemBack';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import {
  doCleanForgetPasswordErrorMsg,
  doCleanForgetPWDCompanyId,
  doCloseForgetPasswordMsg,
  doSendPassword,
  getForgetPWDCompanyDomain,
  goToCompanyLogin,
  goToLogin,
  onCompanyForgetPasswordFormFieldChange,
} from '../authActions';
import { ButtonFoot } from '../components/ButtonFoot';
import { CompanyField } from '../components/CompanyField';
import { LoginButton } from '../components/LoginButton';
import { LoginField, loginStyles } from '../components/LoginField';
import { useLookupRetry } from '../components/useLookupRetry';
import { isOffline, useAppDispatch, useAppSelector } from '../../../core/store/hooks';

/** Has a new password mailed to whoever knows account and birthday. */
export function ForgetPassword() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { params } = useRoute<RouteProp<ScreenParamList, 'ForgetPassword'>>();
  const auth = useAppSelector((state) => state.auth);
  const isAway = useAppSelector(isOffline);
  const { forgetPWDCompanyId, forgetPWDCompanyShortName, forgetPWDAccountId, forgetPWDBirthday, forgetPWDUrl } = auth;
  const isDisabled = params?.isFromCompany ? auth.disabledCompanySendMail : auth.disabledSendMail;

  const change = onCompanyForgetPasswordFormFieldChange;
  const retryLookup = useLookupRetry();
  const isBusy = auth.isLoading && !auth.isFindingCompany;
  const touchForm = () => {
    if (auth.errorMsgForgetPassword) dispatch(doCleanForgetPasswordErrorMsg());
    retryLookup();
  };
  const leave = () => {
    dispatch(params?.isFromCompany ? goToCompanyLogin() : goToLogin());
    goBack();
  };
  useSystemBack(() => {
    if (!isBusy) leave();
  }, useIsFocused());

  return (
    <GradientPage
      title={I18n.t('forgotPassword.title')}
      onBack={leave}
      hasError={auth.errorMsgForgetPassword !== ''}
      isLoading={isBusy}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[loginStyles.form, styles.form]}
      >
        {params?.isFromCompany && (
          <CompanyField
            code={forgetPWDCompanyId}
            name={forgetPWDCompanyShortName}
            onClear={() => dispatch(doCleanForgetPWDCompanyId())}
            isFinding={auth.isFindingCompany}
            onFocus={touchForm}
            onChange={(value) => dispatch(change('forgetPWDCompanyId', value))}
            onFind={(code) => dispatch(getForgetPWDCompanyDomain(code))}
          />
        )}
        <LoginField
          placeholder={I18n.t('forgotPassword.pleaseEnterAccount')}
          maxLength={60}
          autoComplete="username"
          value={forgetPWDAccountId}
          onFocus={touchForm}
          onChangeText={(value) => dispatch(change('forgetPWDAccountId', value.trim()))}
        />
        <DatePicker
          isBirthday
          name={I18n.t('initSetup.birthday')}
          mode={AppGlobal.isUSCU ? 'dateUSCU' : 'date'}
          format={AppGlobal.formatDate}
          placeholder={I18n.t('forgotPassword.pleaseEnterBirthday')}
          date={forgetPWDBirthday}
          showIcon={false}
          style={styles.date}
          customStyles={{ dateInput: styles.dateBox, dateText: styles.dateText, placeholderText: styles.dateHint }}
          onDateChange={(value: string) => dispatch(change('forgetPWDBirthday', value))}
        />
        <View style={styles.space} />
        <LoginButton
          text={I18n.t('forgotPassword.sendMail')}
          isDisabled={auth.isLoading || isDisabled || isAway}
          onPress={() =>
            dispatch(doSendPassword({ forgetPWDAccountId, forgetPWDBirthday, forgetPWDCompanyId, forgetPWDUrl }))
          }
        />
        <ButtonFoot isBusy={isBusy} />
      </ScrollView>
      <NavBarToast
        isShowToast={auth.errorMsgForgetPassword !== ''}
        errorMsg={auth.errorMsgForgetPassword}
        onClose={() => dispatch(doCleanForgetPasswordErrorMsg())}
      />
      <NetInfoToast />
      <Dialog
        show={auth.isShowDialogForgetPassword}
        content={auth.dialogContent}
        cancelFun={() => dispatch(doCloseForgetPasswordMsg())}
        confirmFun={() => dispatch(doCloseForgetPasswordMsg())}
      />
    </GradientPage>
  );
}

const styles = StyleSheet.create({
  form: { paddingTop: 48 },
  date: { width: '100%' },
  dateBox: {
    minHeight: 44,
    paddingHorizontal: 20,
    alignItems: 'flex-start',
    borderColor: color.white,
    borderRadius: 22,
  },
  dateText: { fontSize: 16, color: color.white },
  dateHint: { fontSize: 16, color: 'rgba(255,255,255,0.75)' },
  space: { height: 32 },
});
