/*
 * Draws one spirit in the row: its beast's icon, its level, the selection frame and its dot.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { show } from '../../../common/item/cellParts';
import { setGrey } from '../../../common/uiTouch';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { Dot_Shouling } from '../tianming/dotKinds';
import { TianmingCfg } from '../tianming/TianmingCfg';
import { TianmingMgr } from '../tianming/TianmingMgr';

/** The spirit of a beast. */
export class ShoulingCell extends Component {
  declare iconImg: Image;
  declare lvLabel: Label;
  declare selImg: Image;
  declare dotImg: Image;

  /**
   * Everything is set both ways, so a cell can be redrawn after its spirit wakes. The dot is read
   * just here, so the owner must call again when dots change.
   */
  showShouling(id: number, sel: boolean): void {
    const awake = TianmingMgr.ins().isShoulingActive(id);
    this.iconImg.source = TianmingCfg.ins().getQishouIconUrl(id);
    this.lvLabel.text = awake ? `Lv.${TianmingMgr.ins().getShoulingLv(id)}` : '';
    setGrey(this.iconImg, !awake);
    show(sel, this.selImg);
    show(DotUtil.isTianmingDotActive(id, Dot_Shouling), this.dotImg);
  }
}
