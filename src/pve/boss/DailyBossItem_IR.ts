import { FightType_DailyBoss } from '../../ids/fightTypes';
import { type FightEntry, FightItem_IR, type FightLook } from '../FightItem_IR';
import { DailyBossCfg } from './DailyBossCfg';

export interface DailyBossEntry extends FightEntry {
  /** The weight of the boss in the list, and its place there from 0. */
  order: number;
  index: number;
}

export class DailyBossItem_IR extends FightItem_IR<DailyBossEntry> {
  protected readonly fightType = FightType_DailyBoss;

  protected look(id: number): FightLook {
    const cfg = DailyBossCfg.ins();
    return { name: cfg.getName(id), monsterId: cfg.getMonsterId(id), rewards: cfg.getDisplayReward(id) };
  }
}
