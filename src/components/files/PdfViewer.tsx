import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FileView } from './FileView';
import { color } from '../theme';

interface Props {
  source: { uri: string };
  /** What a screen reader calls the document. */
  title?: string;
  /** Runs once when the document can't be fetched or drawn; the area stays empty. */
  onError?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Shows a PDF document of the service inside a screen. */
export const PdfViewer = ({ source: { uri }, title, onError, containerStyle }: Props) => (
  <FileView key={uri} kind="pdf" uri={uri} title={title} onError={onError} style={[styles.area, containerStyle]} />
);

const styles = StyleSheet.create({ area: { width: '100%', height: '100%', backgroundColor: color.ground } });
