import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Rect, Stop } from 'react-native-svg';
import { radius } from '../theme';

/** The colours from left to right, and the pale circles at the right end: distance from it, height, radius. */
const grounds = {
  card_account_blue: { colors: ['#2F5B86', '#4177A6'], circles: [[43, 12, 62] as const, [7, 84, 46] as const] },
  card_account_green: { colors: ['#1F6F74', '#2B8577'], circles: [[43, 12, 62] as const, [7, 84, 46] as const] },
  card_detail_1: { colors: ['#2F5B86', '#4177A6'], circles: [[37, 46, 84] as const] },
  card_detail_2: { colors: ['#1F6F7C', '#2F7F99'], circles: [[37, 46, 84] as const] },
  card_detail_3: { colors: ['#424F87', '#38779F'], circles: [[37, 46, 84] as const] },
  report: { colors: ['#424F87', '#38779F', '#339FAF'], circles: [] },
};

/** The ground of a dark card with white text. It lies behind the card's content and fills it, whatever its size. */
export function CardGround({ name }: { name: keyof typeof grounds }) {
  const id = useId();
  const { colors, circles } = grounds[name];
  return (
    // On phones a percentage leaves out the card's padding, which an absolute view covers.
    <View style={[styles.ground, name === 'report' && styles.report]}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
            {colors.map((stopColor, index) => (
              <Stop key={stopColor} offset={index / (colors.length - 1)} stopColor={stopColor} />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
        {circles.map(([fromRight, y, r]) => (
          <G key={fromRight} transform={`translate(${-fromRight} 0)`}>
            <Circle cx="100%" cy={y} r={r} fill="#fff" opacity={0.08} />
          </G>
        ))}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, borderRadius: radius.card, overflow: 'hidden' },
  report: { borderRadius: radius.box },
});
