/*
 * Shows how far an artifact's values are refined and spends one of two items to refine them
 * further. Both buttons run the same refine step and differ only in the item id bound to them.
 * Progress comes from ShenqiMgr, limits from ShenqiShenyuanCfg and stock from BagMgr, so the panel
 * keeps no numbers of its own and can be redrawn at any time.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { attrName } from '../../../common/uiFormat';
import { NetMsg_BAG_onItemChange, NetMsg_SHENQI_Lianshen, NetMsg_SHENQI_onShenQiShenYuanInfoNty } from '../../../ids/netMessages';
import type { Button, Image, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { ShenqiShenyuanCfg } from './layerCfgs';
import { ShenqiMgr } from './ShenqiMgr';

/** Refines the values of an artifact with one of two items; the better one adds more. */
export class SubShenqiLianshenUI extends PanelUILayer<{ shenqiId: number }> {
  readonly pskinName = 'subShenqiLianshenUISkin';
  protected override readonly redrawsOn = [NetMsg_SHENQI_onShenQiShenYuanInfoNty, NetMsg_BAG_onItemChange];
  declare attrLabelList: Parts<Label, 3>;
  declare valueBarList: Parts<ProgressBar, 3>;
  declare itemImg: Image;
  declare itemLabel: Label;
  declare lianshenBtn: Button;
  declare bestItemImg: Image;
  declare bestItemLabel: Label;
  declare bestLianshenBtn: Button;

  protected override initCommon(): void {
    const mgr = ShenqiMgr.ins();
    // The as const keeps each pair a tuple, so button and itemId get their own types in the loop.
    for (const [button, itemId] of [
      [this.lianshenBtn, mgr.getLianshenItemId()] as const,
      [this.bestLianshenBtn, mgr.getLianshenBestItemId()] as const,
    ]) {
      this.bindTap(button, () => this.refine(itemId));
      this.addDotImg(button);
    }
  }

  protected override refresh(): void {
    const cfg = ShenqiShenyuanCfg.ins();
    const mgr = ShenqiMgr.ins();
    const labels = this.attrLabelList;
    const bars = this.valueBarList;
    cfg.getLianshenIds().forEach((id, i) => {
      // The table may list more ids than the skin has bars; the surplus ids are skipped.
      if (!bars[i]) return;
      labels[i].text = attrName(cfg.getLianshenAttrType(id));
      bars[i].maximum = cfg.getLianshenMaxAttrVal(id);
      bars[i].value = mgr.getLianshenVal(this.data.shenqiId, id);
    });
    this.refreshItem(mgr.getLianshenItemId(), this.itemImg, this.itemLabel, this.lianshenBtn);
    this.refreshItem(mgr.getLianshenBestItemId(), this.bestItemImg, this.bestItemLabel, this.bestLianshenBtn);
  }
  private refreshItem(itemId: number, img: Image, label: Label, button: Button): void {
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    img.source = BagCfg.ins().getMoneyIconUrl(itemId);
    label.text = `${BagCfg.ins().getItemName(itemId)} ${held}`;
    // The badge needs both stock and room to grow: with 5 held and all values full it stays off.
    this.switchDotImg(button, held > 0 && !ShenqiMgr.ins().isLianshenMaxVal(this.data.shenqiId));
  }
  private refine(itemId: number): void {
    const { shenqiId } = this.data;
    // The maximum is checked before the stock, so nobody is sent to buy an item that could no
    // longer be used.
    if (ShenqiMgr.ins().isLianshenMaxVal(shenqiId)) return SN.AMTK('shenqi_lianshen_max');
    // One item is enough for a request, hence the 1 when none is held.
    if (!BagMgr.ins().getItemCountByItemId(itemId)) return ShopUtil.openItemSrcOrBuyUI(itemId, 1);
    this.requestMsg(NetMsg_SHENQI_Lianshen, { shenQiId: shenqiId, itemId }, () => this.refresh());
  }
}
