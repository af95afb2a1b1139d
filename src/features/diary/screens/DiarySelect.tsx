import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OutlinedInput } from '../../../components/fields/OutlinedFields';
import { Pills } from '../../../components/fields/Pills';
import { FilterPage } from '../../../components/page/FilterPage';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { useAppStore } from '../../../core/store/hooks';
import { useQuestion } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { getDiaryRecordAction } from '../diaryActions';
import { useEntryChanges } from '../diaryChanges';
import type { getDiaryRecordEpic } from '../diaryEpics';
import { checkMemo } from '../entryForm';
import { isWanted, itemsOf, mapItems, type MarkedItem, toggleItem, wantedGroups } from '../itemGroups';

/** Chooses which entries the list shows: by a word of the memo, and by items. */
export function DiarySelect() {
  const { goBack } = useAppNavigation();
  const store = useAppStore();
  const [{ diaryGroup, diarySetting, diarySelectSetting, diarySelectParam }] = useState(() => store.getState().diary);
  const [setting, setSetting] = useState(diarySelectSetting.length === 0 ? diarySetting : diarySelectSetting);
  const [inputMemo, setInputMemo] = useState(diarySelectParam?.diaryMemo ?? '');
  const [question, setQuestion] = useState<ReturnType<typeof getDiaryRecordAction>>();
  const [mood, habit, symptom] = setting;

  // The list takes the entries and tells of a failure.
  const ask = useQuestion<typeof getDiaryRecordEpic>(goBack);
  // After a change the list asks anew, which drops the question of this screen.
  useEntryChanges(() => {
    if (question) ask(question);
  });
  const resetButtons = () => {
    setSetting(mapItems(setting, (item) => ({ ...item, check: false })));
    setInputMemo('');
  };
  const setParams = () => {
    const chosen = itemsOf(setting).filter(({ check }) => check);
    const items = chosen.length > 0 ? chosen.map(({ id }) => ({ itemId: id })) : null;
    const asked = getDiaryRecordAction({ diaryMemo: checkMemo(inputMemo) ? inputMemo : null, items }, 0, setting);
    setQuestion(asked);
    ask(asked);
  };

  const pillsOf = (items: readonly MarkedItem[]) => (
    <Pills
      columns={IS_SMALLER_DEVICE ? 3 : 4}
      pills={items.filter(isWanted).map(({ id, itemName, check }) => ({ key: id, label: itemName, isChosen: check }))}
      onPress={(id) => setSetting(toggleItem(setting, { id }))}
    />
  );
  return (
    <FilterPage
      title={I18n.t('diarySelect.title')}
      onClear={resetButtons}
      onClose={goBack}
      onConfirm={setParams}
      isLoading={question !== undefined}
    >
      <OutlinedInput
        name={diaryGroup?.['DiaryC-Diary'] ?? ''}
        maxLength={50}
        value={inputMemo}
        onChangeText={setInputMemo}
      />
      {[mood, habit].map(({ title, items }) => (
        <View key={title}>
          <Text accessibilityRole="header" style={styles.title}>
            {diaryGroup?.[title]}
          </Text>
          {pillsOf(items)}
        </View>
      ))}
      <Text accessibilityRole="header" style={styles.title}>
        {diaryGroup?.[symptom.title]}
      </Text>
      {wantedGroups(setting).map(({ subTitle, items }) => (
        <View key={subTitle} style={styles.group}>
          <Text accessibilityRole="header" style={styles.subTitle}>
            {diaryGroup?.[subTitle]}
          </Text>
          {pillsOf(items)}
        </View>
      ))}
    </FilterPage>
  );
}

const styles = StyleSheet.create({
  title: { ...text.title, marginTop: 24, marginBottom: 12, color: color.white },
  group: { marginBottom: 16 },
  subTitle: { ...text.sub, marginBottom: 8, color: color.white },
});
