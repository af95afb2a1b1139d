import { Svg, type SvgProps } from 'react-native-svg';

/** The lines and texts of a chart. The view around them is the one picture that screen readers know. */
export const Drawing = (props: SvgProps) => <Svg role="presentation" {...props} />;
