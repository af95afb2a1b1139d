/*
 * Shows one attachment, either in its place on a page or on a page of its own that covers the app,
 * with a bar and a menu. `AttachmentViewer` picks between the two, and `ViewerPage` holds the
 * state: the file shown, and whether bar and menu are there. The bar's button toggles the menu, a
 * choice in the menu swaps the file, and touches reported by the content act on both.
 */
import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AttachmentBar } from './AttachmentBar';
import { AttachmentContent } from './AttachmentContent';
import type { AttachmentFile } from './attachmentFile';
import { AttachmentMenu } from './AttachmentMenu';
import { Overlay } from '../overlay/Overlay';
import { NAV_BAR_H } from '../sharedStyles';
import { color } from '../theme';
import { useBarTop } from '../banners/useBarTop';
import { useEntrance } from '../overlay/useEntrance';

interface Props {
  isVisible?: boolean;
  /** Draws the file inside the page, without bars. */
  isEmbedded?: boolean;
  selectedFile: AttachmentFile;
  /** All files; a menu offers the others. */
  data?: readonly AttachmentFile[];
  closeModal?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Shows an attachment over the whole app, or embedded in a page. */
export function AttachmentViewer({ isVisible = false, isEmbedded = false, closeModal, ...props }: Props) {
  // Hiding unmounts the page and drops its state, so the next opening starts from `selectedFile`
  // again, with the bar shown and the menu closed.
  if (!isVisible) return null;
  if (isEmbedded) {
    const { selectedFile, containerStyle } = props;
    const { label, uri } = selectedFile;
    return <AttachmentContent key={uri} label={label} uri={uri} containerStyle={containerStyle} />;
  }
  const goBack = () => {
    console.log('Close FileViewer Modal');
    closeModal?.();
  };
  return (
    <Overlay onClose={goBack}>
      <ViewerPage {...props} onClose={() => closeModal?.()} />
    </Overlay>
  );
}

interface PageProps extends Pick<Props, 'selectedFile' | 'data' | 'containerStyle'> {
  onClose: () => void;
}

/**
 * Times both the entrance of the page and the `delay` given to its content, so the two change
 * together.
 */
const FADE = 200;

function ViewerPage({ selectedFile, data = [], containerStyle, onClose }: PageProps) {
  // `selectedFile` gives only the first file: while the page stays mounted, a new prop doesn't
  // replace what was chosen in the menu.
  const [file, setFile] = useState(selectedFile);
  const [hasBar, setBar] = useState(true);
  const [hasMenu, setMenu] = useState(false);
  const opacity = useEntrance(FADE);
  const paddingTop = useBarTop();
  // Files are told apart by `key`, not by label or address. If nothing remains, the bar gets no
  // `onMore`.
  const others = data.filter(({ key }) => key !== file.key);

  // The end of a touch closes the menu, moved or not, but only a tap flips the bar. Since the menu
  // opens from the bar, it never stands there without it.
  const endTouch = (hasMoved: boolean) => {
    setMenu(false);
    if (!hasMoved) setBar(!hasBar);
  };
  const onChangeFile = (next: AttachmentFile) => {
    setMenu(false);
    setBar(true);
    setFile(next);
  };
  return (
    <Animated.View role="dialog" aria-modal aria-label={file.label} style={[styles.page, { paddingTop, opacity }]}>
      {hasBar && (
        <AttachmentBar
          title={file.label}
          onMore={others.length > 0 ? () => setMenu(!hasMenu) : undefined}
          isMoreOpen={hasMenu}
          onClose={onClose}
        />
      )}
      {hasMenu && <AttachmentMenu files={others} onSelect={onChangeFile} />}
      <AttachmentContent
        key={file.key}
        label={file.label}
        uri={file.uri}
        delay={FADE}
        onTouch={endTouch}
        topSpace={NAV_BAR_H}
        containerStyle={containerStyle}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.ground } });
