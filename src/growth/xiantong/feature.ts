import type { Feature } from '../../app/Feature';
import { BagType_Xiantong } from '../../common/item/itemTypes';
import * as dots from '../../dot/rules/xiantong';
import { DotEvent_XiantongBagChange } from '../../ids/dotEvents';
import { XianTongBagMgr } from './XianTongBagMgr';

export const xiantong = {
  // pending: `skills` of `AuxType_xiantong`: `activeRow`, `dmgRate`, `dmgAdd`, `passiveType`, `passiveNameUrl`
  // pending: `allies`: the xiantong of the line-up
  dots,
  bags: {
    [BagType_Xiantong]: {
      fill: (items) => XianTongBagMgr.ins().initXianTongBagData(items),
      change: (item) => XianTongBagMgr.ins().changeXianTongBagData(item),
      dots: ({ itemId }) => [[DotEvent_XiantongBagChange, itemId]],
    },
  },
} satisfies Feature;
