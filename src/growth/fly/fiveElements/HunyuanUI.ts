/*
 * Shows the link of each element and raises that of the chosen one. The field selectId joins the
 * parts: a tap on a cell sets it, refresh draws the level, effect and price for it, and upgrade
 * sends it. Levels and the outcome of the checks come from FiveElesMgr, prices and needed levels
 * from HunyuanCfg. A request leaves the numbers on the screen as they are until refresh runs
 * again.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import type { BgComp } from '../../../boot/ui/BgComp';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import * as UIUtil from '../../../common/UIUtil';
import { LocalMsg_LINGBAO_HunyuanUpgrade } from '../../../ids/localMessages';
import { NetMsg_BAG_onItemChange, NetMsg_LINGBAO_HunyuanUpgrade, NetMsg_LINGBAO_onWxlbInfoNty } from '../../../ids/netMessages';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { EleCell } from './EleCell';
import { FiveElesCfg } from './FiveElesCfg';
import { FiveElesMgr } from './FiveElesMgr';
import { HunyuanCfg } from './HunyuanCfg';
import { Ele_ItemShort, Ele_LvShort, Ele_Ready, Ele_Top } from './steps';
import { WxlbUtil } from './WxlbUtil';

/** Links the elements with the primal chaos, so that each gives more. */
export class HunyuanUI extends PanelUILayer {
  readonly pskinName = 'hunyuanUISkin';
  protected override readonly redrawsOn = [NetMsg_LINGBAO_onWxlbInfoNty, NetMsg_BAG_onItemChange];
  protected override readonly redrawsOnLocal = [LocalMsg_LINGBAO_HunyuanUpgrade];
  declare bgComp?: BgComp;
  declare eleCompList: Parts<EleCell, 5>;
  declare totalLabel: Label;
  declare curLabel: Label;
  declare nextLabel: Label;
  /** The level that all elements must have reached. */
  declare needLabel: Label;
  declare costGrp: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare upgradeBtn: Button;
  private readonly eleIds = FiveElesCfg.ins().getAllEleIds();
  /**
   * Fields are set in the order they are written, so eleIds has to stay above this line. The first
   * link that can be raised is chosen, else the first element, else 0.
   */
  private selectId = this.eleIds.find((eleId) => FiveElesMgr.ins().checkHunyuanUpgrade(eleId) === Ele_Ready) ?? this.eleIds[0] ?? 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.eles.forEach((cell, i) => this.bindTap(cell, () => this.select(this.eleIds[i]), false));
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.addDotImg(this.upgradeBtn);
  }
  private get eles(): EleCell[] {
    // Keeps cells and eleIds the same length, so that each position used in the loops has an id.
    return this.eleCompList.slice(0, this.eleIds.length);
  }
  private select(eleId: number): void {
    this.selectId = eleId;
    this.refresh();
  }

  protected override refresh(): void {
    const mgr = FiveElesMgr.ins();
    const eleId = this.selectId;
    const lv = mgr.getHunyuanLv(eleId);
    const status = mgr.checkHunyuanUpgrade(eleId);
    this.eles.forEach((cell, i) => {
      const id = this.eleIds[i];
      // The cells show the level of the link here, not that of the element, and light up when the
      // link can be raised.
      cell.show(id, { lv: mgr.getHunyuanLv(id), sel: id === eleId, lit: mgr.checkHunyuanUpgrade(id) === Ele_Ready });
    });
    this.totalLabel.htmlText = WxlbUtil.getHunyuanHrefTextFlow(mgr.getHunyuanTotalLv());
    this.curLabel.htmlText = WxlbUtil.getHunyuanAttrTextFlow(eleId, lv);
    this.nextLabel.htmlText = status === Ele_Top ? SN.GS('aux_maxlv_tip') : WxlbUtil.getHunyuanAttrTextFlow(eleId, lv + 1);
    showEnd(status === Ele_Top, [this.needLabel, this.costGrp], [this.upgradeBtn]);
    this.refreshCost(lv, status);
  }
  private refreshCost(lv: number, status: number): void {
    const cfg = HunyuanCfg.ins();
    // The price stands in the row of the level that is left: the step from 3 to 4 reads the row of
    // level 3. Without a row it is item 0 with a count of 0.
    const [itemId, need] = cfg.getCost(this.selectId, lv);
    this.needLabel.text = StrUtil.ins().getParamStr('hunyuan_need_lv', cfg.getUpNeedEleLv(this.selectId, lv));
    // The check looks at levels before items, so below the top green means that all elements are
    // high enough, even if items are still missing.
    this.needLabel.textColor = status === Ele_LvShort ? UIUtil.RED_COLOR1 : UIUtil.GREEN_COLOR1;
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    this.switchDotImg(this.upgradeBtn, status === Ele_Ready);
  }

  private upgrade(): void {
    const status = FiveElesMgr.ins().checkHunyuanUpgrade(this.selectId);
    const [itemId, need] = HunyuanCfg.ins().getCost(this.selectId, FiveElesMgr.ins().getHunyuanLv(this.selectId));
    if (status === Ele_Top) SN.AMTK('aux_maxlv_tip');
    // Repeats the text that the last refresh wrote for this element, so the label must be kept up
    // to date with the choice.
    if (status === Ele_LvShort) SN.AMT(this.needLabel.text);
    // Asks for no more than the missing part: with a need of 20 and 8 in the bag, it is 12.
    if (status === Ele_ItemShort) ShopUtil.openItemSrcOrBuyUI(itemId, need - BagMgr.ins().getItemCountByItemId(itemId));
    // Only this outcome sends a request; the other three tell or offer the player what stands in
    // the way.
    if (status === Ele_Ready) this.requestOnce(NetMsg_LINGBAO_HunyuanUpgrade, { id: this.selectId });
  }
}
