/*
 * Underlines a label and lets a tap on it open the source panel for the first entry of a price.
 */
import { bindTap } from '../../../boot/touch';
import { openPanel } from '../../../common/openPanel';
import { underline } from '../../../common/uiTouch';
import { Panel_ItemSource } from '../../../ids/panels';
import type { Label } from '../../../platform/ui/controls';
import { SOURCES_OF_GROWTH_ITEMS } from '../../../shop/base/ShopUtil';
import type { Cost } from './MagicPowerCfg';

/** A link to where the item of a price comes from. */
export function bindSource(label: Label, cost: () => Cost | undefined): void {
  underline(label);
  const open = (): void => {
    // The price is read at each tap, and without one nothing opens.
    const [itemId] = cost() ?? [];
    if (itemId) openPanel(Panel_ItemSource, { itemId, itemSrcType: SOURCES_OF_GROWTH_ITEMS });
  };
  bindTap(label, open, false);
}
