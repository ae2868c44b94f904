import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

interface GuildEliteRank {
  rank: number;
  guildName: string;
  guildId: number;
  score: number;
}

/** The contest of the guilds' elites. pending: all but the ranks that maps show */
export class GuildEliteMgr {
  static ins = singleState(() => new GuildEliteMgr());
  clear(): void {}
  /** A fight of that type is watched as it happens. */
  isInViewBarrage(_fightType: number): boolean {
    return false;
  }
  /** Server time in seconds. */
  getBattleStartTime(): number {
    return 0;
  }
  /** What the role is in its guild's team, 0 for nothing. */
  getAppointType(_roleId: number): number {
    return 0;
  }
  /** The contest's state, and the server time of the next one; 0 for none. */
  getState = (): number => 0;
  getNextStateTick = (): number => 0;
  getGuildRankInfo = (_place: number): GuildEliteRank | undefined => undefined;
  /** Whom the own guild meets next; the id is 0 for nobody. */
  getNextGuildId = (): number => 0;
  getNextGuildName = (): string => '';
  isEnterFinal = (): boolean => false;
  /** The end of an event that the player missed, until the HUD has shown it. */
  getEndNty(): Messages['GuildEliteEndNty'] | null {
    return null;
  }
  clearEndNty(): void {}
  isShopOpen(): boolean {
    return false;
  }
}
