/*
 * Works out what a boss cell shows for one stage, from the stage table of its fight type and the
 * progress that the manager got from the server. A win changes which rewards are listed; the level
 * only decides between caption and condition.
 */
import { SN } from '../../boot/SN';
import { FightType_GuildTeamFuben } from '../../ids/fightTypes';
import { GuildMgr } from '../../guild/GuildMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { TeamBossItem_IR } from './TeamBossItem_IR';
import { TeamFubenMgr } from './TeamFubenMgr';

/** The level that unlocks the dungeons of a kind: the guild's or the role's own. */
export const unlockingLv = (fightType: number): number =>
  fightType === FightType_GuildTeamFuben ? GuildMgr.ins().getGuildLv() : RoleMgr.ins().getLv();

/** A dungeon that a level unlocks. */
export class TeamFubenBossItem_IR extends TeamBossItem_IR {
  protected look(id: number): ReturnType<TeamBossItem_IR['look']> {
    const { fight_type } = this.data;
    const cfg = TeamFubenMgr.ins().getCfg(fight_type)!;
    const mgr = TeamFubenMgr.ins().getMgr(fight_type)!;
    const passed = mgr.hasPassFuben(id);
    const lv = cfg.getUnlockLv(id);
    // Reaching the level exactly is enough: with an unlock level of 50, level 49 is locked and 50
    // is open.
    const locked = unlockingLv(fight_type) < lv;
    const condition = fight_type === FightType_GuildTeamFuben ? 'guild_teamfuben_cond' : 'kuafu_teamfuben_cond';
    // Either caption or condition is left empty, depending on the lock.
    return {
      name: lv + SN.GS('teamfuben_name'),
      monsterId: cfg.getMonsterId(id),
      rewards: passed ? cfg.getDisplayPassReward(id) : cfg.getFirstPassReward(id),
      caption: locked ? '' : SN.GS(passed ? 'teamfuben_pass_reward' : 'teamfuben_first_pass_reward'),
      condition: locked ? SN.GS(condition).replace('LV', String(lv)) : '',
    };
  }
}
