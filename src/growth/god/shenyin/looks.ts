import { IntfcProxy } from '../../../engine/IntfcProxy';
import type { AttrPair } from '../../../common/growth/fcSums';
import { roundNearest } from '../../../common/growth/roundDown';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { GREEN_COLOR1 } from '../../../common/uiColors';
import { attrName } from '../../../common/uiFormat';
import type { Image, Label, ProgressBar } from '../../../platform/ui/controls';
import type { Cost } from './levelRows';
import { ShenyinUtil } from './ShenyinUtil';

const picture = (path: string): string => IntfcProxy.getRESHash().getResPath(`resource/${path}.png`);

export function baseOf(type: number): string {
  const name = ShenyinUtil.getShenyinBaseImg(type);
  return name && picture(`image/shenyinbase/${name}`);
}
export const iconOf = (type: number): string => picture(`image/shenyinicon/${ShenyinUtil.getShenyinIconImg(type)}`);
export const backgroundOf = (type: number): string => picture(`image/shenyinicon/${ShenyinUtil.getShenyinBgImg(type)}`);
export const letteringOf = (name: string): string => picture(`ui/meishuzi/${name}`);

/** What a spirit gives to who stands in the formation; empty while that is nothing. */
export const spiritBonus = ([attrType, value]: AttrPair): string => (value > 0 ? `${attrName(attrType)}+${roundNearest(value * 0.1)}‰` : '');

/** Shows a price and what the bag has of it; nothing where no step is left. */
export function showCost(img: Image, label: Label, cost: Cost | undefined, enoughColour = GREEN_COLOR1): void {
  img.source = cost ? BagCfg.ins().getMoneyIconUrl(cost[0]) : '';
  label.text = '';
  if (!cost) return;
  const held = BagMgr.ins().getItemCountByItemId(cost[0]);
  showHeld(label, held, cost[1]);
  if (held >= cost[1]) label.textColor = enoughColour;
}
/** Exp towards the next step; a full bar where none is needed. */
export function showExp(bar: ProgressBar, label: Label, exp: number, need: number, isTop: boolean): void {
  const full = isTop || need <= 0;
  bar.maximum = full ? 1 : need;
  bar.value = full ? 1 : exp;
  label.text = full ? '' : `${exp}/${need}`;
}
