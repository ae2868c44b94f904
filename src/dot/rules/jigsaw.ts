/*
 * Two badge rules for the puzzle activity, one for picture rewards and one for recharge tasks.
 * Both share an event list, and both search the entries of the current plan for one that can be
 * drawn.
 */
import { JigsawCfg } from '../../activity/wonderful/jigsaw/JigsawCfg';
import { JigsawMgr } from '../../activity/wonderful/jigsaw/JigsawMgr';
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_ActivityStateChange, DotEvent_LianChongPuzzle, DotEvent_RechargeRmb } from '../../ids/dotEvents';
import { Func_Jigsaw } from '../../ids/functions';

const events = [DotEvent_RechargeRmb, DotEvent_ActivityStateChange, DotEvent_LianChongPuzzle];
const mgr = (): JigsawMgr => JigsawMgr.ins();

export const Dot_JigsawUI_subJigsawPic_draw = rule(
  () => ({
    func: Func_Jigsaw,
    events,
    // The open check comes first, so the plan id is not read while the activity is closed.
    test: () =>
      mgr().isOpen() &&
      JigsawCfg.ins()
        .getPuzzleIds(mgr().getPlanId())
        .some((id) => mgr().isCanDrawPuzzleReward(id)),
  }),
  Badge.JigsawPictureDraw,
);
export const Dot_JigsawUI_subJigsawTask_draw = rule(
  () => ({
    func: Func_Jigsaw,
    events,
    // Same order as for the pictures, but over the recharge types of the plan.
    test: () =>
      mgr().isOpen() &&
      JigsawCfg.ins()
        .getAllRechargeTypeIds(mgr().getPlanId())
        .some((id) => mgr().isCanDraw(id)),
  }),
  Badge.JigsawTaskDraw,
);
