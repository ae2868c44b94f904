/*
 * Describes the neidans to the rest of the program as one table: panels, cells, message handlers,
 * bag, badges, skills, items and looks, each under its id. The entries for ordinary neidans lead
 * to PetNeidanCfg and PetNeidanMgr, those for exclusive ones to their PetExc counterparts.
 * Wherever a manager or config is needed, the table holds a function, so ins() runs when an entry
 * is asked and not while the module loads.
 */
import type { Feature } from '../../app/Feature';
import { PSkillOwner_PetExcNeidan } from '../../battle/skillOwners';
import { EquipSrc_PetExcNeidan, EquipSrc_PetNeidan } from '../../common/item/equipSrc';
import { BagType_PetNeidan } from '../../common/item/itemTypes';
import { Look_ExcNeidan } from '../../common/model/slots';
import * as dots from '../../dot/rules/neidan';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../../ids/auxTypes';
import { DotEvent_PetNeidanChange } from '../../ids/dotEvents';
import * as Panel from '../../ids/panels';
import { NeidanSlotCell } from './NeidanSlotCell';
import { PetExcNeidanCfg } from './PetExcNeidanCfg';
import { PetExcNeidanDetailUI } from './PetExcNeidanDetailUI';
import { PetExcNeidanFenjieUI } from './PetExcNeidanFenjieUI';
import { PetExcNeidanMgr } from './PetExcNeidanMgr';
import { PetExcNeidanTipUI } from './PetExcNeidanTipUI';
import { PetExcNeidanUI } from './PetExcNeidanUI';
import { PetNeidanCfg } from './PetNeidanCfg';
import { PetNeidanFenjieUI } from './PetNeidanFenjieUI';
import { PetNeidanMgr } from './PetNeidanMgr';
import { PetNeidanMsgHdlr } from './PetNeidanMsgHdlr';
import { PetNeidanSelUI } from './PetNeidanSelUI';
import { PetNeidanTipUI } from './PetNeidanTipUI';
import { PetNeidanUI } from './PetNeidanUI';

/**
 * The satisfies check compares the table with Feature but keeps the exact type of each entry.
 */
export const neidan = {
  panels: {
    [Panel.Panel_PetExcNeidanDetailUI]: PetExcNeidanDetailUI,
    [Panel.Panel_PetExcNeidanFenjie]: PetExcNeidanFenjieUI,
    [Panel.Panel_PetExcNeidanTipUI]: PetExcNeidanTipUI,
    [Panel.Panel_PetExcNeidanUI]: PetExcNeidanUI,
    [Panel.Panel_PetNeidanFenjie]: PetNeidanFenjieUI,
    [Panel.Panel_PetNeidanSelUI]: PetNeidanSelUI,
    [Panel.Panel_PetNeidanTipUI]: PetNeidanTipUI,
    [Panel.Panel_PetNeidanUI]: PetNeidanUI,
  },
  smallPanels: [
    Panel.Panel_PetExcNeidanDetailUI,
    Panel.Panel_PetExcNeidanFenjie,
    Panel.Panel_PetExcNeidanTipUI,
    Panel.Panel_PetNeidanFenjie,
    Panel.Panel_PetNeidanSelUI,
  ],
  cells: { NeidanSlotCell },
  handlers: [PetNeidanMsgHdlr],
  bags: {
    [BagType_PetNeidan]: {
      // The bag of ordinary neidans is kept by PetNeidanMgr: fill hands over a list of items,
      // change a single one.
      fill: (items) => PetNeidanMgr.ins().initNeidans(items),
      change: (item) => PetNeidanMgr.ins().changeNeidan(item),
      // The event carries no pet or slot, since a neidan in the bag may suit several pets.
      dots: () => [[DotEvent_PetNeidanChange]],
    },
  },
  dots,
  skills: {
    [PSkillOwner_PetExcNeidan]: {
      // The ids asked here are those of passive skills, not of neidans.
      passiveType: (id) => PetExcNeidanCfg.ins().getPSkillPassiveType(id),
      passiveNameUrl: (id) => PetExcNeidanCfg.ins().getPSkillBattleNameUrl(id),
    },
  },
  items: {
    [EquipSrc_PetNeidan]: {
      // Ordinary and exclusive neidans have separate configs, so the item source decides which one
      // an id is looked up in.
      icon: (id) => PetNeidanCfg.ins().getNeidanIconUrl(id),
      name: (id) => PetNeidanCfg.ins().getNeidanName(id),
      quality: (id) => PetNeidanCfg.ins().getNeidanQuality(id),
    },
    [EquipSrc_PetExcNeidan]: {
      icon: (id) => PetExcNeidanCfg.ins().getNeidanIconUrl(id),
      name: (id) => PetExcNeidanCfg.ins().getNeidanName(id),
      quality: (id) => PetExcNeidanCfg.ins().getNeidanQuality(id),
    },
  },
  looks: {
    /** A negative id is the pet in its fly look. */
    [Look_ExcNeidan]: {
      // The sign picks the figure and is taken off before the lookup: 11832 asks for
      // getResKey1(11832), -11832 for getResKey2(11832).
      key: (id) => (id > 0 ? PetExcNeidanCfg.ins().getResKey1(id) : PetExcNeidanCfg.ins().getResKey2(-id)),
      // The player's own look follows the first pet in battle.
      own: () => PetExcNeidanMgr.ins().getExcNeidanId(Aux2Mgr.ins().getMgr(AuxType_pet).getBattleId1st()),
    },
  },
} satisfies Feature;
