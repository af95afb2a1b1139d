import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { showAlert } from '../../../components/dialogs/showAlert';
import { validateEmail } from '../../../components/fields/validators';
import { Form } from '../../../components/form/Form';
import type { FormRow } from '../../../components/form/formRows';
import { useForm } from '../../../components/form/useForm';
import { NoteStrip } from '../../../components/page/NoteStrip';
import { PageFooter, WideButton } from '../../../components/page/PageFooter';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { BalancedText } from '../../../components/text/BalancedText';
import { color, text } from '../../../components/theme';
import { SwitchWords } from '../../../components/touch/SwitchWords';
import { TolvySwitch } from '../../../components/touch/TolvySwitch';
import { AppGlobal } from '../../../core/AppGlobal';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { isFailure } from '../../../core/store/Action';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { useKeyboardShown } from '../../../core/useKeyboardShown';
import { I18n } from '../../../i18n/I18n';
import { BLANK } from '../../../i18n/localeUtils';
import { navigationService } from '../../../navigation/navigationService';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { getReserveTimeAction, makeBKServiceAction } from '../bookingServiceActions';
import type { saveBookingServiceDataEpic } from '../bookingServiceEpics';
import type { BookingServiceState } from '../bookingServiceReducer';
import { RoomNotice } from '../components/RoomNotice';

const { activeDrawer, prepareStack } = navigationService;

type Contact = 'phone' | 'mobile' | 'email';

const rowsOf = ({ data, groupName, subName }: BookingServiceState): FormRow<Contact>[] => {
  const slot = data || null;
  const period = slot ? I18n.find(`bookingData.period.${slot.period}`, '') : '';
  const contact = (id: Contact, keyboardType: 'phone-pad' | 'email-address') =>
    ({
      kind: 'input',
      id,
      label: I18n.t(`bookingData.${id}`),
      isRequired: true,
      maxLength: 100,
      keyboardType,
    }) as const;
  return [
    {
      kind: 'value',
      label: I18n.t('bookingData.reserveDate'),
      value: showDate(slot?.visitDate, AppGlobal.formatDate, ''),
    },
    {
      kind: 'value',
      label: I18n.t('bookingData.reserveTime'),
      // Where they don't fit, words go before the times break.
      value: slot ? `${period}${BLANK}\u200B(${slot.startTime}~${slot.endTime})` : '',
    },
    { kind: 'value', label: I18n.t('bookingData.room'), value: groupName },
    { kind: 'value', label: I18n.t('bookingData.subject'), value: subName },
    { kind: 'value', label: I18n.t('bookingData.doctor'), value: slot?.doctorName },
    { kind: 'gap', height: 32 },
    contact('phone', 'phone-pad'),
    contact('mobile', 'phone-pad'),
    { ...contact('email', 'email-address'), isValid: validateEmail },
  ];
};

/** The last step of a new visit: how people can be reached, and their word that they know what to mind. */
export function BookingData() {
  const { reloadTimePayload } = useRoute<RouteProp<ScreenParamList, 'BookingData'>>().params;
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const store = useAppStore();
  const [chosen] = useState(() => store.getState().bookingService);
  const isLoading = useAppSelector(({ bookingService }) => bookingService.bookingDataIsLoading);
  const isTyping = useKeyboardShown();
  const [isNoticeRead, setNoticeRead] = useState(false);
  const [isEmailWrong, setEmailWrong] = useState(false);
  const rows = useMemo(() => rowsOf(chosen), [chosen]);
  const { officePhone = '', mobile = '', officeEmail = '' } = chosen.lastContactInfo;
  const form = useForm<Record<Contact, string>>({ phone: officePhone, mobile, email: officeEmail });

  const save = useRequest<typeof saveBookingServiceDataEpic>((answer, hasLeft) => {
    if (!isFailure(answer)) {
      // Whoever has gone back meanwhile must not book again.
      prepareStack('BookingServiceNavigator', 'BookingService', undefined);
      // The list with the new visit says enough, but in other sections nobody sees it.
      if (activeDrawer() === 'BookingServiceNavigator') return;
      const title = I18n.t('menu.label.BookingServiceNavigator');
      return showAlert({ title, content: I18n.t('common.success_create') });
    }
    if ((answer as { isTimeout?: boolean }).isTimeout && !hasLeft) return;
    const returnToSlots = () => {
      dispatch(getReserveTimeAction(reloadTimePayload));
      goBack();
    };
    showAlert({ content: answer.errorMsg, buttons: [{ text: I18n.t('common.confirm'), onPress: returnToSlots }] });
  });
  const submit = () => {
    const { phone, mobile: cellMobile, email } = form.values;
    if (chosen.data) save(makeBKServiceAction({ cellMobile, email, id: chosen.data.id, phone }));
  };
  const apply = () => {
    if (form.check() && isNoticeRead) {
      showAlert({
        content: I18n.t('bookingData.confirmData'),
        buttons: [{ text: I18n.t('common.cancel') }, { text: I18n.t('common.confirm2'), onPress: submit }],
      });
    } else {
      showAlert({
        title: I18n.t('bookingData.incorrectNotice'),
        content: `${I18n.t('bookingData.incorrectContent1')}\n${I18n.t('bookingData.incorrectContent2')}`,
        buttons: [{ text: I18n.t('common.confirm2') }],
      });
    }
  };

  return (
    <ScreenPage isLoading={isLoading}>
      <Form
        form={form}
        rows={rows}
        onChange={(id, value) => id === 'email' && setEmailWrong(!validateEmail(value))}
        top={<NoteStrip text={I18n.t('bookingData.fillInNotice')} />}
      >
        <RoomNotice
          setting={chosen.roomSetting}
          fault={isEmailWrong ? I18n.t('bookingData.invalidEmail') : undefined}
        />
      </Form>
      {!isTyping && (
        <PageFooter>
          <TolvySwitch name={I18n.t('bookingData.readNotice')} value={isNoticeRead} onValueChange={setNoticeRead} />
          <SwitchWords value={isNoticeRead} onValueChange={setNoticeRead} style={styles.words}>
            <BalancedText numberOfLines={2} style={styles.read}>
              {I18n.t('bookingData.readNotice')}
            </BalancedText>
          </SwitchWords>
          <WideButton
            width={IS_SMALLER_DEVICE ? 100 : 132}
            label={I18n.t('bookingData.confirmReserve')}
            onPress={apply}
          />
        </PageFooter>
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1 },
  read: { ...text.sub, color: color.ink },
});
