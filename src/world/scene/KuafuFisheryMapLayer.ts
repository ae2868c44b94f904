/*
 * Gives players created on this map the angler's look and keeps their pose in step with the
 * server. A player who already fishes when created gets the pose from what KuafuFisheryMgr knows;
 * later changes come with the score push, for which the layer registers itself. While the own role
 * fishes, a tap for walking only brings up a tip. Selecting an actor asks the server first and
 * opens the panel with the answer.
 */
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { NetMsg_KUAFUFISHERY_FishingLook, NetMsg_KUAFUFISHERY_FishingScoreChangeNty } from '../../ids/netMessages';
import { Panel_KuafuFisheryLook } from '../../ids/panels';
import type { DisplayEvent } from '../../platform/events';
import { KuafuFisheryMgr } from '../../pve/fishery/KuafuFisheryMgr';
import { Look_SpModel, SpModel_Angler } from '../actor/lookSlots';
import type { Player } from '../actor/Player';
import type { EntityRef, PlayerInitData } from '../actor/records';
import { SpecialMapLayer } from './SpecialMapLayer';

/** The `type` of a score push that lists who has begun or stopped fishing. */
const CHANGES = 1;

/** Everybody is an angler here; the role can't walk while it fishes. */
export class KuafuFisheryMapLayer extends SpecialMapLayer {
  protected override _createPlayer(data: PlayerInitData): Player {
    const player = super._createPlayer(data);
    player.setSpModel(Look_SpModel, SpModel_Angler);
    // The push tells of changes only, so somebody who began before being created here would
    // otherwise stand idle with a rod.
    if (KuafuFisheryMgr.ins().getOtherIsFishing(player.entityId)) player.fishAct();
    return player;
  }
  /** It stays an angler, whatever its record says. */
  protected override changeMainPlayer(): void {}
  override onTouchTab(event: DisplayEvent): void {
    if (KuafuFisheryMgr.ins().getIsFishing()) SN.AMTK('kuafu_fishery_move_tip');
    else super.onTouchTab(event);
  }
  /** Looks into somebody's creel. */
  override onLocalMsg_SelActor({ entityId }: EntityRef): void {
    const actor = this.getMapObjById(entityId);
    if (!actor) return;
    NetMsgHdlr.ins().requestMsg(NetMsg_KUAFUFISHERY_FishingLook, { roleId: entityId }, () => {
      // The answer may come after the layer has left the stage, and the panel must not open over
      // the next scene.
      if (this.onStage) openPanel(Panel_KuafuFisheryLook, { roleId: entityId, nameStr: actor.getName() });
    });
  }

  protected override regNetMsgHdlr(): void {
    super.regNetMsgHdlr();
    this.addNetMsgHdlr(NetMsg_KUAFUFISHERY_FishingScoreChangeNty, (nty) => this.onNetMsg_KUAFUFISHERY_FishingScoreChangeNty(nty));
  }
  onNetMsg_KUAFUFISHERY_FishingScoreChangeNty({ type, ranks }: { type: number; ranks: readonly { roleId: number; isFish: boolean }[] }): void {
    if (type !== CHANGES) return;
    for (const { roleId, isFish } of ranks) {
      const player = this.getPlayer(roleId);
      // A listed role that isn't on the map gives undefined, and the optional calls then do
      // nothing. One that has stopped fishing and already walks is left alone, as standAct would
      // replace its walking pose.
      if (isFish) {
        player?.stopMove();
        player?.fishAct();
      } else if (!player?.isMoving()) player?.standAct();
    }
  }
}
