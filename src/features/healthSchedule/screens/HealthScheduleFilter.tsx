import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { NetInfoToast } from '../../../components/banners/NetInfoToast';
import { showAlert } from '../../../components/dialogs/showAlert';
import { FilterFooter } from '../../../components/page/FilterFooter';
import { GradientPage } from '../../../components/page/GradientPage';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { hairline } from '../../../components/theme';
import { useAppDispatch } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { isAnyShown, type KindItem } from '../calendarKinds';
import { GroupRow } from '../components/GroupRow';
import { KindList } from '../components/KindList';
import { resetReportType } from '../healthScheduleActions';

/** The groups that people can narrow. The passbook's types stay as they are. */
const GROUPS = ['checkType', 'resvType'] as const;
type Group = (typeof GROUPS)[number];
const TITLES = { checkType: 'healthSchedule.healthCheck', resvType: 'healthSchedule.resvItem' } as const;

const switched = (items: readonly KindItem[], show: boolean) => items.map((item) => ({ ...item, show }));

/** Chooses which kinds of records the calendar shows. */
export function HealthScheduleFilter() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'HealthScheduleFilter'>>().params;
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  // New lists tell the calendar to load again, also when they say the same.
  const [kinds, setKinds] = useState(() => ({ ...model, checkType: [...model.checkType] }));
  /** The group whose kinds are on show, and all kinds as they were before. */
  const [opened, setOpened] = useState<{ group: Group; before: typeof kinds } | null>(null);

  const change = (group: Group, items: readonly KindItem[]) => setKinds({ ...kinds, [group]: items });
  const toggle = (group: Group, at: number) =>
    change(
      group,
      kinds[group].map((item, index) => (index === at ? { ...item, show: !item.show } : item)),
    );
  const doResetAll = () =>
    setKinds({
      checkType: switched(kinds.checkType, true),
      resvType: switched(kinds.resvType, true),
      bookType: switched(kinds.bookType, true),
    });
  const openModal = (group: Group) => setOpened({ group, before: kinds });
  const goBackButton = () => {
    if (opened) setKinds(opened.before);
    setOpened(null);
  };
  const confirmModal = () => setOpened(null);
  const confirm = () => {
    const { bookType, checkType, resvType } = kinds;
    const healthCheck = isAnyShown(checkType);
    const healthBook = isAnyShown(bookType);
    const resvItem = isAnyShown(resvType);
    if (!healthCheck && !healthBook && !resvItem) {
      const understood = { text: I18n.t('healthScheduleFilter.confirm') };
      return showAlert({ content: I18n.t('healthScheduleFilter.leastOne'), buttons: [understood] });
    }
    dispatch(resetReportType(bookType, checkType, resvType, healthCheck, healthBook, resvItem));
    goBack();
  };

  return (
    <GradientPage
      title={I18n.t('healthScheduleFilter.filter')}
      left={
        <HeaderButton
          side="left"
          isWhite
          isGuarded={false}
          text={I18n.t('healthScheduleFilter.clear')}
          onPress={doResetAll}
        />
      }
      right={
        <HeaderButton side="right" name={I18n.t('common.close')} icon={images.btn_nv_close_white} onPress={goBack} />
      }
    >
      <ScrollView contentContainerStyle={styles.groups}>
        {GROUPS.map((group) => (
          <GroupRow
            key={group}
            title={I18n.t(TITLES[group])}
            items={kinds[group]}
            onSwitch={(isOn) => change(group, switched(kinds[group], isOn))}
            onOpen={() => openModal(group)}
          />
        ))}
      </ScrollView>
      <FilterFooter onConfirm={confirm} />
      {opened && (
        <KindList
          title={I18n.t(TITLES[opened.group])}
          items={kinds[opened.group]}
          onToggle={(at) => toggle(opened.group, at)}
          onBack={goBackButton}
          onConfirm={confirmModal}
        />
      )}
      <NetInfoToast />
    </GradientPage>
  );
}

const styles = StyleSheet.create({
  groups: { borderTopWidth: hairline, borderTopColor: 'rgba(255,255,255,0.24)' },
});
