/*
 * Registers the avatar screens with the app as one feature: panels by their ids, the cell, the
 * badge rules, and lookups for the figure's look and for passive skills. The panel modules stay
 * unaware of this record, which only ties ids to them.
 */
import type { Feature } from '../../../app/Feature';
import { PSkillOwner_Huashen } from '../../../battle/skillOwners';
import { Look_Huashen } from '../../../common/model/slots';
import * as dots from '../../../dot/rules/huashen';
import * as Panel from '../../../ids/panels';
import { FaqiCell } from './FaqiCell';
import { FlyFaqiUI } from './FlyFaqiUI';
import { FlyHuashenCfg } from './FlyHuashenCfg';
import { FlyHuashenPillUI } from './FlyHuashenPillUI';
import { HuashenActiveUI } from './HuashenActiveUI';
import { HuashenComposeUI } from './HuashenComposeUI';
import { HuashenDetailUI } from './HuashenDetailUI';
import { HuashenSkillTipUI } from './HuashenSkillTipUI';

/**
 * The two lookups are functions, so the config singleton is fetched when a look or skill is asked
 * for, not while this module loads. The skill tip is a panel but stays out of the small ones.
 */
export const huashen = {
  panels: {
    [Panel.Panel_FlyFaqiUI]: FlyFaqiUI,
    [Panel.Panel_FlyHuashenPillUI]: FlyHuashenPillUI,
    [Panel.Panel_HuashenActiveUI]: HuashenActiveUI,
    [Panel.Panel_HuashenComposeUI]: HuashenComposeUI,
    [Panel.Panel_HuashenDetailUI]: HuashenDetailUI,
    [Panel.Panel_HuashenSkillTipUI]: HuashenSkillTipUI,
  },
  smallPanels: [
    Panel.Panel_FlyFaqiUI,
    Panel.Panel_FlyHuashenPillUI,
    Panel.Panel_HuashenActiveUI,
    Panel.Panel_HuashenComposeUI,
    Panel.Panel_HuashenDetailUI,
  ],
  cells: { FaqiCell },
  dots,
  looks: { [Look_Huashen]: { key: (id) => FlyHuashenCfg.ins().getHuashenResKey(id) } },
  skills: { [PSkillOwner_Huashen]: { passiveType: (id) => FlyHuashenCfg.ins().getPSkillPassiveType(id) } },
} satisfies Feature;
