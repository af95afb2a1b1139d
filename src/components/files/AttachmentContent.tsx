import { useEffect, useRef, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { FailedLoad } from '../page/FailedLoad';
import { fileKind } from './attachmentFile';
import { FileView } from './FileView';
import { Text } from '../text/Text';
import { useAnnouncement } from '../text/useAnnouncement';
import { color, text } from '../theme';

interface Props {
  label: string;
  uri: string;
  /** Waits before it shows anything, so that a page that fades in does so smoothly. */
  delay?: number;
  /** Runs at the end of each touch. */
  onTouch?: (hasMoved: boolean) => void;
  /** Room over a document, for a bar that lies upon it. */
  topSpace?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** One attachment, or why it can't be shown. Another one needs another `key`. */
export function AttachmentContent({ label, uri, delay = 0, onTouch, topSpace, containerStyle }: Props) {
  const [isWaiting, setWaiting] = useState(delay > 0);
  const [failure, setFailure] = useState<'unreached' | 'broken'>();
  useEffect(() => {
    const timer = setTimeout(() => setWaiting(false), delay);
    return () => clearTimeout(timer);
  }, [delay]);

  const kind = fileKind(label);
  if (isWaiting) return <View style={[styles.area, containerStyle]} />;
  if (failure === 'unreached') {
    return (
      <View style={[styles.area, containerStyle]}>
        <FailedLoad onRetry={() => setFailure(undefined)} />
      </View>
    );
  }
  if (!kind || failure) {
    return (
      <Notice onTouch={onTouch} style={containerStyle}>
        {I18n.t(kind ? 'common.attachmentNotFound' : 'common.noSupportFileType')}
      </Notice>
    );
  }
  return (
    <FileView
      kind={kind}
      uri={uri}
      title={label}
      onError={(isBroken) => setFailure(isBroken ? 'broken' : 'unreached')}
      onTouch={onTouch}
      topSpace={topSpace}
      style={[styles.area, containerStyle]}
    />
  );
}

interface NoticeProps extends Pick<Props, 'onTouch'> {
  children: string;
  style?: StyleProp<ViewStyle>;
}

function Notice({ onTouch, children, style }: NoticeProps) {
  const hasMoved = useRef(false);
  useAnnouncement(children);
  return (
    <View
      onStartShouldSetResponder={() => onTouch !== undefined}
      onResponderGrant={() => {
        hasMoved.current = false;
      }}
      onResponderMove={() => {
        hasMoved.current = true;
      }}
      onResponderRelease={() => onTouch?.(hasMoved.current)}
      style={[styles.area, style, styles.notice]}
    >
      <Image source={images.ic_info_white} style={styles.sign} />
      <Text accessibilityRole="alert" style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: '100%', height: '100%', backgroundColor: color.ground },
  notice: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, backgroundColor: color.ink },
  sign: { width: 30, height: 30 },
  text: { ...text.body, marginTop: 24, color: color.white, textAlign: 'center' },
});
