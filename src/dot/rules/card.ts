/*
 * Lights the dots of the card pages and of the million gold page. The four card rules share one
 * builder, which joins a function id, a card and an optional check of visibility. They carry no
 * badge themselves: the reg_ lists pair each rule's name with the dot number of its card. The
 * million gold rule has its badge fixed and asks a goal line instead.
 */
import { dot, type DotBuilder } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { FuncUtil } from '../../app/FuncUtil';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_FuliMillionGold } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { DotEvent_fuliUI_subFuliMillionGoldUI_draw, DotEvent_MOLCardReward } from '../../ids/dotEvents';
import * as Func from '../../ids/functions';
import { canDrawGold, type Card, lifeLongCard, moonCard, weekCard, weiDuanWeekCard } from '../../shop/card/cards';
import { millionGoldLine } from '../../shop/card/millionGoldLine';

/** Gold of the day or a gift of the activation waits, on a page that the player can see. */
const waits = (func: number, card: Card, shown = (): boolean => true): Rule => ({
  func,
  events: [DotEvent_MOLCardReward],
  // Visibility comes first, so a hidden page stays dark even with gold to draw. Gold or a gift is
  // enough by itself.
  test: () => shown() && (canDrawGold(card) || card.hasGift()),
});
export const Dot_fuliUI_subFuliMoonCardUI_draw = rule(() => waits(Func.Func_FuliMoonCard, moonCard));
export const Dot_fuliUI_subFuliLifeLongCardUI_draw = rule(() => waits(Func.Func_FuliRecharge, lifeLongCard));
/**
 * The check is handed over uncalled, so it runs at each test, and as a plain function without
 * PlatformUtil as its this.
 */
export const Dot_fuliUI_subFuliWeekCardUI_draw = rule(() => waits(Func.Func_FuliWx, weekCard, PlatformUtil.isWxGame));
export const Dot_fuliUI_subFuliWeiDuanWeekCardUI_draw = rule(() =>
  waits(Func.Func_WeiduanWeekCard, weiDuanWeekCard, FuncUtil.canShowFuliWeiDuanWeekCard),
);
/**
 * The rule is given as a string, so renaming the exported constant means changing the string too.
 */
export const reg_fuliUI_subFuliMoonCardUI: DotBuilder = [dot('Dot_fuliUI_subFuliMoonCardUI_draw', moonCard.dot)];
export const reg_fuliUI_subFuliLifeLongCardUI: DotBuilder = [dot('Dot_fuliUI_subFuliLifeLongCardUI_draw', lifeLongCard.dot)];
export const reg_fuliUI_subFuliWeekCardUI: DotBuilder = [dot('Dot_fuliUI_subFuliWeekCardUI_draw', weekCard.dot)];
export const reg_fuliUI_subFuliWeiDuanWeekCardUI: DotBuilder = [dot('Dot_fuliUI_subFuliWeiDuanWeekCardUI_draw', weiDuanWeekCard.dot)];

export const Dot_fuliUI_subFuliMillionGoldUI_draw = rule(
  () => ({
    func: Func.Func_FuliMillionGold,
    act: [Activity_FuliMillionGold, 'kaifu'],
    events: [DotEvent_fuliUI_subFuliMillionGoldUI_draw],
    // One goal of the line that is ready lights the dot.
    test: () => anyReady(millionGoldLine),
  }),
  Badge.FuliMillionGoldDraw,
);
