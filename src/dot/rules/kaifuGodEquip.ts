/*
 * One badge rule for the luxury lottery, and the row that registers it by name. The rule names its
 * function and a 'kaifu' activity, and leaves the decision to canDraw of the manager.
 */
import { GodEquipLuxuryGiftMgr } from '../../activity/kaifu/godEquip/GodEquipLuxuryGiftMgr';
import { type Rule, rule } from '../../app/dot/rule';
import { dot } from '../../app/dot/rows';
import { Activity_KaifuGodEquipLuxuryGift } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { DotEvent_TreasureAward } from '../../ids/dotEvents';
import { Func_GodEquipRank } from '../../ids/functions';

/** A chance in the luxury lottery is left, and a prize. */
export const Dot_godEquipLuxuryGiftUI_draw = rule(
  (): Rule => ({
    func: Func_GodEquipRank,
    act: [Activity_KaifuGodEquipLuxuryGift, 'kaifu'],
    events: [DotEvent_TreasureAward],
    test: () => GodEquipLuxuryGiftMgr.ins().canDraw(),
  }),
  Badge.GodEquipLuxuryGift,
);
/**
 * The row passes no badge type, as the rule above has a fixed one.
 */
export const reg_godEquipLuxuryGiftUI = [dot('Dot_godEquipLuxuryGiftUI_draw')];
