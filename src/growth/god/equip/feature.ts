import type { Feature } from '../../../app/Feature';
import { EquipSrc_God } from '../../../common/item/equipSrc';
import { GODEQUIP_QUALITY } from '../../../common/uiQuality';
import * as dots from '../../../dot/rules/godEquip';
import type { LocalMsg_GODEQUIP_SwitchTab } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { GodEquipAwakeMasterUI } from './GodEquipAwakeMasterUI';
import { GodEquipCfg } from './GodEquipCfg';
import { GodEquipDetailedTipUI } from './GodEquipDetailedTipUI';
import { GodEquipFenjieUI } from './GodEquipFenjieUI';
import { GodEquipGongmingTipUI } from './GodEquipGongmingTipUI';
import { GodEquipMsgHdlr } from './GodEquipMsgHdlr';
import { GodEquipRewardTipUI } from './GodEquipRewardTipUI';
import { GodEquipTipUI } from './GodEquipTipUI';
import { GodEquipUI } from './GodEquipUI';
import { GodEquipUpstageMaterialUI } from './GodEquipUpstageMaterialUI';
import { GodSlotCell } from './GodSlotCell';

declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The tab of `GodEquipUI` to show. */
    [LocalMsg_GODEQUIP_SwitchTab]: { tabType: number };
  }
}

export const godEquip = {
  panels: {
    [Panel.Panel_GodEquipUI]: GodEquipUI,
    [Panel.Panel_GodEquipTipUI]: GodEquipTipUI,
    [Panel.Panel_GodEquipDetailedTipUI]: GodEquipDetailedTipUI,
    [Panel.Panel_GodEquipGongmingTipUI]: GodEquipGongmingTipUI,
    [Panel.Panel_GodEquipUpstageMaterialUI]: GodEquipUpstageMaterialUI,
    [Panel.Panel_GodEquipRewardTipUI]: GodEquipRewardTipUI,
    [Panel.Panel_GodEquipFenjieUI]: GodEquipFenjieUI,
    [Panel.Panel_GodEquipAwakeMasterUI]: GodEquipAwakeMasterUI,
  },
  smallPanels: [
    Panel.Panel_GodEquipGongmingTipUI,
    Panel.Panel_GodEquipUpstageMaterialUI,
    Panel.Panel_GodEquipRewardTipUI,
    Panel.Panel_GodEquipFenjieUI,
  ],
  cells: { GodSlotCell },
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
