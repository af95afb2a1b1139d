import { useState } from 'react';
import { FlatList, Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { Dialog } from '../../../components/dialogs/Dialog';
import { Loading } from '../../../components/dialogs/Loading';
import { NetInfoToast } from '../../../components/banners/NetInfoToast';
import { showAlert } from '../../../components/dialogs/showAlert';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { restartApp } from '../../../core/ports/restartApp';
import { isFailure } from '../../../core/store/Action';
import type { RootState } from '../../../core/store/rootReducer';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { BackButton } from '../../../navigation/headerButtons';
import { useHeader } from '../../../navigation/useHeader';
import { updateLanguageCode } from '../languageActions';
import { getSelectedLanguageCode, type LanguageEntry } from '../languageList';

/** Lets people choose one of the languages that the service offers. The choice takes effect as the app starts anew. */
export function Language() {
  const { languages, isLoading } = useSelector((state: RootState) => state.language);
  const inUse = getSelectedLanguageCode(languages);
  const [selected, setSelected] = useState(inUse);
  const [isAsking, setAsking] = useState(false);
  const isChanged = selected !== inUse;

  const save = useRequest((answer) => {
    if (!isFailure(answer)) return void restartApp();
    setSelected(inUse);
    showAlert({ content: I18n.t('common.error_save') });
  });

  useHeader({
    left: <BackButton />,
    right: (
      <HeaderButton side="right" text={I18n.t('common.save')} isDisabled={!isChanged} onPress={() => setAsking(true)} />
    ),
  });

  return (
    <View style={styles.page}>
      <FlatList
        accessibilityRole="radiogroup"
        data={languages}
        keyExtractor={({ languageCode }) => languageCode}
        renderItem={({ item }) => (
          <LanguageRow entry={item} isSelected={item.languageCode === selected} onSelect={setSelected} />
        )}
        style={styles.list}
      />
      <NetInfoToast />
      <Dialog
        show={isAsking}
        showCancel
        title={I18n.t('introAndSetting.language.change')}
        content={I18n.t('introAndSetting.language.confirm')}
        cancelFun={() => setAsking(false)}
        confirmFun={() => {
          setAsking(false);
          save(updateLanguageCode(selected));
        }}
      />
      <Loading show={isLoading} />
    </View>
  );
}

interface RowProps {
  entry: LanguageEntry;
  isSelected: boolean;
  onSelect: (languageCode: string) => void;
}

const LanguageRow = ({ entry, isSelected, onSelect }: RowProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isSelected}
    activeOpacity={0.6}
    onPress={() => onSelect(entry.languageCode)}
    style={styles.row}
  >
    <Text style={styles.name}>{entry.showName}</Text>
    <Image source={isSelected ? images.checkbutton_checked : images.checkbutton_default} style={styles.box} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.ground },
  list: { marginTop: 32 },
  row: {
    minHeight: 44,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.white,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
  },
  name: { ...text.body, color: color.ink, flexShrink: 1 },
  box: { width: 20, height: 20 },
});
