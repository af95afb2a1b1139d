import { color } from '../../components/theme';

interface StatusColors {
  /** Of the dot before its words in a list. */
  dot?: string;
  /** Of the words: in a list, in the reservation's form, and among the values on a page. */
  list: string;
  form: string;
  page: string;
}

const plain: StatusColors = { list: color.inkSoft, form: color.inkSoft, page: color.ink };

const COLORS: Readonly<Record<string, Partial<StatusColors>>> = {
  // Checkups
  'CR-PENDING': { dot: color.accent, form: color.formRed },
  'CR-APPLY': { dot: color.primary, form: color.primary, page: color.primary },
  'CR-APPROVE': {},
  'CR-FINISH': { form: color.finished },
  'CR-REJECT': { dot: color.barRed, list: color.alert, form: color.formRed },
  'CR-CANCEL': {},
  'CR-NONFINISH': {},
  // Visits to health rooms that are near, and that have begun
  visitNotCancel: { dot: color.primary },
  visitStart: { dot: color.accent },
};

/** What colours say how far a reservation is. A status that the app doesn't know has a black dot. */
export const statusColors = (status: string): StatusColors => ({
  ...plain,
  ...(COLORS[status] ?? { dot: color.ink }),
});
