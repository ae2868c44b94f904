import { SysFuncSkipCfg } from '../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { bindTap } from '../../boot/touch';
import { Panel_ItemSource } from '../../ids/panels';
import { BagCfg } from '../item/BagCfg';
import { show } from '../item/cellParts';
import { openPanel } from '../openPanel';
import { centerHorzLabelList2 } from '../uiCenter';
import { underline } from '../uiTouch';
import type { Label } from '../../platform/ui/controls';

const GAP = 20;
/** Which ways to an item its panel lists. */
export const SOURCES_OF_GROWTH_ITEMS = 9;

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

export function openSources(itemId: number): void {
  openPanel(Panel_ItemSource, { itemId, itemSrcType: SOURCES_OF_GROWTH_ITEMS });
}
/** The label leads to the panel with the ways to an item; nowhere while there is none. */
export function linkToSources(label: Label, itemId: () => number | undefined): void {
  underline(label);
  bindTap(
    label,
    () => {
      const id = itemId();
      if (id) openSources(id);
    },
    false,
  );
}
