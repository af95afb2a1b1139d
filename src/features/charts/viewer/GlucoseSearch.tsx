import dayjs from 'dayjs';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { Overlay } from '../../../components/overlay/Overlay';
import { useEntrance } from '../../../components/overlay/useEntrance';
import { GradientPage } from '../../../components/page/GradientPage';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { DatePicker } from '../../../components/pickers/DatePicker';
import { Text } from '../../../components/text/Text';
import { color, radius, size, space, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { AppGlobal } from '../../../core/AppGlobal';
import { DEVICE_H } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { DateRange } from '../chartTypes';

const LONGEST = 30;
/** Lets the sheet with the dates go before an alert comes. */
const PAUSE = 200;
const alertLater = (content: string) => setTimeout(() => showAlert({ content }), PAUSE);

interface Props {
  dates: DateRange;
  onClose: () => void;
  onSearch: (dates: DateRange) => void;
}

/** Asks for a span of at most 30 days. */
export const GlucoseSearch = (props: Props) => (
  <Overlay onClose={props.onClose}>
    <SearchPage {...props} />
  </Overlay>
);

function SearchPage({ dates, onClose, onSearch }: Props) {
  const translateY = useEntrance(300).interpolate({ inputRange: [0, 1], outputRange: [DEVICE_H, 0] });
  const [startDate, setStartDate] = useState(dates[0]);
  const [endDate, setEndDate] = useState(dates[1]);
  const title = I18n.t('glucose.manager.search.title');

  const take = (from: Date, to: Date) => {
    if (dayjs(from).startOf('day').isAfter(dayjs(to).endOf('day'))) {
      return void alertLater(I18n.t('glucose.manager.error.datesCompare'));
    }
    setStartDate(from);
    setEndDate(to);
  };
  const confirm = () => {
    const [start, end] = [dayjs(startDate).startOf('day'), dayjs(endDate).endOf('day')];
    // Counted in days of the calendar: one of them may have 23 or 25 hours.
    if (end.startOf('day').diff(start, 'day') >= LONGEST) {
      return void alertLater(I18n.t('glucose.manager.error.datesOver'));
    }
    onSearch([start.toDate(), end.toDate()]);
  };

  const row = (label: string, date: Date, onDateChange: (chosen: Date) => void) => (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <DatePicker
        name={label}
        mode={AppGlobal.isUSCU ? 'dateUSCU' : 'date'}
        format={AppGlobal.formatDate}
        date={date}
        placeholder=" "
        showIcon={false}
        confirmBtnText={I18n.t('common.confirm')}
        cancelBtnText={I18n.t('common.cancel')}
        onDateChange={(_text, chosen) => onDateChange(chosen)}
        style={styles.field}
        customStyles={{ dateInput: styles.input, dateText: styles.date }}
      />
    </View>
  );
  return (
    <Animated.View role="dialog" aria-modal aria-label={title} style={[styles.page, { transform: [{ translateY }] }]}>
      <GradientPage
        title={title}
        right={
          <HeaderButton side="right" name={I18n.t('common.close')} icon={images.btn_nv_close_white} onPress={onClose} />
        }
      >
        <Text style={styles.info}>{I18n.t('glucose.manager.search.info')}</Text>
        {row(I18n.t('glucose.manager.search.startDate'), startDate, (from) => take(from, endDate))}
        {row(I18n.t('glucose.manager.search.endDate'), endDate, (to) => take(startDate, to))}
        <View style={styles.footer}>
          <TolvyTouchableOpacity accessibilityRole="button" onPress={confirm} style={styles.button}>
            <Text style={styles.buttonText}>{I18n.t('common.confirm2')}</Text>
          </TolvyTouchableOpacity>
        </View>
      </GradientPage>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  info: {
    ...text.caption,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
    color: color.white,
    backgroundColor: 'rgba(255,255,255,0.12)',
  },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.l,
  },
  label: { ...text.body, color: color.white },
  field: { width: 160 },
  input: { minHeight: size.row, borderColor: color.white, borderRadius: radius.button },
  date: { ...text.body, color: color.white },
  footer: { flex: 1, justifyContent: 'flex-end', padding: space.l },
  button: {
    height: size.button,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.button,
    backgroundColor: color.white,
  },
  buttonText: { ...text.sub, fontWeight: 'bold', color: color.primary },
});
