import { useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { CardGround } from '../../../components/page/CardGround';
import { Text } from '../../../components/text/Text';
import { color, lift, radius, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { images } from '../../../images/images';
import type { CheckupReport } from '../healthReportService';

interface Props {
  reports: readonly CheckupReport[];
  selectedId?: string;
  onSelect: (report: CheckupReport) => void;
}

const GAP = 12;

/** A card for each report, side by side. The selected one comes into view. */
export function ReportCards({ reports, selectedId, onSelect }: Props) {
  const bar = useRef<ScrollView>(null);
  const lefts = useRef(new Map<string, number>());
  const show = (id: string | undefined, animated: boolean) => {
    const left = lefts.current.get(id ?? '');
    if (left !== undefined) bar.current?.scrollTo({ x: left - GAP, animated });
  };
  useEffect(() => show(selectedId, true), [selectedId]);

  return (
    <View>
      <ScrollView ref={bar} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {reports
          .filter(({ checkDate }) => checkDate !== '')
          .map((report) => (
            <View
              key={report.id}
              onLayout={({ nativeEvent }) => {
                lefts.current.set(report.id, nativeEvent.layout.x);
                if (report.id === selectedId) show(report.id, false);
              }}
            >
              <ReportCard report={report} isSelected={report.id === selectedId} onSelect={onSelect} />
            </View>
          ))}
      </ScrollView>
    </View>
  );
}

interface CardProps {
  report: CheckupReport;
  isSelected: boolean;
  onSelect: (report: CheckupReport) => void;
}

const ReportCard = ({ report, isSelected, onSelect }: CardProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityState={{ selected: isSelected }}
    aria-pressed={isSelected}
    activeOpacity={isSelected ? 1 : 0.6}
    onPress={() => {
      if (!isSelected) onSelect(report);
    }}
    style={styles.card}
  >
    {isSelected && <CardGround name="report" />}
    <Text numberOfLines={1} style={[styles.date, isSelected && styles.selected]}>
      {`${showDate(report.checkDate, AppGlobal.formatDate)} ${report.formName}`}
    </Text>
    <View style={styles.place}>
      <Text numberOfLines={1} style={[styles.hospital, isSelected && styles.selected]}>
        {report.hospitalName}
      </Text>
      {report.gene && (
        <Image source={isSelected ? images.ic_card_gene_wh : images.ic_card_gene_bk} style={styles.gene} />
      )}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  cards: { gap: GAP, padding: GAP },
  card: {
    ...lift,
    minWidth: 204,
    maxWidth: 300,
    height: 68,
    justifyContent: 'center',
    paddingHorizontal: 16,
    overflow: 'hidden',
    borderRadius: radius.box,
    backgroundColor: color.white,
  },
  date: { ...text.caption, color: color.inkMuted },
  place: { flexDirection: 'row', alignItems: 'center' },
  hospital: { ...text.body, flexShrink: 1, color: color.ink },
  selected: { color: color.white },
  gene: { width: 16, height: 16, marginLeft: 8 },
});
