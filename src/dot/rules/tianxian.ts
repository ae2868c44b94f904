/*
 * Registers the dots of the tianxian screens and holds their rules. The registration functions
 * turn the members into rows, one set per screen, and each row hands the aux type and the member
 * id to the rule it names. The rules come from two helpers, one for the plain lines of level, star
 * and stage, one for the soul; both insist that the member is active before they look at costs.
 * The bond button stands apart and checks all bonds at once.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { canRaise, type Line } from '../../common/growth/Line';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { ownLevels } from '../../growth/aux2/levels';
import type { Aux2TianxianCfg } from '../../growth/aux2/tianxian/Aux2TianxianCfg';
import type { Aux2TianxianMgr } from '../../growth/aux2/tianxian/Aux2TianxianMgr';
import * as Kind from '../../growth/aux2/tianxian/dotKinds';
import { slotLine, soulStageLine, stageLine, starLine } from '../../growth/aux2/tianxian/lines';
import { Tianxian_Huahun, Tianxian_Level, Tianxian_Stage, Tianxian_Star, TianxianUtil } from '../../growth/aux2/tianxian/TianxianUtil';
import { TianxianXianyuanCfg } from '../../growth/aux2/tianxian/TianxianXianyuanCfg';
import { AuxType_tianxian } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import * as Func from '../../ids/functions';
import { members } from '../members';

/**
 * Each member gets a group whose content is named by a string and filled with the member's id; the
 * pill, compose and bond buttons exist once for the whole screen.
 */
export const reg_tianxianUI_tianxianBtn = (): DotRow[] => [
  ...members(AuxType_tianxian).map((id) => comp(DotUtil.genTianxianDotType(id, Tianxian_Level), 'reg_tianxian_up', id)),
  dot('Dot_aux2_pillBtn', Badge.TianxianPill, AuxType_tianxian),
  dot('Dot_aux2_composebtn', Badge.TianxianCompose, AuxType_tianxian),
  dot('Dot_tianxian_xianyuanBtn'),
];
/**
 * Called with one member id, it gives the children of that member's group: level, activation and
 * armour. The armour is again a named group, which receives the aux type and the id.
 */
export const reg_tianxian_up = (id: number): DotRow[] => [
  dot('Dot_tianxian_up', DotUtil.genTianxianDotType(id, Kind.Dot_TianxianLevel), AuxType_tianxian, id),
  dot('Dot_aux2_active', DotUtil.genTianxianDotType(id, Kind.Dot_TianxianActive), AuxType_tianxian, id),
  comp(DotUtil.genTianxianDotType(id, Kind.Dot_TianxianArmour), 'reg_armourUI', AuxType_tianxian, id),
];
/**
 * A flat list with a single dot per member, as this screen asks just one question of each.
 */
export const reg_tianxianUI_xianweiBtn = (): DotRow[] =>
  members(AuxType_tianxian).map((id) => dot('Dot_tianxian_upstar', DotUtil.genTianxianDotType(id, Tianxian_Star), AuxType_tianxian, id));
export const reg_tianxianUI_tianziBtn = (): DotRow[] =>
  members(AuxType_tianxian).map((id) => dot('Dot_tianxian_upstage', DotUtil.genTianxianDotType(id, Tianxian_Stage), AuxType_tianxian, id));
/**
 * Three dots per member: one for the soul as a whole, and one each for its slot level and its
 * stage. The first lights exactly when one of the other two does, since its test joins theirs.
 */
export const reg_tianxianUI_huahunBtn = (): DotRow[] =>
  members(AuxType_tianxian).map((id) =>
    comp(DotUtil.genTianxianDotType(id, Tianxian_Huahun), [
      dot('Dot_tianxian_huahun', DotUtil.genTianxianDotType(id, Kind.Dot_Huahun), AuxType_tianxian, id),
      dot('Dot_tianxian_huahun_upgrade', DotUtil.genTianxianDotType(id, Kind.Dot_HuahunLevel), AuxType_tianxian, id),
      dot('Dot_tianxian_huahun_upstage', DotUtil.genTianxianDotType(id, Kind.Dot_HuahunStage), AuxType_tianxian, id),
    ]),
  );

/**
 * Always the manager of the tianxian type, whatever aux type a rule receives. The rows above pass
 * that same type, so the two agree.
 */
const mgr = (): Aux2TianxianMgr => Aux2Mgr.ins().getMgr(AuxType_tianxian);
const cfg = (): Aux2TianxianCfg => Aux2Mgr.ins().getCfg(AuxType_tianxian);
/**
 * Added for the soul rules alone; the plain lines do not listen to these.
 */
