import type { Feature } from '../../../app/Feature';
import { Panel_BuyFootPrintUI, Panel_FootPrintTreasureUI } from '../../../ids/panels';
import { BuyFootPrintUI } from './BuyFootPrintUI';
import { FootPrintTreasureMsgHdlr } from './FootPrintTreasureMsgHdlr';
import { FootPrintTreasureUI } from './FootPrintTreasureUI';

export const buyFootprint = {
  panels: { [Panel_FootPrintTreasureUI]: FootPrintTreasureUI, [Panel_BuyFootPrintUI]: BuyFootPrintUI },
  handlers: [FootPrintTreasureMsgHdlr],
} satisfies Feature;
