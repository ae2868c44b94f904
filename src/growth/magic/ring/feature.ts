/*
 * Gathers what the rest of the program looks up about magic rings and exports it as one object.
 * Panels and cells are given as classes, to be created when needed, while the callbacks for skills
 * and looks ask MagicCfg at the time of the call, so building the object reads no ring table
 * through them.
 */
import { SubHuntUI } from '../../../activity/base/draw/SubHuntUI';
import { wonderfulTab } from '../../../activity/wonderful/wonderfulTabs';
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { PSkillOwner_Magic } from '../../../battle/skillOwners';
import * as dots from '../../../dot/rules/magicRing';
import { Activity_KaifuMagicRingTreasure, Activity_WonderfulMagicRingTreasure } from '../../../ids/activities';
import { AuxType_devilring } from '../../../ids/auxTypes';
import * as Panel from '../../../ids/panels';
import { MagicCfg } from '../magic/MagicCfg';
import { MagicRingComposeUI } from './MagicRingComposeUI';
import { MagicRingDetailUI } from './MagicRingDetailUI';
import { MagicRingLightUpUI } from './MagicRingLightUpUI';
import { MagicRingSkillTipUI } from './MagicRingSkillTipUI';
import { MagicRingTipinSelUI } from './MagicRingTipinSelUI';
import { MagicRingTipinUI } from './MagicRingTipinUI';
import { MagicRingTreasureCfg } from './MagicRingTreasureCfg';
import { MagicRingTreasureUI } from './MagicRingTreasureUI';
import { RingFoodCell } from './RingFoodCell';

/**
 * The treasure hunt has two entrances: a town icon opens its own panel for one activity, and the
 * other activity shows it as a tab. Both use the same MagicRingTreasureCfg, which the tab fetches
 * inside its callback and not while this object is built. A ring's look goes through its resource
 * id, so id 12 gives the key devilring_12.
 */
export const magicRing = {
  panels: {
    [Panel.Panel_MagicRingComposeUI]: MagicRingComposeUI,
    [Panel.Panel_MagicRingDetailUI]: MagicRingDetailUI,
    [Panel.Panel_MagicRingLightUpUI]: MagicRingLightUpUI,
    [Panel.Panel_MagicRingSkillTipUI]: MagicRingSkillTipUI,
    [Panel.Panel_MagicRingTipinSelUI]: MagicRingTipinSelUI,
    [Panel.Panel_MagicRingTipinUI]: MagicRingTipinUI,
    [Panel.Panel_MagicRingTreasureUI]: MagicRingTreasureUI,
  },
  cells: { RingFoodCell },
  skills: { [PSkillOwner_Magic]: { passiveType: (skillId) => MagicCfg.ins().getPSkillPassiveType(skillId) } },
  townIcons: {
    draws: [icon('magicRingTreasureGrp', Activity_KaifuMagicRingTreasure, Panel.Panel_MagicRingTreasureUI)],
  },
  dots,
  activityTabs: [wonderfulTab(Activity_WonderfulMagicRingTreasure, (data) => new SubHuntUI(data, MagicRingTreasureCfg.ins(), 'mojie_xunbao_desc'))],
  looks: { [AuxType_devilring]: { key: (ringId) => MagicCfg.ins().getMagicRingResKey(MagicCfg.ins().getMagicRingResId(ringId)) } },
} satisfies Feature;
