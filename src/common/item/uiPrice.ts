import { IntfcProxy } from '../../engine/IntfcProxy';
import * as Attr from '../../ids/attrTypes';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { BagCfg } from './BagCfg';

export interface CostComp {
  visible: boolean;
  costGrp0: Group;
  costImg0: Image;
  costLab0: Label;
  costGrp1: Group;
  costImg1: Image;
  costLab1: Label;
}

/** One or two prices; false when there is none, and nothing is shown. */
export function setCost2Currency(comp: CostComp, type0: number, value0: number, type1 = 0, value1 = 0, center = false): boolean {
  if (value0 <= 0) {
    type0 = type1;
    value0 = value1;
    type1 = 0;
    value1 = 0;
  }
  comp.visible = value0 > 0;
  if (!comp.visible) {
    console.error('UIUtil.setCost2Currency 货币值全为0， 隐藏处理');
    return false;
  }
  comp.costImg0.source = getAttrTypeImg(type0);
  comp.costLab0.text = String(value0);
  comp.costGrp1.visible = value1 > 0;
  if (value1 > 0) {
    comp.costGrp1.x = comp.costGrp0.width;
    comp.costImg1.source = getAttrTypeImg(type1);
    comp.costLab1.text = String(value1);
  } else if (center) comp.costGrp0.horizontalCenter = 0;
  return true;
}

/** Names of the pictures of currencies. */
const icons: Readonly<Record<number, number>> = {
  1: 7,
  2: 8,
  3: 9,
  4: 1338,
  [Attr.AttrType_Gold]: 8000,
  [Attr.AttrType_GoldBind]: 8001,
  [Attr.AttrType_Coin]: 8002,
  [Attr.AttrType_GuildContribute]: 5,
  [Attr.AttrType_ArenaPoints]: 6,
  [Attr.AttrType_BuddyPoints]: 10,
  [Attr.AttrType_TeacherPoints]: 11,
  [Attr.AttrType_HeavenPoints]: 27,
  [Attr.AttrType_DemonPoints]: 28,
  [Attr.AttrType_TreasurePoints]: 30,
  [Attr.AttrType_XianYu]: 31,
  [Attr.AttrType_XiuluoPoints]: 32,
  [Attr.AttrType_ShenyinDialPoints]: 33,
  [Attr.AttrType_YuanzhengPoints]: 34,
  [Attr.AttrType_LingshiPoints]: 35,
  [Attr.AttrType_FlyPoints]: 36,
  [Attr.AttrType_HappyConsumePoints]: 30,
  [Attr.AttrType_AdventurePoints]: 37,
  [Attr.AttrType_StrongestTeamPoints]: 38,
  [Attr.AttrType_YaoshenPoints]: 39,
  [Attr.AttrType_FaxiangPoints]: 30,
  [Attr.AttrType_XingjunPoints]: 30,
  [Attr.AttrType_XiantongPoints]: 30,
  [Attr.AttrType_TianxianPoints]: 30,
  [Attr.AttrType_OverLordPoints]: 41,
};
/** The icon of a currency, or of the item that stands for it; empty when there is none. */
export function getAttrTypeImg(attrType: number): string {
  const icon = icons[attrType];
  if (icon) return IntfcProxy.getRESHash().getResPath(`resource/image/money/${icon}.png`);
  const itemId = BagCfg.ins().getItemIdByType(attrType);
  return itemId === -1 ? '' : BagCfg.ins().getMoneyIconUrl(itemId);
}
