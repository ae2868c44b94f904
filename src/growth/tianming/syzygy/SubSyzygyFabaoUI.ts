/*
 * Shows the fabao of the beast selected in `mIdSel` and sends the two requests that raise it.
 * `refresh` reads everything anew from `SyzygyMgr` and `SyzygyCfg`, so no level or experience is
 * stored here. `refreshLv` puts the fabao in one of three states: at the top, full and waiting for
 * its break-through, or still being fed. Feeding is a step of the base panel, which this class
 * supplies with `bill` and `send`; the break-through has its own button, price and request.
 */
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { fillAttrs } from '../../../common/growth/attrLines';
import { isBelowTop, isCovered } from '../../../common/growth/Line';
import type { Bill } from '../../../common/growth/payment';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { setFcComp } from '../../../common/uiFormat';
import { maxProgress, playupgradeExpEff } from '../../../common/UIUtil';
import { Cost_ItemOnly } from '../../../ids/costs';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Image, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { toAttrPairs } from '../../aux2/attrVals';
import { fabaoIcon, sortedBeasts, SyzygyFabaoItem_IR } from './beastItems';
import { Dot_Fabao } from './dotKinds';
import { canStepFabao, fabaoLine } from './lines';
import { SyzygyCfg } from './SyzygyCfg';
import { SyzygyMgr } from './SyzygyMgr';
import { SyzygyStepPanel } from './SyzygyStepPanel';

/** The fabaos of the beasts: fed until a level is full, which is then broken through with another item. */
export class SubSyzygyFabaoUI extends SyzygyStepPanel {
  readonly pskinName = 'subSyzygyFabaoUISkin';
  /** Stands in place of the level while the beast is missing. */
  declare tipImg: Image;
  declare tipLabel: Label;
  declare inactImg: Image;
  /** The caption of the second column, which then tells what one step will give. */
  declare eachStepLabel: Label;
  declare lvGrp: Group;
  declare lvLabel: Label;
  /** The large picture of the chosen fabao. */
  declare fabaoImg?: Image;
  declare expBar: ProgressBar;
  declare tupoGrp: Group;
  declare tupoCostImg: Image;
  declare tupoCostLabel: Label;
  declare tupoBtn: Button;
  declare curAttrImgList: Parts<Image, 4>;
  declare curAttrLabelList: Parts<Label, 4>;
  declare nextAttrImgList: Parts<Image, 4>;
  declare nextAttrLabelList: Parts<Label, 4>;
  protected readonly row = SyzygyFabaoItem_IR;
  protected readonly dotKind = Dot_Fabao;
  protected readonly line = fabaoLine;
  protected readonly mayRaise = canStepFabao;

  protected get upgradeItemId(): number {
    return SyzygyCfg.ins().getFabaoUpgradeItemId();
  }
  protected beasts(): readonly number[] {
    return sortedBeasts();
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.tupoBtn, () => this.breakThrough());
    this.addDotImg(this.tupoBtn);
  }

  protected override refresh(): void {
    const { mIdSel: id } = this;
    const mgr = SyzygyMgr.ins();
    const active = mgr.isBeastActiveById(id);
    this.tipLabel.text = StrUtil.ins().getParamStr('syzygy_fabao_active_tip_text', SyzygyCfg.ins().getBeastNameById(id));
    // These parts are switched the opposite way to `lvGrp`, so a beast is shown either with its
    // tip or with its level. The text of the tip is set in both cases and is merely hidden for an
    // active beast.
    show(!active, this.tipLabel, this.tipImg, this.inactImg, this.eachStepLabel);
    show(active, this.lvGrp);
    if (this.fabaoImg) this.fabaoImg.source = fabaoIcon(id);
    this.refreshLv();
    this.fillColumn(this.curAttrLabelList, this.curAttrImgList, false);
    this.fillColumn(this.nextAttrLabelList, this.nextAttrImgList, true);
    setFcComp(this.fcComp, mgr.getFabaoFcById(id));
  }
  private refreshLv(): void {
    const { mIdSel: id, expBar } = this;
    const lv = fabaoLine.lv(id);
    // The top is tested first and rules out `isFull`, because there is nothing left to break
    // through to. Without that order a fabao at its last level could still offer the break-through
    // button.
    const isTop = !isBelowTop(fabaoLine, id);
    const isFull = !isTop && fabaoLine.full(id);
    this.lvLabel.text = String(lv);
    expBar.maximum = SyzygyCfg.ins().getFabaoLvUpNeedExpById(id, lv);
    // The maximum has to be set before this line, which reads it back at the top to draw a full
    // bar. With 40 of 100 experience the bar stands at 40/100 below the top, but at 100/100 once
    // the top is reached.
    expBar.value = isTop ? expBar.maximum : SyzygyMgr.ins().getFabaoExpById(id);
    maxProgress(expBar, isTop);
    show(isTop, this.maxLvTipLabel);
    // At most one of `maxLvTipLabel`, `tupoGrp` and `costGrp` is visible, since the three
    // conditions exclude each other. Only the visible price is then filled in below.
    show(isFull, this.tupoGrp);
    show(!isTop && !isFull, this.costGrp);
    if (isFull) this.refreshTupoGrp();
    else if (!isTop) this.refreshCost();
  }
  private refreshTupoGrp(): void {
    // Takes just the first entry of the price, so the icon, the count and the dot all speak of
    // that one item.
    const [[itemId, need]] = fabaoLine.breakPrice(this.mIdSel);
    this.tupoCostImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.tupoCostLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    this.switchDotImg(this.tupoBtn, isCovered([[itemId, need]]));
  }
  private fillColumn(labels: readonly Label[], grounds: readonly Image[], next: boolean): void {
    fillAttrs(labels, toAttrPairs(SyzygyMgr.ins().getFabaoAttrs(this.mIdSel, next, true)), { sep: '+', grounds });
  }

  /** A full level ends a run, as the top does. */
  protected override bill(): Bill | undefined {
    // Returning `undefined` means that there is nothing to pay for and so no step. A full level
    // stops silently, whereas a beast that is not active also gets a message.
    if (SyzygyMgr.ins().isBeastActiveById(this.mIdSel)) return fabaoLine.full(this.mIdSel) ? undefined : super.bill();
    SN.AMTK('syzygy_weijihuo_fabao_no_lv_up');
    return undefined;
  }
  protected send(costType: number, done: () => void, refused: () => void): void {
    // The experience effect is tied to success: it plays just before `done` is called, and a
    // refused request goes to `refused` without it.
    const played = (): void => {
      playupgradeExpEff(this.expBar);
      done();
    };
    this.requestMsg(Net.NetMsg_SYZYGY_FaobaoUpdate, { fanbaoId: this.mIdSel, costType }, played, refused);
  }
  /**
   * Checks the whole price before it sends the request, and redraws the panel when that succeeds.
   * If the price is not covered, nothing is sent and the player is led to a way of getting the
   * first item.
   */
  private breakThrough(): void {
    const price = fabaoLine.breakPrice(this.mIdSel);
    const [[itemId, need]] = price;
    if (isCovered(price))
      return this.requestOnce(Net.NetMsg_SYZYGY_FaobaoTupo, { fanbaoId: this.mIdSel, costType: Cost_ItemOnly }, () => this.refresh());
    // Asks for the shortfall: with 10 needed and 3 held that is 7. The floor of 1 keeps the amount
    // positive when the first item is not the one lacking, as 12 held of 10 would give -2.
    ShopUtil.openItemSrcOrBuyUI(itemId, Math.max(need - BagMgr.ins().getItemCountByItemId(itemId), 1));
  }
}
