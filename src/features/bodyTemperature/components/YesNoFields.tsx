import { StyleSheet, View } from 'react-native';
import { TolvyTextInputField } from '../../../components/fields/TolvyTextInputField';
import { color, text } from '../../../components/theme';
import { appConfig } from '../../../core/appConfig';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import { yesNoOptions, type YesNoQuestion } from '../statement';

interface Props {
  question: YesNoQuestion;
  formData: Readonly<Record<string, string>>;
  onChange: (id: string, input: string) => void;
}

/** A question with what a yes asks for below it. */
export function YesNoFields({ question: { id, text: words, details }, formData, onChange }: Props) {
  const number = id.slice(1);
  return (
    <View>
      <TolvyTextInputField
        name={`${number}.${I18n.t(words)}`}
        type="select"
        options={yesNoOptions()}
        isRequired
        value={formData[id]}
        updateFromProps
        onSubmitEditing={({ input }) => onChange(id, input)}
        containerStyle={styles.question}
        headerTxtStyle={questionText}
      />
      {formData[id] === 'Yes' && (
        <View style={styles.details}>
          {details.map((detail, index) => (
            <TolvyTextInputField
              key={detail.id}
              name={[
                `${number}-${index + 1}.`,
                I18n.t('bodyTemperatureStatement.questions.above', { number }),
                I18n.t(detail.text),
              ].join('')}
              type={detail.type}
              format={appConfig.FORMAT_DATE}
              mode={AppGlobal.isUSCU ? 'dateUSCU' : 'date'}
              showIcon
              isRequired
              value={formData[detail.id]}
              updateFromProps
              onSubmitEditing={({ input }) => onChange(detail.id, input)}
              containerStyle={index === 0 && styles.first}
            />
          ))}
        </View>
      )}
    </View>
  );
}

export const questionText = { ...text.sub, fontWeight: 'bold', color: color.ink } as const;

const styles = StyleSheet.create({
  question: { marginTop: 24 },
  first: { marginTop: 0 },
  details: { marginTop: 12, marginLeft: 15, borderLeftWidth: 2, borderLeftColor: color.accent },
});
