import { type GuideCard, GuidePages } from '../../../components/guide/GuidePages';
import { PHONE_OS } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { AccessMockUp } from '../mockUps/AccessMockUp';
import { AccountMockUp } from '../mockUps/AccountMockUp';
import { appName } from '../mockUps/appName';
import { caption } from '../caption';
import { HealthAppMockUp } from '../mockUps/HealthAppMockUp';
import { PermissionMockUp } from '../mockUps/PermissionMockUp';
import { SourcesMockUp } from '../mockUps/SourcesMockUp';
import { SyncSettingMockUp } from '../mockUps/SyncSettingMockUp';

const first: GuideCard = {
  title: caption(I18n.t('iotLink.introduction.0.title')),
  bar: I18n.t('iotLink.introduction.0.bar'),
  Picture: SyncSettingMockUp,
};

const contents: Record<typeof PHONE_OS, GuideCard[]> = {
  ios: [
    first,
    {
      title: caption(I18n.t('iotLink.introduction.4.title')),
      bar: I18n.t('iotLink.introduction.4.bar'),
      Picture: HealthAppMockUp,
    },
    {
      title: caption(I18n.t('iotLink.introduction.5.title', { appName })),
      bar: I18n.t('iotLink.introduction.5.bar'),
      Picture: SourcesMockUp,
    },
    {
      title: caption(I18n.t('iotLink.introduction.3.title')),
      bar: I18n.t('iotLink.introduction.3.bar'),
      Picture: AccessMockUp,
    },
  ],
  android: [
    first,
    {
      title: caption(I18n.t('iotLink.introduction.1.title', { appName })),
      bar: I18n.t('iotLink.introduction.1.bar'),
      Picture: AccountMockUp,
    },
    {
      title: caption(I18n.t('iotLink.introduction.2.title', { appName })),
      bar: I18n.t('iotLink.introduction.2.bar'),
      Picture: PermissionMockUp,
    },
  ],
};

interface Props {
  /** Without it, only the phone's own way back leaves the guide. */
  isShowNavBar?: boolean;
}

/** The steps on this kind of phone. */
export const Pages = ({ isShowNavBar = false }: Props) => (
  <GuidePages name={I18n.t('menu.label.IotLinkNavigator')} cards={contents[PHONE_OS]} hasBar={isShowNavBar} />
);
