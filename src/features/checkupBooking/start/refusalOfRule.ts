import { I18n } from '../../../i18n/I18n';
import type { ResvRule } from './bookingHealthService';

/** Why the person may not book a checkup, in words; empty when they may. The first reason counts. */
export function refusalOfRule(resvRule: ResvRule): string {
  if (resvRule.clLeverNotGiven) return I18n.t('bookingIndex.error.clLeverNotGiven');
  if (resvRule.crLevelLimit) {
    return (
      I18n.t('bookingIndex.error.crLevelLimit_prefix') +
      resvRule.crLevel +
      I18n.t('bookingIndex.error.crLevelLimit_suffix')
    );
  }
  if (resvRule.systemRoleLimit) {
    return (
      I18n.t('bookingIndex.error.systemRoleLimit_prefix') +
      resvRule.systemRole +
      I18n.t('bookingIndex.error.systemRoleLimit_suffix')
    );
  }
  if (!resvRule.rule) return I18n.t('bookingIndex.error.notAvailable');
  if (resvRule.invalidInfo) return I18n.t('bookingIndex.error.invalidInfo');
  if (!resvRule.seniorityNotMatch) return I18n.t('bookingIndex.error.seniorityNotMatch');
  return resvRule.leaving ? I18n.t('bookingIndex.error.leaving') : '';
}
