import { type ReactNode, useEffect, useRef } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useBarTop } from '../../../components/banners/useBarTop';
import type { AttachmentFile } from '../../../components/files/attachmentFile';
import { AttachmentPicker } from '../../../components/files/AttachmentPicker';
import { Overlay } from '../../../components/overlay/Overlay';
import { useReaderFocus } from '../../../components/overlay/readerFocus';
import { SelectPicker } from '../../../components/pickers/SelectPicker';
import { Text } from '../../../components/text/Text';
import { color, hairline, radius, size, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import type { DicomStudy } from '../healthReportService';

interface Props {
  /** Filter and risk assessment need something to work on. */
  hasContent: boolean;
  attachments: readonly AttachmentFile[];
  hasGenes: boolean;
  studies: readonly DicomStudy[];
  onFilter: () => void;
  onAssess: () => void;
  onGenes: () => void;
  onStudy: (study: DicomStudy) => void;
  onClose: () => void;
}

/** What an entry opens lies over the menu before the menu goes. */
const PAUSE = 200;

/** Leads to all that goes with the report on show. */
export function ReportMenu({
  hasContent,
  attachments,
  hasGenes,
  studies,
  onFilter,
  onAssess,
  onGenes,
  onStudy,
  onClose,
}: Props) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const closeSoon = () => {
    timer.current = setTimeout(onClose, PAUSE);
  };
  const leading = (open: () => void) => () => {
    open();
    closeSoon();
  };

  const entries = [
    hasContent && (
      <Entry key="filter" onPress={leading(onFilter)}>
        <Face icon={images.btn_nv_filter} label={I18n.t('healthReport.functions.filter')} />
      </Entry>
    ),
    hasContent && (
      <Entry key="risk_on" onPress={leading(onAssess)}>
        <Face icon={images.btn_nv_risk} label={I18n.t('healthReport.functions.analysis')} />
      </Entry>
    ),
    attachments.length > 0 && (
      <AttachmentPicker key="attachment" data={attachments} closeAttachmentCallBack={closeSoon}>
        <Face icon={images.btn_nv_attachment} label={I18n.t('healthReport.functions.attachment')} />
      </AttachmentPicker>
    ),
    hasGenes && (
      <Entry key="gene" onPress={leading(onGenes)}>
        <Face icon={images.btn_nv_genereport} label={I18n.t('healthReportGene.title')} />
      </Entry>
    ),
    studies.length > 0 && (
      <StudyEntry key="dicom" studies={studies} onStudy={(study) => leading(() => onStudy(study))()} />
    ),
  ].filter(Boolean);

  return (
    <Overlay onClose={onClose}>
      <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
      <MenuBox entries={entries} />
    </Overlay>
  );
}

function MenuBox({ entries }: { entries: readonly ReactNode[] }) {
  const top = useBarTop() + size.header;
  const box = useRef(null);
  useReaderFocus(box);
  return (
    <View ref={box} role="dialog" aria-modal aria-label={spoken('more')} style={[styles.menu, { top }]}>
      <View style={[styles.shadow, styles.pointerShadow]} />
      <View style={[styles.shadow, styles.entries]}>
        {entries.map((entry, index) => (
          <View key={index}>
            {index > 0 && <View style={styles.line} />}
            {entry}
          </View>
        ))}
      </View>
      <Image source={images.drop_arrow_up} style={styles.pointer} />
    </View>
  );
}

interface EntryProps {
  onPress: () => void;
  children: ReactNode;
}

const Entry = ({ onPress, children }: EntryProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} onPress={onPress}>
    {children}
  </TouchableOpacity>
);

interface StudyProps {
  studies: readonly DicomStudy[];
  onStudy: (study: DicomStudy) => void;
}

/** A single study opens at once, of several people choose one. */
function StudyEntry({ studies, onStudy }: StudyProps) {
  const face = <Face icon={images.btn_nv_dicom} label={I18n.t('dicom.title')} />;
  const [first, second] = studies;
  if (first && !second) return <Entry onPress={() => onStudy(first)}>{face}</Entry>;
  const options = studies.map((study, key) => ({ key, label: study.studyDesc || '--', study }));
  return (
    <SelectPicker data={options} name={I18n.t('dicom.title')} onChange={({ study }) => onStudy(study)}>
      {face}
    </SelectPicker>
  );
}

const Face = ({ icon, label }: { icon: ImageSourcePropType; label: string }) => (
  <View style={styles.entry}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.label}>{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  menu: { position: 'absolute', right: 8, minWidth: 188 },
  // Nothing is dimmed behind it.
  shadow: { backgroundColor: color.white, boxShadow: '0 2px 10px rgba(4,4,15,0.22)' },
  entries: { marginTop: 10, borderRadius: radius.card },
  pointer: { position: 'absolute', top: 0, right: 17, width: 18, height: 13 },
  // The shadow of the entries would lie over a tip below them, that of a tip above them over the entries.
  pointerShadow: { position: 'absolute', top: 8, right: 21, width: 10, height: 10, transform: [{ rotate: '45deg' }] },
  entry: { height: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  icon: { width: 27, height: 27, marginRight: 13 },
  label: { ...text.body, color: color.ink },
  line: { marginLeft: 56, borderBottomWidth: hairline, borderBottomColor: color.line },
});
