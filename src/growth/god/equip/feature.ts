import type { Feature } from '../../../app/Feature';
import { EquipSrc_God } from '../../../common/item/equipSrc';
import { GODEQUIP_QUALITY } from '../../../common/uiQuality';
import * as dots from '../../../dot/rules/godEquip';
import { GodEquipCfg } from './GodEquipCfg';
import { GodEquipMsgHdlr } from './GodEquipMsgHdlr';

export const godEquip = {
  handlers: [GodEquipMsgHdlr],
  dots,
  items: {
    [EquipSrc_God]: {
      icon: (id) => GodEquipCfg.ins().getIconUrl(id),
      name: (id) => GodEquipCfg.ins().getName(id),
      quality: () => GODEQUIP_QUALITY,
      caption: ({ itemId }) => `Lv.${GodEquipCfg.ins().getLvByType(GodEquipCfg.ins().getType(itemId))}`,
    },
  },
} satisfies Feature;
