/*
 * Badges for the zero yuan gift packs: one for each place in the list, plus a visit badge.
 * Registration counts the packs in the configuration, while the rule takes pack ids from the
 * activity manager, so the two are joined by position and not by id.
 */
import { HefuActivityMgr } from '../../activity/hefu/HefuActivityMgr';
import { refundOf } from '../../activity/hefu/gift/hefuRefund';
import { HefuZeroYuanGiftCfg } from '../../activity/hefu/gift/HefuZeroYuanGiftCfg';
import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow, visit } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { Activity_HefuZeroYuanGift } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { DotEvent_KaifuTime, DotEvent_mainTownUI_hefuZeroYuanGiftUI_draw } from '../../ids/dotEvents';
import { Func_HefuZeroYuanGift } from '../../ids/functions';

/** Gold of the pack at this place, from 1, waits. The server says which packs there are. */
export const Dot_mainTownUI_hefuZeroYuanGiftUI_draw = rule((slot: number) => ({
  func: Func_HefuZeroYuanGift,
  events: [DotEvent_mainTownUI_hefuZeroYuanGiftUI_draw, DotEvent_KaifuTime],
  test() {
    // Places start at 1 and the array at 0, so slot 1 reads index 0. A place past the end gives
    // undefined, and the test then answers false.
    const id = HefuActivityMgr.ins().getZeroYuanGiftIds()[slot - 1];
    // A pack that returns no gold stays dark even when its refund is due.
    return id !== undefined && refundOf(id) === 'due' && HefuZeroYuanGiftCfg.ins().getGoldReward(id) > 0;
  },
}));
/**
 * Three configured packs give places 1, 2 and 3. The place goes into the badge type and is also
 * the argument of the rule.
 */
export const reg_mainTownUI_hefuZeroYuanGiftUI = (): DotRow[] => [
  ...HefuZeroYuanGiftCfg.ins()
    .getAllIds()
    .map((_id, i) => dot('Dot_mainTownUI_hefuZeroYuanGiftUI_draw', DotUtil.genHefuZeroYuanGiftDotType(i + 1), i + 1)),
  visit(Badge.HefuZeroYuanGiftVisit, Func_HefuZeroYuanGift, Activity_HefuZeroYuanGift),
];
