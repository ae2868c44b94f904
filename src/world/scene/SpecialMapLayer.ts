import { BattlePlayer } from '../../battle/BattlePlayer';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { AoiState_Dead } from '../../ids/aoiStates';
import { LocalMsg_PlayerDie, LocalMsg_PlayerRevive } from '../../ids/localMessages';
import { PlayerMapState_GoToTarget, PlayerMapState_Idle } from '../../ids/playerMapStates';
import type { TeamFubenBaseMgr } from '../../pve/team/TeamFubenBaseMgr';
import { TeamFubenMgr } from '../../pve/team/TeamFubenMgr';
import { hasGold, payGold } from '../../shop/pay';
import { MapLayerImpl } from '../map/MapLayerImpl';

/** How a dead role comes back. */
export interface Revival {
  /** The kind of revive panel, which shows the price. */
  type: number;
  /** Gold for coming back at once, and the request that pays it. */
  cost: () => number | undefined;
  request: number;
  /** Seconds until it revives for free. */
  countdown: () => number;
  /** Seconds from a death to the free revive, where a constant says so. */
  duration?: () => number;
  /** Otherwise the push that brings the countdown; it may come after the death. */
  countdownPush?: number;
}

/** What special maps have in common: the server says who is there, nobody strolls, and teams walk together. */
export class SpecialMapLayer extends MapLayerImpl {
  /** The fight type whose teams walk together here, 0 for none. */
  protected readonly _fight_type: number = 0;
  /** Without it nobody dies here. */
  readonly revival: Revival | null = null;

  get teamFubenBaseMgr(): TeamFubenBaseMgr | undefined {
    return this._fight_type ? TeamFubenMgr.ins().getMgr(this._fight_type) : undefined;
  }
  override canAutoMove(): boolean {
    return false;
  }
  override isAoiMap(): boolean {
    return true;
  }
  override isKuafuMap(): boolean {
    return true;
  }
  override isTeamFubenMap(): boolean {
    return this._fight_type > 0;
  }
  override getCurTeamMemberIds(): number[] {
    return this.teamFubenBaseMgr?.getTeamMemberIds() ?? [];
  }

  protected override regNetMsgHdlr(): void {
    super.regNetMsgHdlr();
    if (this.revival?.countdownPush) this.addNetMsgHdlr(this.revival.countdownPush, () => this.onReviveCountdown());
  }
  protected onReviveCountdown(): void {
    const seconds = this.revival!.countdown();
    if (this._curPlayer?.getAoiState() === AoiState_Dead && seconds > 0) SN.DLM(LocalMsg_PlayerDie, { revive_tick: seconds });
  }
  protected canPayRevival(): boolean {
    return hasGold(this.revival?.cost());
  }
  /** `refused` runs if the server says no and the role is still dead. */
  protected override _requestRevive(refused?: () => void): void {
    if (!this.revival) return;
    const { cost, request } = this.revival;
    const onRefused = (status: number): void => {
      if (status && this._curPlayer?.getAoiState() === AoiState_Dead) refused?.();
    };
    payGold(cost(), () => requestOnce(request, undefined, undefined, undefined, onRefused));
  }
  override onRequestRevive(): void {
    this._requestRevive();
  }
  override onMainPlayerDie(): void {
    if (this.revival) SN.DLM(LocalMsg_PlayerDie, { revive_tick: (this.revival.duration ?? this.revival.countdown)() });
  }
  override onMainPlayerRevive(): void {
    this.giveUpTarget(); // its death has ended the walk
    if (this.revival) SN.DLM(LocalMsg_PlayerRevive);
  }
  override isMainPlayerDie(): boolean {
    return !!this.revival && this.revival.countdown() > 0;
  }

  /** The target may have walked on, and either of them may have been carried elsewhere: the role sets off again. */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (this.player_state !== PlayerMapState_GoToTarget) return;
    if (!this.getGotoTarEntity()) return this.giveUpTarget();
    const waits = !this._curPlayer?.isMoving() && !this.isAtTarget();
    if (waits && this.canAct() && this.isTeamLeaderOpOnly()) this.gotoTarEntity();
  }
  /** The main player is free, and no battle plays. */
  protected canAct(): boolean {
    return this.isMainPlayerFree() && !BattlePlayer.ins().isInBattle();
  }
  /** It stands idle, so an automatic mode may send it to the next target. */
  protected hasNothingToDo(): boolean {
    return this.player_state === PlayerMapState_Idle && this.canAct() && !this._curPlayer!.isMoving();
  }
  protected walkTo(entityType: number, entityId: number): void {
    this.setTarEntity(entityType, entityId);
    this.gotoTarEntity();
  }
}
