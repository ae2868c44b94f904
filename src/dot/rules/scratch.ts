/*
 * Lights the scratch badge while tries are left. The test looks at nothing else: the function and
 * the activity it belongs to are stated in the func and act fields.
 */
import { GuaGuaLeMgr } from '../../activity/wonderful/scratch/GuaGuaLeMgr';
import { type Rule, rule } from '../../app/dot/rule';
import { Activity_KaifuGuaGuaLe } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { DotEvent_ActivityGift, DotEvent_Guaguale } from '../../ids/dotEvents';
import { Func_KaifuMingge } from '../../ids/functions';

export const Dot_kaifuActivityUI_subGuaGuaLeUI_draw = rule(
  (): Rule => ({
    func: Func_KaifuMingge,
    act: [Activity_KaifuGuaGuaLe, 'kaifu'],
    events: [DotEvent_ActivityGift, DotEvent_Guaguale],
    test: () => GuaGuaLeMgr.ins().getLeftTimes() > 0,
  }),
  Badge.GuaGuaLeDraw,
);
