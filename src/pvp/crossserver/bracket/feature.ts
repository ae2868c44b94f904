import type { Feature } from '../../../app/Feature';
import { Panel_BetRewardPreview, Panel_TXDYBetRewardTipUI } from '../../../ids/panels';
import { BetRewardPreviewUI } from './BetRewardPreviewUI';
import { CupBracketCell } from './CupBracketCell';
import { CupGameCell } from './CupGameCell';
import { TXDYBetRewardTipUI } from './TXDYBetRewardTipUI';

/** What the features of all cups of sixteen say alike. */
export const cup = {
  panels: { [Panel_TXDYBetRewardTipUI]: TXDYBetRewardTipUI, [Panel_BetRewardPreview]: BetRewardPreviewUI },
  smallPanels: [Panel_TXDYBetRewardTipUI],
  cells: { CupBracketCell, CupGameCell },
} satisfies Feature;
