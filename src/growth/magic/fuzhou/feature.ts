/*
 * Registers the talismans with the program: their panels, skin cells, badge rules, bag and item
 * look-ups. The entries are keyed by panel id, bag type and item source, so shared code can reach
 * this feature without importing its classes.
 */
import type { Feature } from '../../../app/Feature';
import { EquipSrc_Fuzhou } from '../../../common/item/equipSrc';
import { BagType_Fuzhou } from '../../../common/item/itemTypes';
import * as dots from '../../../dot/rules/fuzhou';
import { DotEvent_XiuchanFuzhouBag } from '../../../ids/dotEvents';
import * as Panel from '../../../ids/panels';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';
import { FuzhouSlotCell } from './FuzhouSlotCell';
import { QiangzhouAttrCell } from './SubXcjnQiangzhouUI';
import { XiuchanFuzhouBagMgr } from './XiuchanFuzhouBagMgr';
import { XiuchanFuzhouSelUI } from './XiuchanFuzhouSelUI';
import { FuzhouCell, XiuchanFuzhouTipUI } from './XiuchanFuzhouTipUI';
import { XiuchanJuningUI } from './XiuchanJuningUI';

export const fuzhou = {
  panels: {
    [Panel.Panel_XiuchanJuningUI]: XiuchanJuningUI,
    [Panel.Panel_XiuchanFuzhouSelUI]: XiuchanFuzhouSelUI,
    [Panel.Panel_XiuchanFuzhouTipUI]: XiuchanFuzhouTipUI,
  },
  cells: { FuzhouCell, FuzhouSlotCell, QiangzhouAttrCell },
  dots,
  bags: {
    [BagType_Fuzhou]: {
      // Fills the bag from a whole list, while `change` below takes one item at a time. Both ask
      // for the manager inside the function, so loading this file creates none.
      fill: (items) => XiuchanFuzhouBagMgr.ins().initBagData(items),
      change: (item) => XiuchanFuzhouBagMgr.ins().changeBagData(item),
      // Names the badge event that goes with this bag, with no further key.
      dots: () => [[DotEvent_XiuchanFuzhouBag]],
    },
  },
  items: {
    [EquipSrc_Fuzhou]: {
      // These look-ups take the item id of the table, not the id of one talisman in the bag.
      icon: (id) => XiuchanCfg.ins().getFuzhouIconUrl(id),
      name: (id) => XiuchanCfg.ins().getFuzhouName(id),
      quality: (id) => XiuchanCfg.ins().getFuzhouQuality(id),
      gainHasQuality: true,
    },
  },
} satisfies Feature;
