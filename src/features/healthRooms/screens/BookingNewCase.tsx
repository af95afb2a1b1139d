import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { SelectPicker } from '../../../components/pickers/SelectPicker';
import { Text } from '../../../components/text/Text';
import { color, hairline, radius, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useAnswers } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { IS_EN } from '../../../i18n/localeUtils';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { getBKServiceDataAction, getBKServiceFactoryAction, getRoomDataAction } from '../bookingServiceActions';
import type { getBKServiceDataEpic, getRoomDataEpic } from '../bookingServiceEpics';

type Key = string | number;

/**
 * Without any visit this screen stands in the place of their list. There may be some after all after a look at another
 * section, and after a booking that has failed: it asks then, and makes room for the list.
 */
function useReturnToVisits() {
  const store = useAppStore();
  const { replaceStack } = useAppNavigation();
  const isInPlaceOfList = useNavigationState(({ routes }) => routes[0]?.name === 'BookingNewCase');
  const isFocused = useIsFocused();
  const [isUnsure, setUnsure] = useState(() => {
    const { state, bookingServiceData } = store.getState().bookingService;
    return state !== 'GET_BKSERVICE_DATA_SUCCESS' || bookingServiceData.length > 0;
  });
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof getBKServiceDataEpic>(
    isInPlaceOfList && isFocused && isUnsure ? getBKServiceDataAction() : null,
    { isOutdatedByReload: true },
  );
  useAnswers(['MAKE_BKSERVICE_FAILURE'], () => {
    setUnsure(true);
    reload();
  });
  const isLeaving = hasFailed || (data !== undefined && data.length > 0);
  useEffect(() => {
    if (isLeaving) replaceStack('BookingService');
  }, [isLeaving, replaceStack]);
  return isLoading || isLeaving;
}

/** The first step of a new visit: a health room and one of its subjects. */
export function BookingNewCase() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const mayHaveVisits = useReturnToVisits();
  const { data: menu, isLoading, hasFailed, reload } = useLoaded<typeof getRoomDataEpic>(getRoomDataAction());
  const rooms = useAppSelector(({ bookingService }) => bookingService.groupMenu);
  // Of another room its first subject is chosen.
  const [chosen, setChosen] = useState<{ room: Key; subject?: Key }>();

  const subjectsOf = (key?: Key) => (key === undefined ? [] : (menu?.subMenu[key] ?? []));
  const room = rooms.find(({ key }) => key === chosen?.room) ?? rooms[0];
  const subjects = subjectsOf(room?.key);
  const subject = subjects.find(({ key }) => key === chosen?.subject) ?? subjects[0];
  const hasRooms = subjectsOf(menu?.groupMenu[0]?.key).length > 0;
  const isEmptyMenu = menu !== undefined && !hasRooms;

  const toNextStep = () => {
    if (!room || !subject) return;
    dispatch(getBKServiceFactoryAction(subject.key, room.label, subject.name));
    navigate('BookingServiceCalendar');
  };
  useHeader({
    right: isEmptyMenu ? (
      <NoButton />
    ) : (
      <HeaderButton
        side="right"
        isTeal
        text={I18n.t('common.nextStep')}
        isDisabled={!menu || !subject || mayHaveVisits}
        onPress={toNextStep}
      />
    ),
  });

  return (
    <ScreenPage isLoading={isLoading || mayHaveVisits} style={styles.page}>
      {hasFailed && <FailedLoad onRetry={reload} />}
      {isEmptyMenu && (
        <EmptyState
          picture={images.bg_image_medicalroom}
          pictureStyle={styles.picture}
          text={I18n.t('bookingNewCase.noData')}
        />
      )}
      {menu && hasRooms && room && (
        <ScrollView contentContainerStyle={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t('bookingNewCase.chooseRoom')}
          </Text>
          <SelectPicker
            name={`${I18n.t('bookingNewCase.chooseRoom')} ${room.label}`}
            data={rooms}
            initValue={room.key}
            onChange={({ key }) => setChosen({ room: key })}
            style={styles.room}
          >
            <Text numberOfLines={1} style={styles.roomName}>
              {room.label}
            </Text>
            <Image source={images.ic_tablecell_arrow_right} style={styles.arrow} />
          </SelectPicker>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t('bookingNewCase.chooseSubject')}
          </Text>
          {subjects.length === 0 && <Text style={styles.none}>{I18n.t('common.error.noData')}</Text>}
          <View accessibilityRole="radiogroup" style={styles.subjects}>
            {subjects.map(({ key, name }) => {
              const isChosen = key === subject?.key;
              return (
                <View key={key} style={styles.cell}>
                  <TolvyTouchableOpacity
                    accessibilityRole="radio"
                    aria-checked={isChosen}
                    onPress={() => setChosen({ room: room.key, subject: key })}
                    style={[styles.subject, isChosen && styles.chosen]}
                  >
                    <Text numberOfLines={2} style={[styles.name, isChosen && styles.chosenName]}>
                      {name}
                    </Text>
                  </TolvyTouchableOpacity>
                </View>
              );
            })}
          </View>
        </ScrollView>
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F5F5F5' },
  picture: { width: 235, height: 189 },
  content: { paddingBottom: 32 },
  title: { ...text.title, marginTop: 20, marginBottom: 8, marginHorizontal: 16, color: color.ink },
  room: {
    minHeight: size.row,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderTopWidth: hairline,
    borderBottomWidth: hairline,
    borderColor: color.line,
    backgroundColor: color.white,
  },
  roomName: { ...text.body, flex: 1, color: color.accent },
  arrow: { width: 8, height: 13 },
  none: { ...text.sub, marginHorizontal: 16, color: color.inkSoft },
  subjects: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 5, rowGap: 12 },
  cell: { width: IS_EN ? '100%' : '33.33%', paddingHorizontal: 5 },
  subject: {
    minHeight: size.button,
    maxHeight: 120,
    paddingVertical: 4,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.accent,
    borderRadius: radius.button,
    backgroundColor: color.white,
  },
  chosen: { backgroundColor: color.accent },
  name: { ...text.sub, color: color.accent, textAlign: 'center' },
  chosenName: { fontWeight: 'bold', color: color.white },
});
