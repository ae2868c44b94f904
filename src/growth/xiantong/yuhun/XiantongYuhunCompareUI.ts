/*
 * Puts a chosen soul jade beside the one worn in the same slot and offers to wear it. Both halves
 * of the skin have the same parts, so each is described as a Side and filled by one shared method.
 * The worn jade is looked up again at each refresh, and its half gives way to a label when the
 * slot is empty. Putting on sends a request, and the panel closes in its callback.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_XIANTONG_YuhunPutOn } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Group, Label, Parts } from '../../../platform/ui/controls';
import { XiantongUtil } from '../XiantongUtil';
import { XiantongYuhunCfg } from './XiantongYuhunCfg';
import { XiantongYuhunMgr } from './XiantongYuhunMgr';
import { fillYuhunAttrs, showYuhunCell, suitLines, yuhunFc, yuhunName } from './yuhunTexts';

/** Where one of the two is shown. */
interface Side {
  comp: ItemCell;
  name: Label;
  attrs: readonly Label[];
  values: readonly Label[];
  fc: Label;
  /** For two and for six of a suit. */
  suits: readonly Label[];
}

/** A soul jade beside the one that the xiantong wears in that slot. */
export class XiantongYuhunCompareUI extends PanelUILayer<{ xiantongId: number; type: number; yuhunUId: number }> {
  readonly pskinName = 'xiantongYuhunCompareUISkin';
  declare bkImg: SceneNode;
  declare bgComp?: BgComp;
  declare yuhunComp: ItemCell;
  declare nameLabel: Label;
  declare yuhunAttrLabelList: Parts<Label, 5>;
  declare yuhunAttrValLabelList: Parts<Label, 5>;
  declare fcLabel: Label;
  declare suitLabelList: Parts<Label, 2>;
  declare equipGrp: Group;
  declare eYuhunComp: ItemCell;
  declare eNameLabel: Label;
  declare eYuhunAttrLabelList: Parts<Label, 5>;
  declare eYuhunAttrValLabelList: Parts<Label, 5>;
  declare eFcLabel: Label;
  declare eSuitLabelList: Parts<Label, 2>;
  /** Where the slot is empty. */
  declare noneLabel?: Label;
  declare putOnBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.bindTap(this.putOnBtn, () => this.putOn());
  }
  protected override refresh(): void {
    const { xiantongId, type, yuhunUId } = this.data;
    const worn = XiantongYuhunMgr.ins().getYuhunWearingId(xiantongId, type);
    this.showSide(this.candidate, yuhunUId);
    show(!!worn, this.equipGrp);
    show(!worn, this.noneLabel);
    // With an empty slot the id is 0 and there is no jade to describe, so the hidden half is left
    // as it is.
    if (worn) this.showSide(this.equiped, worn);
  }
  /**
   * Gathered at each call because the parts are only declared here and get their values from
   * outside the class; collected in a field initialiser they could still be undefined.
   */
  private get candidate(): Side {
    const attrs = this.yuhunAttrLabelList;
    const values = this.yuhunAttrValLabelList;
    return { comp: this.yuhunComp, name: this.nameLabel, attrs, values, fc: this.fcLabel, suits: this.suitLabelList };
  }
  private get equiped(): Side {
    const attrs = this.eYuhunAttrLabelList;
    const values = this.eYuhunAttrValLabelList;
    return { comp: this.eYuhunComp, name: this.eNameLabel, attrs, values, fc: this.eFcLabel, suits: this.eSuitLabelList };
  }
  private showSide({ comp, name, attrs, values, fc, suits }: Side, uid: number): void {
    const mgr = XiantongYuhunMgr.ins();
    const cfg = XiantongYuhunCfg.ins();
    const itemId = mgr.getItemId(uid);
    // Cut to the number of labels, which is five. The capacity below is summed from the same cut
    // list, so the number always matches the attributes on view.
    const shown = mgr.getYuhunAttrs(uid).slice(0, attrs.length);
    showYuhunCell(comp, itemId);
    name.text = yuhunName(itemId, mgr.getYuhunLv(uid));
    name.textColor = UIUtil.getQualityColorLCBG(cfg.getYuhunQuality(itemId));
    fillYuhunAttrs(attrs, values, shown);
    fc.text = String(yuhunFc(shown));
    this.showSuit(suits, cfg.getYuhunSuitId(itemId));
  }
  private showSuit(labels: readonly Label[], suitId: number): void {
    const { xiantongId, type } = this.data;
    const lines = suitLines(suitId);
    // The order has to follow that of the lines and labels: index 0 is for two pieces, index 1 for
    // six. The constant tuple keeps the counts as the literal types that the manager asks for.
    ([2, 6] as const).forEach((pieces, i) => {
      // Counts what the xiantong wears at present, also for the candidate. With one piece worn, a
      // second one on offer does not light the line for two; with three worn, that line is lit and
      // the one for six is not.
      const isActive = XiantongYuhunMgr.ins().isActiveYuhunSuit(xiantongId, suitId, type, pieces);
      labels[i].text = lines[i];
      labels[i].textColor = isActive ? XiantongUtil.YUHUN_ACTIVE_SUIT_COLOR : XiantongUtil.YUHUN_NOTACTIVE_SUIT_COLOR;
    });
  }
  private putOn(): void {
    // The message calls the slot partType, so it is renamed here.
    const { xiantongId, type: partType, yuhunUId } = this.data;
    this.requestOnce(NetMsg_XIANTONG_YuhunPutOn, { xiantongId, partType, yuhunUId }, () => this.close());
  }
}
