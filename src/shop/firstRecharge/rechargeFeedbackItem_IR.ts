/*
 * Draws one tier in the strip of the recharge feedback page, with its amount, main reward,
 * selection and dot, anew whenever its entry changes.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { RechargeFeedbackCfg } from './RechargeFeedbackCfg';
import type { TierEntry } from './TiersUI';

/** A tier of the recharge feedback, to choose from. */
export class rechargeFeedbackItem_IR extends ItemRenderer<TierEntry> {
  declare tabImg: Image;
  declare moneyLabel: Label;
  declare nameLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    const cfg = RechargeFeedbackCfg.ins();
    this.moneyLabel.text = SN.GS('kaifu_recharge_rmb').replace('NUM', String(cfg.getMoney(id) ?? 0));
    // The first reward gives the tier its name; a tier without rewards looks up item 0.
    this.nameLabel.text = BagCfg.ins().getItemName(cfg.getRewards(id)[0]?.[0] ?? 0);
    this.tabImg.source = sel ? '60anniu051' : '60anniu050';
    // SubRechargeFeedbackUI.isLit uses the same rule, so the tab and the strip agree.
    this.dotImg.visible = DotUtil.isRechargeFeedbackDotActive(id);
  }
}
