import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/aux1';
import type { LocalMsg_AUXEQUIP_OneKeyAdd } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { AuxAwakeDetailUI } from './AuxAwakeDetailUI';
import { AuxAwakeUI } from './AuxAwakeUI';
import { AuxComposeUI } from './AuxComposeUI';
import { AuxEquipCell } from './AuxEquipCell';
import { AuxEquipTipUI } from './AuxEquipTipUI';
import { AuxEquipUpUI } from './AuxEquipUpUI';
import { AuxMsgHdlr } from './AuxMsgHdlr';
import { AuxPillUI } from './AuxPillUI';
import { AuxSkillCell } from './AuxSkillCell';
import { AuxSkillUI } from './AuxSkillUI';
import { AuxUpRewardUI } from './AuxUpRewardUI';
import { ChooseAuxEquipUI } from './ChooseAuxEquipUI';
import { FootprintPreviewUI } from './FootprintPreviewUI';
import { regAuxLines } from './lines';
import { auxItems, auxLooks } from './looks';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_AUXEQUIP_OneKeyAdd]: { ids: readonly number[] };
  }
}

export const aux1 = {
  panels: {
    [Panel.Panel_AuxEquipTipUI]: AuxEquipTipUI,
    [Panel.Panel_AuxSkillUI]: AuxSkillUI,
    [Panel.Panel_AuxPillUI]: AuxPillUI,
    [Panel.Panel_AuxAwakeUI]: AuxAwakeUI,
    [Panel.Panel_AuxAwakeDetailUI]: AuxAwakeDetailUI,
    [Panel.Panel_AuxEquipUpUI]: AuxEquipUpUI,
    [Panel.Panel_ChooseAuxEquipUI]: ChooseAuxEquipUI,
    [Panel.Panel_FootprintPreviewUI]: FootprintPreviewUI,
    [Panel.Panel_AuxComposeUI]: AuxComposeUI,
    [Panel.Panel_AuxUpRewardUI]: AuxUpRewardUI,
  },
  cells: { AuxEquipCell, AuxSkillCell },
  dots,
  handlers: [AuxMsgHdlr],
  start: regAuxLines,
  items: auxItems,
  looks: auxLooks,
} satisfies Feature;
