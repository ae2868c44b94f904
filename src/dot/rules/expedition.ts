/*
 * Lights the expedition's team button and its box dot, both behind the same function. The team
 * rule leaves its answer to `ExpeditionUtil`, while the box rule goes through the stages and stops
 * at the first that waits.
 */
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_Aux2Change, DotEvent_YuanzhengOpenBox, DotEvent_YuanzhengTeamInfo, DotEvent_YuanzhengUserInfo } from '../../ids/dotEvents';
import { Func_Expedition } from '../../ids/functions';
import { ExpeditionCfg, Stage_Box } from '../../pve/adventure/expedition/ExpeditionCfg';
import { ExpeditionMgr } from '../../pve/adventure/expedition/ExpeditionMgr';
import { ExpeditionUtil } from '../../pve/adventure/expedition/ExpeditionUtil';

export const Dot_adventure_subExpeditionUI_teamBtn = rule(
  () => ({ func: Func_Expedition, events: [DotEvent_YuanzhengTeamInfo, DotEvent_Aux2Change], test: () => ExpeditionUtil.isTeamAvalible() }),
  Badge.ExpeditionTeam,
);

/**
 * Three conditions must hold together: the stage is a box, the role has reached it, and it is not
 * processed yet. Processing the box therefore puts it out.
 */
const waits = (stage: number): boolean =>
  ExpeditionCfg.ins().getGuanqiaType(stage) === Stage_Box && ExpeditionMgr.ins().isReached(stage) && !ExpeditionMgr.ins().isProcessedGuanqia(stage);
export const Dot_adventure_subExpeditionUI_draw = rule(
  () => ({
    func: Func_Expedition,
    events: [DotEvent_YuanzhengOpenBox, DotEvent_YuanzhengUserInfo],
    test: () => ExpeditionCfg.ins().getAllGuanqiaIds().some(waits),
  }),
  Badge.ExpeditionDraw,
);
