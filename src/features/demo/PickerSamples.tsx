/*
 * Shows the pickers: select lists, date and time fields, a multiple select and a wheel sheet. Each
 * sample holds its chosen value in local state, hands it to the picker and draws it again when the
 * picker reports a change. The select pickers wrap a button face, while the multiple select and
 * the wheel sheet are opened by separate buttons through a visibility flag.
 */
import { useState } from 'react';
import { DatePicker } from '../../components/pickers/DatePicker';
import { MultipleSelectPicker } from '../../components/pickers/MultipleSelectPicker';
import { SelectPicker } from '../../components/pickers/SelectPicker';
import { WheelSheet } from '../../components/pickers/WheelSheet';
import { ButtonFace, DemoButton } from './DemoButton';
import { Sample } from './Sample';

/**
 * The first entry is marked as a section and is the heading of the two choices after it.
 */
const meals = [
  { key: 'meal', label: '用餐', section: true },
  { key: 'before', label: '飯前' },
  { key: 'after', label: '飯後兩小時' },
];
/**
 * Each label is a pair of title and subtitle. "as const" keeps it a tuple, so that the change
 * handler can take the title out by position and get a string. The keys are numbers here, and
 * initValue 2 refers to the second entry.
 */
const hospitals = [
  { key: 1, label: ['安和健康檢查中心', '台北市大安區安和路二段'] as const },
  { key: 2, label: ['青田診所', '台北市大安區青田街'] as const },
];
const cities = ['基隆市', '台北市', '新北市', '桃園市', '新竹市', '苗栗縣', '台中市', '彰化縣', '南投縣', '台南市'];
/**
 * The value of an option is its position in the list, so the prompt at the front has value 0 and
 * the first company has 1. Reordering the labels changes the values.
 */
const companies = [
  {
    fieldName: 'company',
    options: ['請輸入企業代碼', '晨光科技', '青禾食品', '遠山物流', '海棠設計'].map((label, value) => ({
      value,
      label,
    })),
  },
];
/**
 * Both ends are included, hence the + 1: range(90, 180) gives 91 texts from '90' to '180'.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, at) => String(from + at));
const bloodPressures = [
  { name: '收縮壓', items: range(90, 180) },
  { name: '舒張壓', items: range(50, 120) },
];

/**
 * The first two states hold only a caption, which starts as the sample's name and is replaced by
 * the chosen label. The city is different: its name is key, label and initial value in one, so the
 * picker can be told what is chosen.
 */
const SelectPickers = () => {
  const [meal, setMeal] = useState('Select Picker');
  const [hospital, setHospital] = useState('Select Picker(SubTitle)');
  const [city, setCity] = useState('台北市');
  return (
    <Sample title="SelectPicker">
      <SelectPicker data={meals} onChange={({ label }) => setMeal(label)}>
        <ButtonFace label={meal} />
      </SelectPicker>
      <SelectPicker data={hospitals} initValue={2} onChange={({ label: [title] }) => setHospital(title)}>
        <ButtonFace label={hospital} />
      </SelectPicker>
      <SelectPicker
        data={cities.map((label) => ({ key: label, label }))}
        initValue={city}
        onChange={({ key }) => setCity(key)}
      >
        <ButtonFace label={city} />
      </SelectPicker>
    </Sample>
  );
};

const DatePickers = () => {
  // Starts empty with a placeholder beside it, while the next two states start with a value in the
  // format of their mode. The latest allowed date is taken anew on each render.
  const [date, setDate] = useState('');
  const [dateTime, setDateTime] = useState('2026/12/19 08:30');
  const [time, setTime] = useState('22:15');
  return (
    <Sample title="DatePicker">
      <DatePicker name="Date" date={date} placeholder="YYYY/MM/DD" maxDate={new Date()} onDateChange={setDate} />
      <DatePicker
        name="Date and time"
        mode="datetime"
        date={dateTime}
        onDateChange={setDateTime}
        style={{ width: 200 }}
      />
      <DatePicker name="Time" mode="time" date={time} showIcon={false} onDateChange={setTime} />
      <DatePicker name="Disabled" date="2026/12/19" disabled />
    </Sample>
  );
};

const Wheels = () => {
  const [isColumnShown, setColumnShown] = useState(false);
  const [isSheetShown, setSheetShown] = useState(false);
  // Positions in the wheels, not pressures. Position 30 is 90 + 30 = 120 on the first wheel and 50
  // + 30 = 80 on the second, so the button first reads "120 / 80". A wheel without an entry here
  // falls back to position 0.
  const [selected, setSelected] = useState([30, 30]);
  return (
    <>
      <Sample title="MultipleSelectPicker">
        <DemoButton label="Toggle MultiplePicker" onPress={() => setColumnShown(!isColumnShown)} />
        <MultipleSelectPicker isVisible={isColumnShown} fieldOptions={companies} onClose={console.log} />
      </Sample>
      <Sample title="WheelSheet">
        <DemoButton
          label={bloodPressures.map(({ items }, at) => items[selected[at] ?? 0]).join(' / ')}
          onPress={() => setSheetShown(true)}
        />
        <WheelSheet
          isVisible={isSheetShown}
          title="血壓"
          wheels={bloodPressures.map((wheel, at) => ({ ...wheel, selected: selected[at] ?? 0 }))}
          onCancel={() => setSheetShown(false)}
          onConfirm={(chosen) => {
            // The choice is stored only on confirming. Cancelling just closes the sheet, so the
            // button and the next opening keep the former positions.
            setSelected(chosen);
            setSheetShown(false);
          }}
        />
      </Sample>
    </>
  );
};

export const PickerSamples = () => (
  <>
    <SelectPickers />
    <DatePickers />
    <Wheels />
  </>
);
