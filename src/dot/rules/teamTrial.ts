/*
 * Lights the challenge dot as soon as one small stage can be swept.
 */
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_bossUI_subLDLHUI_challenge, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_LDLH } from '../../ids/functions';
import { LiudaolunhuiCfg } from '../../pve/team/trial/LiudaolunhuiCfg';
import { LiudaolunhuiMgr } from '../../pve/team/trial/LiudaolunhuiMgr';

/** A small stage of the six paths can be swept. */
export const Dot_bossUI_subLDLHUI_challenge = rule(
  () => ({
    func: Func_LDLH,
    events: [DotEvent_bossUI_subLDLHUI_challenge, DotEvent_PlayerUpgrade],
    // Goes through the ids of all small stages and stops at the first that the manager accepts, so
    // the cost is highest when none can be swept.
    test: () =>
      LiudaolunhuiCfg.ins()
        .getAllSmallGuanqiaIds()
        .some((id) => LiudaolunhuiMgr.ins().canSmallGuanqiaSweep(id)),
  }),
  Badge.LDLHChallenge,
);
