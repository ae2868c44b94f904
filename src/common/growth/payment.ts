import { SN } from '../../boot/SN';
import { Cost_AutoBuyGold, Cost_AutoBuyGoldBind, Cost_ItemOnly } from '../../ids/costs';
import { Shop_Gold, Shop_GoldBind } from '../../ids/shops';
import { Ev_Change } from '../../platform/events';
import type { CheckBox } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { priceText } from '../../shop/base/goods';
import { ShopMgr } from '../../shop/base/ShopMgr';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { BagMgr } from '../item/BagMgr';
import { askWhile } from '../tip/confirm';

/** What one step costs in items. */
export interface Bill {
  itemId: number;
  /** A second item that counts like the first. */
  extraItem?: number;
  need: number;
  /** What the bag holds of both, unless told. */
  have?: number;
  /** Factor on the price of bought items. */
  discount?: number;
  /** What can stand in for missing items; both golds unless told. */
  buy?: 'gold' | 'nothing';
  /** Whether gold gives way as soon as bound gold covers its price: always, unless told; or only for what the bound-gold shop sells. */
  backToBound?: 'always' | 'never' | 'boundShopItem';
}
export type PayAnswer = 'pay' | 'itemShort' | 'askGold' | 'goldShort';

/** Of one item in the shop that this kind of cost buys from; nothing if it is not sold there. */
function shopPrice(itemId: number, kind: number): number | undefined {
  if (kind === Cost_AutoBuyGoldBind) return ShopMgr.getCfg(Shop_GoldBind).getGoldbindCostByItemId(itemId);
  return kind === Cost_AutoBuyGold ? ShopMgr.getCfg(Shop_Gold).getGoldCostByItemId(itemId) : undefined;
}

const held = ({ itemId, extraItem = 0 }: Bill): number => BagMgr.ins().getItemCountByItemId(itemId) + BagMgr.ins().getItemCountByItemId(extraItem);
export const missingOf = (bill: Bill): number => bill.need - (bill.have ?? held(bill));

/** Whether bound gold may take over from gold. */
function goesBack({ itemId, buy, backToBound = 'always' }: Bill, kind: number): boolean {
  if (buy === 'gold') return false;
  if (kind === Cost_AutoBuyGoldBind || backToBound === 'always') return true;
  return backToBound === 'boundShopItem' && ShopUtil.checkItemShopType(itemId) === Cost_AutoBuyGoldBind;
}

/** Whether a step can be paid, and with which kind of cost; nothing is opened or sent. */
export function payCheck(bill: Bill, kind: number): { answer: PayAnswer; kind: number } {
  const { itemId, discount = 1, buy } = bill;
  const missing = missingOf(bill);
  if (missing <= 0) return { answer: 'pay', kind };
  const unitPrice = shopPrice(itemId, kind);
  if (!unitPrice || buy === 'nothing') return { answer: 'itemShort', kind };
  const price = unitPrice * missing * discount;
  if (goesBack(bill, kind) && price <= RoleMgr.ins().getGoldbind()) return { answer: 'pay', kind: Cost_AutoBuyGoldBind };
  if (kind === Cost_AutoBuyGoldBind) return { answer: 'askGold', kind };
  return { answer: price <= RoleMgr.ins().getGold() ? 'pay' : 'goldShort', kind };
}

/** Asks for gold in place of bound gold, with what the next step takes of it. */
export function useGoldText(bill: Bill): string {
  const price = (shopPrice(bill.itemId, Cost_AutoBuyGold) ?? 0) * missingOf(bill) * (bill.discount ?? 1);
  return SN.GS('role_goldbind_not_enough_use_gold_buy') + (price > 0 ? `<br>${priceText(price)}${SN.GS('gold')}` : '');
}

/** How the player pays on one growth panel: with items, or letting the server buy what is missing. */
export class StepPayment {
  private chosen = Cost_ItemOnly;
  private box?: CheckBox;

  /** `useGold`: the player has agreed to pay with gold where bound gold is short. */
  constructor(
    private readonly panel: { readonly shown: boolean },
    private useGold = false,
  ) {}

  /** The tick of a box that is hidden buys nothing. */
  get kind(): number {
    return this.box && !this.box.shown ? Cost_ItemOnly : this.chosen;
  }
  /** The box with which the player lets the server buy what is missing. */
  bindAutoBuy(box: CheckBox, sound = 0): void {
    this.box = box;
    box.on(Ev_Change, () => {
      if (sound) SN.playEffect(sound);
      this.setAutoBuy(box.selected);
    });
  }
  setAutoBuy(on: boolean): void {
    const buying = this.useGold ? Cost_AutoBuyGold : Cost_AutoBuyGoldBind;
    this.chosen = on ? buying : Cost_ItemOnly;
  }

  /** True: send the step with `kind`. Else the player sees what is missing, unless `quiet`, and may agree to gold: then `again` runs. */
  settle(bill: Bill, again: () => void, quiet = false): boolean {
    const { answer, kind } = payCheck(bill, this.kind);
    if (answer === 'itemShort' && !quiet) ShopUtil.openItemSrcOrBuyUI(bill.itemId, missingOf(bill));
    if (answer === 'goldShort') VipUtil.openGoldNotEnougthTip();
    if (answer === 'askGold') this.askForGold(bill, again);
    if (kind !== this.kind) this.setKind(kind);
    return answer === 'pay';
  }

  private askForGold(bill: Bill, again: () => void): void {
    const confirmFunc = (): void => {
      this.setKind(Cost_AutoBuyGold);
      again();
    };
    askWhile(undefined, () => (this.panel.shown ? { msg: useGoldText(bill), confirmFunc } : undefined));
  }
  private setKind(kind: number): void {
    this.chosen = kind;
    this.useGold = kind === Cost_AutoBuyGold;
  }
}
