/*
 * Tempers the selected talisman for one item a step and shows how each attribute moved.
 * `FuzhouStepTab` drives the requests and the selection; this class adds the price, the limit and
 * the attribute cells. After a good reply `stepped` turns on the display of changes, and the
 * refresh that follows compares the attributes with those kept in `XiuchanMgr` from before.
 * Picking another kind clears both the kept attributes and the display, as the two talismans can't
 * be compared.
 */
import { SN } from '../../../boot/SN';
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { attrName, setFcComp, toAttrValStr } from '../../../common/uiFormat';
import { Component, type Group, type Image, type Label, type Parts, type ProgressBar } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { Fuzhou_Qiangzhou } from '../xiuchan/lists';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';
import { XiuchanMgr } from '../xiuchan/XiuchanMgr';
import { FuzhouStepTab } from './FuzhouStepTab';
import { canTemper } from './lines';
import { Tab_Qiangzhou } from './tabs';

/**
 * The bars run on a scale of per cent, whatever the highest value of an attribute is.
 */
const FULL = 100;

/** An attribute that tempering changes, and how far it is. */
export class QiangzhouAttrCell extends Component {
  declare attrLabel: Label;
  declare attrValBar: ProgressBar;
  /** What the last tempering added. */
  declare attrValAddLabel: Label;
}

/** Tempers a worn talisman: each time its three attributes change. */
export class SubXcjnQiangzhouUI extends FuzhouStepTab {
  readonly pskinName = 'subXcjnQiangzhouUISkin';
  protected readonly tabType = Tab_Qiangzhou;
  protected readonly step = Fuzhou_Qiangzhou;
  protected readonly emptyTip = 'fuzhou_cuilian_detail_tip';
  declare attrCompList: Parts<QiangzhouAttrCell, 3>;
  /** The price with its caption. */
  declare costGrp?: Group;
  declare upgradeItemImg: Image;
  declare upgradeItemCostLabel: Label;
  private readonly upgradeItemId = XiuchanCfg.ins().getQiangzhouUpgradeItemId();
  /** The changes of the last tempering are on show. */
  private isShowAttrAdd = false;

  protected canStep(type: number): boolean {
    return canTemper(type);
  }
  protected mayStep(type: number, quiet: boolean): boolean {
    // The limit comes before the price, so a finished talisman never leads to the shop.
    if (XiuchanMgr.ins().isQiangzhouMaxAttr(type)) {
      SN.AMTK('fuzhou_cuilian_max_lv_tip');
      return false;
    }
    if (BagMgr.ins().getItemCountByItemId(this.upgradeItemId) >= 1) return true;
    // `quiet` holds back the shop, so an automatic run that uses up the item isn't interrupted by
    // a panel.
    if (!quiet) ShopUtil.openItemSrcOrBuyUI(this.upgradeItemId, 1);
    return false;
  }
  protected override stepped(): void {
    // The base class redraws right after this, and that redraw already shows the changes.
    this.isShowAttrAdd = true;
  }
  protected override typeChanged(): void {
    // Called without an argument to forget the old values. They are matched by position, and would
    // otherwise be set against those of another talisman.
    XiuchanMgr.ins().setFuzhouQiangzhouAttrsLast();
    this.isShowAttrAdd = false;
  }

  protected refreshSelected(type: number): void {
    this.upgradeItemImg.source = BagCfg.ins().getMoneyIconUrl(this.upgradeItemId);
    showHeld(this.upgradeItemCostLabel, BagMgr.ins().getItemCountByItemId(this.upgradeItemId), 1);
    showEnd(XiuchanMgr.ins().isQiangzhouMaxAttr(type), [this.costGrp], [this.upgradeBtn, this.autoUpgradeBtn]);
    const attrs = XiuchanMgr.ins().getFuzhouQiangzhouAttrsByType(type);
    this.attrCompList.forEach((cell, i) => {
      // A talisman that was never tempered has no attributes, and all its cells are hidden.
      show(i < attrs.length, cell);
      // Attributes are counted from 0 here, but from 1 in the configuration, hence `i + 1`.
      if (attrs[i]) showAttr(cell, [attrs[i].ck, attrs[i].cv], XiuchanCfg.ins().getQiangzhouMaxVal(type, i + 1));
    });
    setFcComp(this.fcComp, fcOfEach(attrs.map(({ ck, cv }): AttrPair => [ck, cv])));
    // Needs the attributes on both sides, so it reads them again by type instead of using the
    // cells.
    this.refreshAttrCompListAddVal(type);
  }
  /** Shows what the last tempering has added; an attribute that fell shows nothing. */
  private refreshAttrCompListAddVal(type: number): void {
    const before = this.isShowAttrAdd ? XiuchanMgr.ins().getFuzhouQiangzhouAttrsLast() : undefined;
    const attrs = XiuchanMgr.ins().getFuzhouQiangzhouAttrsByType(type);
    this.attrCompList.forEach((cell, i) => {
      // The -1 marks a missing side and is treated like a loss. From 120 to 135 the change is 15
      // and is shown; from 120 to 110 it is -10 and the label is emptied. An unchanged value
      // counts as 0 and is still shown.
      const change = before?.[i] && attrs[i] ? attrs[i].cv - before[i].cv : -1;
      cell.attrValAddLabel.text = change >= 0 ? `+${toAttrValStr(attrs[i].ck, change)}` : '';
    });
  }
}
function showAttr({ attrLabel, attrValBar }: QiangzhouAttrCell, [attrType, value]: AttrPair, max: number): void {
  attrLabel.text = `${attrName(attrType)}+${toAttrValStr(attrType, value)}`;
  attrValBar.maximum = FULL;
  // A value of 45 with a maximum of 60 fills the bar to 75. Without a maximum the bar stays empty,
  // which avoids a division by zero.
  attrValBar.value = max ? (value / max) * FULL : 0;
  // The value is already in `attrLabel`, so the bar's own text is hidden.
  show(false, attrValBar.labelDisplay);
}
