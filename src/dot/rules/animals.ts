import { AnimalsAwakeCfg } from '../../activity/wonderful/animals/AnimalsAwakeCfg';
import { AnimalsAwakeMgr } from '../../activity/wonderful/animals/AnimalsAwakeMgr';
import * as Kind from '../../activity/wonderful/animals/dotKinds';
import { huakunRecharge, huakunTargets } from '../../activity/wonderful/animals/huakunLines';
import { planOf } from '../../activity/base/ActivityTimes';
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { TheKunCfg } from '../../growth/god/kun/TheKunCfg';
import { TheKunMgr } from '../../growth/god/kun/TheKunMgr';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import * as Func from '../../ids/functions';

const mgr = (): AnimalsAwakeMgr => AnimalsAwakeMgr.ins();
/** The awakening runs. */
const awakening = { func: Func.Func_AnimalsAwake, act: [Activity.Activity_KaifuAnimalsAwake, 'kaifu'] } as const;

export const Dot_AnimalsAwakeUI_login = rule((activityId: number) => ({
  func: Func.Func_AnimalsAwake,
  act: [activityId, 'kaifu'],
  events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_RechargeRmb, Event.DotEvent_KaifuTime],
  test: () => mgr().isOpen(),
}));
export const Dot_AnimalsAwakeUI_subAnimalsAwakeUI_lottery = rule((kunId: number) => ({
  ...awakening,
  events: [
    Event.DotEvent_PlayerUpgrade,
    Event.DotEvent_KaifuTime,
    Event.DotEvent_AnimalsAwake,
    Event.DotEvent_AnimalsAwakeUI_subAnimalsAwakeUI_lottery,
    Event.DotEvent_KunInfo,
  ],
  test: () => !TheKunMgr.ins().isActive(kunId) && !mgr().isCanActive(kunId) && mgr().isCanAwake(kunId) && mgr().getLotteryLaveCount() > 0,
}));
export const Dot_AnimalsAwakeUI_subAnimalsAwakeUI_awake = rule((kunId: number) => ({
  ...awakening,
  events: [Event.DotEvent_AnimalsAwake, Event.DotEvent_AnimalsAwakeNumAni, Event.DotEvent_KunInfo],
  test: () => mgr().isCanActive(kunId),
}));
export const Dot_animalsAwakeUI_subAnimalsAwakeUI_draw = rule((kunId: number) => ({
  ...awakening,
  events: [Event.DotEvent_AnimalsAwake, Event.DotEvent_ActivityGift],
  test: () =>
    AnimalsAwakeCfg.ins()
      .getAwakeRewardAllIds(kunId, planOf(Activity.Activity_KaifuAnimalsAwake))
      .some((id) => mgr().isCanGetReward(id, kunId)),
}));
export const Dot_AnimalsAwakeUI_HuaKunRechargeUI_draw = rule(
  () => ({
    func: [Func.Func_AnimalsAwake, Func.Func_HuaKunRecharge],
    act: [Activity.Activity_KaifuHuaKunRecharge, 'kaifu'],
    events: [Event.DotEvent_GenerateTotalRecharge, Event.DotEvent_ActivityStateChange],
    test: () => anyReady(huakunRecharge),
  }),
  Badge.HuaKunRechargeDraw,
);
export const Dot_AnimalsAwakeUI_subHuaKunTargetUI_draw = rule(
  () => ({
    func: [Func.Func_AnimalsAwake, Func.Func_HuaKunTarget],
    act: [Activity.Activity_KaifuHuaKunTarget, 'kaifu'],
    events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_AnimalsAwakeUI_subHuaKunTargetUI_draw, Event.DotEvent_ActivityStateChange],
    test: () => anyReady(huakunTargets),
  }),
  Badge.HuaKunTargetDraw,
);

/** The event in which the same beasts awake. */
export const reg_animalsAwakeUI_subAnimalsAwakeUI = (): DotRow[] =>
  TheKunCfg.ins()
    .getKunIds()
    .map((id) => comp(DotUtil.genAnimalsAwakeDotType(id, Kind.Dot_AwakeAny), 'reg_animalsAwakeUI_subAnimalsAwakeUI_tab', id));
export const reg_animalsAwakeUI_subAnimalsAwakeUI_tab = (id: number): DotRow[] => [
  dot('Dot_AnimalsAwakeUI_subAnimalsAwakeUI_lottery', DotUtil.genAnimalsAwakeDotType(id, Kind.Dot_AwakeDraw), id),
  dot('Dot_AnimalsAwakeUI_subAnimalsAwakeUI_awake', DotUtil.genAnimalsAwakeDotType(id, Kind.Dot_AwakeActive), id),
  dot('Dot_animalsAwakeUI_subAnimalsAwakeUI_draw', DotUtil.genAnimalsAwakeDotType(id, Kind.Dot_AwakeReward), id),
];
