import { type ComponentProps, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useBarTop } from '../../../components/banners/useBarTop';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { TextInput } from '../../../components/text/TextInput';
import { color, hairline, text } from '../../../components/theme';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useQuestion } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { BackButton } from '../../../navigation/headerButtons';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { queryMedicine } from '../medicineActions';
import type { queryMedicineEpic } from '../medicineEpics';
import { isSearching } from '../medicineReducer';

const sentName = (name: string) => (name.trim() ? name : '');

/** Searches the dictionary by parts of a drug's names. Two empty ones find all. */
export function QueryMedicine() {
  const { goBack } = useAppNavigation();
  const { queryChinese, queryEnglish } = useAppStore().getState().medicine;
  const isLoading = useAppSelector(isSearching);
  const [cName, setCName] = useState(queryChinese);
  const [eName, setEName] = useState(queryEnglish);
  const [hasFailed, setFailed] = useState(false);
  const barTop = useBarTop();

  const search = useQuestion<typeof queryMedicineEpic>((answer) => {
    setFailed(isFailure(answer));
    if (!isFailure(answer)) goBack();
  });
  const doSearch = () => {
    if (!isLoading) search(queryMedicine({ cName: sentName(cName), eName: sentName(eName) }));
  };

  return (
    <ScreenPage isLoading={isLoading} style={[styles.page, { paddingTop: barTop }]}>
      <View style={styles.bar}>
        <BackButton />
      </View>
      <NameField
        sign={images.ic_cht}
        placeholder={I18n.t('medicineDictionary.cItemName')}
        value={cName}
        maxLength={30}
        autoFocus
        editable={!isLoading}
        onChangeText={setCName}
        onSubmitEditing={doSearch}
      />
      <NameField
        sign={images.ic_eng}
        placeholder={I18n.t('medicineDictionary.eItemName')}
        value={eName}
        maxLength={50}
        editable={!isLoading}
        onChangeText={setEName}
        onSubmitEditing={doSearch}
      />
      {isLoading && <Image source={images.background_image_medicine} style={styles.picture} />}
      {hasFailed && !isLoading && <FailedLoad onRetry={doSearch} />}
    </ScreenPage>
  );
}

interface FieldProps extends ComponentProps<typeof TextInput> {
  sign: ImageSourcePropType;
}

function NameField({ sign, placeholder, ...input }: FieldProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={styles.row}>
      <Image source={sign} style={styles.sign} />
      <View style={[styles.line, isFocused && styles.focused]}>
        <TextInput
          {...input}
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          placeholderTextColor={color.inkMuted}
          autoCapitalize="none"
          autoCorrect={false}
          clearButtonMode="while-editing"
          returnKeyType="search"
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={styles.input}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: color.white },
  bar: { height: 44, flexDirection: 'row' },
  row: { height: 52, flexDirection: 'row', alignItems: 'center' },
  // Under the middle of the back arrow.
  sign: { width: 24, height: 24, marginLeft: 21.5 },
  line: {
    flex: 1,
    height: 52,
    marginLeft: 15.5,
    marginRight: 16,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
  },
  focused: { borderBottomWidth: 2, borderBottomColor: color.primary },
  input: { ...text.body, flex: 1, minWidth: 0, padding: 0, color: color.ink },
  picture: { width: 187, height: 187, marginTop: 62, alignSelf: 'center' },
});
