/*
 * Shows a filter page with its kinds of fields, and a page with a search field in its header.
 * FilterSamples decides which of them is open and mounts it in an Overlay; Filter holds the
 * choices made on the filter page. Closing unmounts Filter, so its choices start over the next
 * time, and confirming does no more than close.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  OutlinedButton,
  OutlinedDate,
  OutlinedInput,
  OutlinedSelect,
  SearchField,
} from '../../components/fields/OutlinedFields';
import { Pills } from '../../components/fields/Pills';
import { Overlay } from '../../components/overlay/Overlay';
import { FilterPage } from '../../components/page/FilterPage';
import { GradientPage } from '../../components/page/GradientPage';
import { WheelSheet } from '../../components/pickers/WheelSheet';
import { IS_SMALLER_DEVICE } from '../../core/deviceConstants';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

const symptoms = ['頭痛', '肩頸痠痛', '流鼻水', '眼睛不適', '腸胃不舒服', 'Fatigue'];
const topics = ['健康照護', '飲食營養', 'Sleep and mental health in the workplace', '運動'];
/**
 * The key is the position in the list, so the select can store a key and the wheel an index, and 0
 * means the first entry for both.
 */
const states = ['全部', '已完成', '未完成'].map((label, key) => ({ key, label }));

/** Without a button that clears; confirmed once there is a word. */
const Filter = ({ onClose }: { onClose: () => void }) => {
  // One list serves both groups of pills, so a name may not occur in symptoms and in topics at
  // once.
  const [chosen, setChosen] = useState<readonly string[]>(['頭痛']);
  const [date, setDate] = useState('');
  const [word, setWord] = useState('');
  const [state, setState] = useState(0);
  const [wheel, setWheel] = useState(0);
  // Kept apart from the wheel's value, so that cancelling closes the sheet and leaves the last
  // confirmed index as it was.
  const [isTurning, setTurning] = useState(false);
  // Builds a new array each time, because React skips the update if it gets the same one back. A
  // name already chosen is taken out, any other goes to the end.
  const toggle = (name: string) =>
    setChosen(chosen.includes(name) ? chosen.filter((other) => other !== name) : [...chosen, name]);
  const pills = (names: readonly string[]) =>
    names.map((name) => ({ key: name, label: name, isChosen: chosen.includes(name) }));
  // Confirming needs two characters: '頭' has length 1 and keeps it disabled, '頭痛' enables it.
  return (
    <FilterPage title="FilterPage" onClose={onClose} isConfirmDisabled={word.length < 2} onConfirm={onClose}>
      <OutlinedInput name="Keyword" placeholder="Two letters" maxLength={50} value={word} onChangeText={setWord} />
      <OutlinedButton name="Wheel" text={states[wheel]?.label ?? ''} onPress={() => setTurning(true)} />
      <OutlinedDate name="Date" date={date} onChange={setDate} />
      <OutlinedSelect name="Select" options={states} selectedKey={state} onChange={({ key }) => setState(key)} />
      <View style={styles.pills}>
        <Pills pills={pills(symptoms)} columns={IS_SMALLER_DEVICE ? 3 : 4} onPress={toggle} />
        <Pills pills={pills(topics)} isGrowing onPress={toggle} />
      </View>
      <WheelSheet
        isVisible={isTurning}
        title="Wheel"
        wheels={[{ name: 'Wheel', items: states.map(({ label }) => label), selected: wheel }]}
        onCancel={() => setTurning(false)}
        onConfirm={([index = 0]) => {
          // The sheet reports a list of indexes and the handler takes the first, as there is a
          // single wheel; if the list is empty, index 0 is used.
          setWheel(index);
          setTurning(false);
        }}
      />
    </FilterPage>
  );
};

export const FilterSamples = () => {
  const [shown, setShown] = useState<'filter' | 'search' | null>(null);
  // Lives outside the overlay, so the search word is still there when the search page is opened
  // again.
  const [word, setWord] = useState('');
  const close = () => setShown(null);
  // While nothing is shown the overlay is not mounted at all. Once open, the shown value is also
  // the name of the dialog for screen readers.
  return (
    <Sample title="Filters">
      <DemoButton label="FilterPage" onPress={() => setShown('filter')} />
      <DemoButton label="SearchField" onPress={() => setShown('search')} />
      {shown && (
        <Overlay onClose={close}>
          <View role="dialog" aria-modal aria-label={shown} style={styles.page}>
            {shown === 'filter' ? (
              <Filter onClose={close} />
            ) : (
              <GradientPage onBack={close} middle={<SearchField name="Search" value={word} onChangeText={setWord} />}>
                {null}
              </GradientPage>
            )}
          </View>
        </Overlay>
      )}
    </Sample>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, pills: { gap: 24 } });
