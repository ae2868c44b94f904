import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/aux1';
import * as Panel from '../../ids/panels';
import { AuxEquipCell } from './AuxEquipCell';
import { AuxEquipTipUI } from './AuxEquipTipUI';
import { AuxMsgHdlr } from './AuxMsgHdlr';
import { AuxSkillCell } from './AuxSkillCell';
import { FootprintPreviewUI } from './FootprintPreviewUI';
import { regAuxLines } from './lines';
import { auxItems, auxLooks } from './looks';

export const aux1 = {
  panels: { [Panel.Panel_AuxEquipTipUI]: AuxEquipTipUI, [Panel.Panel_FootprintPreviewUI]: FootprintPreviewUI },
  cells: { AuxEquipCell, AuxSkillCell },
  dots,
  handlers: [AuxMsgHdlr],
  start: regAuxLines,
  items: auxItems,
  looks: auxLooks,
} satisfies Feature;
