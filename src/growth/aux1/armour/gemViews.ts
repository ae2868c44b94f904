import { fcOfEach } from '../../../common/growth/fcSums';
import { type AttrForm, fillAttrs } from '../../../common/growth/attrLines';
import { getQualityBaseImg, getQualityImg } from '../../../common/uiQuality';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import type { ItemParts } from '../../../common/item/records';
import { draw } from '../../../common/item/cellParts';
import type { Label } from '../../../platform/ui/controls';
import { ArmourGemCfg } from './ArmourGemCfg';

const onLight: AttrForm = { sep: '：', colour: GREEN_COLOR1_STR };

/** Icon and frame, without a number. */
export function drawGem(cell: ItemParts, itemId: number): void {
  const cfg = ArmourGemCfg.ins();
  const quality = cfg.getQuality(itemId);
  draw(cell, { icon: cfg.getIconUrl(itemId), frame: getQualityImg(quality), base: getQualityBaseImg(quality), count: '' });
}
/** Without a gem all labels are hidden. */
export function fillGemAttrs(labels: readonly Label[], itemId: number | undefined, form = onLight): void {
  fillAttrs(labels, itemId ? ArmourGemCfg.ins().getListedAttrs(itemId) : [], form);
}
/** The fighting capacity of a gem, with the attribute that panels don't list. */
export const gemFc = (itemId: number | undefined): number => (itemId ? fcOfEach(ArmourGemCfg.ins().getAllAttrs(itemId)) : 0);
