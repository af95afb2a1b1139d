import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { tellFailure } from '../../../components/dialogs/showAlert';
import { InputField } from '../../../components/fields/InputField';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ListEnd } from '../../../components/page/ListEnd';
import { NoteStrip } from '../../../components/page/NoteStrip';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { color, text } from '../../../components/theme';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useQuestion } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useHeader } from '../../../navigation/useHeader';
import { findColleaguesAction } from '../activityActions';
import type { findColleaguesEpic } from '../activityEpics';
import type { ColleagueCandidate } from '../activityService';
import { colleagueQuery } from '../colleagueQuery';
import { Band } from '../components/Band';
import { ColleagueRow } from '../components/ColleagueRow';
import { failureText } from '../failureText';
import { useRegisterOthers } from '../useRegisterOthers';
import { isSending } from '../sentChanges';
import { useTickedRows } from '../useTickedRows';

/** Whom people invite at work to an activity. */
export function ActivityInvite() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'ActivityInvite'>>().params;
  const isSearching = useAppSelector(({ bookingActivity }) => bookingActivity.inviteIsLoading);
  const isLoading = useAppSelector(isSending) || isSearching;
  const [found, setFound] = useState<readonly ColleagueCandidate[]>([]);
  const { ticked, toggle, clear } = useTickedRows();
  const register = useRegisterOthers('colleagues', model);
  const search = useQuestion<typeof findColleaguesEpic>((answer) => {
    if (isFailure(answer)) return tellFailure(answer, failureText(answer));
    setFound(answer.payload);
    clear();
  });

  const setRegisterParams = () =>
    found.filter((_colleague, index) => ticked.has(index)).map((colleague) => ({ ...colleague, selected: true }));
  const inputOnSubmitEditing = (_id: string, typed: string) =>
    search(findColleaguesAction(colleagueQuery(typed, model.id, model)));

  useHeader({
    right: (
      <HeaderButton
        side="right"
        text={I18n.t('common.confirm')}
        isDisabled={ticked.size === 0 || isLoading}
        onPress={() => register(setRegisterParams())}
      />
    ),
  });

  return (
    <ScreenPage isLoading={isLoading}>
      <View style={styles.search}>
        <Image source={images.ic_search_small_wh} tintColor={color.primary} style={styles.magnifier} />
        <InputField
          value=""
          isNeedEnter
          maxLength={100}
          placeholder={I18n.t('activityInvite.searchBox')}
          placeholderTextColor={color.inkMuted}
          onSubmitEditing={inputOnSubmitEditing}
          style={styles.field}
        />
      </View>
      <FlatList
        data={found}
        extraData={ticked}
        keyExtractor={({ accountUID }, index) => `${accountUID}_${index}`}
        renderItem={({ item, index }) => (
          <ColleagueRow colleague={item} index={index} isTicked={ticked.has(index)} onPress={toggle} />
        )}
        initialNumToRender={8}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        ListFooterComponent={found.length > 0 ? <ListEnd hasLine /> : null}
        ListHeaderComponent={
          <>
            <NoteStrip text={I18n.t('activityInvite.notice')} />
            <Band text={I18n.t('activityInvite.result')} />
          </>
        }
      />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  search: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 16,
    backgroundColor: color.white,
  },
  magnifier: { width: 16, height: 16 },
  field: { ...text.body, flex: 1, height: 44, color: color.ink },
});
