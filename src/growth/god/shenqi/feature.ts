/*
 * Gathers what the artifact and god screens contribute to the program in one object: panels by id,
 * cells by name, message handlers and badge rules. Pages shown inside another panel, such as
 * MedicineUI in GodUI, are created by their owner and have no entry.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/shenqi';
import * as Panel from '../../../ids/panels';
import { MedicineCell, MeridianCell, MeridianItemCell } from './god/cells';
import { GodMsgHdlr } from './god/GodMsgHdlr';
import { GodUI } from './god/GodUI';
import { ShenqiAwakeUI, ShenqiJilingUI } from './layerPanels';
import { ShenqiMsgHdlr } from './ShenqiMsgHdlr';
import { ShenqiQilingTipUI } from './ShenqiQilingTipUI';
import { ShenqiShenyuanUI } from './ShenqiShenyuanUI';
import { ShenqiAddUI, ShenqiDetailUI } from './ShenqiTips';
import { ShenqiUI } from './ShenqiUI';
import { ShenqiYuanhunSkillUI } from './ShenqiYuanhunSkillUI';
import { ShenqiYuanhunUI } from './ShenqiYuanhunUI';
import { YuanhunSkillCell } from './YuanhunSkillCell';

/**
 * The cells use shorthand keys, so renaming a class also renames its key. With satisfies the shape
 * is checked against Feature while the exact types of the entries are kept.
 */
export const shenqi = {
  panels: {
    [Panel.Panel_GodUI]: GodUI,
    [Panel.Panel_ShenqiAddUI]: ShenqiAddUI,
    [Panel.Panel_ShenqiAwakeUI]: ShenqiAwakeUI,
    [Panel.Panel_ShenqiDetailUI]: ShenqiDetailUI,
    [Panel.Panel_ShenqiJilingUI]: ShenqiJilingUI,
    [Panel.Panel_ShenqiQilingTipUI]: ShenqiQilingTipUI,
    [Panel.Panel_ShenqiShenyuanUI]: ShenqiShenyuanUI,
    [Panel.Panel_ShenqiUI]: ShenqiUI,
    [Panel.Panel_ShenqiYuanhunSkillUI]: ShenqiYuanhunSkillUI,
    [Panel.Panel_ShenqiYuanhunUI]: ShenqiYuanhunUI,
  },
  cells: { MedicineCell, MeridianCell, MeridianItemCell, YuanhunSkillCell },
  handlers: [ShenqiMsgHdlr, GodMsgHdlr],
  dots,
} satisfies Feature;
