/*
 * Collects what fengmo contributes to the program into one constant: panels by id, a message
 * handler, cells, skill and item lookups, a town icon and badge rules. The lookups are functions
 * that take an id or a quality and call `ins()` in their body, so loading this module does not
 * itself ask for the configuration. `satisfies` checks the object against `Feature` while its own
 * narrower type stays visible to importers.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { PSkillOwner_FmSystem } from '../../../battle/skillOwners';
import { EquipSrc_Hunyu } from '../../../common/item/equipSrc';
import * as dots from '../../../dot/rules/fengmo';
import { Activity_KaifuFengmoTreasure } from '../../../ids/activities';
import type { LocalMsg_FMSYSTEM_HunyuChange } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { FengmoTreasureUI } from './FengmoTreasureUI';
import { FmChangeJobUI } from './FmChangeJobUI';
import { FmSystemActSkillTipUI } from './FmSystemActSkillTipUI';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemHunyuTipUI } from './FmSystemHunyuTipUI';
import { FmSystemLyUI } from './FmSystemLyUI';
import { FmSystemMapUI } from './FmSystemMapUI';
import { FmSystemMsgHdlr } from './FmSystemMsgHdlr';
import { FmSystemSkillTipUI } from './FmSystemSkillTipUI';
import { FmSystemUI } from './FmSystemUI';
import { FmSystemUtil } from './FmSystemUtil';
import { HunyuSlotCell } from './HunyuSlotCell';
import { LingqiaoPointCell } from './LingqiaoPointCell';

/**
 * Declaration merging enters this local message in the shared payload map with `void`, meaning it
 * carries no data. It is types only and leaves nothing at run time, which is why the id can come
 * in through `import type`.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_FMSYSTEM_HunyuChange]: void;
  }
}

export const fengmo = {
  panels: {
    [Panel.Panel_FengmoTreasureUI]: FengmoTreasureUI,
    [Panel.Panel_FmChangeJobUI]: FmChangeJobUI,
    [Panel.Panel_FmSystemActSkillTipUI]: FmSystemActSkillTipUI,
    [Panel.Panel_FmSystemHunyuTipUI]: FmSystemHunyuTipUI,
    [Panel.Panel_FmSystemLyUI]: FmSystemLyUI,
    [Panel.Panel_FmSystemMapUI]: FmSystemMapUI,
    [Panel.Panel_FmSystemSkillTipUI]: FmSystemSkillTipUI,
    [Panel.Panel_FmSystemUI]: FmSystemUI,
  },
  handlers: [FmSystemMsgHdlr],
  cells: { HunyuSlotCell, LingqiaoPointCell },
  skills: {
    [PSkillOwner_FmSystem]: {
      passiveType: (id) => FmSystemCfg.ins().getPSkillPassiveType(id),
      passiveNameUrl: (id) => FmSystemCfg.ins().getPSkillBattleNameUrl(id),
    },
  },
  townIcons: {
    draws: [icon('fengmoTreasureGrp', Activity_KaifuFengmoTreasure, Panel.Panel_FengmoTreasureUI)],
  },
  dots,
  items: {
    [EquipSrc_Hunyu]: {
      icon: (id) => FmSystemCfg.ins().getHunyuIconById(id),
      name: (id) => FmSystemCfg.ins().getHunyuNameById(id),
      // Takes a quality, unlike the two lookups above, which take an item id.
      tipColor: (quality) => FmSystemUtil.getHunyuNameColorStrByQuality(quality),
    },
  },
} satisfies Feature;
