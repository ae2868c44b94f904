/*
 * Picks the red cards out of a batch of gains and opens one panel for all of them, with their
 * coloured names joined in one text.
 */
import { SN } from '../../boot/SN';
import { Panel_UnlockNewFormUI } from '../../ids/panels';
import { RoleMgr } from '../../role/RoleMgr';
import { openPanel } from '../openPanel';
import { getNameTextFlowByQuality } from '../uiRichText';
import { UnlockNewFormUI } from '../UnlockNewFormUI';
import { BagCfg } from './BagCfg';
import type { ItemRecord } from './records';

/** Red, and all above it. */
const RED = 6;
const isRedCard = ({ itemId }: ItemRecord): boolean => BagCfg.ins().isAuxActItem(itemId) && BagCfg.ins().getItemQuality(itemId) >= RED;

/** Companions and looks of the highest qualities are celebrated, all that came together at once. */
export function celebrateRedCards(items: readonly ItemRecord[]): void {
  const cards = items.filter(isRedCard).map(({ itemId }) => itemId);
  // A batch without such cards opens nothing, and `cards[0]` below is sure to exist.
  if (!cards.length) return;
  const cfg = BagCfg.ins();
  const names = cards.map((id) => getNameTextFlowByQuality(cfg.getItemName(id), cfg.getItemQuality(id)));
  // Only the first card is shown as a figure, under its type as key; the others appear by name.
  const look = { [cfg.getAuxActItemFirstType(cards[0])]: cfg.getAuxActItemAuxId(cards[0]) };
  const data = UnlockNewFormUI.genData(UnlockNewFormUI.REDCARD, SN.GS('gain') + names.join('、'), RoleMgr.ins().getProfession(), look, cards[0]);
  openPanel(Panel_UnlockNewFormUI, data);
}
