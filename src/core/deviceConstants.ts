import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';
import { appConfig } from './appConfig';
import { readDevice } from './ports/device';

/** Which phone this is; a browser plays an Android phone. */
export const PHONE_OS = Platform.OS === 'ios' ? 'ios' : 'android';

/** Wide browser windows show the app in a column of this width; tablets give it all they have. */
const COLUMN = 430;
const size = Dimensions.get('window');

export const DEVICE_W = Platform.OS === 'web' ? Math.min(size.width, COLUMN) : size.width;
export const DEVICE_H = size.height;
export const CHART_WINDOW_WIDTH = DEVICE_W - 55;

export const IS_I_PHONE_X =
  Platform.OS === 'ios' && !Platform.isPad && !Platform.isTV && Math.max(DEVICE_H, DEVICE_W) >= 812;
export const IS_SMALLER_DEVICE = DEVICE_W <= 320;
export const CHART_X_AXIS_FONT_SIZE = IS_SMALLER_DEVICE ? 10 : 13;

export const FOOTER_BOTTOM = PHONE_OS === 'android' ? 25 : 8;
export const FOOTER_MARGIN_BOTTOM = 8;
export const FOOTER_EMPTY = IS_I_PHONE_X ? 34 : 0;
export const FOOTER_LOGO_BOTTOM = PHONE_OS === 'android' ? 25 : 0;
export const STATUS_HEIGHT = PHONE_OS === 'android' ? (StatusBar.currentHeight ?? 0) : 0;

const DENSITIES: Record<number, string> = {
  120: 'ldpi',
  160: 'mdpi',
  240: 'hdpi',
  320: 'xhdpi',
  480: 'xxhdpi',
  640: 'xxxhdpi',
};

export const describeDensity = (ratio: number) => {
  const dpi = ratio ? ratio * 160 : null;
  return { density: (dpi && DENSITIES[dpi]) || null, dpi, logicalDensityFactor: ratio };
};

/** What the login tells the service about this phone. */
export interface UserDevice {
  devicePlatform: string;
  osVersion: string | null;
  platformWidth: number;
  platformHeight: number;
  density: string | null;
  dpi: number | null;
  logicalDensityFactor: number;
  platformId: string | null;
  manufacturer: string | null;
  model: string | null;
  appCode: string;
  isForced: boolean;
  deviceToken?: string;
}

/** Complete once `deviceReady` has come. */
export const USER_DEVICE: UserDevice = {
  devicePlatform: PHONE_OS,
  osVersion: null,
  platformWidth: DEVICE_W,
  platformHeight: DEVICE_H,
  ...describeDensity(PixelRatio.get()),
  platformId: null,
  manufacturer: null,
  model: null,
  appCode: appConfig.APP_CODE,
  isForced: true,
};

export const deviceReady: Promise<UserDevice> = readDevice().then(
  (device) => Object.assign(USER_DEVICE, device),
  (error: unknown) => {
    console.warn('Device Info error. ', error);
    return USER_DEVICE;
  },
);

/** The device description with the token under which push messages reach this phone. */
export const Device = (deviceToken: string): UserDevice => Object.assign(USER_DEVICE, { deviceToken });
