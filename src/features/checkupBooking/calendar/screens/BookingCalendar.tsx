import { type RouteProp, useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { BookableMonth } from '../../../../components/calendar/BookableMonth';
import { SlotButtons } from '../../../../components/calendar/SlotButtons';
import { showDate } from '../../../../components/dateFormat';
import { showAlert } from '../../../../components/dialogs/showAlert';
import { FailedLoad } from '../../../../components/page/FailedLoad';
import { NoteStrip } from '../../../../components/page/NoteStrip';
import { ScreenPage } from '../../../../components/page/ScreenPage';
import { useLoaded } from '../../../../components/page/useLoaded';
import { AppGlobal } from '../../../../core/AppGlobal';
import { isFailure } from '../../../../core/store/Action';
import { useAppDispatch, useAppSelector } from '../../../../core/store/hooks';
import { resetReduxState } from '../../../../core/store/resetState';
import { useQuestion } from '../../../../core/store/useRequest';
import { I18n } from '../../../../i18n/I18n';
import { spoken } from '../../../../i18n/spokenNames';
import type { ScreenParamList } from '../../../../navigation/params';
import { useAppNavigation } from '../../../../navigation/useAppNavigation';
import { doChangeResvDate } from '../../form/bookingContentActions';
import { useBookingSteps, useStepBack } from '../../useBookingSteps';
import { useFormerChange, useIsChanging } from '../../useCheckupChanges';
import { checkupName } from '../../../reservations/checkupName';
import {
  checkRunRuleAction,
  getLocResvList,
  getReserveEventsAction,
  getTourReserveEventsAction,
} from '../bookingCalendarActions';
import type * as epics from '../bookingCalendarEpics';
import type { LocationSlot } from '../bookingCalendarService';
import { freeDays } from '../freeDays';
import { monthQuery } from '../monthQuery';
import { unsentText, useRegistration } from '../useRegistration';

const MONTH = 'YYYY-MM';
/** As long as the service doesn't say how many days ahead people can book. */
const PRE_DAYS = 3;

const noticeOf = (days: number) =>
  AppGlobal.isUSCU
    ? I18n.t('bookingDate.noticeUSCU')
    : (['Prefix', 'Infix', 'Suffix'] as const).map((part) => I18n.t(`bookingDate.notice${part}Msg`)).join(String(days));

/** "南港園區 08:00~10:00 (12個名額)" */
const slotText = ({ locationName, startTime, endTime, resvCnt, resvNum }: LocationSlot) =>
  `${locationName} ${startTime}~${endTime} (${(resvCnt ?? 0) - (resvNum ?? 0)}${I18n.t('bookingProposal.unit')})`;

/** The free days of a package, and on tour their places and times. A press books, or moves a reservation. */
export function BookingCalendar() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'BookingCalendar'>>().params;
  const { ruleId, program, hospitalId, progSubId, isTour, fromStep, companySurvey, specialSurvey = [] } = model;
  const { resvDate = '', resvCntId } = model;
  const isMoving = model.currentPage === 'Content';
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const openStep = useBookingSteps();
  const isBusy = useAppSelector(({ bookingCalendar }) => bookingCalendar.isLoading);
  const isChanging = useIsChanging();
  const isWaiting = useFormerChange();

  const [month, setMonth] = useState(() => showDate(resvDate, MONTH, dayjs().format(MONTH)));
  const [chosen, setChosen] = useState({ date: resvDate, isPressed: false });
  const [refusedDate, setRefusedDate] = useState('');

  const ask = isTour ? getTourReserveEventsAction : getReserveEventsAction;
  const events = useLoaded<typeof epics.getReserveEventsEpic | typeof epics.getTourReserveEventsEpic>(
    isWaiting ? null : ask(monthQuery(model, month)),
  );
  /** As the month before said it, while the next one is loaded. */
  const [preDays, setPreDays] = useState<number | null>(null);
  if (events.data && events.data.preDays !== preDays) setPreDays(events.data.preDays);
  const days = events.data && freeDays(events.data, month, isTour);
  const day = days?.find(({ date }) => date === chosen.date);
  // The service tells a press on a day from a look at what became of it.
  const dayOfSlots = day && showDate(day.date, chosen.isPressed ? 'YYYY-M-D' : 'YYYY-MM-D');
  const slots = useLoaded<typeof epics.getLocationReserveListEpic>(
    isTour && dayOfSlots ? getLocResvList(dayOfSlots, hospitalId, progSubId, program.progYear) : null,
  );

  const { booked, hasFormer, register } = useRegistration({
    model,
    name: checkupName({ resvDate: chosen.date, hospitalName: program.hospitalName }),
    onDone: ({ id, resvDate: date, linked }) => {
      const [first] = linked;
      openStep(
        'BookingContent',
        {
          model: {
            ruleId,
            program,
            companySurvey: { ...first, resvId: id, resvDate: date },
            specialSurvey: linked.slice(linked.length - specialSurvey.length),
            fromStep,
            previousPage: 'Proposal',
            isTour,
          },
        },
        ['bookingCalendar', 'bookingContent'],
      );
    },
    onRefused: () => setRefusedDate(chosen.date),
    onOutdated: () => {
      events.reload();
      if (chosen.isPressed) setChosen({ ...chosen, isPressed: false });
      else slots.reload();
    },
  });

  const goToList = useCallback(
    () => openStep('BookingList', { model: { ruleId } }, ['bookingCalendar', 'bookingList']),
    [openStep, ruleId],
  );
  // Whoever chooses another day or program is shown which checkup they have, rather than days that can't be booked.
  const hasBooked = hasFormer && !isMoving && !isChanging;
  useEffect(() => {
    if (hasBooked) goToList();
  }, [hasBooked, goToList]);

  const leave = () => {
    resetReduxState(['bookingCalendar']);
    goBack();
  };
  useStepBack(
    () => {
      if (booked) goToList();
      else if (isMoving || !fromStep || fromStep === 3) leave();
      else if (fromStep === 1) openStep('BookingHealth', undefined, ['bookingCalendar', 'bookingHealth']);
      else {
        const specialDNotes = specialSurvey.map(({ dnoteId }) => dnoteId);
        const asked = { companyDnoteId: companySurvey?.dnoteId, specialDNotes, step: 2 } as const;
        openStep('BookingSurvey', { model: { ...asked, ruleId, isTour } }, ['bookingCalendar', 'bookingSurvey']);
      }
    },
    { isCancel: true },
  );

  const moveTo = (slot: LocationSlot | null) => {
    if (!day) return;
    dispatch(doChangeResvDate(day, slot));
    leave();
  };
  const wanted = useRef<LocationSlot>(null);
  const checkRunRule = useQuestion<typeof epics.checkRunRuleEpic>((answer) => {
    if (isFailure(answer)) {
      if (!answer.isTimeout) showAlert({ title: I18n.t('common.error_check') });
    } else if (answer.payload) moveTo(wanted.current);
    else showAlert({ title: I18n.t('bookingContent.errorMsg.notReady') });
  });
  const confirm = (slot: LocationSlot | null) => {
    if (isMoving && slot) {
      wanted.current = slot;
      checkRunRule(checkRunRuleAction(slot.chkLocation));
    } else if (isMoving) moveTo(null);
    else {
      register({
        resvCntId: slot?.id ?? day?.id ?? '',
        dataFrom: 'TOLVY-APP',
        type: isTour ? 'TOUR' : '',
        progYear: program.progYear,
        locationCode: slot?.chkLocation ?? '',
      });
    }
  };

  const canConfirm = booked || (day && day.date !== resvDate && day.date !== refusedDate);
  return (
    <ScreenPage isLoading={isBusy || isChanging || events.isLoading || slots.isLoading}>
      <ScrollView>
        <NoteStrip
          text={booked && !isChanging ? `${checkupName(booked)} ${unsentText()}` : noticeOf(preDays ?? PRE_DAYS)}
        />
        <BookableMonth
          month={month}
          onMonth={(next) => {
            setMonth(next);
            setChosen({ ...chosen, isPressed: false });
          }}
          days={booked ? days?.filter(({ date }) => date === booked.resvDate) : days}
          hasFailed={events.hasFailed}
          onRetry={events.reload}
          chosen={chosen.date}
          onDay={({ date }) => {
            setChosen({ date, isPressed: true });
            setRefusedDate('');
          }}
          reserved={resvDate}
          failedText={I18n.t('bookingDate.fetchDatesError')}
          emptyText={I18n.t('bookingDate.emptyMsg')}
        >
          {slots.hasFailed && <FailedLoad onRetry={slots.reload} />}
          {slots.data && (
            <SlotButtons
              slots={slots.data.locList.map((slot) => {
                const isFilled = String(slot.id) === String(resvCntId);
                const state = isFilled ? spoken('reserved') : undefined;
                return { ...slot, text: slotText(slot), note: slot.specialDesc || undefined, isFilled, state };
              })}
              onPress={confirm}
            />
          )}
        </BookableMonth>
        {(!isTour || booked) && (
          <SlotButtons
            slots={[
              {
                id: 'confirm',
                text: I18n.t(isMoving ? 'bookingCalendar.modify' : 'bookingCalendar.create'),
                isFilled: true,
                isDisabled: !canConfirm,
              },
            ]}
            onPress={() => confirm(null)}
          />
        )}
      </ScrollView>
    </ScreenPage>
  );
}
