import { useCallback, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { AfterChanges } from '../../../components/page/AfterChanges';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { PageFooter } from '../../../components/page/PageFooter';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';
import { useAppStore } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { useHeader } from '../../../navigation/useHeader';
import { FoldingGroup } from '../components/FoldingGroup';
import { FooterLink } from '../components/FooterLink';
import { ItemChoices } from '../components/ItemChoices';
import { WithItems } from '../components/WithItems';
import { saveDiarySettingAction } from '../diaryActions';
import { useChange } from '../diaryChanges';
import { changeShow, mapItems, type MarkedItem, setShowMore, toggleItem } from '../itemGroups';

/** Moods and habits belong to everybody's diary. */
const FIXED_ITEMS = Array.from({ length: 8 }, (_item, index) => `DiaryDef00${index + 1}`);

/** Chooses which symptoms the diary offers. */
export const DiarySetting = () => (
  <AfterChanges of={['SAVE_DIARY_SETTING_REQUEST']}>
    <WithItems>
      <SymptomChoice />
    </WithItems>
  </AfterChanges>
);

function SymptomChoice() {
  const store = useAppStore();
  const [{ diaryGroup, diarySetting }] = useState(() => store.getState().diary);
  const [setting, setSetting] = useState(() =>
    changeShow(
      mapItems(diarySetting, (item) => ({ ...item, check: item.selected })),
      true,
    ),
  );
  const [isEdit, setEdit] = useState(false);
  const { subItems } = setting[2];

  const press = useCallback((item: MarkedItem) => {
    setSetting((current) => toggleItem(current, item));
    setEdit(true);
  }, []);

  const { isSending, send } = useChange();
  const finalCheck = () => {
    const chosen = subItems.flatMap(({ items }) => items).filter(({ check }) => check);
    if (chosen.length === 0) return showAlert({ content: I18n.t('diarySetting.needOne') });
    send(saveDiarySettingAction({ items: [...FIXED_ITEMS, ...chosen.map(({ id }) => id)] }));
  };

  useHeader({
    right: (
      <HeaderButton
        side="right"
        text={I18n.t('common.save')}
        isDisabled={!isEdit}
        disabledColor={color.offFill}
        onPress={finalCheck}
      />
    ),
  });

  return (
    <ScreenPage isLoading={isSending}>
      <View style={sharedStyles.th}>
        <Text accessibilityRole="header" style={sharedStyles.thTxt}>
          {I18n.t('diarySetting.render')}
        </Text>
      </View>
      <ScrollView>
        {subItems.map(({ subTitle, show, items }) => (
          <FoldingGroup
            key={subTitle}
            title={diaryGroup?.[subTitle]}
            isOpen={show}
            onToggle={() => setSetting(setShowMore(setting, subTitle))}
          >
            <ItemChoices kind="any" items={items} onPress={press} />
          </FoldingGroup>
        ))}
      </ScrollView>
      <PageFooter>
        <FooterLink
          role="button"
          label={I18n.t('diarySetting.open')}
          onPress={() => setSetting(changeShow(setting, true))}
        />
        <FooterLink
          role="button"
          isRight
          label={I18n.t('diarySetting.close')}
          onPress={() => setSetting(changeShow(setting, false))}
        />
      </PageFooter>
    </ScreenPage>
  );
}
