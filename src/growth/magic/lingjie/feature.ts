/*
 * Gathers what the rings give to the rest of the program: panels by id, the slot cell, the message
 * handler, badge rules, the look and the skills. The entries for look and skills are functions, so
 * config and player data are read when asked for and not while the module loads.
 */
import type { Feature } from '../../../app/Feature';
import { PSkillOwner_Lingjie } from '../../../battle/skillOwners';
import { Look_Lingjie } from '../../../common/model/slots';
import * as dots from '../../../dot/rules/lingjie';
import * as Panel from '../../../ids/panels';
import { LingjieAttrViewUI } from './LingjieAttrViewUI';
import { LingjieCfg } from './LingjieCfg';
import { LingjieDetailedTipUI } from './LingjieDetailedTipUI';
import { LingjieMakeUI } from './LingjieMakeUI';
import { LingjieMgr } from './LingjieMgr';
import { LingjieMsgHdlr } from './LingjieMsgHdlr';
import { LingjieSlotCell } from './LingjieSlotCell';
import { LingjieUI } from './LingjieUI';

/**
 * The satisfies clause checks the shape against Feature yet keeps the exact type of each entry.
 */
export const lingjie = {
  panels: {
    [Panel.Panel_LingjieUI]: LingjieUI,
    [Panel.Panel_LingjieMakeUI]: LingjieMakeUI,
    [Panel.Panel_LingjieDetailedTipUI]: LingjieDetailedTipUI,
    [Panel.Panel_LingjieAttrViewUI]: LingjieAttrViewUI,
  },
  cells: { LingjieSlotCell },
  handlers: [LingjieMsgHdlr],
  dots,
  looks: { [Look_Lingjie]: { key: (id) => LingjieCfg.ins().getResKey(id), own: () => LingjieMgr.ins().getHuanhuaId() } },
  skills: { [PSkillOwner_Lingjie]: { passiveType: (id) => LingjieCfg.ins().getPassiveType(id) } },
} satisfies Feature;
