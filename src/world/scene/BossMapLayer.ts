import { NetTimer } from '../../app/NetTimer';
import { BattlePlayer } from '../../battle/BattlePlayer';
import { SN } from '../../boot/SN';
import { VectorUtil } from '../../engine/VectorUtil';
import { AoiState_Fighting } from '../../ids/aoiStates';
import { EntityType_Monster } from '../../ids/entityTypes';
import type { EventMgr } from '../../common/event/EventMgr';
import type { Monster } from '../actor/Monster';
import type { MapObjInfo } from '../map/MapObjInfoMgr';
import { FightMapLayer } from './FightMapLayer';
import { AUTO_CHALLENGE_REST } from './values';

/** Map pixels: no monster is looked for further away. */
const SEARCH_RANGE = 100_000;

/** The player's switches hold here: hide the boss, hide the others, challenge and revive without asking. */
export abstract class BossMapLayer extends FightMapLayer {
  protected abstract readonly mgr: EventMgr;
  /** Local messages of the overlay's boxes; the last one tells it that auto revive went off. */
  protected abstract readonly messages: { hideBoss?: number; hidePlayer: number; cancelAutoRevive?: number };
  /** Seconds. A fight hides the overlay, so with one right after the other nobody could reach its boxes or its way out. */
  private rest = 0;

  protected override regLocalMsgListener(): void {
    super.regLocalMsgListener();
    const { hideBoss, hidePlayer } = this.messages;
    if (hideBoss) this.addLocalMsgListener(hideBoss, () => this.refreshBossVisible());
    this.addLocalMsgListener(hidePlayer, () => this.refreshOtherPlayerVisible());
  }
  override isOtherPlayerVisible(): boolean {
    return super.isOtherPlayerVisible() && !this.mgr.getHidePlayer();
  }
  private refreshBossVisible(): void {
    for (const monster of this._monsters.values()) if (this.isBoss(monster)) monster.visible = !this.mgr.getHideBoss();
  }
  protected override createMapObj(info: MapObjInfo): void {
    super.createMapObj(info);
    if (info.entityType === EntityType_Monster) this.refreshBossVisible();
  }
  /** On most of these maps there is no other monster. */
  protected isBoss(_monster: Monster): boolean {
    return true;
  }
  getBossMonster(): Monster | undefined {
    for (const monster of this._monsters.values()) if (this.isBoss(monster)) return monster;
    return undefined;
  }

  override onMainPlayerDie(): void {
    if (this.mgr.getAutoRevive()) {
      if (this.canPayRevival()) return this._requestRevive(() => super.onMainPlayerDie());
      this.mgr.setAutoRevive(false);
      if (this.messages.cancelAutoRevive) SN.DLM(this.messages.cancelAutoRevive);
    }
    super.onMainPlayerDie();
  }

  override update(dt: number): void {
    super.update(dt);
    this.updateAuto(dt);
  }
  updateAuto(dt: number): void {
    this.rest = BattlePlayer.ins().isInBattle() ? AUTO_CHALLENGE_REST : this.rest - dt;
    if (this.rest > 0 || !this.mgr.getAutoChallenge() || !this.hasNothingToDo()) return;
    if (this.mgr.getReviveCountdown() > 0 || this.getChallengeTime() > NetTimer.ins().getServerTime() || !this.isTeamLeaderOpOnly()) return;
    const target = this.getBossMonster() ?? this.getNearestMonster();
    if (target) this.walkTo(EntityType_Monster, target.entityId);
  }
  /** Of those that are not in a fight; of two equally near, the one with the lower id. */
  private getNearestMonster(): Monster | undefined {
    const { x, y } = this._curPlayer!;
    let nearest: Monster | undefined;
    let range = SEARCH_RANGE;
    for (const monster of this._monsters.values()) {
      if (monster.getAoiState() === AoiState_Fighting) continue;
      const distance = VectorUtil.calcLength(monster.x - x, monster.y - y);
      const winsTie = distance === range && !!nearest && monster.entityId < nearest.entityId;
      if (distance < range || winsTie) {
        nearest = monster;
        range = distance;
      }
    }
    return nearest;
  }
}
