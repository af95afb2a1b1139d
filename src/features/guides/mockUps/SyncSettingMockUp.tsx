import { PHONE_OS } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { type Label, looks, MockUp, titleLabel } from './MockUp';

const isIos = PHONE_OS === 'ios';

export const syncTitle = titleLabel(I18n.t(isIos ? 'introAndSetting.dataSync' : 'initSetup.syncSetting'));
export const syncSwitch: Label = {
  text: I18n.t('initSetup.healthDataSync'),
  place: [75, 84, 190, 44],
  look: looks.row,
};

const labels: Label[] = [
  syncTitle,
  syncSwitch,
  { text: I18n.t('initSetup.healthDataSyncDesc'), place: [83, 147, 210], lines: 6 },
];

/** Where the sync is switched on in this app. */
export const SyncSettingMockUp = () => (
  <MockUp picture={isIos ? images.ig_funcintro_4 : images.ig_funcintro_android_4} labels={labels} />
);
