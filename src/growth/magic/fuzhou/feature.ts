import type { Feature } from '../../../app/Feature';
import { EquipSrc_Fuzhou } from '../../../common/item/equipSrc';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';

export const fuzhou = {
  items: {
    [EquipSrc_Fuzhou]: {
      icon: (id) => XiuchanCfg.ins().getFuzhouIconUrl(id),
      name: (id) => XiuchanCfg.ins().getFuzhouName(id),
      quality: (id) => XiuchanCfg.ins().getFuzhouQuality(id),
      gainHasQuality: true,
    },
  },
} satisfies Feature;
