import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullPage } from '../../components/page/FullPage';
import { PagedList } from '../../components/page/PagedList';
import { Tabs } from '../../components/page/Tabs';
import { Text } from '../../components/text/Text';
import { color, hairline, text } from '../../components/theme';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

const years = Array.from({ length: 12 }, (_, index) => String(2027 - index));
const topics = ['全部', '飲食營養', '運動健身', 'Sleep and mental health', '心理健康', '慢性病', '兒童'];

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
  const [rows, setRows] = useState(() => Array.from({ length: PAGE }, (_, index) => index));
  const [isLoading, setLoading] = useState(false);
  const load = () => {
    setLoading(true);
    setTimeout(() => {
      setLoading(false);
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

export const ListSamples = () => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <TabRows />
      <Sample title="Lists">
        <DemoButton label="PagedList" onPress={() => setOpen(true)} />
      </Sample>
      <FullPage isVisible={isOpen} title="PagedList" onClose={() => setOpen(false)}>
        <Pages />
      </FullPage>
    </>
  );
};

const styles = StyleSheet.create({
  row: { height: 100, padding: 16, borderBottomWidth: hairline, borderBottomColor: color.line },
});
