import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FOOTER_EMPTY, IS_SMALLER_DEVICE } from '../../core/deviceConstants';
import { useAppNavigation } from '../../navigation/useAppNavigation';
import { useBarTop } from '../banners/useBarTop';
import { HeaderButton } from '../page/HeaderButton';
import { Pager } from '../page/Pager';
import { BalancedText } from '../text/BalancedText';
import { Text } from '../text/Text';
import { color, size, text } from '../theme';

export interface GuideCard {
  /** The sentence below the picture. */
  title: string;
  /** The button of its bar. */
  bar: string;
  Picture: ComponentType;
}

interface Props {
  name: string;
  cards: readonly GuideCard[];
  /** Without it, only the phone's own way back leaves the guide. */
  hasBar?: boolean;
}

/** A guide over the whole screen: cards with a picture and a sentence, each with a bar of its own. */
export const GuidePages = ({ name, cards, hasBar = true }: Props) => (
  <View style={styles.page}>
    <Pager
      name={name}
      pages={cards}
      renderPage={({ title, bar, Picture }) => (
        <View style={styles.card}>
          {hasBar && <GuideBar name={name} button={bar} />}
          <ScrollView tabIndex={0} style={styles.scroll} contentContainerStyle={styles.content}>
            <Picture />
            <View style={styles.title}>
              {/* Browsers balance no text with a line break in it. */}
              {title.split('\n').map((line) => (
                <BalancedText key={line} style={styles.line}>
                  {line}
                </BalancedText>
              ))}
            </View>
          </ScrollView>
        </View>
      )}
      style={styles.pages}
    />
  </View>
);

function GuideBar({ name, button }: { name: string; button: string }) {
  const barTop = useBarTop();
  const { goBack } = useAppNavigation();
  return (
    <View style={[styles.bar, { marginTop: barTop }]}>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <HeaderButton side="right" text={button} onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: FOOTER_EMPTY, backgroundColor: color.white },
  pages: { flex: 1 },
  card: { flex: 1 },
  bar: { height: size.header, alignItems: 'flex-end', justifyContent: 'center' },
  name: {
    ...text.title,
    ...(IS_SMALLER_DEVICE && { fontSize: 13 }),
    position: 'absolute',
    left: 88,
    right: 88,
    color: color.ink,
    textAlign: 'center',
  },
  // The dots stand below, not over the end of a long sentence.
  scroll: { marginBottom: 40 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginVertical: 16, marginHorizontal: 26 },
  line: { ...text.sub, color: color.inkSoft, textAlign: 'center' },
});
