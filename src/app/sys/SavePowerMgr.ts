import { BattlePlayer } from '../../battle/BattlePlayer';
import { GuajiTrigger } from '../../battle/GuajiTrigger';
import { BaseParam } from '../../boot/BaseParam';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { DEF_ZORDER } from '../../common/tip/values';
import { LocalMsg_EnterSavePower, LocalMsg_ExitSavePower } from '../../ids/localMessages';
import { NetMsg_DUNGEON_MonsterAward } from '../../ids/netMessages';
import { Ev_TouchBegin } from '../../platform/events';
import { SceneNode } from '../../platform/SceneNode';
import { single } from '../../platform/single';
import { GuideMgr } from '../../task/guide/GuideMgr';
import { SceneUtil } from '../../world/scene/SceneUtil';
import { NetTimer } from '../NetTimer';
import { AWARD_PACE_SAMPLES, SAVE_POWER_AFTER } from '../values';
import { SavePowerUI } from './SavePowerUI';
import { SysSettingMgr } from './SysSettingMgr';

/**
 * Puts the world to sleep when nobody has touched it for a while. No idle fights are played then,
 * so their awards are asked for at the pace at which they came before. Times in seconds.
 */
export class SavePowerMgr {
  static ins = single(() => new SavePowerMgr());
  private readonly container = new SceneNode();
  private screen: SavePowerUI | null = null;
  private idle = 0;
  /** The last times from one award to the next. */
  private readonly awardGaps: number[] = [];
  private lastAwardAt: number | undefined;
  private sinceAward = 0;

  /** Every touch below the root counts as activity. */
  attach(root: SceneNode): void {
    root.addChild(this.container).zorder = DEF_ZORDER;
    root.on(Ev_TouchBegin, this.resetEnterSavePowerTick, this, true);
  }
  isInSavePowerMode(): boolean {
    return !!this.screen;
  }
  resetEnterSavePowerTick(): void {
    this.idle = 0;
  }
  /** An idle fight that was really played has asked for its award. */
  statisticsMonsterAwardTick(): void {
    const now = NetTimer.ins().getElapsedTime();
    if (this.lastAwardAt !== undefined) this.awardGaps.push(now - this.lastAwardAt);
    if (this.awardGaps.length > AWARD_PACE_SAMPLES) this.awardGaps.shift();
    this.lastAwardAt = now;
  }

  update_1s(dt: number): void {
    if (this.screen) return this.sleep(dt);
    this.idle = maySleep() ? this.idle + dt : 0;
    if (this.idle >= SAVE_POWER_AFTER) this.enter();
  }
  exit(): void {
    this.resetEnterSavePowerTick();
    if (!this.screen) return;
    this.screen.removeSelf();
    this.screen = null;
    SN.DLM(LocalMsg_ExitSavePower);
  }

  private enter(): void {
    this.screen = this.container.addChild(new SavePowerUI());
    this.screen.adaptScreen();
    this.lastAwardAt = undefined; // the sleep is no gap between two fights
    this.sinceAward = 0;
    SN.DLM(LocalMsg_EnterSavePower);
  }
  private sleep(dt: number): void {
    if (!SceneUtil.isInMainScene()) return this.exit(); // the server has called the role to an event
    if (BattlePlayer.ins().isInBattle()) return; // the last fight asks for its own award
    this.sinceAward += dt;
    if (this.sinceAward < this.awardPace()) return;
    this.sinceAward = 0;
    if (GuajiTrigger.ins().fightNextStage()) return;
    NetMsgHdlr.ins().requestMsg(NetMsg_DUNGEON_MonsterAward, { sceneId: GuajiTrigger.ins().getMapId() });
  }
  /** The median, which a visit to a dungeon in between does not spoil. Who had no fights gets no awards. */
  private awardPace(): number {
    const gaps = [...this.awardGaps].sort((a, b) => a - b);
    return gaps[gaps.length >> 1] ?? Infinity;
  }
}

/** Never during an event, a lesson of the guide or a battle that the player wants to see. */
function maySleep(): boolean {
  if (!SysSettingMgr.ins().isSavePower() || !BaseParam.ENTER_MAIN_SCENE || !SceneUtil.isInMainScene()) return false;
  return !GuideMgr.ins().inGuide() && BattlePlayer.ins().canBreakBattle();
}
