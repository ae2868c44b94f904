import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_BLCXUI_subBLCXRewardDefUI_drawBtn, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_BLCX } from '../../ids/functions';
import { BLCXMgr } from '../../pvp/crossserver/blcx/BLCXMgr';

/** The first of the last siege is of the role's server, and its reward waits. */
export const Dot_BLCXUI_subBLCXRewardDefUI_drawBtn = rule(
  () => ({
    func: Func_BLCX,
    events: [DotEvent_PlayerUpgrade, DotEvent_BLCXUI_subBLCXRewardDefUI_drawBtn],
    test: () => BLCXMgr.ins().isRewardWaiting(),
  }),
  Badge.BLCXRewardDefDraw,
);
