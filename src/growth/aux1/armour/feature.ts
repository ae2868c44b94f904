import type { Feature } from '../../../app/Feature';
import { EquipSrc_ArmourGem } from '../../../common/item/equipSrc';
import { BagType_ArmourGem } from '../../../common/item/itemTypes';
import * as dots from '../../../dot/rules/armour';
import { DotEvent_ArmourGem } from '../../../ids/dotEvents';
import { ArmourGemCfg } from './ArmourGemCfg';
import { ArmourGemMgr } from './ArmourGemMgr';
import { ArmourMsgHdlr } from './ArmourMsgHdlr';
import { regArmourLines } from './lines';

export const armour = {
  handlers: [ArmourMsgHdlr],
  dots,
  start: regArmourLines,
  bags: {
    [BagType_ArmourGem]: {
      fill: (items) => {
        ArmourGemMgr.ins().clearArmourGemBagData();
        ArmourGemMgr.ins().initArmourGemBagData(items);
      },
      change: (item) => ArmourGemMgr.ins().changeArmourGemBagData(item),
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
