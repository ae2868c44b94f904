import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { bindTap } from '../../boot/touch';
import type { Button, Label } from '../../platform/ui/controls';
import { BagCfg } from '../item/BagCfg';
import { BagMgr } from '../item/BagMgr';
import type { ItemCell } from '../item/ItemCell';
import * as UIUtil from '../UIUtil';

/** What a panel shows of a thing that is activated with an item. */
export interface ActivationParts {
  itemComp: ItemCell;
  itemNameLabel: Label;
  /** "(held/needed)"; without this label it stands behind the name. */
  costLabel?: Label;
  activeBtn: Button;
  /** The way to the item, in place of the button. */
  srcLabel: Label;
  /** Its caption. */
  getSrcLabel?: Label;
}

/** The same under the names that they have beside other items. */
interface ActParts {
  actItemComp: ItemCell;
  actItemNameLabel: Label;
  actItemCostLabel: Label;
  activeBtn: Button;
  srcLabel: Label;
  getSrcLabel?: Label;
}
export const actParts = (panel: ActParts): ActivationParts => ({
  itemComp: panel.actItemComp,
  itemNameLabel: panel.actItemNameLabel,
  costLabel: panel.actItemCostLabel,
  activeBtn: panel.activeBtn,
  srcLabel: panel.srcLabel,
  getSrcLabel: panel.getSrcLabel,
});

/** Once, in `initCommon`: a tap on the icon tells of the item, one on the link leads to where it comes from. */
export function bindActivation({ itemComp, srcLabel }: ActivationParts, itemId: () => number): void {
  itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(itemId()));
  bindTap(srcLabel, () => SysFuncSkipUtil.skipByItemId(itemId(), true), false);
}

/** The item, and the button or the way to more of it. True when there is enough: then the button has its badge. */
export function showActivation(parts: ActivationParts, [itemId, need]: readonly [itemId: number, need: number]): boolean {
  const held = BagMgr.ins().getItemCountByItemId(itemId);
  const enough = need > 0 && held >= need;
  UIUtil.initBagItem2ById(parts.itemComp, itemId);
  showNameAndCount(parts, itemId, `(${held}/${need})`, enough);
  parts.activeBtn.visible = enough;
  for (const label of [parts.srcLabel, parts.getSrcLabel]) if (label) label.visible = !enough;
  UIUtil.underlineByItemId(itemId, parts.srcLabel);
  return enough;
}
function showNameAndCount({ itemNameLabel, costLabel }: ActivationParts, itemId: number, count: string, enough: boolean): void {
  const name = UIUtil.getNameTextFlowByQuality(BagCfg.ins().getItemName(itemId), BagCfg.ins().getItemQuality(itemId));
  const colour = enough ? UIUtil.GREEN_COLOR1_STR : UIUtil.RED_COLOR1_STR;
  itemNameLabel.htmlText = costLabel ? name : name + UIUtil.fontTag(colour, count);
  if (costLabel) costLabel.htmlText = UIUtil.fontTag(colour, count);
}
