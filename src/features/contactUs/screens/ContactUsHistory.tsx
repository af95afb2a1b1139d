import { FlatList, Image, StyleSheet, View } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ListEnd } from '../../../components/page/ListEnd';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { questionListAction } from '../contactUsActions';
import type { questionListEpic } from '../contactUsEpics';
import { historyRow } from '../historyRow';

/** The questions that the person has sent, the last of the service's list first. */
export function ContactUsHistory() {
  const { navigate } = useAppNavigation();
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof questionListEpic>(questionListAction());
  return (
    <ScreenPage isLoading={isLoading}>
      {hasFailed && <FailedLoad onRetry={reload} />}
      {data?.length === 0 && <EmptyState text={I18n.t('contactUs.history.noData')} />}
      {data && data.length > 0 && (
        <FlatList
          ListFooterComponent={ListEnd}
          data={data.map(historyRow).reverse()}
          keyExtractor={(_row, at) => String(at)}
          renderItem={({ item }) => (
            <TolvyTouchableOpacity
              accessibilityRole="link"
              activeOpacity={0.6}
              onPress={() => navigate('ContactUsDetail', item)}
              style={styles.row}
            >
              <View style={styles.texts}>
                <View style={styles.head}>
                  <Text numberOfLines={1} style={styles.type}>
                    {item.type}
                  </Text>
                  {item.response !== '' && (
                    <Image
                      accessibilityLabel={I18n.t('contactUs.detail.replyContent')}
                      source={images.ic_reply}
                      style={styles.reply}
                    />
                  )}
                  <Text style={styles.time}>{item.dateTime}</Text>
                </View>
                <Text numberOfLines={2} style={styles.content}>
                  {item.content}
                </Text>
              </View>
              <Image source={images.ic_tablecell_arrow_right} style={styles.arrow} />
            </TolvyTouchableOpacity>
          )}
        />
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 76,
    paddingVertical: 12,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
  texts: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  type: { ...text.title, flexShrink: 1, color: color.ink },
  reply: { width: 16, height: 16 },
  time: { ...text.caption, marginLeft: 'auto', color: color.inkMuted },
  content: { ...text.sub, marginTop: 4, color: color.inkSoft },
  arrow: { width: 8, height: 13 },
});
