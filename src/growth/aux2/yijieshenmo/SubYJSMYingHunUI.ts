/*
 * Shows the souls of one shenmo in a panel of its own and leaves the work to a YinghunView. The
 * panel hands itself over as the set of controls, and the view calls back for the id, the
 * attribute cells and the dots of the two raise buttons. Server notices, bag changes and dot
 * changes are passed on to the view.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { Badge } from '../../../ids/badges';
import { NetMsg_AUX2_onAux2UsePillNty, NetMsg_BAG_onItemChange, NetMsg_YJSM_onYinghunInfoNty } from '../../../ids/netMessages';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import type { AttrVal } from '../attrVals';
import type { YinghunAttrCell } from './YinghunAttrCell';
import type { YinghunCell } from './YinghunCell';
import { type YinghunParts, YinghunView } from './YinghunView';

/** The souls of one shenmo, opened from its tactics. */
export class SubYJSMYingHunUI extends PanelUILayer<{ auxId?: number } | void> implements YinghunParts {
  readonly pskinName = 'subYJSMYingHunUISkin';
  declare bgComp: BgComp;
  declare soulItemList: Parts<YinghunCell, 6>;
  declare yhUpgradeGrp: Group;
  declare notUnlockLabel: Label;
  declare curAttrItemList: Parts<YinghunAttrCell, 2>;
  declare nextAttrItemList: Parts<YinghunAttrCell, 2>;
  declare yhCostGrp?: Group;
  declare costImg: Image;
  declare countLabel: Label;
  declare upBtn: Button;
  declare upDotImg: Image;
  declare autoUpBtn: Button;
  declare autoUpDotImg: Image;
  declare cancelUpBtn: Button;
  declare souCntlLabel: Label;
  declare tacticsBtnGrp: Group;
  declare tacticsDotImg: Image;
  declare yhDetailBtn: Button;
  declare pillBtn: Button;
  declare yhFcComp: FcCell;
  private yinghuns!: YinghunView;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.yinghuns = new YinghunView(this, this.soulItemList, {
      // Opened without data, the panel falls back to shenmo 1. An id of 0 would be kept, since ??
      // replaces just null and undefined.
      auxId: () => this.data?.auxId ?? 1,
      showAttrs: (now, next, isTop) => this.showAttrs(now, next, isTop),
      lightUpBtns: (lit) => show(lit, this.upDotImg, this.autoUpDotImg),
    });
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_YJSM_onYinghunInfoNty, () => this.yinghuns.settled());
    this.addNetMsgHdlr(NetMsg_AUX2_onAux2UsePillNty, () => this.yinghuns.refreshFc());
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, () => this.yinghuns.refresh());
  }
  protected override regDots(): void {
    this.regDot(Badge.YijieshenmoPill, this.pillBtn);
  }
  /**
   * The pill button is the one control registered with a badge in regDots; the dots that the view
   * lights have to be redrawn by calling it.
   */
  override refreshDots(): void {
    super.refreshDots();
    this.yinghuns.refreshDots();
  }
  protected override onDotsChanged(): void {
    this.yinghuns.refreshDots();
  }
  protected override refresh(): void {
    this.yinghuns.refresh();
  }
  private showAttrs(now: readonly AttrVal[], next: readonly AttrVal[], isTop: boolean): void {
    // The skin has two cells for each side, so a third attribute isn't drawn. With one attribute
    // the second cell is still called, with undefined.
    this.curAttrItemList.forEach((cell, i) => cell.showAttr(now[i]));
    this.nextAttrItemList.forEach((cell, i) => cell.showAttr(next[i], isTop ? SN.GS('aux_skill_maxlv') : ''));
  }
}
