import { useIsFocused } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSuccess } from '../../../components/banners/useSuccess';
import { askFirst, tellFailure } from '../../../components/dialogs/showAlert';
import { SettingRow } from '../../../components/fields/SettingRow';
import { AfterChanges } from '../../../components/page/AfterChanges';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { NoteStrip } from '../../../components/page/NoteStrip';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { Opener } from '../../../components/touch/Opener';
import { TolvySwitch } from '../../../components/touch/TolvySwitch';
import { AppGlobal } from '../../../core/AppGlobal';
import { FOOTER_EMPTY } from '../../../core/deviceConstants';
import { useSystemBack } from '../../../core/ports/systemBack';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useQuestion, useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { BackButton } from '../../../navigation/headerButtons';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { ICDModal } from '../components/ICDModal';
import { getDataGrantPersonalDefine, getICDList, updateDataGrantPersonalDefineDefValue } from '../dataGrantActions';
import type {
  getDataGrantPersonalDefineEpic,
  getICDListEpic,
  updateDataGrantPersonalDefineDefValueEpic,
} from '../dataGrantEpics';
import { grantsOf, type GrantSwitchItem, turn } from '../grantItems';

/** Whoever has no such section is not asked about it. */
const SECTIONS = new Map([
  ['MHB', 'HealthBookNavigator'],
  ['CheckReport', 'HealthReportNavigator'],
]);

/** Which of their records people let the caregivers of the service see. */
export const DataGrant = () => (
  <AfterChanges of={['UPDATE_DATA_GRANT_PERSONAL_DEFINE_DEF_VALUE_REQUEST']}>
    <Grants />
  </AfterChanges>
);

function Grants() {
  const { goBack } = useAppNavigation();
  const isFocused = useIsFocused();
  const { state, isLoading, icdItems, personalDefine } = useAppSelector(({ dataGrant }) => dataGrant);
  const [changed, setChanged] = useState<readonly GrantSwitchItem[] | null>(null);
  const [isListOpen, setListOpen] = useState(false);
  const success = useSuccess(`${I18n.t('common.success_save')}!`);
  const { data, hasFailed, reload } = useLoaded<typeof getDataGrantPersonalDefineEpic>(getDataGrantPersonalDefine());
  const kept = data ? personalDefine : null;
  const items = changed ?? kept ?? [];

  const save = useRequest<typeof updateDataGrantPersonalDefineDefValueEpic>((answer, hasLeft) => {
    if (!isFailure(answer)) {
      setChanged(null);
      success.show();
    } else tellFailure(answer, I18n.t('common.error_save'), hasLeft);
  });
  const doSave = () => save(updateDataGrantPersonalDefineDefValue(grantsOf(items)));
  const askCodes = useQuestion<typeof getICDListEpic>((answer) => {
    if (!isFailure(answer)) setListOpen(true);
    else tellFailure(answer);
  });
  const openICDList = () => (icdItems.length > 0 ? setListOpen(true) : askCodes(getICDList()));

  const isSaving = isLoading && state === 'UPDATE_DATA_GRANT_PERSONAL_DEFINE_DEF_VALUE_REQUEST';
  const isUnsaved = !isSaving && kept !== null && JSON.stringify(grantsOf(items)) !== JSON.stringify(grantsOf(kept));
  const leave = () => (isUnsaved ? askFirst(I18n.t('introAndSetting.dataGrant.checkAlertText'), goBack) : goBack());
  useSystemBack(leave, isUnsaved && isFocused && !isListOpen);
  useHeader({
    left: <BackButton onPress={leave} />,
    right: (
      <HeaderButton
        side="right"
        text={I18n.t('common.save')}
        isDisabled={isLoading || success.isShown || items.length === 0}
        onPress={doSave}
      />
    ),
  });

  const shown = items.filter(({ key }) => {
    const section = SECTIONS.get(key);
    return !section || AppGlobal.navigatorIncluded.includes(section);
  });
  return (
    <ScreenPage isLoading={isLoading}>
      <NoteStrip text={I18n.t('introAndSetting.dataGrant.healthBookDesc')} />
      {hasFailed && <FailedLoad onRetry={reload} />}
      {shown.length > 0 && (
        <ScrollView contentContainerStyle={styles.content}>
          {shown.map(({ details = [], ...item }) => (
            <Fragment key={item.key}>
              {/* Only the passbook can be turned as a whole; what the service holds of the others is saved unchanged. */}
              {item.key === 'MHB' && (
                <GrantRow item={item} onTurn={(value) => setChanged(turn(items, value, item.key))} />
              )}
              {item.value &&
                details.map((part) => (
                  <View key={part.key}>
                    <GrantRow item={part} onTurn={(value) => setChanged(turn(items, value, item.key, part.key))} />
                    <Opener accessibilityRole="button" onPress={openICDList} style={styles.note}>
                      <Text style={styles.noteText}>{I18n.t('introAndSetting.dataGrant.mhbDesc')}</Text>
                      <Text style={styles.more}>{I18n.t('common.more')}</Text>
                    </Opener>
                  </View>
                ))}
            </Fragment>
          ))}
        </ScrollView>
      )}
      {isListOpen && <ICDModal groups={icdItems} onClose={() => setListOpen(false)} />}
      {success.toast}
    </ScreenPage>
  );
}

interface RowProps {
  item: GrantSwitchItem;
  onTurn: (value: boolean) => void;
}

const GrantRow = ({ item, onTurn }: RowProps) => (
  <SettingRow isTop isBottom name={item.title}>
    <TolvySwitch name={item.title} value={item.value} onValueChange={onTurn} />
  </SettingRow>
);

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingBottom: 16 + FOOTER_EMPTY, gap: 16 },
  note: { minHeight: 44, paddingVertical: 8, paddingHorizontal: 16 },
  noteText: { ...text.caption, color: color.inkMuted },
  more: { ...text.caption, alignSelf: 'flex-end', color: color.primary },
});
