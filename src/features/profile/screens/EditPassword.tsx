import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useLayoutEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { showAlert, tellFailure } from '../../../components/dialogs/showAlert';
import { RequiredStar } from '../../../components/fields/RequiredStar';
import { RowInput, SettingRow } from '../../../components/fields/SettingRow';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Text } from '../../../components/text/Text';
import { color, radius, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { useAppContext } from '../../../core/AppContext';
import { AppGlobal } from '../../../core/AppGlobal';
import { useSystemBack } from '../../../core/ports/systemBack';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import type { TextKey } from '../../../i18n/zh-TW';
import { images } from '../../../images/images';
import { BackButton } from '../../../navigation/headerButtons';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { passwordFault } from '../passwordRules';
import { editPassword } from '../profileActions';
import type { editPasswordEpic } from '../profileEpics';
import type { PasswordForm } from '../profileService';

const FIELDS: readonly { name: keyof PasswordForm; label: TextKey }[] = [
  { name: 'password', label: 'editPassword.oldPassword' },
  { name: 'newPassword', label: 'editPassword.newPassword' },
  { name: 'confirmPassword', label: 'editPassword.confirmPassword' },
];

// Both texts are the same in every language.
const RULES = '注意: 密碼長度至少為8個字元，須包含至少一個大寫英文字母、小寫英文字母、數字及特殊符號。';
const BACK_TO_LOGIN = '回登入頁';

/** Changes the password. Whoever has to change it can only do so or log out. */
export function EditPassword() {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { goBack } = useAppNavigation();
  const { doLogout } = useAppContext();
  const isLoading = useAppSelector((state) => state.editPassword.isLoading);
  const [form, setForm] = useState<PasswordForm>({ password: '', newPassword: '', confirmPassword: '' });
  const [isForced, setForced] = useState(AppGlobal.needUpdatePassword);
  const isFocused = useIsFocused();

  const tell = (content: string, onPress?: () => void) =>
    showAlert({ content, buttons: [{ text: I18n.t('common.confirm'), onPress }] });
  const stay = () => tell(I18n.t('login.passwordNotStrong'));
  const save = useRequest<typeof editPasswordEpic>((answer, hasLeft) => {
    if (isFailure(answer)) tellFailure(answer, I18n.t('common.error_save'), hasLeft);
    else if (answer.payload.status) {
      setForced(false);
      tell(I18n.t('editPassword.userInfo.updatePwd'), goBack);
    } else tell(I18n.t('editPassword.userInfo.error.originPWD'));
  });
  const submit = () => {
    const fault = passwordFault(form);
    if (fault) tell(fault);
    else save(editPassword(form));
  };
  const leave = () =>
    showAlert({
      title: I18n.t('common.doubleConfirm'),
      content: I18n.t('privacy.cancel'),
      buttons: [{ text: I18n.t('common.cancel') }, { text: I18n.t('common.confirm'), onPress: doLogout }],
    });

  useSystemBack(stay, isForced && isFocused);
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  useHeader({
    left: <BackButton onPress={isForced ? stay : goBack} />,
    right: (
      <HeaderButton
        side="right"
        text={I18n.t('common.complete')}
        isDisabled={isLoading || Object.values(form).every((value) => value === '')}
        onPress={submit}
      />
    ),
  });

  return (
    <ScreenPage isLoading={isLoading}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.content}
      >
        {FIELDS.map(({ name, label }, at) => (
          <PasswordRow
            key={name}
            label={I18n.t(label)}
            placeholder={name === 'newPassword' ? I18n.t('warnMsg.limitPasswordLength') : undefined}
            value={form[name]}
            isTop={at === 0}
            isBottom={at === FIELDS.length - 1}
            onChange={(value) => setForm({ ...form, [name]: value })}
          />
        ))}
        <Text style={styles.rules}>{RULES}</Text>
        {isForced && (
          <TolvyTouchableOpacity accessibilityRole="button" onPress={leave} style={styles.leave}>
            <Text style={styles.leaveText}>{BACK_TO_LOGIN}</Text>
          </TolvyTouchableOpacity>
        )}
      </ScrollView>
    </ScreenPage>
  );
}

interface RowProps {
  label: string;
  placeholder?: string;
  value: string;
  isTop: boolean;
  isBottom: boolean;
  onChange: (value: string) => void;
}

function PasswordRow({ label, placeholder, value, isTop, isBottom, onChange }: RowProps) {
  const [isShown, setShown] = useState(false);
  return (
    <SettingRow name={label} star={<RequiredStar />} isTop={isTop} isBottom={isBottom}>
      <RowInput
        accessibilityLabel={label}
        secureTextEntry={!isShown}
        maxLength={60}
        placeholder={placeholder}
        value={value}
        onChangeText={onChange}
      />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${spoken('showPassword')} ${label}`}
        accessibilityState={{ selected: isShown }}
        aria-pressed={isShown}
        onPress={() => setShown(!isShown)}
        style={styles.eyeArea}
      >
        <Image source={isShown ? images.mima_show : images.mima_hide} style={styles.eye} />
      </TouchableOpacity>
    </SettingRow>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingBottom: 32 },
  eyeArea: { width: 44, height: 44, marginLeft: -8, marginRight: -10, alignItems: 'center', justifyContent: 'center' },
  eye: { width: 24, height: 24 },
  rules: { ...text.caption, marginTop: 12, marginHorizontal: 16, color: color.redText },
  leave: {
    minHeight: size.button,
    marginTop: 32,
    marginHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.primary,
    borderRadius: radius.button,
    backgroundColor: color.white,
  },
  leaveText: { ...text.sub, fontWeight: 'bold', color: color.primary },
});
