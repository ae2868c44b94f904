import { SN } from '../../boot/SN';
import { TeamBossItem_IR } from './TeamBossItem_IR';
import type { TeamLadder } from './TeamLadder';
import type { TeamLadderCfg } from './TeamLadderCfg';

/** The boss of a stage that opens when the one before it was won. */
export abstract class LadderBossItem_IR extends TeamBossItem_IR {
  protected abstract readonly cfg: TeamLadderCfg;
  protected abstract readonly ladder: TeamLadder;

  protected look(id: number): ReturnType<TeamBossItem_IR['look']> {
    const { cfg, ladder } = this;
    const boss = { name: cfg.getName(id), monsterId: cfg.getMonsterId(id) };
    if (!ladder.canChallengeGuanqia(id)) return { ...boss, rewards: cfg.getFirstPassRewards(id), condition: SN.GS('ldlh_teamfuben_cond') };
    if (!ladder.hasGuanqiaPassInHistory(id)) return { ...boss, rewards: cfg.getFirstPassRewards(id), caption: SN.GS('teamfuben_first_pass_reward') };
    if (ladder.hasGuanqiaPassToday(id)) return { ...boss, done: true };
    return { ...boss, rewards: this.passRewards(id), caption: SN.GS('teamfuben_pass_reward') };
  }
  protected passRewards(id: number): ReturnType<TeamLadderCfg['getPassRewards']> {
    return this.cfg.getPassRewards(id);
  }
}
