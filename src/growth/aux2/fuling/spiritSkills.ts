/*
 * Shows what the spirits of one xingjun add up to, for the panels that share this display. One
 * function writes the summed attributes into labels and returns their fighting capacity; the class
 * fills a scroller with the skills that the summed stars raise. Both read the skill table and the
 * manager anew at each call and keep no sums, so a panel has to call them again after spirits
 * change.
 */
import type { AnyPanel } from '../../../app/PanelUILayer';
import { attrLine } from '../../../common/growth/attrLines';
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import { bindArrows } from '../../../common/lists/PreAndNextBtn';
import { sortBy } from '../../../common/lists/sortBy';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { bindList } from '../../../platform/ui/bindList';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { type SpiritSkill, XingjunShenbingFulingItem_IR } from './XingjunShenbingFulingItem_IR';
import { XjSbFulingCfg } from './XjSbFulingCfg';
import { XjSbFulingMgr } from './XjSbFulingMgr';

const GAP = 6;
/** Values are written as they were rolled, also those that are shares. */
const rawValue = (_attrType: number, value: number): string => String(value);

/** What all spirits of a xingjun give, a label for each attribute. Returns their fighting capacity. */
export function fillSpiritSums(labels: readonly Label[], xingjunId: number): number {
  const cfg = XjSbFulingCfg.ins();
  const types = cfg.getSkillIds().map((skillId) => cfg.getSkillTypeById(skillId));
  // The skills decide which attributes are summed and in which order. A type that no spirit has
  // still keeps its place in the list.
  const sums = types.map((type): AttrPair => [type, XjSbFulingMgr.ins().getAttrValueSumByParams(xingjunId, type)]);
  labels.forEach((label, i) => {
    // Labels beyond the number of types are hidden. With 6 types and 8 labels, the last two
    // disappear.
    show(i < sums.length, label);
    if (sums[i]) label.htmlText = attrLine(sums[i], { sep: '：', colour: GREEN_COLOR1_STR, valueText: rawValue });
  });
  // The capacity covers all types, also those for which the panel has no label.
  return fcOfEach(sums);
}

/** The skills that the stars of its spirits raise, the highest first. */
export class SpiritSkillList {
  private readonly records = new ArrayCollection<SpiritSkill>();

  constructor(
    panel: AnyPanel,
    { scroller, preBtn, nextBtn }: { scroller: Scroller; preBtn: Button; nextBtn: Button },
    ir: new () => XingjunShenbingFulingItem_IR = XingjunShenbingFulingItem_IR,
  ) {
    // The scroller is bound once to `records`; `show` then only replaces the source, so build one
    // list per panel and reuse it.
    bindList(scroller, { dp: this.records, ir, irsn: 'xingjunShenbingFuling_item', layout: new HorizontalLayout({ gap: GAP }) });
    bindArrows(panel, preBtn, nextBtn, scroller);
  }
  show(xingjunId: number): void {
    const cfg = XjSbFulingCfg.ins();
    const mgr = XjSbFulingMgr.ins();
    const lvOf = (attrType: number): number => cfg.getSkillLvByAttr(attrType, mgr.getStarValueSumByParams(xingjunId, attrType));
    // The level is negated to put high ones first: levels 1, 4 and 2 become -1, -4 and -2, which
    // sorts as 4, 2, 1.
    const ids = sortBy(cfg.getSkillIds(), (id) => -lvOf(cfg.getSkillTypeById(id)));
    this.records.source = ids.map((id) => ({ id, attrType: cfg.getSkillAttrTypeById(id), xingjunId }));
  }
}