const SOUL_EVENTS = [Dot.DotEvent_HuahunShenbing, Dot.DotEvent_TianxianHuahun, Dot.DotEvent_TianxianHuahunReq];

/** A line of one tianxian that can be raised. */
const raises = (line: Line, [auxType, typeId]: readonly [number, number], more: Pick<Rule, 'func' | 'items'>): Rule => ({
  ...more,
  events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_Aux2Upgrade, Dot.DotEvent_Aux2Change],
  own: [auxType, typeId],
  // An inactive member stops here, so a line that could be paid for does not light the dot before
  // activation.
  test: () => mgr().isActive(typeId) && canRaise(line, typeId),
});
/**
 * The level line is chosen by the aux type, whereas stars and stages below use fixed lines.
 */
export const Dot_tianxian_up = rule((auxType: number, typeId: number) =>
  raises(ownLevels(auxType, 'role'), [auxType, typeId], { func: Func.Func_Tianxian, items: [cfg().getUpgradeItemId()] }),
);
/**
 * Two items bear on a star: the first is the same for all members, the second depends on the
 * member.
 */
export const Dot_tianxian_upstar = rule((auxType: number, typeId: number) =>
  raises(starLine, [auxType, typeId], { func: Func.Func_TianxianUpStar, items: [cfg().getUpStarItemId1(), cfg().getUpStarItemId2(typeId)] }),
);
export const Dot_tianxian_upstage = rule((auxType: number, typeId: number) =>
  raises(stageLine, [auxType, typeId], { func: Func.Func_TianxianUpStage, items: [cfg().getUpStageItemId()] }),
);

/** The soul asks for a level of one of its slots, or for its next stage. */
const canRaiseSlot = (typeId: number): boolean => mgr().canHuahunUpgrade(typeId) && canRaise(slotLine, typeId);
/**
 * The same manager check with the opposite sign as for the slots, so the two can never both hold.
 * While the slots still have levels to take, the stage stays out of it even if it could be paid;
 * once they have none, the slot cost no longer matters.
 */
const canRaiseSoul = (typeId: number): boolean => !mgr().canHuahunUpgrade(typeId) && canRaise(soulStageLine, typeId);
/**
 * Like the helper above, but the condition comes in as a function of the member id, which lets the
 * three soul rules combine slot and stage as they need.
 */
const soul = (auxType: number, typeId: number, items: readonly number[], test: (typeId: number) => boolean): Rule => ({
  func: Func.Func_TianxianHuahun,
  items,
  events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_Aux2Upgrade, Dot.DotEvent_Aux2Change, ...SOUL_EVENTS],
  own: [auxType, typeId],
  // Activation is checked once here, so the conditions handed in need not repeat it.
  test: () => mgr().isActive(typeId) && test(typeId),
});
/**
 * Names the items of both steps, because either of them can light this dot.
 */
export const Dot_tianxian_huahun = rule((auxType: number, typeId: number) =>
  soul(auxType, typeId, [cfg().getHuahunUpgradeItemId(), cfg().getHuahunUpstageItemId()], (id) => canRaiseSlot(id) || canRaiseSoul(id)),
);
/**
 * Names just the slot item; a stage that is due does not light this dot.
 */
export const Dot_tianxian_huahun_upgrade = rule((auxType: number, typeId: number) =>
  soul(auxType, typeId, [cfg().getHuahunUpgradeItemId()], canRaiseSlot),
);
export const Dot_tianxian_huahun_upstage = rule((auxType: number, typeId: number) =>
  soul(auxType, typeId, [cfg().getHuahunUpstageItemId()], canRaiseSoul),
);

/** A bond is complete, and not activated yet. */
export const Dot_tianxian_xianyuanBtn = rule(
  () => ({
    func: Func.Func_Tianxian,
    events: [Dot.DotEvent_Aux2Change, Dot.DotEvent_Aux2Upgrade, Dot.DotEvent_tianxian_xianyuanBtn],
    // Both halves are needed: a bond that meets its conditions keeps meeting them after activation
    // as far as this test knows, so the second check is what turns the dot off.
    test: () =>
      TianxianXianyuanCfg.ins()
        .getXianyuanIds()
        .some((id) => TianxianUtil.checkCanActiveXianyuan(id) && !mgr().isXianyuanActive(id)),
  }),
  Badge.TianxianXianyuan,
);
