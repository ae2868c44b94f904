/*
 * Fills a view that sets a mingge's present level beside the next one and shows what the step
 * costs. The caller hands in its own controls, and showUpgrade draws both columns through one
 * helper, which reads names, fighting power and attributes from MinggeCfg. Nothing is stored here,
 * so it has to be called again after the level or the bag changes.
 */
import { fillAttrs } from '../../../common/growth/attrLines';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { getMinggeQualityColorDCBG } from '../../../common/uiQuality';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { MinggeCfg } from './MinggeCfg';

const FC_COLOUR = 0xff8400;
const CUR_X = 11;

export interface UpgradeParts {
  curAttrGrp: Group;
  nameLabel: Label;
  fcLabel: Label;
  attr1Label: Label;
  attr2Label: Label;
  nextAttrGrp: Group;
  nextNameLabel: Label;
  nextFcLabel: Label;
  nextAttr1Label: Label;
  nextAttr2Label: Label;
  /** The price with its caption. */
  costGrp?: Group;
  upgradeCostImg: Image;
  upgradeCostLabel: Label;
  upgradeBtn: Button;
}

/** Shows what a mingge gives now and at its next level, and the price of that. */
export function showUpgrade(parts: UpgradeParts, mingge: BagItem): void {
  const isTop = mingge.lv >= MinggeCfg.ins().maxLv;
  showLevel([parts.nameLabel, parts.fcLabel, parts.attr1Label, parts.attr2Label], mingge);
  // The copy with a raised level leaves the bag's own item untouched. At the top nothing is
  // written, as placeNow hides the whole next column.
  if (!isTop) showLevel([parts.nextNameLabel, parts.nextFcLabel, parts.nextAttr1Label, parts.nextAttr2Label], { ...mingge, lv: mingge.lv + 1 });
  placeNow(parts, isTop, CUR_X);
  showPrice(parts, mingge);
}
/** Places the present attributes beside those of the next level, or alone in the middle. */
export function placeNow({ curAttrGrp, nextAttrGrp }: Pick<UpgradeParts, 'curAttrGrp' | 'nextAttrGrp'>, isTop: boolean, x: number): void {
  show(!isTop, nextAttrGrp);
  // Alone, the group is centred by its parent's width: a parent of 600 and a group of 200 give x =
  // 200.
  curAttrGrp.x = isTop ? ((curAttrGrp.parent?.width ?? 0) - curAttrGrp.width) / 2 : x;
}
/**
 * The order of the labels matters: name first, then fighting power, and whatever follows takes
 * attributes.
 */
function showLevel([name, fc, ...attrs]: readonly Label[], mingge: BagItem): void {
  const cfg = MinggeCfg.ins();
  name.text = `${cfg.nameOf(mingge.itemId)}Lv.${mingge.lv}`;
  name.textColor = getMinggeQualityColorDCBG(mingge.quality);
  fc.text = String(cfg.getLevelFc(mingge));
  fc.textColor = FC_COLOUR;
  fillAttrs(attrs, cfg.getAttrs(mingge), { sep: '+' });
}
function showPrice({ costGrp, upgradeCostImg, upgradeCostLabel, upgradeBtn }: UpgradeParts, { quality, lv }: BagItem): void {
  const { fragItemId } = MinggeCfg.ins();
  const need = MinggeCfg.ins().getUpgradeCost(quality, lv);
  upgradeCostImg.source = BagCfg.ins().getMoneyIconUrl(fragItemId);
  showHeld(upgradeCostLabel, BagMgr.ins().getItemCountByItemId(fragItemId), need);
  // The end is judged by a cost of zero or none, not by maxLv as in showUpgrade, so the two
  // configured values have to agree.
  showEnd(!need, [costGrp, upgradeCostImg, upgradeCostLabel], [upgradeBtn]);
}
