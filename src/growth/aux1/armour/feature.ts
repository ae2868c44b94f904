import type { Feature } from '../../../app/Feature';
import { BagType_ArmourGem } from '../../../common/item/itemTypes';
import * as dots from '../../../dot/rules/armour';
import { DotEvent_ArmourGem } from '../../../ids/dotEvents';
import { ArmourGemMgr } from './ArmourGemMgr';

export const armour = {
  dots,
  bags: {
    [BagType_ArmourGem]: {
      fill: (items) => ArmourGemMgr.ins().initArmourGemBagData(items),
      change: (item) => ArmourGemMgr.ins().changeArmourGemBagData(item),
      dots: ({ itemId }) => [[DotEvent_ArmourGem, itemId]],
    },
  },
} satisfies Feature;
