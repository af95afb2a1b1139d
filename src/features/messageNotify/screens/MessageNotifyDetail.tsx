import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { tellFailure } from '../../../components/dialogs/showAlert';
import { RowChoice, SettingRow } from '../../../components/fields/SettingRow';
import { AfterChanges } from '../../../components/page/AfterChanges';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { WheelSheet } from '../../../components/pickers/WheelSheet';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { TolvySwitch } from '../../../components/touch/TolvySwitch';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { BLANK } from '../../../i18n/localeUtils';
import type { ScreenParamList } from '../../../navigation/params';
import { useHeader } from '../../../navigation/useHeader';
import { updatePushMsgNotifyItem } from '../messageNotifyActions';
import type { updatePushMsgNotifyEpic } from '../messageNotifyEpics';
import { reminderOf } from '../reminderItems';

const DAYS = Array.from({ length: 60 }, (_day, index) => String(index + 1));

/** Whether, and how many days before, people are reminded of a date. */
export function MessageNotifyDetail() {
  const { headerTitle, item, tip } = useRoute<RouteProp<ScreenParamList, 'MessageNotifyDetail'>>().params;
  useHeader({ title: headerTitle });
  return (
    <AfterChanges of={['UPDATE_PUSH_NOTIFY_REQUEST']}>
      <ReminderSettings item={item} tip={tip} />
    </AfterChanges>
  );
}

type SettingsProps = Pick<ScreenParamList['MessageNotifyDetail'], 'item' | 'tip'>;

function ReminderSettings({ item, tip }: SettingsProps) {
  const store = useAppStore();
  const isLoading = useAppSelector(({ messageNotify }) => messageNotify.isLoadingDetail);
  const [reminder, setReminder] = useState(() => {
    const { pushMsgNotifyItems } = store.getState().messageNotify;
    return reminderOf(pushMsgNotifyItems.find(({ defType }) => defType === item.defType) ?? item);
  });
  const [isPickerOpen, setPickerOpen] = useState(false);
  const { num1Value } = reminder;
  const isOn = reminder.defValue === 'Y';

  // What was stored may differ from what was sent.
  const save = useRequest<typeof updatePushMsgNotifyEpic>((answer, hasLeft) => {
    if (!isFailure(answer)) setReminder(answer.payload);
    else tellFailure(answer, I18n.t('common.error_save'), hasLeft);
  });
  const onSave = () => save(updatePushMsgNotifyItem([reminder]));
  useHeader({
    right: <HeaderButton side="right" text={I18n.t('common.save')} isDisabled={isLoading} onPress={onSave} />,
  });

  const days = `${num1Value ?? ''}${BLANK}${I18n.t('messageNotify.detail.dayUnit')}`;
  return (
    <ScreenPage isLoading={isLoading}>
      <ScrollView contentContainerStyle={styles.content}>
        <SettingRow isTop name={item.itemTitle}>
          <TolvySwitch
            name={item.itemTitle}
            value={isOn}
            onValueChange={(value) => setReminder({ ...reminder, defValue: value ? 'Y' : 'N' })}
          />
        </SettingRow>
        <SettingRow isBottom name={I18n.t('messageNotify.detail.dayTitle')}>
          <RowChoice
            name={I18n.t('messageNotify.detail.dayTitle')}
            value={days}
            isDisabled={!isOn}
            onPress={() => setPickerOpen(true)}
          />
        </SettingRow>
        <Text style={styles.tip}>{tip}</Text>
      </ScrollView>
      <WheelSheet
        isVisible={isPickerOpen}
        wheels={[
          {
            name: I18n.t('messageNotify.detail.dayTitle'),
            items: DAYS,
            selected: Math.min(Math.max(Number(num1Value) || 1, 1), DAYS.length) - 1,
          },
        ]}
        onCancel={() => setPickerOpen(false)}
        onConfirm={([index = 0]) => {
          setPickerOpen(false);
          setReminder({ ...reminder, num1Value: index + 1 });
        }}
      />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 32 },
  tip: { ...text.caption, marginTop: 8, marginHorizontal: 16, color: color.inkMuted },
});
