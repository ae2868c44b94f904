/*
 * Gathers what the shenmo add to the game into one `Feature` object: panels, cells, config and
 * manager, skill sources, fighting allies and badge rules. Registration is by key, so other code
 * reaches these parts through panel ids, `AuxType_yijieshenmo` and the skill owners. The lookups
 * in `slotSkills` go through `Aux2Mgr` when called, not while this module loads.
 */
import type { Feature } from '../../../app/Feature';
import type { SkillSource } from '../../../battle/skillSources';
import { PSkillOwner_Shenmo, PSkillOwner_Yijieshenmo, PSkillOwner_Yijieshenmo2 } from '../../../battle/skillOwners';
import { SimKind } from '../../../battle/unitKinds';
import * as dots from '../../../dot/rules/yijieshenmo';
import { AuxType_yijieshenmo } from '../../../ids/auxTypes';
import type { LocalMsg_SHENMO_YinghunUpgrade, LocalMsg_SHENMO_ZhanjiUpgrade } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import * as Panel from '../../../ids/panels';
import { Aux2Mgr } from '../Aux2Mgr';
import { companionSkills, secondPassives } from '../companionSkills';
import { lineupAllies } from '../lineupAllies';
import { Aux2YiJieShenMoCfg } from './Aux2YiJieShenMoCfg';
import { Aux2YiJieShenMoMgr } from './Aux2YiJieShenMoMgr';
import { ShenmoSlotCell } from './ShenmoSlotCell';
import { SubYinghunDetailUI } from './SubYinghunDetailUI';
import { SubYJSMYingHunUI } from './SubYJSMYingHunUI';
import { YijieshenmoTacticsUI } from './YijieshenmoTacticsUI';
import { YinghunAttrCell } from './YinghunAttrCell';
import { YinghunCell } from './YinghunCell';
import { YJSMBattleUI } from './YJSMBattleUI';
import { YJSMSkillViewUI } from './YJSMSkillViewUI';
import { YJSMUI } from './YJSMUI';

/**
 * Ties the two local messages to the server replies they carry, so that senders and listeners are
 * checked against the same payload type. This exists for the type checker alone.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_SHENMO_YinghunUpgrade]: Messages['ShenmoYinghunUpgradeRes'];
    [LocalMsg_SHENMO_ZhanjiUpgrade]: Messages['ShenmoZhanjiUpgradeRes'];
  }
}

/**
 * Answers for skills that sit in slots, which have their own passive type and name picture in the
 * shenmo config.
 */
const slotSkills: SkillSource = {
  passiveType: (skillId) => Aux2Mgr.ins().getCfg(AuxType_yijieshenmo).getShenmoPSkillPassiveType(skillId),
  passiveNameUrl: (skillId) => Aux2Mgr.ins().getCfg(AuxType_yijieshenmo).getShenmoPSkillBattleNameUrl(skillId),
};

/**
 * `satisfies` checks the shape yet keeps the exact keys and types. The entries of `cells` use
 * shorthand, so renaming a cell class also renames its key. Two skill owners share one kind of
 * source, `companionSkills`, while the second passives and the slots have their own. The callback
 * of `allies` supplies the star level for a shenmo in the line-up.
 */
export const yijieshenmo = {
  panels: {
    [Panel.Panel_SubYinghunDetailUI]: SubYinghunDetailUI,
    [Panel.Panel_SubYJSMYingHunUI]: SubYJSMYingHunUI,
    [Panel.Panel_YijieshenmoTacticsUI]: YijieshenmoTacticsUI,
    [Panel.Panel_YJSMBattleUI]: YJSMBattleUI,
    [Panel.Panel_YJSMSkillViewUI]: YJSMSkillViewUI,
    [Panel.Panel_YJSMUI]: YJSMUI,
  },
  smallPanels: [Panel.Panel_YJSMBattleUI],
  cells: { ShenmoSlotCell, YinghunAttrCell, YinghunCell },
  companions: { [AuxType_yijieshenmo]: { cfg: Aux2YiJieShenMoCfg, mgr: Aux2YiJieShenMoMgr } },
  skills: {
    [AuxType_yijieshenmo]: companionSkills(AuxType_yijieshenmo),
    [PSkillOwner_Yijieshenmo]: companionSkills(AuxType_yijieshenmo),
    [PSkillOwner_Yijieshenmo2]: secondPassives(AuxType_yijieshenmo),
    [PSkillOwner_Shenmo]: slotSkills,
  },
  allies: lineupAllies(AuxType_yijieshenmo, SimKind.Shenmo, (mgr, typeId) => mgr.getStarLv(typeId)),
  dots,
} satisfies Feature;
