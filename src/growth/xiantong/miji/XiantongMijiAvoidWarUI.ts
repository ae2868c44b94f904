/*
 * Offers two spans of protection and has the player confirm before one is bought. A tap opens the
 * question and closes the panel; a yes leads to buy, which sends the request directly or hands it
 * to payGold, depending on the currency. The price, the time and the item are looked up again by
 * the number of the offer at each step.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { AttrType_GoldBind } from '../../../ids/attrTypes';
import { NetMsg_XIANTONGMIJIFIGHT_ChestFightFreeWar } from '../../../ids/netMessages';
import type { Label, Parts } from '../../../platform/ui/controls';
import { confirm } from '../../../common/tip/confirm';
import { payGold } from '../../../shop/pay';
import { MijiFightCfg } from './MijiFightCfg';

/** Sells protection from plunder for some time. */
export class XiantongMijiAvoidWarUI extends PanelUILayer {
  readonly pskinName = 'xiantongMijiAvoidWarUISkin';
  declare bgComp?: BgComp;
  declare itemCompList: Parts<ItemCell, 2>;
  declare priceLabelList: Parts<Label, 2>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const prices = this.priceLabelList;
    // The table counts offers from 1 and the list from 0, so the first cell stands for offer 1
    // throughout.
    this.itemCompList.forEach((cell, i) => {
      UIUtil.initRewardItem1(cell, MijiFightCfg.ins().getAvoidWarItemId(i + 1), 1, true);
      if (prices[i]) prices[i].text = priceText(i + 1);
      cell.iconImg.aett(() => this.ask(i + 1));
    });
  }
  /** What follows the answer does not need this panel. */
  private ask(option: number): void {
    // Each replace fills the first match only, so the text should hold GOLD and NUM once each.
    const msg = SN.GS('xiantong_miji_fight_avoid_war_buy_tip')
      .replace('GOLD', priceText(option))
      .replace('NUM', String(MijiFightCfg.ins().getAvoidWarTime(option)));
    confirm({ msg, confirmFunc: () => buy(option) });
    this.close();
  }
}

function priceText(option: number): string {
  const cfg = MijiFightCfg.ins();
  // A missing price leaves just the word for the currency instead of printing "undefined".
  return `${cfg.getAvoidWarPrice(option) ?? ''}${SN.GS(cfg.getAvoidWarAttrType(option) === AttrType_GoldBind ? 'goldBind2' : 'gold')}`;
}
/** Only the server knows whether the bound gold suffices. */
function buy(option: number): void {
  const cfg = MijiFightCfg.ins();
  const itemId = cfg.getAvoidWarItemId(option);
  const price = cfg.getAvoidWarPrice(option);
  // Built once for both ways of paying; the notice is shown from the callback of the request, not
  // when it is sent.
  const send = (): void =>
    NetMsgHdlr.ins().requestMsg(NetMsg_XIANTONGMIJIFIGHT_ChestFightFreeWar, { itemId }, () => SN.AMTK('xiantong_miji_fight_avoid_war_tip'));
  // Bound gold with a price goes straight to the server; everything else passes through payGold,
  // which receives the request as its second argument.
  if (cfg.getAvoidWarAttrType(option) === AttrType_GoldBind && price) send();
  else payGold(price, send);
}
