/*
 * Decides when the team and reset buttons of the TSLX screen show a dot, and lists the rows of
 * that screen. Each rule hands over its events and a test on live state. Rows name the rules by
 * exported name, so the two must be renamed together.
 */
import { rule } from '../../app/dot/rule';
import { comp, dot } from '../../app/dot/rows';
import { Badge } from '../../ids/badges';
import { DotEvent_Aux2Change, DotEvent_TslxResetGuqnqia, DotEvent_TslxTeamInfo, DotEvent_TslxUserInfo } from '../../ids/dotEvents';
import { Func_TSLX } from '../../ids/functions';
import { Shop_TSLX } from '../../ids/shops';
import { TSLXMgr } from '../../pve/adventure/tslx/TSLXMgr';
import { TSLXUtil } from '../../pve/adventure/tslx/TSLXUtil';

export const Dot_adventure_subTSLXUI_teamBtn = rule(
  () => ({ func: Func_TSLX, events: [DotEvent_TslxTeamInfo, DotEvent_Aux2Change], test: () => TSLXUtil.isTeamAvalible() }),
  Badge.TSLXTeam,
);

/** The run is over, and the next one begins for free. */
function canResetForFree(): boolean {
  const mgr = TSLXMgr.ins();
  const isOver = TSLXUtil.isFinished() || !mgr.getLiveCount();
  // With one reset already counted the answer is false, even after the run has ended by finishing
  // or by running out of lives.
  return mgr.getResetBtnVisible() && mgr.getResetCount() === 0 && isOver;
}
export const Dot_adventure_subTSLXUI_resetBtn = rule(
  () => ({
    func: Func_TSLX,
    events: [DotEvent_TslxUserInfo, DotEvent_TslxTeamInfo, DotEvent_TslxResetGuqnqia],
    test: canResetForFree,
  }),
  Badge.TSLXReset,
);

export const reg_adventure_subTSLXUI = [
  dot('Dot_adventure_subTSLXUI_teamBtn'),
  dot('Dot_adventure_subTSLXUI_resetBtn'),
  comp(Badge.TSLXShop, 'reg_baseShopUI', Shop_TSLX),
];
