import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { askFirst, showAlert } from '../../../components/dialogs/showAlert';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { FOOTER_BOTTOM } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import type { ActivityContent, ActivityParticipant } from '../../reservations/activityReservation';
import { ReservationRows } from '../../reservations/shared/ReservationRows';
import { makeRegisterSelfAction } from '../activityActions';
import type { makeRegisterSelfEpic } from '../activityEpics';
import { setAttacch } from '../activityFiles';
import type { Id } from '../activityService';
import type { Origin } from '../origin';
import type { Deed } from '../participantView';
import { isSelfFirst, offerOf, restrictionsOf, surveyOf } from '../registrationOffer';
import { useDeeds } from '../useDeeds';
import { useSending } from '../useSending';
import { FilesBand } from './FilesBand';
import { OwnRows } from './OwnRows';
import { RegistrationBar } from './RegistrationBar';

interface Props {
  id: Id;
  content: ActivityContent;
  origin: Origin;
}

const timesOf = ({ startDateString, endDateString }: ActivityContent['actDefine']) =>
  startDateString && endDateString
    ? [startDateString, endDateString].map((time) => showDate(time, AppGlobal.formatDateTime)).join(' - ')
    : '';

const labelled = (label: string, value: string) => (value ? [{ label, value }] : []);

/** An activity from top to bottom, with what the person can do there. */
export function ActivityPage({ id, content, origin }: Props) {
  const { navigate } = useAppNavigation();
  const register = useSending<typeof makeRegisterSelfEpic>();
  const doDeed = useDeeds('bookingActivityDetail.checkMessage');
  const { valid, warnMsg, actDefine, reservations } = content;
  const survey = surveyOf(actDefine);
  const offer = offerOf(content);

  const openCheckModal = () => {
    if (survey) navigate('ActivityFeedback', { model: { id, ...survey, signUpFrom: 'self' } });
    else askFirst(I18n.t('bookingActivityDetail.checkMessage'), () => register(makeRegisterSelfAction(id)));
  };
  const openAcceptModal = (invitation: ActivityParticipant) => {
    if (survey) navigate('ActivityFeedback', { model: { id: invitation.id, ...survey, signUpFrom: 'colleague' } });
    else doDeed('accept', invitation);
  };
  const onDeed = (deed: Deed, participant: ActivityParticipant) =>
    deed === 'accept' ? openAcceptModal(participant) : doDeed(deed, participant);
  const goFamilyOrInvite = (go: () => void) => () => {
    if (isSelfFirst(content)) go();
    else showAlert({ content: I18n.t('bookingActivityDetail.needSelfSign') });
  };
  const { deptCodes, locationCodes, roleCodes } = actDefine;

  const warning = warnMsg !== '' && <Text style={styles.warning}>{warnMsg}</Text>;
  if (valid === false) return warning;
  return (
    <>
      <ScrollView tabIndex={0} style={styles.page}>
        {warning}
        <Image source={images.bg_image_activity} resizeMode="cover" style={styles.picture} />
        {(reservations.length > 1 || reservations.some(({ selfFlag }) => !selfFlag)) && (
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.6}
            onPress={() => navigate('ActivityPartner', { model: { id, fromDetail: true } })}
            style={styles.partner}
          >
            <Text style={styles.partnerText}>{I18n.t('bookingActivityDetail.partner')}</Text>
            <Image source={images.ic_tablecell_arrow_right_blue} style={styles.arrow} />
          </TouchableOpacity>
        )}
        <ReservationRows
          rows={[
            ...labelled(I18n.t('bookingActivityDetail.eventName'), actDefine.name),
            ...labelled(I18n.t('bookingActivityDetail.eventLocation'), actDefine.place),
            ...labelled(I18n.t('bookingActivityDetail.eventTime'), timesOf(actDefine)),
            ...labelled(I18n.t('bookingActivityDetail.eventAgreement'), actDefine.agreement),
          ]}
        />
        <FilesBand files={setAttacch(content)} />
        <ReservationRows rows={labelled(I18n.t('bookingActivityDetail.regRestrictions'), restrictionsOf(actDefine))} />
        <OwnRows content={content} onDeed={onDeed} />
        {actDefine.desc !== '' && (
          <ReservationRows rows={[{ label: I18n.t('bookingActivityDetail.eventDescription'), html: actDefine.desc }]} />
        )}
        <View style={styles.end} />
      </ScrollView>
      {offer && (
        <RegistrationBar
          offer={offer}
          onFamily={goFamilyOrInvite(() => navigate('ActivityFamily', { model: { id, ...origin } }))}
          onColleague={goFamilyOrInvite(() =>
            navigate('ActivityInvite', { model: { id, deptCodes, locationCodes, roleCodes, ...origin } }),
          )}
          onSelf={openCheckModal}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  warning: {
    ...text.sub,
    paddingVertical: 11,
    paddingHorizontal: 16,
    color: color.white,
    backgroundColor: color.accentText,
  },
  picture: { width: '100%', height: 192 },
  partner: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: color.white,
  },
  partnerText: { ...text.body, color: color.primary },
  arrow: { width: 8, height: 13 },
  end: { height: FOOTER_BOTTOM, borderTopWidth: hairline, borderTopColor: color.line },
});
