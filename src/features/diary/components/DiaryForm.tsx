/*
 * Shows the form for one day of the diary, for a new entry and for changing an old one. The
 * choices live in a local copy of the store's settings: a press replaces that copy, and the
 * groups, the recently used symptoms and the saved entry are all worked out from it. Nothing
 * reaches the store until the header's save button builds an entry and sends it. Saving and
 * deleting share one sender, which also drives the loading state of the page.
 */
import { type ReactNode, useCallback, useState } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { InputField } from '../../../components/fields/InputField';
import { RowDate, SettingRow } from '../../../components/fields/SettingRow';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { DeleteButton } from '../../../components/touch/DeleteButton';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { useAppStore } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { deleteDiaryAction, getDiaryRecentUseAction, makeNewDiaryAction } from '../diaryActions';
import { useChange } from '../diaryChanges';
import type { getDiaryRecentUseEpic } from '../diaryEpics';
import { entryOf, openSetting, setImageTimes, setSelectMoood } from '../entryForm';
import type { DiaryEntry } from '../diaryService';
import { isWanted, type MarkedItem, setShowMore, toggleItem, wantedGroups } from '../itemGroups';
import { useToday } from '../../../core/useToday';
import { FoldingGroup } from './FoldingGroup';
import { ItemChoices } from './ItemChoices';
import { SeverityLegend } from './SeverityLegend';

/**
 * Both props only supply starting values: the fields copy them into state on the first render, so
 * a form that stays mounted does not follow later changes of them.
 */
interface Props {
  /** "YYYY/MM/DD" to begin with. */
  day: string;
  /** The entry to change; without one a new one is written. */
  entry?: DiaryEntry;
}

/**
 * Maps an item's category to the function that works out the next setting from the current one and
 * the pressed item. An item of a category without a key here would make the press throw, since the
 * lookup is not checked.
 */
const PRESSES = { 'DiaryC-Mood': setSelectMoood, 'DiaryC-Habit': toggleItem, 'DiaryC-Symptom': setImageTimes };

