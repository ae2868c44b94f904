/*
 * Builds the dots of the faxiang panel: four for each member, plus one for a free battle slot. The
 * `reg_` functions turn members into rows that name a rule and pass the member's id, and the rule
 * then makes its test from that id. `ofOne` adds the conditions that the four member rules share,
 * so they state only their items, extra events and own check.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { canRaise, canStep } from '../../common/growth/Line';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import type { Aux2FaxiangCfg } from '../../growth/aux2/faxiang/Aux2FaxiangCfg';
import type { Aux2FaxiangMgr } from '../../growth/aux2/faxiang/Aux2FaxiangMgr';
import { FaxiangUtil } from '../../growth/aux2/faxiang/FaxiangUtil';
import { levelLine, stageLine, starLine } from '../../growth/aux2/faxiang/lines';
import { AuxType_faxiang } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import { DotEvent_Aux2Change, DotEvent_BagItemChange, DotEvent_faxiang_battle, DotEvent_faxiang_upskill } from '../../ids/dotEvents';
import { Func_Faxiang } from '../../ids/functions';
import { RoleMgr } from '../../role/RoleMgr';
import { members } from '../members';

/** The four tabs of the faxiang panel: level, star, stage and books. */
const faxiang = (rule: string, kind: number) => (): DotRow[] =>
  members(AuxType_faxiang).map((id) => dot(rule, DotUtil.genFaxiangDotType(id, kind), id));
/**
 * The kind, 0 to 3, keeps the four dots of one faxiang apart. The first argument is the name of an
 * exported rule below, passed as a plain string, so the compiler does not notice here when that
 * export is renamed.
 */
export const reg_changeProfessionUI_faxiangUI_upgrade = faxiang('Dot_faxiang_upgrade', 0);
export const reg_changeProfessionUI_faxiangUI_upstar = faxiang('Dot_faxiang_upstar', 1);
export const reg_changeProfessionUI_faxiangUI_upstage = faxiang('Dot_faxiang_upstage', 2);
export const reg_changeProfessionUI_faxiangUI_upskill = faxiang('Dot_faxiang_upskill', 3);

/**
 * These are functions and not constants, so the managers are first asked when a rule needs them
 * and not while the module loads.
 */
const mgr = (): Aux2FaxiangMgr => Aux2Mgr.ins().getMgr(AuxType_faxiang);
const cfg = (): Aux2FaxiangCfg => Aux2Mgr.ins().getCfg(AuxType_faxiang);

/** Something to do for one faxiang of a role that has changed its profession. */
const ofOne = (typeId: number, { events = [], ...rule }: Pick<Rule, 'items' | 'events' | 'test'>): Rule => ({
  ...rule,
  func: Func_Faxiang,
  events: [DotEvent_Aux2Change, ...events],
  own: [AuxType_faxiang, typeId],
  // `rule` is the rest of the parameter here and hides the imported function. Since this test
  // stands after the spread it replaces the caller's test, which it runs last, only for a changed
  // profession and an active faxiang.
  test: () => RoleMgr.ins().hasChangeProfession() && mgr().isActive(typeId) && rule.test(),
});
export const Dot_faxiang_upgrade = rule((typeId: number) =>
  ofOne(typeId, { items: [mgr().getUpgradeItemId()], test: () => canRaise(levelLine, typeId) }),
);
/**
 * Stars are paid with the faxiang's own activation item, so the watched item differs by `typeId`,
 * unlike that of the level rule.
 */
export const Dot_faxiang_upstar = rule((typeId: number) =>
  ofOne(typeId, { items: [cfg().getActItemId(typeId)], test: () => canRaise(starLine, typeId) }),
);
/**
 * Steps use `canStep` and not `canRaise`, and two items are watched: the one for stages and the
 * one for breaks.
 */
export const Dot_faxiang_upstage = rule((typeId: number) =>
  ofOne(typeId, { items: [mgr().getUpstageItemId(), mgr().getUpstageBreakItemId()], test: () => canStep(stageLine, typeId) }),
);
export const Dot_faxiang_upskill = rule((typeId: number) =>
  ofOne(typeId, {
    events: [DotEvent_BagItemChange, DotEvent_faxiang_upskill],
    // A single book is enough, whether it raises a skill or teaches a new one.
    test: () =>
      mgr()
        .getAllBookItems()
        .some(({ itemId }) => FaxiangUtil.canUpSkill(typeId, itemId) || FaxiangUtil.canStudySkill(typeId, itemId)),
  }),
);
/** A slot is free, and so is a faxiang of a type that none of the others has. */
export const Dot_faxiang_battle = rule(
  () => ({
    func: Func_Faxiang,
    items: [mgr().getActiveZhanweiItemId()],
    events: [DotEvent_Aux2Change, DotEvent_faxiang_battle],
    own: [AuxType_faxiang],
    // Only counts are compared. With 3 slots, 2 in battle, 3 active types and 2 types in battle
    // the dot is lit; with just 2 active types it stays dark, although a slot is free.
    test: () =>
      RoleMgr.ins().hasChangeProfession() &&
      mgr().getZhanweiIds().length > mgr().getBattleCnt() &&
      mgr().getActiveTypes().length > mgr().getBattleTypes().length,
  }),
  Badge.FaxiangBattle,
);
