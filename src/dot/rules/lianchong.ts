/*
 * Lights a badge while the manager reports that a piece of the lianchong picture can be lit.
 */
import { LianchongPicMgr } from '../../activity/wonderful/lianchong/LianchongPicMgr';
import { rule } from '../../app/dot/rule';
import { Activity_KaifuLianchongPic } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { DotEvent_ContinuousPuzzleInfo, DotEvent_RechargeRmb } from '../../ids/dotEvents';
import { Func_LianchongPic } from '../../ids/functions';

export const Dot_LianchongPicUI_draw = rule(
  () => ({
    func: Func_LianchongPic,
    act: [Activity_KaifuLianchongPic, 'kaifu'],
    events: [DotEvent_RechargeRmb, DotEvent_ContinuousPuzzleInfo],
    // The condition lives wholly in canLight(); a recharge or new puzzle info leads to asking it
    // again.
    test: () => LianchongPicMgr.ins().canLight(),
  }),
  Badge.LianchongPicDraw,
);
