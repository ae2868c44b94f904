/*
 * Gathers what the fusion beasts add to the program into one object: panels by id, the message
 * handler, a cell, badge rules, looks and skill lookups. Whoever reads it finds an entry by its
 * key, such as a panel id or the owner of a skill. `satisfies Feature` checks the shape while the
 * object keeps its own narrower type.
 */
import type { Feature } from '../../../app/Feature';
import { PSkillOwner_SyzygySkin, SkillOwner_SyzygySkin } from '../../../battle/skillOwners';
import * as dots from '../../../dot/rules/syzygy';
import { AuxType_heti } from '../../../ids/auxTypes';
import * as Panel from '../../../ids/panels';
import { HufuCell } from './HufuCell';
import { SyzygyAssistSelUI } from './SyzygyAssistSelUI';
import { SyzygyCfg } from './SyzygyCfg';
import { SyzygyConfirmUI } from './SyzygyConfirmUI';
import { SyzygyDiKangWeiYaSkillTipUI } from './SyzygyDiKangWeiYaSkillTipUI';
import { SyzygyHufuPreviewUI } from './SyzygyHufuPreviewUI';
import { SyzygyMsgHdlr } from './SyzygyMsgHdlr';
import { SyzygySkillSettingUI } from './SyzygySkillSettingUI';
import { SyzygySkillTipUI } from './SyzygySkillTipUI';
import { SyzygySkinSkillTipUI } from './SyzygySkinSkillTipUI';
import { SyzygySkinUI } from './SyzygySkinUI';
import { SyzygyUI } from './SyzygyUI';
import { SyzygyWeiYaSkillTipUI } from './SyzygyWeiYaSkillTipUI';

/**
 * The bracketed keys are constants from the id modules, so two equal ids within one group would
 * leave just the later entry.
 */
export const syzygy = {
  panels: {
    [Panel.Panel_SyzygyUI]: SyzygyUI,
    [Panel.Panel_SyzygyAssistSelUI]: SyzygyAssistSelUI,
    [Panel.Panel_SyzygyConfirmUI]: SyzygyConfirmUI,
    [Panel.Panel_SyzygyDiKangWeiYaSkillTipUI]: SyzygyDiKangWeiYaSkillTipUI,
    [Panel.Panel_SyzygyHufuPreviewUI]: SyzygyHufuPreviewUI,
    [Panel.Panel_SyzygySkillSettingUI]: SyzygySkillSettingUI,
    [Panel.Panel_SyzygySkillTipUI]: SyzygySkillTipUI,
    [Panel.Panel_SyzygySkinSkillTipUI]: SyzygySkinSkillTipUI,
    [Panel.Panel_SyzygySkinUI]: SyzygySkinUI,
    [Panel.Panel_SyzygyWeiYaSkillTipUI]: SyzygyWeiYaSkillTipUI,
  },
  handlers: [SyzygyMsgHdlr],
  cells: { HufuCell },
  dots,
  looks: { [AuxType_heti]: { key: (beastId) => SyzygyCfg.ins().getBeastResKeyById(beastId) } },
  skills: {
    [AuxType_heti]: {
      // Being functions, these fetch the configuration when a skill is looked up and not while the
      // module loads. Active and passive skills of a beast share one key.
      activeRow: (id) => SyzygyCfg.ins().getActSkillCnf(id),
      passiveType: (id) => SyzygyCfg.ins().getPSkillPassiveType(id),
      passiveNameUrl: (id) => SyzygyCfg.ins().getPSkillBattleNameUrl(id),
    },
    [SkillOwner_SyzygySkin]: { activeRow: (id) => SyzygyCfg.ins().getSkinActSkillCnf(id) },
    [PSkillOwner_SyzygySkin]: {
      // Skins keep their active and passive skills under two separate owners, each with lookups of
      // its own.
      passiveType: (id) => SyzygyCfg.ins().getSkinPSkillPassiveType(id),
      passiveNameUrl: (id) => SyzygyCfg.ins().getSkinPSkillBattleNameUrl(id),
    },
  },
} satisfies Feature;
