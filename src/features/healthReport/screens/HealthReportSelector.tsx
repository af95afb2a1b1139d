import { useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { ListEnd } from '../../../components/page/ListEnd';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { getHealthReportContent } from '../healthReportActions';
import type { CheckupReport } from '../healthReportService';

/** Lets people choose the report to look at from a list. */
export function HealthReportSelector() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const reports = useAppSelector(({ healthReport }) => healthReport.reports);
  const selectedId = useAppSelector(({ healthReport }) => healthReport.selectedReport?.id);
  const store = useAppStore();
  const [{ isFilterReport, checkOrgans }] = useState(() => store.getState().healthReport);

  const select = (report: CheckupReport) => {
    if (report.id !== selectedId) dispatch(getHealthReportContent(report, isFilterReport, checkOrgans, false));
    goBack();
  };
  return (
    <ScreenPage>
      <FlatList
        ListFooterComponent={ListEnd}
        accessibilityRole="radiogroup"
        data={reports}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <TolvyTouchableOpacity
            accessibilityRole="radio"
            aria-checked={item.id === selectedId}
            activeOpacity={0.6}
            onPress={() => select(item)}
            style={styles.row}
          >
            <View style={styles.texts}>
              <Text style={styles.form}>{`${item.checkDate}   ${item.formName}`}</Text>
              <Text style={styles.hospital}>{item.hospitalName}</Text>
            </View>
            <Image
              source={item.id === selectedId ? images.checkbutton_checked : images.checkbutton_default}
              style={styles.box}
            />
          </TolvyTouchableOpacity>
        )}
      />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
  texts: { flex: 1, marginRight: 16 },
  form: { ...text.body, color: color.ink },
  hospital: { ...text.caption, color: color.inkMuted },
  box: { width: 24, height: 24 },
});
