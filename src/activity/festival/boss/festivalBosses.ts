import { FightType_FestivalBoss } from '../../../ids/fightTypes';
import { act, type ActivityHandle } from '../../base/act';
import { ActivityMgr } from '../../base/ActivityMgr';
import type { BossEvent } from '../../base/boss/BossEvent';
import { FestivalBossCfg } from './FestivalBossCfg';
import { FestivalBossMgr } from './FestivalBossMgr';

const cfg = (): FestivalBossCfg => FestivalBossCfg.ins();
const mgr = (): ActivityMgr => ActivityMgr.ins();

/** The bosses as one of the two activities has them: they share the bosses, but each has its own plan and end. */
export const bossesOf = (activity: () => ActivityHandle): BossEvent => ({
  fightType: FightType_FestivalBoss,
  globals: 'festival_boss',
  texts: 'festivalboss',
  activity,
  /** The bosses that the server has told of; before that, those of the plan. */
  ids: () => (mgr().getHolidayBossIds().length ? mgr().getHolidayBossIds() : cfg().getIdsByPlanId(activity().plan())),
  look: (id) => ({ name: cfg().getMonsterName(id), monsterId: cfg().getMonsterId(id), icon: cfg().getMonsterIconId(id) }),
  state: (id) => mgr().getHolidayBossState(id),
  refreshTick: (id) => mgr().getHolidayBossNextRefreshTick(id),
  hp: (id) => [mgr().getHolidayBossHp(id), mgr().getHolidayBossMaxHp(id)],
  left: () => mgr().getChallengeCount(),
  getAutoStart: () => FestivalBossMgr.ins().getAutoStart(),
  setAutoStart: (on) => FestivalBossMgr.ins().setAutoStart(on),
  prizes: () =>
    cfg()
      .getRankRewardIds(0, activity().plan(), activity().id)
      .map((id) => ({ reward: cfg().getRankRewardById(id), desc: cfg().getRankRewardDescById(id) })),
});
/** The bosses of the activity that runs. */
export const festivalBosses = bossesOf(() => act(FestivalBossMgr.ins().getActivityId()));
