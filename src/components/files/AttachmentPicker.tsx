import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { Opener } from '../touch/Opener';
import type { AttachmentFile } from './attachmentFile';
import { AttachmentSheet, type AttachmentSheetLooks } from './AttachmentSheet';
import { AttachmentViewer } from './AttachmentViewer';

interface Props extends AttachmentSheetLooks {
  data: readonly AttachmentFile[];
  /** What a screen reader calls a face without text. */
  name?: string;
  /** Look of the face's pressable area. */
  style?: StyleProp<ViewStyle>;
  /** Runs at every press on the face. */
  openAttachmentCallBack?: () => void;
  /** Runs when the list is cancelled and when the viewer closes. */
  closeAttachmentCallBack?: () => void;
  /** The face. */
  children: ReactNode;
}

/** The list goes before the viewer comes. */
const PAUSE = 200;

/** Leads to attachments: a single one opens at once, of several people choose one from a list. */
export function AttachmentPicker({
  data,
  name,
  style,
  openAttachmentCallBack,
  closeAttachmentCallBack,
  children,
  ...sheet
}: Props) {
  const [hasSheet, setSheet] = useState(false);
  const [file, setFile] = useState<AttachmentFile | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const doOpenPicker = () => {
    const [first, second] = data;
    if (first && !second) setFile(first);
    else setSheet(second !== undefined);
    openAttachmentCallBack?.();
  };
  const onChange = (chosen: AttachmentFile) => {
    setSheet(false);
    timer.current = setTimeout(() => setFile(chosen), PAUSE);
  };
  const close = () => {
    setSheet(false);
    setFile(null);
    closeAttachmentCallBack?.();
  };
  return (
    <>
      <Opener accessibilityRole="button" accessibilityLabel={name} onPress={doOpenPicker} style={style}>
        {children}
      </Opener>
      {hasSheet && <AttachmentSheet {...sheet} data={data} onSelect={onChange} onCancel={close} />}
      {file && <AttachmentViewer isVisible selectedFile={file} data={data} closeModal={close} />}
    </>
  );
}
