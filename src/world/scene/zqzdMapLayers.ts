import { FightType_ZQZD } from '../../ids/fightTypes';
import { ActorImpl } from '../actor/ActorImpl';
import type { Player } from '../actor/Player';
import type { PlayerInitData } from '../actor/records';
import type { MapObjInfo } from '../map/MapObjInfoMgr';
import { SpecialMapLayer } from './SpecialMapLayer';

/** The strongest teams: their members walk by themselves, and each may act for its team. */
export class ZQZD1MapLayer extends SpecialMapLayer {
  protected override readonly _fight_type = FightType_ZQZD;
  override isInZQZDActivity(): boolean {
    return true;
  }
  override checkTeamLeaderOpOnly(): boolean {
    return true;
  }
  override resetTeamFollow(): void {}
  protected override _createPlayer(data: PlayerInitData): Player {
    const player = super._createPlayer(data);
    player.refreshNameLabelColor(ActorImpl.NAME_LABEL_COL_GREEN, player.getFlyLv());
    return player;
  }
}
/** Only the own team is seen. */
export class ZQZD2MapLayer extends ZQZD1MapLayer {
  override createMapObj_Player(info: MapObjInfo): void {
    if (info.teamId === this.getCurPlayerZQZDTeamId()) super.createMapObj_Player(info);
  }
}
