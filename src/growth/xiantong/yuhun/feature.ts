/*
 * Gathers what the soul jades add to the program into one object: panels, message handler, passive
 * skills, dot rules and item lookups. Its entries are keyed by the ids that others use, so a panel
 * is opened by its id without importing its class. The lookups all end in XiantongYuhunCfg.
 */
import type { Feature } from '../../../app/Feature';
import { PSkillOwner_YuhunSuit } from '../../../battle/skillOwners';
import { EquipSrc_Yuhun } from '../../../common/item/equipSrc';
import * as dots from '../../../dot/rules/yuhun';
import * as Panel from '../../../ids/panels';
import { XiantongYuhunBagUI } from './XiantongYuhunBagUI';
import { XiantongYuhunCfg } from './XiantongYuhunCfg';
import { XiantongYuhunCompareUI } from './XiantongYuhunCompareUI';
import { XiantongYuhunFenjieSelUI } from './XiantongYuhunFenjieSelUI';
import { XiantongYuhunMsgHdlr } from './XiantongYuhunMsgHdlr';
import { XiantongYuhunPropertyUI } from './XiantongYuhunPropertyUI';
import { XiantongYuhunTipUI } from './XiantongYuhunTipUI';
import { XiantongYuhunTujianUI } from './XiantongYuhunTujianUI';

/**
 * The check with satisfies tests the shape against Feature but keeps the exact keys and types of
 * this object.
 */
export const yuhun = {
  panels: {
    [Panel.Panel_XiantongYuhunBagUI]: XiantongYuhunBagUI,
    [Panel.Panel_XiantongYuhunCompareUI]: XiantongYuhunCompareUI,
    [Panel.Panel_XiantongYuhunFenjieSelUI]: XiantongYuhunFenjieSelUI,
    [Panel.Panel_XiantongYuhunPropertyUI]: XiantongYuhunPropertyUI,
    [Panel.Panel_XiantongYuhunTipUI]: XiantongYuhunTipUI,
    [Panel.Panel_XiantongYuhunTujianUI]: XiantongYuhunTujianUI,
  },
  handlers: [XiantongYuhunMsgHdlr],
  skills: {
    [PSkillOwner_YuhunSuit]: {
      // A function and not a value, so XiantongYuhunCfg is first asked when a skill is looked up
      // and not while this module loads.
      passiveType: (id) => XiantongYuhunCfg.ins().getYuhunSuitSkillPassiveType(id),
      passiveNameUrl: (id) => XiantongYuhunCfg.ins().getPSkillBattleNameUrl(id),
    },
  },
  dots,
  items: {
    [EquipSrc_Yuhun]: {
      // Takes the id of the jade's item, as in the tables, not the id of a piece in the bag.
      icon: (id) => XiantongYuhunCfg.ins().getYuhunIconUrl(id),
      name: (id) => XiantongYuhunCfg.ins().getYuhunName(id),
      quality: (id) => XiantongYuhunCfg.ins().getYuhunQuality(id),
      gainHasQuality: true,
    },
  },
} satisfies Feature;
