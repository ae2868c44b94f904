import { single } from '../../platform/single';

const unknown = () => ({
  SYSTEM_TYPE: '',
  DEVICE_MODEL: '',
  DEVICE_VERSION: '',
  TOTAL_MEM: '',
  AVAIL_MEM: '',
  DEVICE_ID: '',
  DEVICE_IMSI: '',
  MAC_ADDRESS: '',
  APP_VERSION: '',
  APP_NAME: '',
  PACKAGE_NAME: '',
  DEV_APP_ID: '',
  DEV_APP_KEY: '',
  DEV_CHANNEL_ID: '',
  DEV_SDK_VERSION: '',
  DEV_SDK_TYPE: '',
  DEV_SDK_NAME: '',
});
export type DeviceInfo = ReturnType<typeof unknown>;

/** What an app tells about itself and the device it runs on. */
export const device = single(unknown);
