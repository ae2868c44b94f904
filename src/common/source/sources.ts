import { SysFuncSkipCfg } from '../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { BagCfg } from '../item/BagCfg';
import { show } from '../item/cellParts';
import { centerHorzLabelList2 } from '../uiCenter';
import type { Label } from '../../platform/ui/controls';

const GAP = 20;

/** Where an item comes from, one label each; those that lead there are underlined. */
export function showSources(labels: readonly Label[], itemId: number): void {
  const sources = BagCfg.ins().getItemSrc(itemId);
  labels.forEach((label, i) => {
    show(i < sources.length, label);
    if (i >= sources.length) return;
    label.text = SysFuncSkipCfg.ins().getSysDesc(sources[i]);
    label.underline = !!SysFuncSkipCfg.ins().getIsSkip(sources[i]);
  });
  centerHorzLabelList2(labels, GAP);
}
export function goToSource(itemId: number, place: number): void {
  SysFuncSkipUtil.skipBySource(BagCfg.ins().getItemSrc(itemId)[place], itemId);
}
