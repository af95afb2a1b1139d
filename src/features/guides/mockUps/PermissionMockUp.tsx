import { I18n } from '../../../i18n/I18n';
import { IS_EN } from '../../../i18n/localeUtils';
import { images } from '../../../images/images';
import { accountLabels, accounts } from './accounts';
import { appName } from './appName';
import { type Icon, type Label, looks, MockUp } from './MockUp';
import { syncTitle } from './SyncSettingMockUp';

const DIALOG = 78;
/** From the dialog's left edge. */
const BUTTONS = IS_EN ? { left: 82, width: 117 } : { left: 102, width: 97 };
const ROW = 44;

const needs = [
  { source: images.ic_google, text: I18n.t('iotLink.content3.need1') },
  { source: images.ic_link, text: I18n.t('iotLink.content3.need2') },
  { source: images.ic_walk, text: I18n.t('iotLink.content3.need3') },
];

const icons = needs.map(({ source }, index): Icon => ({ source, place: [90, 188 + ROW * index, 20] }));

const labels: Label[] = [
  syncTitle,
  ...accountLabels(accounts[0], 102, 108, looks.white),
  { text: I18n.t('iotLink.content3.would', { appName }), place: [90, 138, 196, 36], look: looks.bold, lines: 2 },
  ...needs.map(({ text }, index): Label => ({ text, place: [120, 176 + ROW * index, 166, ROW], lines: 2 })),
  { text: I18n.t('iotLink.content3.message'), place: [90, 316, 196], look: looks.small, lines: 6 },
  ...[I18n.t('iotLink.content3.deny'), I18n.t('iotLink.content3.accept')].map((text, index): Label => ({
    text,
    place: [DIALOG + BUTTONS.left + (BUTTONS.width / 2) * index, 402, BUTTONS.width / 2],
    look: [looks.heading, looks.blue, looks.center],
  })),
];

/** What the account lets the app read, asked over the dimmed setting. */
export const PermissionMockUp = () => <MockUp picture={images.ig_funcintro_android_5} labels={labels} icons={icons} />;
