import type { Feature } from '../../../app/Feature';
import { EquipSrc_Talisman } from '../../../common/item/equipSrc';
import { TalismanCfg } from './TalismanCfg';

export const talisman = {
  // pending: `skills` of `AuxType_fabao`: `activeRow`, `activeNameUrl`, `passiveType`, `passiveNameUrl`
  items: {
    [EquipSrc_Talisman]: {
      icon: (id) => TalismanCfg.ins().getFabaoIconUrl(id),
      name: (id) => TalismanCfg.ins().getFabaoName(id),
      quality: (id) => TalismanCfg.ins().getFabaoQuality(id),
      gainHasQuality: true,
    },
  },
} satisfies Feature;
