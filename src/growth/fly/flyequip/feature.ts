/*
 * Registers the message handler, the dot rules and the item lookups of fly equipment, without
 * panels or cells.
 */
import type { Feature } from '../../../app/Feature';
import { EquipSrc_Fly } from '../../../common/item/equipSrc';
import { FLYEQUIP_QUALITY } from '../../../common/uiQuality';
import * as dots from '../../../dot/rules/flyEquip';
import { FlyEquipCfg } from './FlyEquipCfg';
import { FlyEquipMsgHdlr } from './FlyEquipMsgHdlr';

export const flyEquip = {
  handlers: [FlyEquipMsgHdlr],
  dots,
  items: {
    [EquipSrc_Fly]: {
      // The config is fetched at each call, not when this module loads.
      icon: (id) => FlyEquipCfg.ins().getEquipmentIconUrl(id),
      name: (id) => FlyEquipCfg.ins().getEquipmentName(id),
      quality: () => FLYEQUIP_QUALITY,
    },
  },
} satisfies Feature;
