/*
 * Renders one pressable row: the categories on top, then the title beside a picture, then release
 * date and author. The picture area shows the bundled image until the remote one has loaded, and
 * keeps it where there is no address or the load fails. Being memoised, the row renders again only
 * when a prop or its own state changes.
 */
import { memo, useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { images } from '../../images/images';
import { showDate } from '../dateFormat';
import { Text } from '../text/Text';
import { color, hairline, text } from '../theme';

interface Props {
  id: number;
  title?: string;
  imageUrl?: string;
  authorName?: string;
  releaseTime?: number | string | null;
  category1Name?: string;
  category2Name?: string;
  category3Name?: string;
  /**
   * Gets the row's `id` under the name `articleId`. Without it a press does nothing.
   */
  onPress?: (article: { articleId: number }) => void;
}

/** One row of a list of health articles. */
export const Article = memo(function Article({
  id,
  title,
  imageUrl,
  authorName,
  releaseTime,
  onPress,
  ...categories
}: Props) {
  // Holds the address that has loaded rather than a flag, so a row that gets another `imageUrl`
  // shows the bundled image again without a reset.
  const [loaded, setLoaded] = useState<string>();
  // Gaps leave no stray separator: "A", undefined and "C" become "A・C".
  const path = [categories.category1Name, categories.category2Name, categories.category3Name].filter(Boolean);
  const release = [showDate(releaseTime, 'YYYY/MM/DD', ''), authorName].filter(Boolean);
  return (
    <TouchableOpacity
      accessibilityRole="link"
      activeOpacity={0.6}
      onPress={() => onPress?.({ articleId: id })}
      style={styles.row}
    >
      <Text style={styles.path}>{path.join('・')}</Text>
      <View style={styles.middle}>
        <Text numberOfLines={3} style={styles.title}>
          {title}
        </Text>
        <View style={styles.picture}>
          {(!imageUrl || loaded !== imageUrl) && (
            <Image source={images.bg_image_healthKnowledge} resizeMode="cover" style={styles.image} />
          )}
          {Boolean(imageUrl) && (
            <Image
              source={{ uri: imageUrl }}
              resizeMode="cover"
              onLoad={() => setLoaded(imageUrl)}
              style={[styles.image, StyleSheet.absoluteFill]}
            />
          )}
        </View>
      </View>
      <Text style={styles.release}>{release.join('  | ')}</Text>
    </TouchableOpacity>
  );
});

/**
 * `picture` and `image` share 120 by 62, so the remote image, laid over with `absoluteFill`,
 * covers the bundled one exactly.
 */
const styles = StyleSheet.create({
  row: {
    padding: 16,
    gap: 8,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
  path: { ...text.caption, color: color.accentText },
  middle: { flexDirection: 'row', gap: 16 },
  title: { ...text.body, flex: 1, color: color.ink },
  picture: { width: 120, height: 62, overflow: 'hidden' },
  image: { width: 120, height: 62 },
  release: { ...text.caption, color: color.inkMuted },
});
