import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { I18n } from '../../i18n/I18n';
import type { AnswersOf } from '../../core/store/requestEpic';
import type * as actions from './biometricsActions';
import type * as epics from './biometricsEpics';
import type { BiometricsInfo } from './biometricsInfo';
import { BiometryServerType, type BiometryType } from './biometryTypes';

export interface BiometricsState {
  state: ActionType | null;
  isLoading: boolean;
  errorMsg: string;
  /** Why the sensor can't be used now. */
  deviceMsg: string;
  tipMsg: string;
  /** The question before this account takes the phone over from another one. */
  forceMsg: string;
  publicKey: string;
  biometryType: BiometryType | null;
  biometryTypeName: string;
  signature: string;
  /** This account signs in with this phone's sensor. */
  isOpened: boolean;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly biometrics: BiometricsState;
  }
}

interface Check {
  availableInfo: { available: boolean; error: string; biometryType?: BiometryType };
  biometricsInfo: BiometricsInfo;
  uid: string;
  registeredType: string | null;
}

type BiometricsAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: BiometricsState = {
  state: null,
  isLoading: false,
  errorMsg: '',
  deviceMsg: '',
  tipMsg: '',
  forceMsg: '',
  publicKey: '',
  biometryType: null,
  biometryTypeName: '',
  signature: '',
  isOpened: false,
};

const NO_KEYS = { publicKey: '', signature: '' };
const NO_HINTS = { tipMsg: '', forceMsg: '' };

/** Whose phone this is, as far as signing in with its sensor goes. */
function describeOwner({ availableInfo, biometricsInfo, uid, registeredType }: Check) {
  const { accountUID, accountName } = biometricsInfo;
  const elsewhere = I18n.t('biometrics.error.sameDevice');
  if (!accountUID) return { ...NO_HINTS, tipMsg: registeredType ? elsewhere : '', isOpened: false };
  if (accountUID !== uid) {
    return {
      tipMsg: elsewhere,
      forceMsg: I18n.t('biometrics.forceUpdate', { userName: accountName }),
      isOpened: false,
    };
  }
  return { ...NO_HINTS, isOpened: BiometryServerType[registeredType ?? ''] === availableInfo.biometryType };
}

function describeCheck(check: Check): Partial<BiometricsState> {
  const { available, error, biometryType } = check.availableInfo;
  if (!biometryType) {
    return {
      ...NO_HINTS,
      biometryType: null,
      biometryTypeName: '',
      deviceMsg: '',
      errorMsg: I18n.t('biometrics.error.unknown'),
      isOpened: false,
    };
  }
  return {
    ...describeOwner(check),
    biometryType,
    biometryTypeName: I18n.t(`biometrics.${biometryType}`).trim(),
    deviceMsg: available ? '' : error,
    errorMsg: '',
  };
}

const unknownError = (step = '') => ({ errorMsg: I18n.t('biometrics.error.unknown') + step });

export function biometricsReducer(state: BiometricsState = initial, action: BiometricsAction): BiometricsState {
  const { type } = action;
  switch (type) {
    case 'GET_BIOMETRICS_SETTING_REQUEST':
    case 'RESET_BIOMETRICS_SETTING_REQUEST':
    case 'CREATE_BIOMETRICS_KEY_REQUEST':
    case 'UPDATE_BIOMETRICS_SETTING_REQUEST':
      return { ...state, state: type, isLoading: true, errorMsg: '' };
    case 'GET_BIOMETRICS_SETTING_SUCCESS':
      return { ...state, ...NO_KEYS, ...describeCheck(action.payload), state: type, isLoading: false };
    case 'GET_BIOMETRICS_SETTING_FAILURE':
      return { ...state, ...NO_KEYS, ...NO_HINTS, ...unknownError(), state: type, isLoading: false };
    case 'CREATE_BIOMETRICS_KEY_SUCCESS':
      return { ...state, state: type, isLoading: false, publicKey: action.payload.publicKey };
    case 'CREATE_BIOMETRICS_KEY_FAILURE':
      return { ...state, ...unknownError('[Create]'), state: type, isLoading: false };
    case 'VERIFY_BIOMETRICS_SETTING_SUCCESS':
      return { ...state, state: type, signature: action.payload.signature };
    case 'VERIFY_BIOMETRICS_SETTING_CANCEL':
      return { ...state, state: type };
    case 'VERIFY_BIOMETRICS_SETTING_FAILURE':
      return { ...state, ...unknownError('[Verify]'), state: type };
    case 'UPDATE_BIOMETRICS_SETTING_SUCCESS':
      return { ...state, ...NO_HINTS, state: type, isLoading: false, isOpened: true };
    case 'RESET_BIOMETRICS_SETTING_SUCCESS':
      return { ...state, ...NO_HINTS, ...NO_KEYS, state: type, isLoading: false, isOpened: false };
    case 'UPDATE_BIOMETRICS_SETTING_FAILURE':
    case 'RESET_BIOMETRICS_SETTING_FAILURE':
      return { ...state, state: type, isLoading: false, errorMsg: I18n.t('common.error_save') };
    default:
      return state;
  }
}
