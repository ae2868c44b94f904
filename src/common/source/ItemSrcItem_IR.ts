import { SysFuncSkipCfg } from '../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { SN } from '../../boot/SN';
import { bindTouchAction } from '../../boot/touch';
import { Sound_BtnTap } from '../../ids/sounds';
import { type Button, ItemRenderer, type Label } from '../../platform/ui/controls';

export interface ItemSource {
  /** A row of "sysfunc_skip". */
  source: number;
  itemId: number;
  /** The player is on the way there. */
  left: () => void;
}

/** One place where an item can be got. */
export class ItemSrcItem_IR extends ItemRenderer<ItemSource> {
  declare nameLabel: Label;
  declare goBtn: Button;

  protected override onUIComplete(): void {
    bindTouchAction(this.goBtn);
    this.goBtn.aett(() => this.go());
  }
  override dataChanged(): void {
    this.nameLabel.text = SysFuncSkipCfg.ins().getSysDesc(this.data.source);
    this.goBtn.visible = !!SysFuncSkipCfg.ins().getIsSkip(this.data.source);
  }
  private go(): void {
    const { source, itemId, left } = this.data;
    SN.playEffect(Sound_BtnTap);
    left();
    SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(source), itemId);
  }
}
