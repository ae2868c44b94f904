/*
 * Draws the row of one energy, with its level, amount, speed and assigned points, and sends the
 * three actions on it. The data is only the id, and dataChanged reads everything else from
 * XiuchanMgr and XiuchanCfg. Raising, adding and taking away share one message and differ in its
 * type. Nothing is counted locally, so the row shows new numbers after it is redrawn from the
 * server's state.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { showEnd } from '../../../common/growth/showEnd';
import { draw, show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_XIUCHAN_Lingneng } from '../../../ids/netMessages';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { canRaiseLingneng } from './lines';
import { Lingneng_Add, Lingneng_Del, Lingneng_Upgrade } from './lists';
import { XiuchanCfg } from './XiuchanCfg';
import { XiuchanMgr } from './XiuchanMgr';

const cfg = () => XiuchanCfg.ins();
const mgr = () => XiuchanMgr.ins();

/** An energy: raised with itself, and quicker with more points assigned to it. */
export class XiuchanLingnengItem_IR extends PanelRow<number> {
  declare rewardItem: ItemCell;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare totalValLabel: Label;
  declare speedLabel: Label;
  declare countLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;
  declare dotImg: Image;
  declare upgradeBtn: Button;
  declare addBtn: Button;
  declare delBtn: Button;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.bindTap(this.addBtn, () => this.add());
    this.bindTap(this.delBtn, () => this.del());
    // The row has labels of its own for name and count, so those inside the item cell are hidden
    // once here.
    show(false, this.dotImg, this.rewardItem.cntLabel, this.rewardItem.nameLabel);
  }
  override dataChanged(): void {
    const id = this.data;
    const lv = mgr().getLingnengLv(this.data);
    const quality = cfg().getLingnengQuality(id);
    draw(this.rewardItem, { base: UIUtil.getQualityBaseImg(quality), frame: UIUtil.getQualityImg(quality), icon: cfg().getLingnengIconUrl(id) });
    this.nameLabel.text = `${cfg().getLingnengName(id)}:`;
    this.lvLabel.text = lv + SN.GS('ji');
    this.totalValLabel.text = String(mgr().getLingnengTotalVal(id));
    // Reads as amount per time: a speed of 5 and a time of 10 give 5/10, followed by the word for
    // seconds.
    this.speedLabel.text = `${mgr().getLingnengCurSpeed(id)}/${cfg().getLingnengFuguiTime()}${SN.GS('second')}`;
    // Points assigned against the most this energy can take. That limit is looked up by level, so
    // a raise may change it.
    this.countLabel.text = `${mgr().getLingnengFuguiCnt(id)}/${cfg().getLingnengFuguiCount(id, lv)}`;
    this.refreshCost(cfg().getLingnengUpgradeCost(id, lv));
  }
  private refreshCost(cost: number): void {
    this.costImg.source = cfg().getLingnengMoneyIconUrl(this.data);
    this.costLabel.text = String(cost);
    // An energy is paid for with its own amount, so the total shown above is also what the price
    // is compared with.
    this.costLabel.textColor = mgr().getLingnengTotalVal(this.data) >= cost ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    // A cost of 0 stands for the end of the levels here, whereas upgrade compares the level with
    // the maximum.
    showEnd(!cost, [this.costImg, this.costLabel], [this.upgradeBtn]);
  }

  private upgrade(): void {
    const id = this.data;
    const lv = mgr().getLingnengLv(this.data);
    // Comes before the check on the amount, so that at the top level the player does not read that
    // items are missing.
    if (lv >= cfg().getLingnengUpgradeMaxLv(id)) return SN.AMTK('aux_maxlv_tip');
    if (!canRaiseLingneng(id)) return SN.AMTK('bag_item_not_enough');
    this.requestOnce(NetMsg_XIUCHAN_Lingneng, { id, type: Lingneng_Upgrade });
  }
  /** The server tells whether free points are left. */
  private add(): void {
    const id = this.data;
    // At the limit the tap is dropped without a word. With 3 of 5 points assigned it is sent, with
    // 5 of 5 it is not.
    if (mgr().getLingnengFuguiCnt(id) < cfg().getLingnengFuguiCount(id, mgr().getLingnengLv(id))) this.send(Lingneng_Add);
  }
  private del(): void {
    // With no point assigned there is nothing to take back, so no request goes out.
    if (mgr().getLingnengFuguiCnt(this.data) > 0) this.send(Lingneng_Del);
  }
  /**
   * Uses requestMsg where upgrade uses requestOnce; both actions move points and pass only the id
   * and the kind.
   */
  private send(type: number): void {
    this.requestMsg(NetMsg_XIUCHAN_Lingneng, { id: this.data, type });
  }
}
