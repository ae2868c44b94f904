/*
 * Defines the badge rules for the pages of the kaifu activity. A rule names the function it
 * belongs to and the events that can change its answer, while its test reads the current state
 * afresh and holds nothing between runs. Most tests hand a goal line to anyReady, so what counts
 * as claimable is decided in that line and not here; the eight day target combines days and boxes
 * itself.
 */
import { KaifuActivityUtil } from '../../activity/kaifu/KaifuActivityUtil';
import { challengeGuanqia } from '../../activity/kaifu/targets/challengeGuanqia';
import { BOXES, hasDayCome, isBoxReady, isDayLit } from '../../activity/kaifu/targets/eightDayTarget';
import { EightDayTargetCfg } from '../../activity/kaifu/targets/EightDayTargetCfg';
import { guildFight } from '../../activity/kaifu/targets/guildFight';
import { allUp, allUpgrade, personUp } from '../../activity/kaifu/targets/upLines';
import { type Rule, rule } from '../../app/dot/rule';
import { anyReady, type GoalLine } from '../../common/claim/GoalLine';
import { Activity_KaifuAllUpgrade, Activity_KaifuEightDayTargetTask, Activity_KaifuGuildFight } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_KaifuActivity, Func_KaifuGuildFight } from '../../ids/functions';

/**
 * Returns a factory and not a finished Rule, because rule() takes a function. There is no act
 * entry here, so the check that the activity is open has to sit in the test.
 */
const ofGrowth = (line: GoalLine) => (): Rule => ({
  func: Func_KaifuActivity,
  events: [Dot.DotEvent_AuxUpgrade, Dot.DotEvent_ActivityGift, Dot.DotEvent_KaifuUpDraw, Dot.DotEvent_ActivityOpenChange],
  // The open check comes first, so the line is not evaluated while the activity is closed.
  // DotEvent_ActivityOpenChange is listed above because this half of the answer can change without
  // an upgrade or a claim.
  test: () => KaifuActivityUtil.checkKaifuActivityOpen() && anyReady(line),
});
export const Dot_kaifuActivityUI_subPersonUpUI_draw = rule(ofGrowth(personUp), Badge.PersonUpDraw);
export const Dot_kaifuActivityUI_subAllUpUI_draw = rule(ofGrowth(allUp), Badge.AllUpDraw);

export const Dot_kaifuActivityUI_subAllUpgradeUI_draw = rule(
  (): Rule => ({
    func: Func_KaifuActivity,
    act: [Activity_KaifuAllUpgrade, 'kaifu'],
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_ActivityGift, Dot.DotEvent_KaifuTime],
    test: () => anyReady(allUpgrade),
  }),
  Badge.AllUpgradeDraw,
);
/**
 * The answer comes wholly from challengeGuanqia. If that line starts to read other progress, the
 * event for that progress belongs in this list, or the badge may stay stale.
 */
export const Dot_kaifuActivityUI_subChallengeGuanqiaUI_draw = rule(
  (): Rule => ({
    func: Func_KaifuActivity,
    events: [
      Dot.DotEvent_ActivityGift,
      Dot.DotEvent_KaifuTime,
      Dot.DotEvent_GuanqiaAward,
      Dot.DotEvent_ArenaInfo,
      Dot.DotEvent_DragonDungeonInfo,
      Dot.DotEvent_kaifuActivityUI_subChallengeGuanqiaUI_draw,
      Dot.DotEvent_FubenPassChange,
      Dot.DotEvent_Aux2Upgrade,
      Dot.DotEvent_Aux2Change,
      Dot.DotEvent_ActivityOpenChange, // another kind of fight has its turn
    ],
    test: () => anyReady(challengeGuanqia),
  }),
  Badge.ChallengeGuanqiaDraw,
);
export const Dot_kaifuActivityUI_subEightDayTargetUI_draw = rule(
  (): Rule => ({
    func: Func_KaifuActivity,
    act: [Activity_KaifuEightDayTargetTask, 'kaifu'],
    events: [
      Dot.DotEvent_KaifuTime,
      Dot.DotEvent_kaifuActivityUI_subEightDayTargetUI_draw,
      Dot.DotEvent_PlayerUpgrade, // tasks count from a level on
    ],
    // Both conditions must hold for the same day: if day 3 has come but is not lit, and day 4 is
    // lit but has not come, the days give false. The boxes are looked at only then.
    test: () =>
      EightDayTargetCfg.ins()
        .getDays()
        .some((day) => hasDayCome(day) && isDayLit(day)) || BOXES.some(isBoxReady),
  }),
  Badge.EightDayTargetDraw,
);
/**
 * Hangs on its own function, Func_KaifuGuildFight, where the other rules here use
 * Func_KaifuActivity.
 */
export const Dot_kaifuActivityUI_subGuildFightUI_draw = rule(
  (): Rule => ({
    func: Func_KaifuGuildFight,
    act: [Activity_KaifuGuildFight, 'kaifu'],
    events: [Dot.DotEvent_kaifuActivityUI_subGuildFightUI_draw, Dot.DotEvent_ActivityGift],
    test: () => anyReady(guildFight),
  }),
  Badge.GuildFightDraw,
);
