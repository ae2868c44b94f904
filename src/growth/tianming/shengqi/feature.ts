/*
 * Describes the artifact feature as one plain record: the class behind each panel id, the handler
 * for its messages, the cell class it brings, its town icon, its badge rules and the way a model
 * slot finds its artwork. The record holds no game logic of its own; it ties ids to the classes
 * and functions that do the work. The module also types the payload of one local message.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { Look_Shengqi } from '../../../common/model/slots';
import * as dots from '../../../dot/rules/shengqi';
import { Activity_KaifuShengqiTreasure } from '../../../ids/activities';
import type { LocalMsg_SHENGQI_KeyinXilianLockChange } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { LingzhuCell } from './LingzhuCell';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiComposeUI } from './ShengqiComposeUI';
import { ShengqiDetailUI } from './ShengqiDetailUI';
import { ShengqiJulingUI } from './ShengqiJulingUI';
import { ShengqiKeyinUI } from './ShengqiKeyinUI';
import { ShengqiKeyinXilianUI } from './ShengqiKeyinXilianUI';
import { ShengqiLingzhuUI } from './ShengqiLingzhuUI';
import { ShengqiMsgHdlr } from './ShengqiMsgHdlr';
import { ShengqiShengheUI } from './ShengqiShengheUI';
import { ShengqiSkillTipUI } from './ShengqiSkillTipUI';
import { ShengqiTreasureUI } from './ShengqiTreasureUI';

/**
 * Merges into the shared payload interface for the type checker and leaves nothing at run time.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_SHENGQI_KeyinXilianLockChange]: { index: number; lockStatus: boolean };
  }
}

/**
 * `satisfies` checks the record against `Feature` but keeps the narrower types of its entries,
 * which an annotation would widen.
 */
export const shengqi = {
  panels: {
    [Panel.Panel_ShengqiComposeUI]: ShengqiComposeUI,
    [Panel.Panel_ShengqiDetailUI]: ShengqiDetailUI,
    [Panel.Panel_ShengqiJulingUI]: ShengqiJulingUI,
    [Panel.Panel_ShengqiKeyinUI]: ShengqiKeyinUI,
    [Panel.Panel_ShengqiKeyinXilianUI]: ShengqiKeyinXilianUI,
    [Panel.Panel_ShengqiLingzhuUI]: ShengqiLingzhuUI,
    [Panel.Panel_ShengqiShengheUI]: ShengqiShengheUI,
    [Panel.Panel_ShengqiSkillTipUI]: ShengqiSkillTipUI,
    [Panel.Panel_ShengqiTreasureUI]: ShengqiTreasureUI,
  },
  handlers: [ShengqiMsgHdlr],
  cells: { LingzhuCell },
  townIcons: {
    draws: [icon('shengqiTreasureGrp', Activity_KaifuShengqiTreasure, Panel.Panel_ShengqiTreasureUI)],
  },
  dots,
  looks: { [Look_Shengqi]: { key: (id) => ShengqiCfg.ins().getShengqiResKey(id) } },
} satisfies Feature;
