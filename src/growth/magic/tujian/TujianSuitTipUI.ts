/*
 * Shows the suit an album has reached and the one after it. The state follows from two ids: the
 * current suit from TujianMgr, negative while none is reached, and the next from TujianCfg, 0
 * after the last. Both blocks are filled by the same method with different labels.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import { show } from '../../../common/item/cellParts';
import { attrName, toAttrValStr } from '../../../common/uiFormat';
import type { Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { TujianCfg } from './TujianCfg';
import { TujianMgr } from './TujianMgr';
import { TujianUtil } from './TujianUtil';
import { FRM_IMG_H2 } from './values';

interface SuitLabels {
  cond: Label;
  types: readonly Label[];
  values: readonly Label[];
}

/** What the active cards of an album give as a suit, and what the next suit will. */
export class TujianSuitTipUI extends PanelUILayer<{ tujianType: number }> {
  readonly pskinName = 'tujianSuitTipUISkin';
  declare curCondLabel: Label;
  declare curAttrTypeLabelList: Parts<Label, 4>;
  declare curAttrValLabelList: Parts<Label, 4>;
  declare nextGrp: Group;
  declare nextCondLabel: Label;
  declare nextAttrTypeLabelList: Parts<Label, 4>;
  declare nextAttrValLabelList: Parts<Label, 4>;
  declare inactImg: Image;
  declare maxLvImg: Image;
  declare frmImg: Image;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const { tujianType } = this.data;
    const current = TujianMgr.ins().getCurSuitIdByType(tujianType);
    // With suits at 2, 4 and 6 cards, 1 active card gives no current suit and the first as next; 4
    // cards give the second and the third; 6 cards give the third and 0.
    const next = current < 0 ? TujianCfg.ins().get1stSuitIdByType(tujianType) : TujianCfg.ins().getNextSuitIdById(current);
    // While no suit is reached, the upper block previews the first one, and inactImg marks it as
    // not active.
    this.showSuit(current < 0 ? next : current, {
      cond: this.curCondLabel,
      types: this.curAttrTypeLabelList,
      values: this.curAttrValLabelList,
    });
    // Needs a reached suit as well, since otherwise the first suit, already shown above, would
    // appear twice.
    const hasNext = current >= 0 && next > 0;
    // The id 0 empties the block: the condition becomes blank and the attribute labels are hidden.
    this.showSuit(hasNext ? next : 0, {
      cond: this.nextCondLabel,
      types: this.nextAttrTypeLabelList,
      values: this.nextAttrValLabelList,
    });
    show(current < 0, this.inactImg);
    show(current >= 0 && !hasNext, this.maxLvImg);
    show(hasNext, this.nextGrp);
    if (!hasNext) this.frmImg.height = FRM_IMG_H2;
  }
  private showSuit(suitId: number, { cond, types, values }: SuitLabels): void {
    const words = { COUNT: TujianCfg.ins().getSuitCount(suitId), TYPE: TujianUtil.tujianType2Str(this.data.tujianType) };
    cond.htmlText = suitId > 0 ? fillWords(SN.GS('tujian_suit_act_cond'), words) : '';
    const attrs = TujianCfg.ins().getSuitAttrList(suitId);
    types.forEach((label, i) => {
      // Type and value are shown or hidden as a pair, so a suit with two attributes leaves no
      // stray labels from one with four.
      show(i < attrs.length, label, values[i]);
      if (!attrs[i]) return;
      label.text = attrName(attrs[i].attrType);
      values[i].text = `+${toAttrValStr(attrs[i].attrType, attrs[i].attrVal)}`;
    });
  }
}
