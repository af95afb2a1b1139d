import { useNavigation } from '@react-navigation/native';
import { askFirst } from '../../components/dialogs/showAlert';
import { I18n } from '../../i18n/I18n';
import { useAppNavigation } from '../../navigation/useAppNavigation';
import * as actions from './activityActions';
import type * as epics from './activityEpics';
import type { Id, RegistrationList } from './activityService';
import { type Origin, originOf } from './origin';
import { useSending } from './useSending';

const WAYS = {
  family: {
    check: actions.checkFamilyAction,
    register: actions.makeRegisterFamilyAction,
    question: 'activityFamily.checkMessage',
  },
  colleagues: {
    check: actions.checkColleaguesAction,
    register: actions.makeRegisterColleaguesAction,
    question: 'activityInvite.checkMessage',
  },
} as const;

/**
 * Registers others for an activity: the service looks at the choice, people confirm it, and see then who takes part.
 * Whoever goes back in between is asked and told all the same.
 */
export function useRegisterOthers(whom: keyof typeof WAYS, { id, ...origin }: Origin & { id: Id }) {
  const { check, register, question } = WAYS[whom];
  const { isFocused } = useNavigation();
  const { navigate, goBack } = useAppNavigation();
  const sendRegistration = useSending<typeof epics.makeRegisterFamilyEpic | typeof epics.makeRegisterColleaguesEpic>({
    onDone: () => {
      if (isFocused()) navigate('ActivityPartner', { model: { id, fromDetail: false, ...originOf(origin) } });
      else goBack();
    },
  });
  const sendCheck = useSending<typeof epics.checkFamilyEpic | typeof epics.checkColleaguesEpic>({
    onDone: ({ request }) => {
      const { parameters } = request as unknown as ReturnType<typeof check>;
      askFirst(I18n.t(question), () => sendRegistration(register(parameters)));
    },
  });
  return (list: RegistrationList['list']) => sendCheck(check({ defineId: id, list }));
}
