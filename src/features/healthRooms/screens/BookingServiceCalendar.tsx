import dayjs from 'dayjs';
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BookableMonth } from '../../../components/calendar/BookableMonth';
import { SlotButtons } from '../../../components/calendar/SlotButtons';
import { showAlert } from '../../../components/dialogs/showAlert';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { useOutdated } from '../../../components/page/useOutdated';
import { color } from '../../../components/theme';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useAnswers } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { refusalOfSlot } from '../bookingLock';
import { getBKServiceDetailAction, getReserveDateAction, initBookingCalendarPage } from '../bookingServiceActions';
import type { getBookingRoomResvInfoEpic, registerReservationDateEpic } from '../bookingServiceEpics';
import { RoomNotice } from '../components/RoomNotice';
import { useSlots } from '../useSlots';
import { daysOfMonth, firstDays } from '../visitQuery';
import type { VisitTimeSlot } from '../visitService';

const slotText = ({ startTime, endTime, doctorName, remainCnt }: VisitTimeSlot) =>
  `${startTime}  ~ ${endTime} . ${doctorName} . ${remainCnt ?? 0} ${I18n.t('bookingServiceCalendar.personUnit')}`;

/** The second step of a new visit: a day with free places, and a slot of one of its doctors. */
export function BookingServiceCalendar() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const store = useAppStore();
  const isLoading = useAppSelector(({ bookingService }) => bookingService.calendarIsLoading);
  const [factory] = useState(() => store.getState().bookingService.factory);
  const [firstQuery] = useState(() => initBookingCalendarPage(factory, firstDays(factory, new Date())));
  const [{ month, isTurned }, setMonth] = useState({ month: dayjs().format('YYYY-MM'), isTurned: false });
  const [date, setDate] = useState('');
  const [slot, setSlot] = useState<VisitTimeSlot>();
  /** Stays after a refusal, which leaves no slot chosen: the next step then asks for one. */
  const [slotPicked, setSlotPicked] = useState(false);

  const room = useLoaded<typeof getBookingRoomResvInfoEpic>(firstQuery, { isOutdatedByReload: true });
  // The visit may be booked all the same, and stand in the way of another one.
  useAnswers(['MAKE_BKSERVICE_FAILURE'], useOutdated(room.reload));
  const turned = useLoaded<typeof registerReservationDateEpic>(
    isTurned ? getReserveDateAction(daysOfMonth(factory, month)) : null,
  );
  const { hasFailed, reload } = isTurned ? turned : room;
  const quotas = isTurned ? turned.data : room.data?.reserveEvents;
  const days = useMemo(
    () => quotas?.filter(({ remainCnt }) => (remainCnt ?? 0) > 0).map(({ visitDate }) => ({ date: visitDate })),
    [quotas],
  );

  const [doctors, setDoctors] = useState<readonly (string | number)[]>([]);
  const query = date === '' ? null : { doctors, startDate: Date.parse(date), roomTopic: factory };
  const slots = useSlots(query, () => setSlot(undefined));
  const chooseDay = (day: { date: string }) => {
    if (day.date === date) return;
    setDate(day.date);
    setDoctors(quotas?.filter(({ visitDate }) => visitDate === day.date).map(({ doctor }) => doctor) ?? []);
    setSlot(undefined);
    setSlotPicked(false);
  };

  const doCheckNextStep = () => {
    if (!room.data?.roomSetting) {
      const tryAgain = { text: I18n.t('keyReportSurvey.tryAgain'), onPress: room.reload };
      return showAlert({
        content: I18n.t('common.error_getData'),
        buttons: [{ text: I18n.t('common.cancel') }, tryAgain],
      });
    }
    const { roomResvInfo, roomSetting } = room.data;
    const refusal = refusalOfSlot(slot, roomResvInfo, roomSetting, new Date());
    if (refusal) return showAlert({ content: refusal, buttons: [{ text: I18n.t('common.confirm2') }] });
    if (!slot?.id || !query) {
      return console.warn('BookingServiceCalendar[doCheckNextStep] error - styleIndex:', slot?.id);
    }
    dispatch(getBKServiceDetailAction(slot));
    navigate('BookingData', { reloadTimePayload: query });
  };
  useHeader({
    right: (
      <HeaderButton
        side="right"
        isTeal
        text={I18n.t('common.nextStep')}
        isDisabled={!slotPicked || room.isLoading}
        disabledColor={color.offFill}
        onPress={doCheckNextStep}
      />
    ),
  });

  return (
    <ScreenPage isLoading={isLoading}>
      <ScrollView>
        <View style={styles.month}>
          <BookableMonth
            month={month}
            onMonth={(next) => setMonth({ month: next, isTurned: true })}
            days={days}
            hasFailed={hasFailed}
            onRetry={reload}
            chosen={date}
            onDay={chooseDay}
            emptyText={I18n.t('bookingDate.emptyMsg')}
          >
            {slots.hasFailed ? (
              <FailedLoad onRetry={slots.reload} />
            ) : (
              <SlotButtons
                kind="choice"
                slots={slots.slots
                  .filter(({ visitDate }) => visitDate === date)
                  .map((row) => ({
                    ...row,
                    row,
                    text: slotText(row),
                    isFilled: row.id === slot?.id,
                    isDisabled: (row.remainCnt ?? 0) <= 0,
                  }))}
                onPress={({ row }) => {
                  setSlot(row);
                  setSlotPicked(true);
                }}
              />
            )}
          </BookableMonth>
        </View>
        {room.data && <RoomNotice setting={room.data.roomSetting} />}
      </ScrollView>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ month: { backgroundColor: color.white } });
