/*
 * Lays out the yijieshenmo dots as a tree and decides when each one lights. Every member has a
 * detail, a skill and a yinghun group, and the yinghun group contains a further one for tactics.
 * Ids gathered on the way down go into the badge key and the rule arguments in the same order. The
 * rules pass through ofOne, which marks the member concerned and holds the dot back until that
 * member is active.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { canRaise } from '../../common/growth/Line';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { ownLevels } from '../../growth/aux2/levels';
import type { Aux2YiJieShenMoCfg } from '../../growth/aux2/yijieshenmo/Aux2YiJieShenMoCfg';
import type { Aux2YiJieShenMoMgr } from '../../growth/aux2/yijieshenmo/Aux2YiJieShenMoMgr';
import * as Kind from '../../growth/aux2/yijieshenmo/dotKinds';
import { canRaiseSkill, canRaiseSoul, canRaiseTactics, starLine } from '../../growth/aux2/yijieshenmo/lines';
import { AuxType_yijieshenmo } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_Yijieshenmo } from '../../ids/functions';
import { members } from '../members';

/**
 * Two members would give 2 × 3 groups and one pill row, 7 in all.
 */
export const reg_yijieshenmoUI = (): DotRow[] => [
  ...members(AuxType_yijieshenmo).flatMap((id) => [
    comp(DotUtil.genYijieshenmoDotType(id, Kind.Shenmo_Detail), 'reg_yijieshenmo_up', id),
    comp(DotUtil.genYijieshenmoDotType(id, Kind.Shenmo_Skill), [
      dot('Dot_yijieshenmo_skill_up', DotUtil.genYijieshenmoDotType(id, Kind.Dot_ShenmoSkill), AuxType_yijieshenmo, id),
    ]),
    comp(DotUtil.genYijieshenmoDotType(id, Kind.Shenmo_Yinghun), 'reg_yijieshenmo_yinghun_dots', id),
  ]),
  dot('Dot_aux2_pillBtn', Badge.YijieshenmoPill, AuxType_yijieshenmo),
];
export const reg_yijieshenmo_up = (id: number): DotRow[] => [
  dot('Dot_yijieshenmo_up', DotUtil.genYijieshenmoDotType(id, Kind.Dot_ShenmoLevel), AuxType_yijieshenmo, id),
  dot('Dot_aux2_active', DotUtil.genYijieshenmoDotType(id, Kind.Dot_ShenmoActive), AuxType_yijieshenmo, id),
  dot('Dot_yijieshenmo_break', DotUtil.genYijieshenmoDotType(id, Kind.Dot_ShenmoStar), AuxType_yijieshenmo, id),
];
/**
 * The soul id is a third part of the key, without which all souls of a member would share one
 * badge. The tactics group follows as one row for the member.
 */
export const reg_yijieshenmo_yinghun_dots = (id: number): DotRow[] => [
  ...Aux2Mgr.ins()
    .getCfg(AuxType_yijieshenmo)
    .getAllYingHunIds()
    .map((soul) => dot('Dot_yijieshenmo_yinghun_up', DotUtil.genYijieshenmoDotType(id, Kind.Dot_Soul, soul), AuxType_yijieshenmo, id, soul)),
  comp(DotUtil.genYijieshenmoDotType(id, Kind.Dot_TacticsPanel), 'reg_yijieshenmo_tactics_up_dots', id),
];
/**
 * cfg is declared further down. That works because this body runs only when it is called, after
 * the module has loaded.
 */
export const reg_yijieshenmo_tactics_up_dots = (id: number): DotRow[] =>
  cfg()
    .getAllTacticsIds()
    .map((tactics) =>
      dot('Dot_yijieshenmo_tactics_up', DotUtil.genYijieshenmoDotType(id, Kind.Dot_Tactics, tactics), AuxType_yijieshenmo, id, tactics),
    );

const mgr = (): Aux2YiJieShenMoMgr => Aux2Mgr.ins().getMgr(AuxType_yijieshenmo);
const cfg = (): Aux2YiJieShenMoCfg => Aux2Mgr.ins().getCfg(AuxType_yijieshenmo);
/**
 * Each rule has to name these events itself, since ofOne here adds none.
 */
const CHANGES = [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_Aux2Upgrade, Dot.DotEvent_Aux2Change];

/** Something to do for one shenmo that the player owns. */
const ofOne = (auxType: number, typeId: number, rule: Pick<Rule, 'func' | 'items' | 'events' | 'test'>): Rule => ({
  ...rule,
  own: [auxType, typeId],
  // The parameter hides the imported rule function inside ofOne. This line must follow the spread,
  // so that the guarded test replaces the one passed in.
  test: () => mgr().isActive(typeId) && rule.test(),
});
export const Dot_yijieshenmo_up = rule((auxType: number, typeId: number) =>
  ofOne(auxType, typeId, {
    func: Func_Yijieshenmo,
    items: [cfg().getUpgradeItemId()],
    events: CHANGES,
    test: () => canRaise(ownLevels(auxType), typeId),
  }),
);
/**
 * Paid with the item that getActItemId gives for this member, unlike the level item, which is the
 * same for all.
 */
export const Dot_yijieshenmo_break = rule((auxType: number, typeId: number) =>
  ofOne(auxType, typeId, { items: [cfg().getActItemId(typeId)], events: CHANGES, test: () => canRaise(starLine, typeId) }),
);
export const Dot_yijieshenmo_skill_up = rule((auxType: number, typeId: number) =>
  ofOne(auxType, typeId, {
    func: Func_Yijieshenmo,
    items: [cfg().getSkillUpgradeItemId()],
    events: CHANGES,
    // One dot stands for all skills of the member, so a single skill that can be raised is enough.
    // With no skill indexes the answer is false.
    test: () =>
      cfg()
        .getSkillIndexIds()
        .some((index) => canRaiseSkill(typeId, index)),
  }),
);
/**
 * Takes the soul id as a third argument, so each soul of a member is judged on its own. The item
 * comes from the manager here, not from the configuration.
 */
export const Dot_yijieshenmo_yinghun_up = rule((auxType: number, typeId: number, soulId: number) =>
  ofOne(auxType, typeId, {
    func: Func_Yijieshenmo,
    items: [mgr().getYinghunUpgradeItemId()],
    events: [...CHANGES, Dot.DotEvent_ShenmoYinghunUpgrade],
    test: () => canRaiseSoul(typeId, soulId),
  }),
);
/**
 * Names no items and relies on events alone: the three common ones, the yinghun upgrade and the
 * zhanji upgrade.
 */
export const Dot_yijieshenmo_tactics_up = rule((auxType: number, typeId: number, tacticsId: number) =>
  ofOne(auxType, typeId, {
    func: Func_Yijieshenmo,
    events: [...CHANGES, Dot.DotEvent_ShenmoYinghunUpgrade, Dot.DotEvent_ShenmoZhanjiUpgrade],
    test: () => canRaiseTactics(typeId, tacticsId),
  }),
);
