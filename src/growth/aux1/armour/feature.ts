/*
 * Ties companion armour into the app as one Feature object: panels by id, cells, a message
 * handler, badge rules and a start step. Armour gems pass through two entries here. The bag entry
 * hands the bag's contents and later changes to ArmourGemMgr, and the item entry lets a gem be
 * shown from its id alone through ArmourGemCfg.
 */
import type { Feature } from '../../../app/Feature';
import { EquipSrc_ArmourGem } from '../../../common/item/equipSrc';
import { BagType_ArmourGem } from '../../../common/item/itemTypes';
import * as dots from '../../../dot/rules/armour';
import { DotEvent_ArmourGem } from '../../../ids/dotEvents';
import * as Panel from '../../../ids/panels';
import { ArmourGemCfg } from './ArmourGemCfg';
import { ArmourGemChoiceUI } from './ArmourGemChoiceUI';
import { ArmourGemComposeUI } from './ArmourGemComposeUI';
import { ArmourGemMgr } from './ArmourGemMgr';
import { ArmourGemTipUI } from './ArmourGemTipUI';
import { ArmourMsgHdlr } from './ArmourMsgHdlr';
import { ArmourPartCell } from './ArmourPartCell';
import { ArmourUI } from './ArmourUI';
import { GemSiteCell } from './GemSiteCell';
import { GemTypeColumn } from './GemTypeColumn';
import { regArmourLines } from './lines';

export const armour = {
  panels: {
    [Panel.Panel_ArmourUI]: ArmourUI,
    [Panel.Panel_ArmourGemChoiceUI]: ArmourGemChoiceUI,
    [Panel.Panel_ArmourGemComposeUI]: ArmourGemComposeUI,
    [Panel.Panel_ArmourGemTipUI]: ArmourGemTipUI,
  },
  cells: { ArmourPartCell, GemSiteCell, GemTypeColumn },
  handlers: [ArmourMsgHdlr],
  dots,
  start: regArmourLines,
  bags: {
    [BagType_ArmourGem]: {
      fill: (items) => {
        // Cleared before the new contents go in, so that no gem of an earlier fill stays behind.
        ArmourGemMgr.ins().clearArmourGemBagData();
        ArmourGemMgr.ins().initArmourGemBagData(items);
      },
      change: (item) => ArmourGemMgr.ins().changeArmourGemBagData(item),
      // The event is paired with the itemId, which tells which gem the change concerns.
      dots: ({ itemId }) => [[DotEvent_ArmourGem, itemId]],
    },
  },
  items: {
    [EquipSrc_ArmourGem]: {
      icon: (id) => ArmourGemCfg.ins().getIconUrl(id),
      name: (id) => ArmourGemCfg.ins().getName(id),
      quality: (id) => ArmourGemCfg.ins().getQuality(id),
    },
  },
} satisfies Feature;
