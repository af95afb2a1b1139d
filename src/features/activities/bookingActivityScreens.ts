import type { FamilyMember, Id } from './activityService';
import type { Groups } from './colleagueQuery';
import type { Origin } from './origin';
import type { SignUpSurvey } from './registrationOffer';

export { ActivityFamily } from './screens/ActivityFamily';
export { ActivityFamilyAdd } from './screens/ActivityFamilyAdd';
export { ActivityFamilyEdit } from './screens/ActivityFamilyEdit';
export { ActivityFeedback } from './screens/ActivityFeedback';
export { ActivityInvite } from './screens/ActivityInvite';
export { ActivityPartner } from './screens/ActivityPartner';
export { ActivityQRCode } from './screens/ActivityQRCode';
export { BookingActivity } from './screens/BookingActivity';
export { BookingActivityDetail } from './screens/BookingActivityDetail';
export { BookingActivitySignUp } from './screens/BookingActivitySignUp';

declare module '../../navigation/params' {
  interface RouteParams {
    /** At most one flag says where people come from, and lead back. */
    BookingActivityDetail: {
      model: Origin & { id: Id | null; fromBookingActivity?: true; fromBookingSignUp?: true };
    };
    ActivityPartner: { model: Origin & { id: Id; fromDetail: boolean } };
    ActivityFamily: { model: Origin & { id: Id } };
    ActivityFamilyEdit: { model: { data: FamilyMember; relation: string } };
    ActivityInvite: { model: Origin & Groups & { id: Id } };
    ActivityFeedback: { model: { questionURL: string } | SignUpSurvey };
    ActivityQRCode: { activityId: Id };
  }
}
