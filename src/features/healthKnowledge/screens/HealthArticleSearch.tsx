import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { OutlinedInput } from '../../../components/fields/OutlinedFields';
import { Pills } from '../../../components/fields/Pills';
import { FilterPage } from '../../../components/page/FilterPage';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useQuestion } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { getArticleCategories, searchArticles } from '../knowledgeActions';
import type { getArticleCategoriesEpic, searchArticlesEpic } from '../knowledgeEpics';

type Id = string | number;
type Level = 0 | 1 | 2;

/** Looks for articles by a word, by a category level by level, or by both. */
export function HealthArticleSearch() {
  const store = useAppStore();
  const { navigate, goBack } = useAppNavigation();
  const isLoading = useAppSelector(
    ({ healthKnowledge }) => healthKnowledge.isLoadingCategory || healthKnowledge.isLoadingSearch,
  );
  // The main categories come with the library, maybe after this screen.
  const levels0 = useAppSelector(({ healthKnowledge }) => healthKnowledge.levels0);
  const [{ keyword, level0, level1, level2, levels1, levels2 }, setSearch] = useState(() => {
    const { healthKnowledge } = store.getState();
    const { keyword: word, level0: main, level1: type, level2: topic } = healthKnowledge;
    const { levels1: types, levels2: topics } = healthKnowledge;
    return { keyword: word, level0: main, level1: type, level2: topic, levels1: types, levels2: topics };
  });
  const search = { keyword, level0, level1, level2, levels1, levels2 };
  const isEnabledSearch = keyword.length >= 2 || level0 !== '';

  const tell = (answer: { isTimeout?: boolean }) => {
    const { errorMsg } = store.getState().healthKnowledge;
    if (!answer.isTimeout && errorMsg) showAlert({ content: errorMsg });
  };
  // A category counts as chosen once its children are there.
  const openCategory = useQuestion<typeof getArticleCategoriesEpic>((answer) => {
    if (isFailure(answer)) return tell(answer);
    const { categoryId } = answer.request;
    const isMain = levels0.some(({ id }) => id === categoryId);
    setSearch(
      isMain
        ? { keyword, level0: categoryId, level1: '', level2: '', levels1: answer.payload, levels2: [] }
        : { ...search, level1: categoryId, level2: '', levels2: answer.payload },
    );
  });
  const find = useQuestion<typeof searchArticlesEpic>((answer) => {
    if (isFailure(answer)) return tell(answer);
    const { content: articles, total } = answer.payload;
    navigate('HealthArticleList', { search: answer.request.params, articles, total });
  });

  const onChangeLevel = (level: Level, id: Id) => {
    const isChosen = id === [level0, level1, level2][level];
    if (level === 2) setSearch({ ...search, level2: isChosen ? '' : id });
    else if (!isChosen) openCategory(getArticleCategories(id));
    else if (level === 1) setSearch({ ...search, level1: '', level2: '', levels2: [] });
    else setSearch({ keyword, level0: '', level1: '', level2: '', levels1: [], levels2: [] });
  };
  const doClear = () => {
    // What was asked before must not fill the page again.
    openCategory(null);
    find(null);
    setSearch({ keyword: '', level0: '', level1: '', level2: '', levels1: [], levels2: [] });
  };
  const blocks = [
    { level: 0, title: I18n.t('healthKnowledge.level0'), categories: levels0, chosen: level0 },
    { level: 1, title: I18n.t('healthKnowledge.level1'), categories: levels1, chosen: level1 },
    { level: 2, title: I18n.t('healthKnowledge.level2'), categories: levels2, chosen: level2 },
  ] as const;

  return (
    <FilterPage
      title={I18n.t('common.search')}
      onClear={doClear}
      onClose={goBack}
      onConfirm={() => find(searchArticles({ ...search, levels0, page: 1 }))}
      isConfirmDisabled={!isEnabledSearch}
      isLoading={isLoading}
    >
      <OutlinedInput
        name={I18n.t('common.keyword')}
        placeholder={I18n.t('healthKnowledge.warn.character')}
        maxLength={50}
        value={keyword}
        onChangeText={(word) => setSearch({ ...search, keyword: word })}
      />
      {blocks.map(
        ({ level, title, categories, chosen }) =>
          categories.length > 0 && (
            <Block key={level} title={title}>
              <Pills
                isGrowing
                pills={categories.map(({ id, name }) => ({ key: id, label: name, isChosen: id === chosen }))}
                onPress={(id) => onChangeLevel(level, id)}
              />
            </Block>
          ),
      )}
    </FilterPage>
  );
}

const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </>
);

const styles = StyleSheet.create({ title: { ...text.title, marginTop: 24, marginBottom: 12, color: color.white } });
