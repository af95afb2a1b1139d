import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { RequiredStar } from '../../../components/fields/RequiredStar';
import { TolvyTextInputField } from '../../../components/fields/TolvyTextInputField';
import { Text } from '../../../components/text/Text';
import { color, size, text } from '../../../components/theme';
import { TickBox } from '../../../components/touch/TickBox';
import { I18n } from '../../../i18n/I18n';
import { OTHERS, type Statement, type Symptom, SYMPTOMS, symptomText } from '../statement';
import { questionText } from './YesNoFields';

interface Props extends Pick<Statement, 'symptoms' | 'other'> {
  onChecked: (symptom: Symptom) => void;
  onName: (other: string) => void;
}

/** The symptoms to tick. Another one has to be named. */
export const SymptomFields = ({ symptoms, other, onChecked, onName }: Props) => (
  <View>
    <Text style={styles.question}>
      {`2.${I18n.t('bodyTemperatureStatement.questions.Q2')}`}
      <RequiredStar />
    </Text>
    {SYMPTOMS.map((symptom) => {
      const isChecked = symptoms.includes(symptom);
      return (
        <View key={symptom}>
          <TouchableOpacity
            accessibilityRole="checkbox"
            aria-checked={isChecked}
            activeOpacity={0.6}
            onPress={() => onChecked(symptom)}
            style={styles.row}
          >
            <TickBox isOnWhite isChecked={isChecked} />
            <Text style={styles.name}>{symptomText(symptom)}</Text>
          </TouchableOpacity>
          {symptom === OTHERS && isChecked && (
            <TolvyTextInputField
              isRequired
              value={other}
              updateFromProps
              onSubmitEditing={({ input }) => onName(input)}
              containerStyle={styles.other}
            />
          )}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  question: { ...questionText, marginTop: 24, marginHorizontal: 15, marginBottom: 8 },
  row: {
    minHeight: size.row,
    paddingVertical: 4,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  name: { ...text.body, flex: 1, color: color.ink },
  other: { marginTop: 0, marginLeft: 51 },
});
