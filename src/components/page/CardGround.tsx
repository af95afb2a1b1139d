import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Rect, Stop } from 'react-native-svg';
import { radius } from '../theme';

/** Both colours, and the pale circles at the right end: distance from it, height, radius. */
const grounds = {
  card_account_blue: { from: '#2F5B86', to: '#4177A6', circles: [[43, 12, 62] as const, [7, 84, 46] as const] },
  card_account_green: { from: '#1F6F74', to: '#2B8577', circles: [[43, 12, 62] as const, [7, 84, 46] as const] },
  card_detail_1: { from: '#2F5B86', to: '#4177A6', circles: [[37, 46, 84] as const] },
  card_detail_2: { from: '#1F6F7C', to: '#2F7F99', circles: [[37, 46, 84] as const] },
  card_detail_3: { from: '#424F87', to: '#38779F', circles: [[37, 46, 84] as const] },
};

/** The ground of a dark card with white text. It lies behind the card's content and fills it, whatever its size. */
export function CardGround({ name }: { name: keyof typeof grounds }) {
  const id = useId();
  const { from, to, circles } = grounds[name];
  return (
    <Svg width="100%" height="100%" style={styles.ground}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
      {circles.map(([fromRight, y, r]) => (
        <G key={fromRight} transform={`translate(${-fromRight} 0)`}>
          <Circle cx="100%" cy={y} r={r} fill="#fff" opacity={0.08} />
        </G>
      ))}
    </Svg>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, borderRadius: radius.card, overflow: 'hidden' },
});
