import { SN } from '../../boot/SN';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { show } from '../../common/item/cellParts';
import type { SceneNode } from '../../platform/SceneNode';
import type { Button, Group, Image, ItemRenderer, Label } from '../../platform/ui/controls';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { ClaimTab } from './ClaimTab';
import type { SingleRechargeLine } from './singleRecharge';
import type { ClaimEntry } from '../../common/claim/GoalLine';

/** Where the sign of the yuan stands: further right for each digit of the amount. */
const YUAN = { x: 112, digit: 17 };

/** An amount, what one payment of it brings, and the way to pay it. */
export class SingleRechargeRow_IR extends ClaimRow_IR<SingleRechargeLine> {
  declare totalRechLabel?: Label;
  declare yuanImg?: Image;
  /** Payments of those that are rewarded. */
  declare percenetLabel: Label;
  /** How often the row can be claimed, with its caption; rows without a limit have none. */
  declare hasRechLableGrp: Group;
  /** How many rewards wait; it takes the place of the former. */
  declare canRewardLabel?: Label;
  declare goRechargeBtn: Button;
  protected override readonly strip = { irsn: 'reward_item04', gap: 8 };

  protected override get notYet(): SceneNode {
    return this.goRechargeBtn;
  }
  protected override refresh(): void {
    super.refresh();
    const { line, id } = this.data;
    const amount = String(line.rmb(id));
    const times = line.times(id);
    const paid = line.paid(id);
    if (this.totalRechLabel) this.totalRechLabel.text = amount;
    if (this.yuanImg) this.yuanImg.x = YUAN.x + YUAN.digit * amount.length;
    this.percenetLabel.text = `${paid}/${times}`;
    show(times > 0, this.hasRechLableGrp);
    if (this.canRewardLabel) this.canRewardLabel.text = SN.GS('can_get_reward_times') + (paid - line.rewarded(id));
    show(times === 0, this.canRewardLabel);
  }
}

/** Rewards for single payments. A page names its line and the pushes about it; the answer to a claim alone changes nothing. */
export abstract class SingleRechargeTab extends ClaimTab {
  declare goRechargeLabel?: Label;
  protected abstract override readonly line: SingleRechargeLine;

  protected override getItemIR(): new () => ItemRenderer<ClaimEntry<SingleRechargeLine>> {
    return SingleRechargeRow_IR;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.goRechargeLabel, VipUtil.openRechargeUI, false);
  }
}
