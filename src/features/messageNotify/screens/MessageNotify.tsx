import { ScrollView, StyleSheet } from 'react-native';
import { tellFailure } from '../../../components/dialogs/showAlert';
import { RowChoice, SettingRow } from '../../../components/fields/SettingRow';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { TolvySwitch } from '../../../components/touch/TolvySwitch';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { getPushMsgNotifyItems, updatePushMsgNotifyItem } from '../messageNotifyActions';
import type { getPushMsgNotifyEpic, updatePushMsgNotifyEpic } from '../messageNotifyEpics';
import { type PushMsgNotifyItem, reminderOf } from '../reminderItems';

/** What a date's reminder does, below its settings. The other ones have no settings. */
const TIPS: Partial<Record<string, string>> = {
  CheckupDate: I18n.t('messageNotify.detail.checkupDateTip'),
  ActivityDate: I18n.t('messageNotify.detail.activityDateTip'),
  VisitDate: I18n.t('messageNotify.detail.visitDateTip'),
};

/** What the service reminds people of. */
export function MessageNotify() {
  const { navigate } = useAppNavigation();
  const { isLoading, isLoadingDetail, pushMsgNotifyItems } = useAppSelector(({ messageNotify }) => messageNotify);
  const { hasFailed, reload } = useLoaded<typeof getPushMsgNotifyEpic>(getPushMsgNotifyItems());
  const save = useRequest<typeof updatePushMsgNotifyEpic>((answer, hasLeft) => {
    if (isFailure(answer)) tellFailure(answer, I18n.t('common.error_save'), hasLeft);
  });
  const setReminder = (item: PushMsgNotifyItem, isOn: boolean) =>
    save(updatePushMsgNotifyItem([{ ...reminderOf(item), defValue: isOn ? 'Y' : 'N' }]));

  return (
    // The list may have come while an update from an earlier visit is still under way.
    <ScreenPage isLoading={isLoading || isLoadingDetail}>
      {hasFailed ? (
        <FailedLoad onRetry={reload} />
      ) : (
        <ScrollView contentContainerStyle={styles.rows}>
          {pushMsgNotifyItems.map((item, index) => {
            const { defType, itemTitle } = item;
            const isOn = item.defValue === 'Y';
            const tip = TIPS[defType];
            return (
              <SettingRow
                key={defType}
                name={itemTitle}
                isTop={index === 0}
                isBottom={index === pushMsgNotifyItems.length - 1}
              >
                {tip === undefined ? (
                  <TolvySwitch name={itemTitle} value={isOn} onValueChange={(value) => setReminder(item, value)} />
                ) : (
                  <RowChoice
                    opensScreen
                    name={itemTitle}
                    value={I18n.t(isOn ? 'common.switch.on' : 'common.switch.off')}
                    onPress={() => navigate('MessageNotifyDetail', { headerTitle: itemTitle, item, tip })}
                  />
                )}
              </SettingRow>
            );
          })}
        </ScrollView>
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ rows: { paddingVertical: 32 } });
