/*
 * Keeps the event's title on the role that leads the CQZD ranking, whether it comes onto the map
 * as leader or takes the lead while there. Both ways end in crown, which remembers the wearer so
 * that the next change knows whose title to take off. Selecting an actor shows its challenge
 * panel, and confirming there asks for a CQZD fight.
 */
import { BattleUtil } from '../../../battle/BattleUtil';
import { sameId } from '../../../engine/ids';
import { FightType_CQZD } from '../../../ids/fightTypes';
import { LocalMsg_CQZD_Top1RoleId } from '../../../ids/localMessages';
import type { Player } from '../../../world/actor/Player';
import type { EntityRef, PlayerInitData } from '../../../world/actor/records';
import { SpecialMapLayer } from '../../../world/scene/SpecialMapLayer';
import { CQZDCfg } from './CQZDCfg';
import { CQZDMgr } from './CQZDMgr';

/** Everybody may challenge everybody; the first of the ranking wears the event's title. */
export class CQZDMapLayer extends SpecialMapLayer {
  /** The role that wears the crown now. */
  private lastTop1RoleId = -1;

  protected override _createPlayer(data: PlayerInitData): Player {
    const player = super._createPlayer(data);
    if (sameId(player.entityId, CQZDMgr.ins().getTop1RoleId())) this.crown(player);
    return player;
  }
  private crown(player: Player): void {
    player.setTmpTitle(CQZDCfg.ins().getCQZDTitleId());
    this.lastTop1RoleId = player.entityId;
  }
  protected override regLocalMsgListener(): void {
    super.regLocalMsgListener();
    this.addLocalMsgListener(LocalMsg_CQZD_Top1RoleId, () => {
      // The old title goes first, so a leader who stays the same is crowned again and keeps it.
      this.getPlayer(this.lastTop1RoleId)?.setTmpTitle(-1);
      const top1 = this.getPlayer(CQZDMgr.ins().getTop1RoleId());
      // A leader who is not on the map is crowned by _createPlayer on arrival.
      if (top1) this.crown(top1);
    });
  }

  override onLocalMsg_SelActor({ entityId }: EntityRef): void {
    this.selActorAndShowChallengeTopInfo(entityId);
  }
  override onLocalMsg_ActorTopInfoUI_Challenge_Confirm(who: EntityRef): void {
    super.onLocalMsg_ActorTopInfoUI_Challenge_Confirm(who);
    BattleUtil.reqDungeonChallenge(FightType_CQZD, who.entityId, null);
  }
}
