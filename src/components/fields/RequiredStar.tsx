import { Text } from '../text/Text';
import { color } from '../theme';

/** Follows the name of a required field, on the line of its last word. */
export const RequiredStar = ({ tint = color.formRed }: { tint?: string }) => (
  <Text>
    {'\u2060'}
    <Text style={{ color: tint }}>＊</Text>
  </Text>
);
