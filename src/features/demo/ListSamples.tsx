/*
 * Shows tab strips and long lists with made-up data. The strips stand directly in the showcase,
 * while the lists open in a full page picked by the name on the pressed button. One list grows
 * page by page after a delay, and the other gets headings and articles mixed in a single array.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullPage } from '../../components/page/FullPage';
import { PagedList } from '../../components/page/PagedList';
import { Tabs } from '../../components/page/Tabs';
import { Text } from '../../components/text/Text';
import { color, hairline, text } from '../../components/theme';
import type { KmArticle } from '../healthKnowledge/knowledgeService';
import { ArticleList } from '../healthKnowledge/shared/ArticleList';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

/**
 * Counts downwards: index 0 gives '2027' and index 11 gives '2016'.
 */
const years = Array.from({ length: 12 }, (_, index) => String(2027 - index));
const topics = ['全部', '飲食營養', '運動健身', 'Sleep and mental health', '心理健康', '慢性病', '兒童'];

/**
 * All three strips read and set the same index, so a tap in one moves the others as well. They
 * differ in length, tab width and colours, which lets the variants be compared side by side.
 */
const TabRows = () => {
  const [index, setIndex] = useState(1);
  const shared = { index, onChange: setIndex };
  return (
    <Sample title="Tabs" isWide>
      <Tabs {...shared} tabs={topics.slice(0, 3)} />
      <Tabs {...shared} tabs={years} tabWidth={70} />
      <Tabs {...shared} tabs={topics} tabWidth={90} edge={16} chosenColor={color.primary} barColor={color.primary} />
    </Sample>
  );
};

const PAGE = 10;
const SECOND = 1000;

/** Each page takes a second. */
const Pages = () => {
  // The first page is there from the start and holds the numbers 0 to 9. Passing a function makes
  // React build the array on the first render only.
  const [rows, setRows] = useState(() => Array.from({ length: PAGE }, (_, index) => index));
  const [isLoading, setLoading] = useState(false);
  // Stands in for a request: isLoading is true until the timer fires, and then the flag and the
  // new rows are set together.
  const load = () => {
    setLoading(true);
    setTimeout(() => {
      setLoading(false);
      // The first ten numbers are shifted by the current length, so the values stay unique: with
      // 10 rows this adds 10 to 19, with 20 rows 20 to 29. At 30 rows hasMore turns false.
      setRows([...rows, ...rows.slice(0, PAGE).map((row) => row + rows.length)]);
    }, SECOND);
  };
  return (
    <PagedList
      data={rows}
      hasMore={rows.length < 3 * PAGE}
      isLoading={isLoading}
      onMore={load}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <Text style={text.body}>{item + 1}</Text>
        </View>
      )}
    />
  );
};

const Heading = ({ name }: { name: string }) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {name}
  </Text>
);
/**
 * Enough rows to make scrolling worth trying. Ids start at 0 while the number in the title starts
 * at 1, and month 11 in Date.UTC is December.
 */
const articles = Array.from({ length: 300 }, (_, index): KmArticle => ({
  id: index,
  title: `冬天早晨量血壓，記得先坐著休息五分鐘（${index + 1}）`,
  imageUrl: '',
  authorName: '陳醫師',
  releaseTime: Date.UTC(2026, 11, 19),
  category1Id: 1,
  category2Id: 2,
  category3Id: 3,
  category1Name: '健康照護',
  category2Name: '慢性病',
  category3Name: '高血壓',
}));
/**
 * Elements and article records share one array. The headings need their own keys as they are array
 * items. The first two articles occur twice, once under each heading, so ids 0 and 1 are not
 * unique in this list.
 */
const reading = [
  <Heading key="new" name="最新文章" />,
  ...articles.slice(0, 2),
  <Heading key="popular" name="熱門文章" />,
  ...articles,
];

/**
 * The empty string means that no page is open. Otherwise the state is both the page title and the
 * choice of list, so the button names must match the strings compared below. 'No articles' matches
 * neither and ends up with an empty array.
 */
export const ListSamples = () => {
  const [shown, setShown] = useState('');
  const close = () => setShown('');
  return (
    <>
      <TabRows />
      <Sample title="Lists">
        {['PagedList', 'ArticleList', 'No articles'].map((name) => (
          <DemoButton key={name} label={name} onPress={() => setShown(name)} />
        ))}
      </Sample>
      <FullPage isVisible={shown !== ''} title={shown} onClose={close}>
        {shown === 'PagedList' ? <Pages /> : <ArticleList rows={shown === 'ArticleList' ? reading : []} />}
      </FullPage>
    </>
  );
};

const styles = StyleSheet.create({
  heading: { ...text.title, padding: 16, paddingBottom: 8, backgroundColor: color.ground },
  row: { height: 100, padding: 16, borderBottomWidth: hairline, borderBottomColor: color.line },
});
