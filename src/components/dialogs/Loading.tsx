import type { StyleProp, ViewStyle } from 'react-native';
import { color } from '../theme';
import { Cover } from './Cover';
import { Spinner } from './Spinner';

interface Props {
  show?: boolean;
  /** For coloured grounds. */
  isWhite?: boolean;
  /** Limits the layer to an area, such as a card. */
  style?: StyleProp<ViewStyle>;
}

/** A clear layer with a spinner. Nothing that it covers can be pressed. */
export const Loading = ({ show = false, isWhite = false, style }: Props) =>
  show ? (
    <Cover isPart={Boolean(style)} style={style}>
      <Spinner color={isWhite ? color.white : undefined} />
    </Cover>
  ) : null;
