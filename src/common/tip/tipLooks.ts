import { SN } from '../../boot/SN';
import type { MsgTipData } from '../../boot/ui/SMsgTip';
import { MagicUtil } from '../../growth/magic/magic/MagicUtil';
import { AttrType_Coin, AttrType_Exp, AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';
import { BagCfg } from '../item/BagCfg';
import { EquipSrc_God, EquipSrc_Role } from '../item/equipSrc';
import { itemSource } from '../item/itemSources';
import { isMagicRingItem } from '../item/itemTypes';
import { getAttrTypeImg } from '../item/uiPrice';
import { attrName } from '../uiFormat';
import { fontTag } from '../uiRichText';
import { getQualityTipColorStr } from '../uiQuality';

export const Tip_Message = 1;
export const Tip_Exp = 2;
export const Tip_Item = 3;
export const Tip_Equip = 4;
export const Tip_Coin = 5;
export const Tip_Gold = 6;
export const Tip_Goldbind = 7;
export const Tip_AuxEquip = 8;
export const Tip_GodEquip = 9;
/** Any other currency; `id` is its attribute type. */
export const Tip_AttrType = 10;

/** What one tip tells. */
export interface CommonTipData {
  type: number;
  /** Markup. */
  text?: string;
  id?: number;
  count?: number;
  quality?: number;
  /** The equipment source of a gained piece. */
  aux_type?: number;
}
const gain = (markup: string): string => SN.GS('gain') + markup;

function gainedPiece(equipSrc: number, itemId: number, count: number, given: number): MsgTipData {
  const source = itemSource(equipSrc);
  const quality = source.gainHasQuality ? given : (source.quality?.(itemId) ?? given);
  const color = (source.tipColor ?? getQualityTipColorStr)(quality);
  const { icon, name } = source.gain ?? source;
  return { icon: icon(itemId), msg: gain(fontTag(color, `${name(itemId)}*${count || 1}`)) };
}

function gainedItem(itemId: number, count: number): MsgTipData {
  const cfg = BagCfg.ins();
  const quality = cfg.getItemQuality(itemId);
  const text = `${cfg.getItemName(itemId)}*${count}`;
  const name = isMagicRingItem(cfg.getItemType(itemId)) ? MagicUtil.getNameTextFlow(text, quality, itemId, true) : text;
  return { icon: cfg.getItemIconUrl(itemId), msg: gain(fontTag(getQualityTipColorStr(quality), name)) };
}

/** By the item that stands for the currency, if there is one. */
function gainedCurrency(attrType: number, amount: number): MsgTipData {
  const itemId = BagCfg.ins().getItemIdByType(attrType);
  if (itemId > 0) return gainedItem(itemId, amount);
  return { icon: getAttrTypeImg(attrType), msg: gain(`${attrName(attrType)}*${amount}`) };
}

const looks: Readonly<Record<number, (data: Required<CommonTipData>) => MsgTipData>> = {
  [Tip_Message]: ({ text }) => ({ msg: text }),
  [Tip_Exp]: ({ count }) => gainedCurrency(AttrType_Exp, count),
  [Tip_Coin]: ({ count }) => gainedCurrency(AttrType_Coin, count),
  [Tip_Gold]: ({ count }) => gainedCurrency(AttrType_Gold, count),
  [Tip_Goldbind]: ({ count }) => gainedCurrency(AttrType_GoldBind, count),
  [Tip_AttrType]: ({ id, count }) => gainedCurrency(id, count),
  [Tip_Item]: ({ id, count }) => gainedItem(id, count),
  [Tip_Equip]: ({ id, count, quality }) => gainedPiece(EquipSrc_Role, id, count, quality),
  [Tip_AuxEquip]: ({ aux_type, id, count, quality }) => gainedPiece(aux_type, id, count, quality),
  [Tip_GodEquip]: ({ id, count, quality }) => gainedPiece(EquipSrc_God, id, count, quality),
};
export const tipLook = (data: CommonTipData): MsgTipData => looks[data.type]({ text: '', id: 0, count: 1, quality: 1, aux_type: 0, ...data });
