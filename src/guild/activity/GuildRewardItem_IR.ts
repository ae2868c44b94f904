/*
 * Adds the needed activity and the role's progress to a claimable reward row, whose base class
 * does the rest.
 */
import { SN } from '../../boot/SN';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { followLabel } from '../../common/uiLayout';
import type { SceneNode } from '../../platform/SceneNode';
import type { Image, Label } from '../../platform/ui/controls';
import { Guild2Mgr } from '../Guild2Mgr';
import { GuildCfg } from '../GuildCfg';

/** A reward of the day, and how far the role has come. */
export class GuildRewardItem_IR extends ClaimRow_IR {
  declare descLabel: Label;
  declare progressLabel: Label;
  declare notReachImg: Image;

  protected override get notYet(): SceneNode {
    return this.notReachImg;
  }
  protected override refresh(): void {
    super.refresh();
    // An award without a figure in the table counts as needing 0. With 30 gained of 50, the
    // progress reads (30/50).
    const need = GuildCfg.ins().getGuildActiveAwardActivity(this.data.id) ?? 0;
    this.descLabel.text = SN.GS('guild_active_des').replace('NUM1', String(need));
    this.progressLabel.text = `(${Guild2Mgr.ins().getDailyExp()}/${need})`;
    // Comes last because both labels must have their texts before they are lined up.
    followLabel(this.descLabel, this.progressLabel);
  }
}
