import { useState } from 'react';
import { FlatList, Keyboard, StyleSheet } from 'react-native';
import { NetInfoToast } from '../../../components/banners/NetInfoToast';
import { Loading } from '../../../components/dialogs/Loading';
import { tellFailure } from '../../../components/dialogs/showAlert';
import { SearchField } from '../../../components/fields/OutlinedFields';
import { GradientPage } from '../../../components/page/GradientPage';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ListEnd } from '../../../components/page/ListEnd';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useQuestion } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { findTitleAction } from '../announcementActions';
import type { findTitleEpic } from '../announcementEpics';
import type { ArticleListItem } from '../announcementService';
import { AnnouncementRow } from '../components/AnnouncementRow';

/** Finds announcements by their title. */
export function AnnouncementSearch() {
  const { navigate, goBack } = useAppNavigation();
  const isLoading = useAppSelector(({ announcement }) => announcement.searchIsLoading);
  const [searchTitle, setSearchTitle] = useState('');
  const [titleList, setTitleList] = useState<readonly ArticleListItem[]>([]);
  const search = useQuestion<typeof findTitleEpic>((answer) => {
    if (!isFailure(answer)) setTitleList(answer.payload);
    else tellFailure(answer);
  });
  const confirm = () => {
    Keyboard.dismiss();
    search(findTitleAction(searchTitle));
  };
  return (
    <GradientPage
      onBack={goBack}
      middle={
        <SearchField
          name={I18n.t('announcementSearch.search')}
          maxLength={100}
          value={searchTitle}
          onChangeText={setSearchTitle}
        />
      }
      right={
        <HeaderButton
          side="right"
          isWhite
          text={I18n.t('common.confirm2')}
          isDisabled={searchTitle === ''}
          onPress={confirm}
        />
      }
    >
      <FlatList
        ListFooterComponent={ListEnd}
        data={titleList}
        keyExtractor={({ articleId }, at) => `${articleId} ${at}`}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          titleList.length > 0 ? (
            <Text accessibilityRole="header" style={styles.title}>
              {I18n.t('announcementSearch.result')}
            </Text>
          ) : null
        }
        renderItem={({ item: { articleId, title } }) => (
          <AnnouncementRow
            isWhite
            id={articleId}
            title={title}
            onOpen={(id) => navigate('AnnouncementSub', { model: { id } })}
          />
        )}
      />
      <NetInfoToast />
      <Loading show={isLoading} isWhite />
    </GradientPage>
  );
}

const styles = StyleSheet.create({
  title: { ...text.title, marginTop: 20, marginBottom: 8, marginHorizontal: 16, color: color.white },
});
