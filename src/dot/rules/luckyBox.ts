import { LBNTerRechargeMgr } from '../../activity/misc/luckyBox/LBNTerRechargeMgr';
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_RechargeRmb } from '../../ids/dotEvents';
import { Func_LuckyBoxNew } from '../../ids/functions';

/** Asks for a first look at the recharge that brings three times its gold; its page goes once that is made. */
export const Dot_luckyBoxNewUI_tripleRecharge = rule(
  () => ({
    func: Func_LuckyBoxNew,
    events: [DotEvent_RechargeRmb],
    test: () => LBNTerRechargeMgr.ins().isOpen(),
  }),
  Badge.LuckyBoxNewVisit,
);
