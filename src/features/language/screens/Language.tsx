import { useState } from 'react';
import { FlatList, Image, StyleSheet, TouchableOpacity } from 'react-native';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { Dialog } from '../../../components/dialogs/Dialog';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { askFirst, showAlert } from '../../../components/dialogs/showAlert';
import { SettingRow } from '../../../components/fields/SettingRow';
import { restartApp } from '../../../core/ports/restartApp';
import { isFailure } from '../../../core/store/Action';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useHeader } from '../../../navigation/useHeader';
import { updateLanguageCode } from '../languageActions';
import { getSelectedLanguageCode, type LanguageEntry } from '../languageList';
import type { updateLanguageCodeEpic } from '../languageEpics';
import { useAppSelector } from '../../../core/store/hooks';

/** Lets people choose one of the languages that the service offers. The choice takes effect as the app starts anew. */
export function Language() {
  const { languages, isLoading } = useAppSelector((state) => state.language);
  const inUse = I18n.serverLocale ?? '';
  // Whoever left while a choice was saved can still take it back: the next start would go by it.
  const marked = getSelectedLanguageCode(languages) || inUse;
  const [chosen, setChosen] = useState<string>();
  const selected = chosen ?? marked;
  const [isAsking, setAsking] = useState(false);
  const isChanged = selected !== inUse || marked !== inUse;

  const save = useRequest<typeof updateLanguageCodeEpic>((answer, hasLeft) => {
    const restart = () => void restartApp();
    if (!isFailure(answer)) return hasLeft ? askFirst(I18n.t('introAndSetting.language.confirm'), restart) : restart();
    setChosen(undefined);
    showAlert({ content: I18n.t('common.error_save') });
  });

  useHeader({
    right: (
      <HeaderButton side="right" text={I18n.t('common.save')} isDisabled={!isChanged} onPress={() => setAsking(true)} />
    ),
  });

  return (
    <ScreenPage isLoading={isLoading}>
      <FlatList
        accessibilityRole="radiogroup"
        data={languages}
        keyExtractor={({ languageCode }) => languageCode}
        renderItem={({ item, index }) => (
          <LanguageRow
            entry={item}
            isSelected={item.languageCode === selected}
            isTop={index === 0}
            isBottom={index === languages.length - 1}
            onSelect={setChosen}
          />
        )}
        style={styles.list}
      />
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
    </ScreenPage>
  );
}

interface RowProps {
  entry: LanguageEntry;
  isSelected: boolean;
  isTop: boolean;
  isBottom: boolean;
  onSelect: (languageCode: string) => void;
}

const LanguageRow = ({ entry, isSelected, onSelect, ...place }: RowProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isSelected}
    activeOpacity={0.6}
    onPress={() => onSelect(entry.languageCode)}
  >
    <SettingRow name={entry.showName} {...place}>
      <Image source={isSelected ? images.checkbutton_checked : images.checkbutton_default} style={styles.box} />
    </SettingRow>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  list: { marginTop: 32 },
  box: { width: 20, height: 20 },
});
