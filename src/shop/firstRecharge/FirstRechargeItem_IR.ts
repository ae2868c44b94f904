/*
 * Draws a tab for one recharge tier. The entry brings the tier's id and whether it is selected;
 * amount, name and dot are looked up from the id on each data change.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { SN } from '../../boot/SN';
import { type Button, type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { FirstRechargeCfg } from './FirstRechargeCfg';
import { shortHeadlineName } from './headline';
import type { TierEntry } from './TiersUI';

/** A tier of the first recharge, to choose from. */
export class FirstRechargeItem_IR extends ItemRenderer<TierEntry> {
  declare tabBtn: Button;
  declare moneyLabel: Label;
  declare nameLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    // The amount replaces the first "NUM" in the text; a tier without an amount shows 0.
    this.moneyLabel.text = SN.GS('kaifu_recharge_rmb').replace('NUM', String(FirstRechargeCfg.ins().getMoney(id) ?? 0));
    this.nameLabel.text = shortHeadlineName(id);
    // The selected tab is disabled, so it can't be tapped again.
    this.tabBtn.enabled = !sel;
    this.dotImg.visible = DotUtil.isFirstRechargeDotActive(id);
  }
}
