/*
 * Gathers what this feature offers the app into one object: panels by id, cells, badge rules,
 * message handlers, a start function, items and looks. It also declares the payload of the
 * feature's own local message. Nothing is run here; whoever takes the object decides when `start`
 * is called.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/aux1';
import type { LocalMsg_AUXEQUIP_OneKeyAdd } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { Aux2SkillSkinTipUI } from './Aux2SkillSkinTipUI';
import { AuxAwakeDetailUI } from './AuxAwakeDetailUI';
import { AuxAwakeUI } from './AuxAwakeUI';
import { AuxComposeUI } from './AuxComposeUI';
import { AuxDetailSkinUI } from './AuxDetailSkinUI';
import { AuxDetailUI } from './AuxDetailUI';
import { AuxEquipCell } from './AuxEquipCell';
import { AuxEquipTipUI } from './AuxEquipTipUI';
import { AuxEquipUpUI } from './AuxEquipUpUI';
import { AuxMsgHdlr } from './AuxMsgHdlr';
import { AuxPillUI } from './AuxPillUI';
import { AuxSkillCell } from './AuxSkillCell';
import { AuxSkillUI } from './AuxSkillUI';
import { AuxSkinUI } from './AuxSkinUI';
import { AuxUpRewardUI } from './AuxUpRewardUI';
import { ChooseAuxEquipUI } from './ChooseAuxEquipUI';
import { FootprintPreviewUI } from './FootprintPreviewUI';
import { LimitSkinMsgHdlr } from './LimitSkinMsgHdlr';
import { regAuxLines } from './lines';
import { auxItems, auxLooks } from './looks';
import { SkinRenewUI } from './SkinRenewUI';

/**
 * Merges into the app's interface, so the payload is typed wherever the message is used, without
 * the app having to know this feature.
 */
declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /**
     * Ids of the chosen pieces themselves, not of their items.
     */
    [LocalMsg_AUXEQUIP_OneKeyAdd]: { ids: readonly number[] };
  }
}

/**
 * `satisfies` checks the shape but keeps the exact type of each entry, which an annotation as
 * `Feature` would widen. `start` is handed over uncalled: it fills `AuxMgr` with the readers and
 * managers that the figures and steps of the lines ask for.
 */
export const aux1 = {
  panels: {
    [Panel.Panel_AuxEquipTipUI]: AuxEquipTipUI,
    [Panel.Panel_AuxSkillUI]: AuxSkillUI,
    [Panel.Panel_AuxPillUI]: AuxPillUI,
    [Panel.Panel_AuxDetailUI]: AuxDetailUI,
    [Panel.Panel_AuxDetailSkinUI]: AuxDetailSkinUI,
    [Panel.Panel_AuxSkinUI]: AuxSkinUI,
    [Panel.Panel_AuxAwakeUI]: AuxAwakeUI,
    [Panel.Panel_AuxAwakeDetailUI]: AuxAwakeDetailUI,
    [Panel.Panel_AuxEquipUpUI]: AuxEquipUpUI,
    [Panel.Panel_ChooseAuxEquipUI]: ChooseAuxEquipUI,
    [Panel.Panel_FootprintPreviewUI]: FootprintPreviewUI,
    [Panel.Panel_AuxComposeUI]: AuxComposeUI,
    [Panel.Panel_SkinRenewUI]: SkinRenewUI,
    [Panel.Panel_AuxUpRewardUI]: AuxUpRewardUI,
    [Panel.Panel_Aux2SkillSkinTipUI]: Aux2SkillSkinTipUI,
  },
  cells: { AuxEquipCell, AuxSkillCell },
  dots,
  handlers: [AuxMsgHdlr, LimitSkinMsgHdlr],
  start: regAuxLines,
  items: auxItems,
  looks: auxLooks,
} satisfies Feature;
