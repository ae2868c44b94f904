/*
 * Registers the treasure hunt with the game: its two panels, its message handler and the town icon
 * that opens the main panel.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { Activity_KaifuQiguo } from '../../../ids/activities';
import { Panel_BuyFootPrintUI, Panel_FootPrintTreasureUI } from '../../../ids/panels';
import { BuyFootPrintUI } from './BuyFootPrintUI';
import { FootPrintTreasureCfg } from './FootPrintTreasureCfg';
import { FootPrintTreasureMsgHdlr } from './FootPrintTreasureMsgHdlr';
import { FootPrintTreasureUI } from './FootPrintTreasureUI';

export const buyFootprint = {
  panels: { [Panel_FootPrintTreasureUI]: FootPrintTreasureUI, [Panel_BuyFootPrintUI]: BuyFootPrintUI },
  handlers: [FootPrintTreasureMsgHdlr],
  townIcons: {
    draws: [
      icon('footprintGrp', Activity_KaifuQiguo, Panel_FootPrintTreasureUI, {
        icon: '01zujixunbao',
        setting: Panel_FootPrintTreasureUI,
        // An activity whose plan lists no treasure would open on an empty ground, so the icon is
        // hidden when the list has length 0.
        hides: () => !FootPrintTreasureCfg.ins().getAllIdsBayPlan().length,
      }),
    ],
  },
} satisfies Feature;
