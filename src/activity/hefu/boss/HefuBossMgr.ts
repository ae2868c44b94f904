/*
 * Keeps what the server last told of the bosses and of the challenges used, and answers the
 * screens and the HUD from it. The message handler fills the state; the getters then look a boss
 * up by id in the latest list. isBossLive does more than read: while the event runs, it also sends
 * the request that renews the list.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { MINUTE } from '../../../common/timeUnits';
import { Activity_HefuBoss } from '../../../ids/activities';
import { Func_HefuActivity } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { NetMsg_HEFUBOSS_ViewHefuBossInfo } from '../../../ids/netMessages';
import { singlePerRole, singleState } from '../../../platform/single';
import { ActivityMgr } from '../../base/ActivityMgr';
import { Boss_Alive, Boss_Escaped, bossHours } from '../../base/boss/BossEvent';

type Boss = Messages['ViewHefuBossInfoRes']['infos'][number];
const makeState = () => ({
  /** Challenges used. */
  count: 0,
  bossInfos: [] as readonly Boss[],
  /** Server seconds at which the HUD asks for them again: no message tells of a boss that appears. */
  askAt: 0,
});

/**
 * Kept outside makeState, so that clear leaves the choice as it is.
 */
const auto = singlePerRole(() => ({ start: false }));

/** The bosses of a merged server. */
export class HefuBossMgr {
  static ins = singleState(() => new HefuBossMgr());
  private state = makeState();

  clear(): void {
    // A fresh state also sets askAt to 0, so the next isBossLive during the event asks at once.
    this.state = makeState();
  }
  initCount(count: number): void {
    this.state.count = count;
  }
  getCount = (): number => this.state.count;
  /**
   * The global is the allowance: with 5 allowed and 2 used, 3 are left.
   */
  getLeftCount = (): number => GlobalUtil.ins().getValue('hefu_boss_challenge_count') - this.state.count;

  /**
   * Replaces the list as a whole. A boss that the new list lacks is unknown from then on, and the
   * getters below give their fallbacks for it.
   */
  initBossInfo(infos: readonly Boss[]): void {
    this.state.bossInfos = infos;
  }
  initHefuBossInfo(infos: readonly Boss[]): void {
    this.initBossInfo(infos);
  }
  private find = (id: number): Boss | undefined => this.state.bossInfos.find(({ bossId }) => bossId === id);
  getBossIds = (): number[] => this.state.bossInfos.map(({ bossId }) => bossId);
  getBossHp = (id: number): number => this.find(id)?.hp ?? 0;
  /** The boss's full health, at least 1, since bars divide by it. */
  getBossMaxHp = (id: number): number => Math.max(this.find(id)?.totalHp ?? 1, 1);
  /**
   * An unknown boss counts as escaped, so it is not taken for one that can be fought.
   */
  getBossState = (id: number): number => this.find(id)?.bossState ?? Boss_Escaped;
  /** Server seconds. */
  getBossNextRefreshTick = (id: number): number => this.find(id)?.nextRefreshTick ?? 0;

  getAutoStart = (): boolean => auto().start;
  setAutoStart(on: boolean): void {
    auto().start = on;
  }
  /** A boss can be fought. The HUD asks, since no message tells it. */
  isBossLive(): boolean {
    const runs = FuncMgr.ins().isFuncOpen(Func_HefuActivity) && ActivityMgr.ins().isActivityOpen(Activity_HefuBoss);
    // Leaves before the request below, so nothing is asked while the activity is closed or outside
    // its hours.
    if (!runs || !bossHours('hefu_boss').isNow) return false;
    const now = NetTimer.ins().getServerTime();
    if (now >= this.state.askAt) {
      // Moved on before the request goes out, so that calls made while the reply is under way do
      // not ask again.
      this.state.askAt = now + MINUTE;
      NetMsgHdlr.ins().requestMsg(NetMsg_HEFUBOSS_ViewHefuBossInfo, undefined);
    }
    // Judged by the list at hand; a request sent just above counts only once its reply has
    // replaced that list.
    return this.state.bossInfos.some(({ bossState }) => bossState === Boss_Alive);
  }
}
