/*
 * Adapts the merged server's bosses to the BossEvent interface, through which the shared boss
 * screens reach them. Names, pictures and prizes come from HefuBossCfg, state, health and
 * challenges from HefuBossMgr; the object stores nothing itself.
 */
import { Activity_HefuBoss } from '../../../ids/activities';
import { FightType_HefuBoss } from '../../../ids/fightTypes';
import { act } from '../../base/act';
import type { BossEvent } from '../../base/boss/BossEvent';
import { HefuBossCfg } from './HefuBossCfg';
import { HefuBossMgr } from './HefuBossMgr';

/**
 * Functions, not constants, so that loading this module does not yet ask for any instance.
 */
const cfg = () => HefuBossCfg.ins();
const mgr = () => HefuBossMgr.ins();
const activity = () => act(Activity_HefuBoss);

export const hefuBosses: BossEvent = {
  fightType: FightType_HefuBoss,
  globals: 'hefu_boss',
  texts: 'hefuboss',
  activity,
  /** The bosses that the server has told of; before that, those of the plan. */
  ids: () => (mgr().getBossIds().length ? mgr().getBossIds() : cfg().getIdsByPlanId(activity().plan())),
  look: (id) => ({ name: cfg().getMonsterName(id), monsterId: cfg().getMonsterId(id), icon: cfg().getMonsterIconId(id) }),
  state: (id) => mgr().getBossState(id),
  refreshTick: (id) => mgr().getBossNextRefreshTick(id),
  // Current health first, then full. A boss not yet told of gives [0, 1], so a bar that divides
  // them shows empty.
  hp: (id) => [mgr().getBossHp(id), mgr().getBossMaxHp(id)],
  left: () => mgr().getLeftCount(),
  getAutoStart: () => mgr().getAutoStart(),
  setAutoStart: (on) => mgr().setAutoStart(on),
  // One prize for each ranking row of the current plan, in the order of the rows.
  prizes: () =>
    cfg()
      .getRankRewardIds(activity().plan())
      .map((id) => ({ reward: cfg().getRankRewardById(id), desc: cfg().getRankRewardDescById(id) })),
};
