import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { sortBy } from '../../../common/lists/sortBy';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as Net from '../../../ids/netMessages';
import { Shop_HappyConsume } from '../../../ids/shops';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { CommonShopItem_IR } from '../../../shop/base/CommonShopItem_IR';
import type { Goods } from '../../../shop/base/goods';
import { act } from '../../base/act';
import { IntegralHappyCfg } from './IntegralHappyCfg';
import { IntegralHappyMgr } from './IntegralHappyMgr';

const SOLD_OUT = 100_000;

export class IntegralHappyItem_IR extends CommonShopItem_IR {
  /** The server may sell what no table tells of. */
  protected override buy(): void {
    if (this.cfg.getItemId(this.id)) super.buy();
  }
}

/** Gold that is spent brings points, and points buy goods. */
export class IntegralHappyUI extends PanelUILayer {
  readonly pskinName = 'integralHappyUISkin';
  declare bgComp?: BgComp;
  declare rule: Label;
  declare integralLabel: Label;
  declare costGoldSumLabel: Label;
  declare timeTickLabel: Label;
  declare shopScr: Scroller;
  private readonly goods = new ArrayCollection<Goods>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.rule.htmlText = IntegralHappyCfg.ins().getRule();
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 12, verticalGap: 8 });
    this.bindList(this.shopScr, { dp: this.goods, ir: IntegralHappyItem_IR, irsn: 'shop_item', layout });
    this.shopScr.scrollPolicyH = 'off';
    this.requestMsg(Net.NetMsg_SHOP_onShopList, { shopId: Shop_HappyConsume }, () => this.refresh());
  }
  protected override regNetMsgHdlrs(): void {
    const changes = [Net.NetMsg_INTEGRALHAPPY_Nty30037, Net.NetMsg_INTEGRALHAPPY_onHappyConsumptionNty, Net.NetMsg_SHOP_onShopBuying];
    for (const id of changes) this.addNetMsgHdlr(id, () => this.refresh());
  }
  protected override refresh(): void {
    const mgr = IntegralHappyMgr.ins();
    this.integralLabel.text = String(mgr.getAttrValByShopId());
    this.costGoldSumLabel.text = String(mgr.getHappyConsumption());
    const ids = sortBy(mgr.getIds(), (id) => id + (mgr.getLave(id) === 0 ? SOLD_OUT : 0));
    this.goods.replaceAll(ids.map((id) => ({ id, shopId: Shop_HappyConsume })));
    this.countdown(
      this.timeTickLabel,
      () => act(mgr.getActivityId()).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
}
