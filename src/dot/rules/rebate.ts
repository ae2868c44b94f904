/*
 * Lights the rebate badge while the activity is open and one of its gifts can be drawn. checkOpen
 * has to stay in front, so that running().id is read only while the activity is open.
 */
import { HappyRebateUtil } from '../../activity/wonderful/rebate/HappyRebateUtil';
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_ActivityGift, DotEvent_ActivityOpenChange, DotEvent_HappyRebateShop } from '../../ids/dotEvents';
import { Func_HappyRebate } from '../../ids/functions';

export const Dot_HappyRebate_draw = rule(
  () => ({
    func: Func_HappyRebate,
    events: [DotEvent_ActivityGift, DotEvent_ActivityOpenChange, DotEvent_HappyRebateShop],
    test: () =>
      HappyRebateUtil.checkOpen() && HappyRebateUtil.getAllGiftIds().some((id) => HappyRebateUtil.canDraw(id, HappyRebateUtil.running().id)),
  }),
  Badge.HappyRebateDraw,
);
