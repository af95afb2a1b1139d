import { Text } from '../text/Text';
import { color } from '../theme';

/** Follows the name of a required field, on the line of its last word. */
export const RequiredStar = ({ tint = color.formRed }: { tint?: string }) => (
  <Text style={{ color: tint }}>{'\u2060＊'}</Text>
);
