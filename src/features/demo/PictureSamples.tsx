/*
 * Lets someone look through the app's pictures group by group on different background colours. The
 * tabs set the group, the round radio buttons set the ground, and the scroll view below draws the
 * pictures of that group on that ground. The names under the pictures turn white on the two dark
 * colours to stay readable.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../components/text/Text';
import { color, size, space, text } from '../../components/theme';
import { pictureGroups } from '../../images/groups';
import { images } from '../../images/images';
import { Tabs } from './ChartSamples';

/** White signs need a dark one, and pictures lie on chosen cells, too. */
const GROUNDS = [color.white, color.tint, color.primary, color.ink];

/** Shows every picture by its folder, on one of four grounds. */
export function PictureSamples() {
  // Must be a key of pictureGroups, as an unknown name would show an empty area. The group is also
  // the key of the scroll view, so a change of group mounts a new one that starts at the top
  // instead of keeping the old scroll position.
  const [group, setGroup] = useState('menu');
  // Typed as string so that each of the four colours can be stored, whatever narrower type the
  // first one has.
  const [ground, setGround] = useState<string>(color.white);
  // Has to follow GROUNDS: a further dark colour there must be added here too, or its names stay
  // in the muted ink.
  const isDark = ground === color.primary || ground === color.ink;
  return (
    <>
      <Tabs names={Object.keys(pictureGroups)} chosen={group} onChoose={setGroup} />
      <View role="radiogroup" aria-label="Ground" style={styles.grounds}>
        {GROUNDS.map((each) => (
          <TouchableOpacity
            key={each}
            accessibilityRole="radio"
            aria-label={each}
            aria-checked={each === ground}
            onPress={() => setGround(each)}
            style={[styles.ground, { backgroundColor: each }, each === ground && styles.chosen]}
          />
        ))}
      </View>
      <ScrollView key={group} style={{ backgroundColor: ground }} contentContainerStyle={styles.pictures}>
        {pictureGroups[group]?.map((name) => (
          <View key={name} style={styles.picture}>
            <Image source={images[name]} resizeMode="contain" style={styles.image} />
            <Text style={[styles.name, isDark && styles.onDark]}>{name}</Text>
          </View>
        ))}
      </ScrollView>
    </>
  );
}

/**
 * The order in the style arrays matters, as later entries win: the chosen style raises the border
 * from 1 to 3, and onDark replaces the muted colour of the name.
 */
const styles = StyleSheet.create({
  grounds: { flexDirection: 'row', gap: space.m, padding: space.s, backgroundColor: color.white },
  ground: { width: size.row, height: size.row, borderWidth: 1, borderColor: color.line, borderRadius: size.row / 2 },
  chosen: { borderWidth: 3, borderColor: color.accent },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s, padding: space.s },
  picture: { minWidth: 80, maxWidth: '100%', alignItems: 'center', gap: space.xs },
  // Whole windows are shown at half their height.
  image: { maxWidth: '100%', maxHeight: 476 },
  // Long names break instead of widening the cell.
  name: { ...text.small, width: 0, minWidth: '100%', color: color.inkMuted, textAlign: 'center' },
  onDark: { color: color.white },
});
