/*
 * Shows the form fields and switches in their variants: required, read-only, several lines, and
 * the types for e-mail, number, date and selection. Most fields get fixed values or none; only the
 * number field and the first switch are tied to state here. That state shows how a value goes down
 * as a prop and comes back through a callback.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { InputField } from '../../components/fields/InputField';
import { color, text } from '../../components/theme';
import { TolvySwitch } from '../../components/touch/TolvySwitch';
import { TolvyTextField } from '../../components/fields/TolvyTextField';
import { TolvyTextInputField } from '../../components/fields/TolvyTextInputField';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

/**
 * Options for the select field, each with a key and the label that goes with it.
 */
const answers = [
  { key: 'Y', label: '是' },
  { key: 'N', label: '否' },
];

const LabelledFields = () => {
  // Held as text, since the field takes and returns text; '36.5' just fits the limit of 4
  // characters. A submit writes the input back here, and the clear button sets an empty string,
  // which updateFromProps is there to bring into the field.
  const [temperature, setTemperature] = useState('36.5');
  return (
    <Sample title="TolvyTextInputField" isWide>
      <TolvyTextInputField name="Text" isRequired onSubmitEditing={console.log} />
      <TolvyTextInputField
        name="Several lines"
        multiline
        numberOfLines={3}
        value="早餐後散步三十分鐘，下午覺得有點累。"
      />
      <TolvyTextInputField name="E-mail" type="email" isRequired />
      <TolvyTextInputField
        name="Number"
        type="number"
        maxLength={4}
        value={temperature}
        updateFromProps
        onSubmitEditing={({ input }) => setTemperature(input)}
      />
      <View style={{ alignItems: 'center', marginTop: 12 }}>
        <DemoButton label="Clear number" onPress={() => setTemperature('')} />
      </View>
      <TolvyTextInputField name="Date" type="date" showIcon isRequired />
      <TolvyTextInputField name="Select" type="select" options={answers} isRequired />
      <TolvyTextInputField name="Read only" value="2026/12/19" isRequired readOnly />
    </Sample>
  );
};

const PlainFields = () => {
  // Drives the first switch only. The disabled one has the fixed value false, so it stays off
  // whatever this holds.
  const [isOn, setOn] = useState(true);
  // The shared text style is spread first, so that the keys after it win. The const assertion
  // keeps '100%' a literal; widened to string, it would not fit the type of a width.
  const field = { ...text.body, width: '100%', height: 44, paddingHorizontal: 8, color: color.ink } as const;
  return (
    <>
      <Sample title="TolvyTextField" isWide>
        <TolvyTextField name="Service hours" value="週一至週五 09:00 ~ 18:00" />
        <TolvyTextField name="Phone" value="02-2345-6789" isTel labelContainer={{ borderBottomWidth: 0 }} />
      </Sample>
      <Sample title="InputField">
        <InputField name="Optional" style={field} />
        <InputField name="Required" isRequired value="" style={field} />
      </Sample>
      <Sample title="TolvySwitch">
        <TolvySwitch name="Switch" value={isOn} onValueChange={setOn} />
        <TolvySwitch name="Disabled switch" value={false} disabled onValueChange={setOn} />
      </Sample>
    </>
  );
};

export const FieldSamples = () => (
  <>
    <LabelledFields />
    <PlainFields />
  </>
);
