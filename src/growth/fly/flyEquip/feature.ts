/*
 * Gathers the panels, the slot cell, the message handler, the dot rules and the item lookups of
 * fly equipment into one object for the app.
 */
import type { Feature } from '../../../app/Feature';
import { EquipSrc_Fly } from '../../../common/item/equipSrc';
import { FLYEQUIP_QUALITY } from '../../../common/uiQuality';
import * as dots from '../../../dot/rules/flyEquip';
import * as Panel from '../../../ids/panels';
import { FlyEquipCfg } from './FlyEquipCfg';
import { FlyEquipFenjieUI } from './FlyEquipFenjieUI';
import { FlyEquipMsgHdlr } from './FlyEquipMsgHdlr';
import { FlyEquipSuitTipUI } from './FlyEquipSuitTipUI';
import { FlyEquipTipUI } from './FlyEquipTipUI';
import { FlySlotCell } from './FlySlotCell';

/**
 * `satisfies` checks the shape against `Feature` but keeps the exact type of each entry.
 */
export const flyEquip = {
  panels: {
    [Panel.Panel_FlyEquipFenjieUI]: FlyEquipFenjieUI,
    [Panel.Panel_FlyEquipSuitTipUI]: FlyEquipSuitTipUI,
    [Panel.Panel_FlyEquipTipUI]: FlyEquipTipUI,
  },
  smallPanels: [Panel.Panel_FlyEquipFenjieUI, Panel.Panel_FlyEquipTipUI, Panel.Panel_FlyEquipSuitTipUI],
  cells: { FlySlotCell },
  handlers: [FlyEquipMsgHdlr],
  dots,
  items: {
    [EquipSrc_Fly]: {
      // These lookups run on each call, so the config is not needed when the module loads.
      icon: (id) => FlyEquipCfg.ins().getEquipmentIconUrl(id),
      name: (id) => FlyEquipCfg.ins().getEquipmentName(id),
      // Takes no id, because all pieces share one quality.
      quality: () => FLYEQUIP_QUALITY,
    },
  },
} satisfies Feature;
