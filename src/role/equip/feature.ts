/*
 * Gathers what the equipment module offers to the app into one object: panels by their id, cells,
 * dot rules, message handlers, a town icon and the way its items are shown. The code runs no logic
 * of its own at load beyond building that object. It also adds the payload type of one local
 * message to the app's shared list.
 */
import type { Feature } from '../../app/Feature';
import { icon } from '../../hud/town/townIcons';
import { EquipSrc_Role } from '../../common/item/equipSrc';
import * as dots from '../../dot/rules/role';
import { Activity_Kaifu1192 } from '../../ids/activities';
import type { LocalMsg_EQUIP_RonglianSelConfirm } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { AttrLinesCell } from './AttrLinesCell';
import { EquipCfg } from './EquipCfg';
import { EquipMasterTipUI } from './EquipMasterTipUI';
import { EquipMsgHdlr } from './EquipMsgHdlr';
import { EquipRonglianSelUI } from './EquipRonglianSelUI';
import { EquipRonglianUI } from './EquipRonglianUI';
import { EquipTipUI } from './EquipTipUI';
import { EquipUI } from './EquipUI';
import { GemAttrCell } from './GemAttrCell';
import { GrowthSlotCell } from './GrowthSlotCell';
import { LingjieCell } from './LingjieCell';
import { MasterCell } from './MasterCell';
import { RankSlotCell } from './RankSlotCell';
import { SlotCell } from './SlotCell';
import { StepCostCell } from './StepCostCell';

/**
 * Declaration merging: the entry joins the interface of the other module, so the message's payload
 * is type-checked without that module importing this one.
 */
declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** The pieces that go into the furnace. */
    [LocalMsg_EQUIP_RonglianSelConfirm]: { ids: readonly number[] };
  }
}

/**
 * With satisfies the object is checked against Feature but keeps its own exact type, so its
 * precise keys stay known to importers.
 */
export const equipment = {
  panels: {
    [Panel.Panel_EquipUI]: EquipUI,
    [Panel.Panel_EquipSmelt]: EquipRonglianUI,
    [Panel.Panel_EquipRonglianSelUI]: EquipRonglianSelUI,
    [Panel.Panel_EquipTipUI]: EquipTipUI,
    [Panel.Panel_GoldEquipMaster]: EquipMasterTipUI,
  },
  smallPanels: [Panel.Panel_EquipSmelt, Panel.Panel_EquipTipUI],
  cells: { AttrLinesCell, GemAttrCell, GrowthSlotCell, LingjieCell, MasterCell, RankSlotCell, SlotCell, StepCostCell },
  dots,
  handlers: [EquipMsgHdlr],
  townIcons: {
    draws: [icon('shengpinTreasureGrp', Activity_Kaifu1192)],
  },
  items: {
    [EquipSrc_Role]: {
      // EquipCfg is fetched inside the functions, so building this object reads no table.
      icon: (id) => EquipCfg.ins().getEquipmentIconUrl(id),
      name: (id) => EquipCfg.ins().getEquipmentName(id),
      // The caption receives the item record, unlike the two above, which get the bare id.
      caption: ({ itemId }) => `Lv.${EquipCfg.ins().getEquipmentLv(itemId)}`,
    },
  },
} satisfies Feature;
