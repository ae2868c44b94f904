import { tapMeans } from '../../../boot/tapMeans';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { getAttrTypeImg } from '../../../common/item/uiPrice';
import { AttrType_Gold, type AttrType_GoldBind } from '../../../ids/attrTypes';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Image, Label } from '../../../platform/ui/controls';
import { payGold } from '../../../shop/pay';

/** A button that draws for items, or for money while they don't suffice. */
export interface DrawButton {
  btn: SceneNode;
  /** The icon before the price. */
  img?: Image | undefined;
  label?: Label | undefined;
  /** How many draws the button makes. */
  count: number;
  ticket?: readonly [itemId: number, need: number];
  /** The price; nothing for a draw that is not sold. */
  price: number | undefined;
  currency?: typeof AttrType_Gold | typeof AttrType_GoldBind;
}

/** Items that no row names pay for nothing. */
export const hasTickets = ({ ticket: [itemId, need] = [0, 0] }: Pick<DrawButton, 'ticket'>): boolean =>
  itemId > 0 && need > 0 && BagMgr.ins().getItemCountByItemId(itemId) >= need;

/** `ticketText`: of the number of items. Answers whether they pay, which is what most badges ask. */
export function showDrawPrice(button: DrawButton, ticketText = (need: number): string => `*${need}`): boolean {
  const { img, label, ticket, price, currency = AttrType_Gold } = button;
  const byTicket = hasTickets(button);
  tapMeans(button.btn, byTicket || price);
  for (const part of [img, label]) if (part) part.visible = byTicket || !!price;
  if (img) img.source = byTicket ? BagCfg.ins().getItemIconUrl(ticket![0]) : getAttrTypeImg(currency);
  if (label) label.text = byTicket ? ticketText(ticket![1]) : String(price ?? '');
  return byTicket;
}
/** Tells the player what is missing, or sends. */
export function payDraw(button: DrawButton, send: () => void): void {
  if (hasTickets(button)) send();
  else payGold(button.price || undefined, send, button.currency ? { purse: button.currency } : {});
}
