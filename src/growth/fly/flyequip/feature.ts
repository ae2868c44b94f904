import type { Feature } from '../../../app/Feature';
import { EquipSrc_Fly } from '../../../common/item/equipSrc';
import { FLYEQUIP_QUALITY } from '../../../common/uiQuality';
import { FlyEquipCfg } from './FlyEquipCfg';

export const flyEquip = {
  items: {
    [EquipSrc_Fly]: {
      icon: (id) => FlyEquipCfg.ins().getEquipmentIconUrl(id),
      name: (id) => FlyEquipCfg.ins().getEquipmentName(id),
      quality: () => FLYEQUIP_QUALITY,
    },
  },
} satisfies Feature;
