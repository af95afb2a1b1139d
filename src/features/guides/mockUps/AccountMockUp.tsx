import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { accountLabels, accounts } from './accounts';
import { type Label, looks, MockUp } from './MockUp';
import { syncSwitch, syncTitle } from './SyncSettingMockUp';

const labels: Label[] = [
  syncTitle,
  syncSwitch,
  { text: I18n.t('iotLink.content2.choose'), place: [90, 136, 196], look: looks.heading },
  ...accounts.flatMap((account, index) => accountLabels(account, 104, 186 + 52 * index)),
  { text: I18n.t('iotLink.content2.add'), place: [128, 342, 158], look: looks.row },
];

/** The account is chosen over the dimmed setting. */
export const AccountMockUp = () => <MockUp picture={images.ig_funcintro_android_6} labels={labels} />;
