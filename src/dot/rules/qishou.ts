/*
 * Lists the badge rows of the qishou window and says when its badges are lit. Each id gets a group
 * that opens into upgrade, upstage and active badges; hunhuo and shouling get a group of their
 * own. The rules receive the id from their row, name the events and items that matter, and leave
 * the decision to canRaise and the other helpers.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { canRaise } from '../../common/growth/Line';
import { Dot_Qishou, Dot_QishouActive, Dot_QishouStage, Dot_QishouUp, Dot_Shouling } from '../../growth/tianming/tianming/dotKinds';
import { canActivateQishou, canRaiseQishou, hunhuoLine, shoulingLine, stageLine } from '../../growth/tianming/tianming/lines';
import { TianmingCfg } from '../../growth/tianming/tianming/TianmingCfg';
import { TianmingMgr } from '../../growth/tianming/tianming/TianmingMgr';
import { Badge } from '../../ids/badges';
import { DotEvent_KaifuTime, DotEvent_PlayerUpgrade, DotEvent_TmHunhuo, DotEvent_TmQishou } from '../../ids/dotEvents';
import { Func_Qishou } from '../../ids/functions';

/**
 * The instance is asked for at each call, not kept when the module loads.
 */
const cfg = (): TianmingCfg => TianmingCfg.ins();
const mgr = (): TianmingMgr => TianmingMgr.ins();
const common = { func: Func_Qishou, events: [DotEvent_PlayerUpgrade, DotEvent_TmQishou] };

/**
 * Hunhuo has one badge for the whole window, so its row carries no id; the shouling group opens
 * into one badge per id.
 */
export const reg_tianmingUI_subQishouUI = (): DotRow[] => [
  ...cfg()
    .getQishouIds()
    .map((id) => comp(DotUtil.genTianmingDotType(id, Dot_Qishou), 'reg_tianming_qishou_up', id)),
  comp(Badge.QishouHunhuo, [dot('Dot_tianmingUI_qishouHunhuoUI_upgrade')]),
  comp(Badge.QishouShouling, 'reg_subQishouUI_shoulingUI'),
];
export const reg_tianming_qishou_up = (id: number): DotRow[] => [
  dot('Dot_tianmingUI_subQishouUI_upgrade', DotUtil.genTianmingDotType(id, Dot_QishouUp), id),
  dot('Dot_tianmingUI_subQishouUI_upstage', DotUtil.genTianmingDotType(id, Dot_QishouStage), id),
  dot('Dot_tianmingUI_subQishouUI_active', DotUtil.genTianmingDotType(id, Dot_QishouActive), id),
];
export const reg_subQishouUI_shoulingUI = (): DotRow[] =>
  cfg()
    .getQishouIds()
    .map((id) => dot('Dot_tianmingUI_qishouShoulingUI_upgrade', DotUtil.genTianmingDotType(id, Dot_Shouling), id));

/**
 * The events given here replace those of the spread, so the shared ones are spread in again before
 * the extra one is added. Of the cost only the first entry, the item id, goes into items.
 */
export const Dot_tianmingUI_subQishouUI_active = rule((id: number) => ({
  ...common,
  events: [...common.events, DotEvent_KaifuTime],
  items: [cfg().getQishouActiveCost(id)[0]],
  test: () => canActivateQishou(id),
}));
export const Dot_tianmingUI_subQishouUI_upgrade = rule((id: number) => ({ ...common, test: () => canRaiseQishou(id) }));
export const Dot_tianmingUI_subQishouUI_upstage = rule((id: number) => ({
  ...common,
  items: [cfg().getQishouUpstageItemId(id)],
  // An inactive qishou gives no badge, even if its line could be raised.
  test: () => mgr().isQishouActive(id) && canRaise(stageLine, id),
}));
export const Dot_tianmingUI_qishouShoulingUI_upgrade = rule((id: number) => ({
  ...common,
  items: [cfg().getShoulingUpgradeItemId()],
  test: () => mgr().isQishouActive(id) && canRaise(shoulingLine, id),
}));
export const Dot_tianmingUI_qishouHunhuoUI_upgrade = rule(
  () => ({
    func: Func_Qishou,
    events: [DotEvent_PlayerUpgrade, DotEvent_TmHunhuo],
    items: [cfg().getHunhuoUpgradeItemId()],
    // The current id is read when the test runs, so the badge follows a change of hunhuo.
    test: () => canRaise(hunhuoLine, mgr().getHunhuoId()),
  }),
  Badge.QishouHunhuoUpgrade,
);
