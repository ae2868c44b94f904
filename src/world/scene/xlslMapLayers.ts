import { UILayerMgr } from '../../app/UILayerMgr';
import { BattlePlayer } from '../../battle/BattlePlayer';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { EntityType_Monster, EntityType_Player } from '../../ids/entityTypes';
import { FightType_XLSL } from '../../ids/fightTypes';
import { LocalMsg_XLSL_CancelAutoRevive, LocalMsg_XLSL_HidePlayerChange } from '../../ids/localMessages';
import { NetMsg_XLSL_KFXiuluoRevive, NetMsg_XLSL_onKFXiuluoReviveInfoNty } from '../../ids/netMessages';
import { Panel_BattleFailUI, Panel_XLSLReviveUI } from '../../ids/panels';
import { PlayerMapState_Idle } from '../../ids/playerMapStates';
import { Revive_XLSL } from '../../ids/reviveTypes';
import { XLSLCfg } from '../../pvp/crossserver/xlsl/XLSLCfg';
import { XLSLMgr } from '../../pvp/crossserver/xlsl/XLSLMgr';
import type { Monster } from '../actor/Monster';
import { BossMapLayer } from './BossMapLayer';
import type { Revival } from './SpecialMapLayer';

/** Monsters and players are fought for score, and chests carried away. */
export class XLSL1MapLayer extends BossMapLayer {
  protected readonly mgr = XLSLMgr.ins();
  protected readonly fights = { [EntityType_Monster]: FightType_XLSL, [EntityType_Player]: FightType_XLSL };
  protected readonly messages = { hidePlayer: LocalMsg_XLSL_HidePlayerChange, cancelAutoRevive: LocalMsg_XLSL_CancelAutoRevive };
  override readonly revival: Revival = {
    type: Revive_XLSL,
    cost: () => GlobalUtil.ins().getPrice('xlsl_revive_cost'),
    request: NetMsg_XLSL_KFXiuluoRevive,
    countdown: () => this.mgr.getReviveCountdown(),
    countdownPush: NetMsg_XLSL_onKFXiuluoReviveInfoNty,
  };

  protected override isBoss(monster: Monster): boolean {
    return XLSLCfg.ins().isBoss(monster.getProtoId());
  }
  protected override getChallengeTime(): number {
    return this.mgr.getChallengeTime();
  }
  protected override challenge(entityType: number, entityId: number): void {
    if (entityType !== EntityType_Monster || !this.tellCooldown()) super.challenge(entityType, entityId);
  }
  /** No cooldown test here: auto challenge only sets off once it has run out. */
  protected override reachOpponent(entityType: number, entityId: number): void {
    this.giveUpTarget();
    super.challenge(entityType, entityId);
  }
  protected override getCollectTime(): number {
    return GlobalUtil.ins().getValue('xlsl_collect_time');
  }
  protected override reachCollection(id: number): void {
    if (this.mgr.canGetMoreBox()) return super.reachCollection(id);
    SN.AMTK('xlsl_can_not_get_more_box');
    this.player_state = PlayerMapState_Idle;
  }
}

/** The boss comes here, and a dead role has to choose: pay, or go back to the first map. */
export class XLSL2MapLayer extends XLSL1MapLayer {
  /** Its own panel counts the seconds. */
  protected override onReviveCountdown(): void {}
  /** It died in a fight, and that one or its result is still shown. */
  private diedInFight = false;

  override onMainPlayerDie(): void {
    const ui = UILayerMgr.ins();
    this.diedInFight = BattlePlayer.ins().isInBattle() || ui.hasUILayer(Panel_BattleFailUI);
    if (this.diedInFight) return;
    const ask = (): void => ui.loadUILayer(Panel_XLSLReviveUI);
    if (this.mgr.getAutoRevive() && this.canPayRevival()) this._requestRevive(ask);
    else ask();
  }
  override onMainPlayerRevive(): void {
    super.onMainPlayerRevive();
    this.diedInFight = false;
    UILayerMgr.ins().releaseUILayerById(Panel_XLSLReviveUI); // it would send the role away
  }
  override update(dt: number): void {
    super.update(dt);
    if (this.diedInFight) this.onMainPlayerDie();
  }
}
