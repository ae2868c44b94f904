import { SN } from '../../boot/SN';
import { Cost_AutoBuyGold, Cost_AutoBuyGoldBind, Cost_ItemOnly } from '../../ids/costs';
import { Shop_Gold, Shop_GoldBind } from '../../ids/shops';
import { RoleMgr } from '../../role/RoleMgr';
import { ShopMgr } from '../../shop/base/ShopMgr';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { confirm } from '../tip/confirm';

/** What one step costs in items. */
export interface Bill {
  itemId: number;
  need: number;
  have: number;
  /** Factor on the price of bought items. */
  discount?: number;
  /** What can stand in for missing items; both golds unless told. */
  buy?: 'gold' | 'nothing';
}
export type PayAnswer = 'pay' | 'itemShort' | 'askGold' | 'goldShort';

/** Of one item in the shop that this kind of cost buys from; nothing if it is not sold there. */
function shopPrice(itemId: number, kind: number): number | undefined {
  if (kind === Cost_AutoBuyGoldBind) return ShopMgr.getCfg(Shop_GoldBind).getGoldbindCostByItemId(itemId);
  return kind === Cost_AutoBuyGold ? ShopMgr.getCfg(Shop_Gold).getGoldCostByItemId(itemId) : undefined;
}

/** Whether a step can be paid, and with which kind of cost; nothing is opened or sent. */
export function payCheck({ itemId, need, have, discount = 1, buy }: Bill, kind: number): { answer: PayAnswer; kind: number } {
  const missing = need - have;
  if (missing <= 0) return { answer: 'pay', kind };
  const unitPrice = shopPrice(itemId, kind);
  if (!unitPrice || buy === 'nothing') return { answer: 'itemShort', kind };
  const price = unitPrice * missing * discount;
  if (buy !== 'gold' && price <= RoleMgr.ins().getGoldbind()) return { answer: 'pay', kind: Cost_AutoBuyGoldBind };
  if (kind === Cost_AutoBuyGoldBind) return { answer: 'askGold', kind };
  return { answer: price <= RoleMgr.ins().getGold() ? 'pay' : 'goldShort', kind };
}

/** How the player pays on one growth panel: with items, or letting the server buy what is missing. */
export class StepPayment {
  kind = Cost_ItemOnly;

  /** `useGold`: the player has agreed to pay with gold where bound gold is short. */
  constructor(private useGold = false) {}

  /** The auto-buy box. */
  setAutoBuy(on: boolean): void {
    const buying = this.useGold ? Cost_AutoBuyGold : Cost_AutoBuyGoldBind;
    this.kind = on ? buying : Cost_ItemOnly;
  }

  /** True: send the step with `kind`. Else the player sees what is missing, and may agree to gold: then `again` runs. */
  settle(bill: Bill, again: () => void): boolean {
    const { answer, kind } = payCheck(bill, this.kind);
    if (answer === 'itemShort') ShopUtil.openItemSrcOrBuyUI(bill.itemId, bill.need - bill.have);
    if (answer === 'goldShort') VipUtil.openGoldNotEnougthTip();
    if (answer === 'askGold') this.askForGold(again);
    if (kind !== this.kind) this.setKind(kind);
    return answer === 'pay';
  }

  private askForGold(again: () => void): void {
    const agreed = (): void => {
      this.setKind(Cost_AutoBuyGold);
      again();
    };
    confirm({ msg: SN.GS('role_goldbind_not_enough_use_gold_buy'), confirmFunc: agreed });
  }
  private setKind(kind: number): void {
    this.kind = kind;
    this.useGold = kind === Cost_AutoBuyGold;
  }
}
