/*
 * Adds a name and a check box to the bag row, for picking hunyu to resolve. The choice is kept by
 * whoever made the row's data: a tap reports through `choose`, and a redraw reads `chosen` back.
 */
import { getQualityColorDCBG } from '../../../common/uiQuality';
import { Ev_Change } from '../../../platform/events';
import type { CheckBox, Label } from '../../../platform/ui/controls';
import { type BagHunyu, FmSystemBuildItem_IR } from './FmSystemBuildItem_IR';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemMgr } from './FmSystemMgr';

export interface HunyuChoice extends BagHunyu {
  chosen: boolean;
  choose: (on: boolean) => void;
}

/** A spare hunyu. While it is locked it can't be chosen. */
export class FmSystemResolveItem_IR extends FmSystemBuildItem_IR<HunyuChoice> {
  declare nameLabel?: Label;
  declare selBtn: CheckBox;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.selBtn.on(Ev_Change, () => this.data.choose(this.selBtn.selected));
  }
  override dataChanged(): void {
    super.dataChanged();
    this.showName();
    // Set from the data at each redraw, since a row that is given another hunyu would otherwise
    // keep the tick of the last one.
    this.selBtn.selected = this.data.chosen;
    this.selBtn.enabled = !FmSystemMgr.ins().isLockHunyu(this.data.id);
  }
  private showName(): void {
    const { nameLabel, data } = this;
    // The label is optional, and a skin without it still works.
    if (!nameLabel) return;
    nameLabel.text = FmSystemCfg.ins().getHunyuNameById(FmSystemMgr.ins().getItemIdById(data.id));
    nameLabel.textColor = getQualityColorDCBG(FmSystemMgr.ins().getItemQualityById(data.id));
  }
}
