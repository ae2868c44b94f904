import type { Feature } from '../../app/Feature';
import { BagType_ArmourGem } from '../../common/item/itemTypes';
import * as dots from '../../dot/rules/aux1';
import { DotEvent_ArmourGem } from '../../ids/dotEvents';
import { Panel_FootprintPreviewUI } from '../../ids/panels';
import { ArmourGemMgr } from './armour/ArmourGemMgr';
import { AuxMsgHdlr } from './AuxMsgHdlr';
import { FootprintPreviewUI } from './FootprintPreviewUI';
import { regAuxLines } from './lines';

export const aux1 = {
  panels: { [Panel_FootprintPreviewUI]: FootprintPreviewUI },
  dots,
  handlers: [AuxMsgHdlr],
  bags: {
    [BagType_ArmourGem]: {
      fill: (items) => ArmourGemMgr.ins().initArmourGemBagData(items),
      change: (item) => ArmourGemMgr.ins().changeArmourGemBagData(item),
      dots: ({ itemId }) => [[DotEvent_ArmourGem, itemId]],
    },
  },
  start: regAuxLines,
} satisfies Feature;
