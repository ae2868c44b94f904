import type { Feature } from '../../../app/Feature';
import { EquipSrc_MagicDevice } from '../../../common/item/equipSrc';
import * as dots from '../../../dot/rules/magicDevice';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceUtil } from './MagicDeviceUtil';

export const magicDevice = {
  dots,
  items: {
    [EquipSrc_MagicDevice]: {
      icon: (id) => MagicDeviceCfg.ins().getItemIconUrl(id),
      name: (id) => MagicDeviceCfg.ins().getMdNameById(id),
      quality: (id) => MagicDeviceCfg.ins().getMdQualityById(id),
      tipColor: (quality) => MagicDeviceUtil.getEquipNameColorStrByQuality(quality),
    },
  },
} satisfies Feature;