/** Writes a day of the diary. */
export function DiaryForm({ day, entry }: Props) {
  // Only the cancel button calls this directly; it leaves without sending, so the local changes
  // are dropped.
  const { goBack } = useAppNavigation();
  const store = useAppStore();
  // Reads the store once, on the first render, without subscribing. A later change of the diary
  // state therefore neither redraws the form nor overwrites choices already made.
  const [{ diaryGroup, diarySetting }] = useState(() => store.getState().diary);
  // Titles are looked up by code; a missing code or missing group gives an empty title instead of
  // an error.
  const titleOf = (code: string) => diaryGroup?.[code] ?? '';

  // Upper limit of the date picker, so a day in the future cannot be picked there.
  const today = useToday();
  const [selectDate, setSelectDate] = useState(day);
  const [inputMemo, setInputMemo] = useState(entry?.diaryMemo ?? '');
  // An old entry is merged into the settings by openSetting, while a new one starts from the
  // settings as the store holds them. The function form makes this run on the first render only.
  const [setting, setSetting] = useState(() => (entry ? openSetting(diarySetting, entry) : diarySetting));
  const [recentUseShow, setRecentUseShow] = useState(true);
  const [isInfoOpen, setInfoOpen] = useState(false);

  // The form waits for this list behind the loading state, but a failure only adds a retry row
  // above the groups; the rest can still be filled in and saved.
  const recentUse = useLoaded<typeof getDiaryRecentUseEpic>(getDiaryRecentUseAction());
  // Taken by position: the settings must hold mood, habit and symptom in this order, and their
  // titles and items are read below without a check.
  const [mood, habit, symptom] = setting;
  const groups = wantedGroups(setting);
  // Flat list of the symptoms of all wanted groups, so that a recent id can be found whichever
  // group it is in.
  const symptoms = groups.flatMap(({ items }) => items);
  // Keeps the order of the loaded ids. An id without a match yields an empty array, which flatMap
  // drops: ids 7, 3, 9 with no item 3 give items 7 and 9. The items come from the current setting,
  // so a severity changed here shows in the item's own group as well, and the other way round.
  const recentItems = (recentUse.data ?? []).flatMap((id) => symptoms.find((item) => item.id === id) ?? []);

  // Stays the same function for the life of the form, which lets the memoized choices skip
  // redrawing. That works with no dependencies because the updater receives the current setting;
  // reading the setting from the render instead would leave presses working on an outdated copy.
  const press = useCallback(
    (item: MarkedItem) => setSetting((current) => PRESSES[item.category as keyof typeof PRESSES](current, item)),
    [],
  );

  const { isSending, send } = useChange();
  // An entry without an id is passed as null, which is the case for a new one. When entryOf
  // returns nothing, an alert appears and nothing is sent, so the form keeps its input.
  const setActionParams = () => {
    Keyboard.dismiss();
    const saved = entryOf({ selectDate, inputMemo, setting }, entry?.id ?? null);
    if (saved) send(makeNewDiaryAction(saved));
    else showAlert({ content: I18n.t('diarySetting.needOne') });
  };
  // Sends the deletion only from the confirm button; cancel has no handler. It takes the entry as
  // an argument because the button exists only while there is one.
  const confirmDelete = ({ id }: DiaryEntry) =>
    showAlert({
      content: I18n.t('diaryEdit.deleteConfirmMsg'),
      buttons: [
        { text: I18n.t('common.cancel') },
        { text: I18n.t('common.confirm'), onPress: () => send(deleteDiaryAction(id)) },
      ],
    });

  // Runs on each render with new buttons, since the save handler closes over the date, memo and
  // setting of its render. Keeping an old button would save old values.
  useHeader({
    left: <HeaderButton side="left" text={I18n.t('common.cancel')} isBlack onPress={goBack} />,
    right: <HeaderButton side="right" text={I18n.t('common.save')} onPress={setActionParams} />,
  });

  return (
    <ScreenPage isLoading={isSending || recentUse.isLoading}>
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <SettingRow name={I18n.t('diaryAdd.date')} hasLine={false}>
          <RowDate
            name={I18n.t('diaryAdd.date')}
            date={selectDate}
            placeholder={selectDate}
            maxDate={today}
            confirmBtnText={I18n.t('common.confirm')}
            cancelBtnText={I18n.t('common.cancel')}
            onDateChange={setSelectDate}
          />
        </SettingRow>
        <Band title={titleOf(mood.title)} />
        <ItemChoices name={titleOf(mood.title)} kind="one" items={mood.items.filter(isWanted)} onPress={press} />
        <Band title={titleOf(habit.title)} />
        <ItemChoices kind="any" items={habit.items.filter(isWanted)} onPress={press} />
        <Band title={titleOf(symptom.title)}>
          <TolvyTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={spoken('explained')}
            onPress={() => setInfoOpen(true)}
            style={styles.info}
          >
            <Image source={images.ic_info_gray} style={styles.infoIcon} />
          </TolvyTouchableOpacity>
        </Band>
        {recentUse.hasFailed && <FailedLoad onRetry={recentUse.reload} />}
        {recentItems.length > 0 && (
          <FoldingGroup
            title={I18n.t('diary.diaryStatus.Use-Recently')}
            isOpen={recentUseShow}
            onToggle={() => setRecentUseShow(!recentUseShow)}
          >
            <ItemChoices kind="severity" items={recentItems.filter(isWanted)} onPress={press} />
          </FoldingGroup>
        )}
        {groups.map(({ subTitle, show, items }) => (
          <FoldingGroup
            key={subTitle}
            title={titleOf(subTitle)}
            isOpen={show}
            onToggle={() => setSetting(setShowMore(setting, subTitle))}
          >
            <ItemChoices kind="severity" items={items.filter(isWanted)} onPress={press} />
          </FoldingGroup>
        ))}
        <Band title={titleOf('DiaryC-Diary')} />
        <InputField
          name={titleOf('DiaryC-Diary')}
          value={inputMemo}
          placeholder={entry ? undefined : I18n.t('diaryAdd.diaryHolder')}
          multiline
          maxLength={100}
          onSubmitEditing={(_id, memo) => setInputMemo(memo)}
          style={styles.memo}
        />
        {entry && <DeleteButton onPress={() => confirmDelete(entry)} style={styles.remove} />}
      </ScrollView>
      <SeverityLegend isVisible={isInfoOpen} onClose={() => setInfoOpen(false)} />
    </ScreenPage>
  );
}

/**
 * Heading strip between the parts of the form. Children, such as the info button of the symptoms,
 * go to the end opposite the title.
 */
const Band = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={[sharedStyles.th, styles.band]}>
    <Text accessibilityRole="header" style={sharedStyles.thTxt}>
      {title}
    </Text>
    {children}
  </View>
);

// Browsers let a field grow with its text only so.
const GROWS_IN_BROWSERS = { fieldSizing: 'content' };

/**
 * The info icon measures 24 by 24 but its press area 56 by 40, which makes it easier to hit. The
 * memo's minimum height keeps the field large while it is empty.
 */
const styles = StyleSheet.create({
  band: { justifyContent: 'space-between' },
  info: { width: 56, height: 40, alignItems: 'center', justifyContent: 'center' },
  infoIcon: { width: 24, height: 24 },
  memo: {
    ...GROWS_IN_BROWSERS,
    ...text.reading,
    minHeight: 116,
    paddingVertical: 12,
    paddingHorizontal: 16,
    color: color.ink,
    textAlignVertical: 'top',
    backgroundColor: color.white,
  },
  remove: { margin: 32 },
});
