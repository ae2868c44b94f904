import type { Feature } from '../../../app/Feature';
import { Panel_FireworksGiftPreViewUI } from '../../../ids/panels';
import { FestivalBoxGreatGiftHdlr } from './FestivalBoxGreatGiftHdlr';
import { FireworksCelebrationMsgHdlr } from './FireworksCelebrationMsgHdlr';
import { FireworksGiftMsgHdlr } from './FireworksGiftMsgHdlr';
import { FireworksGiftPreViewUI } from './FireworksGiftPreViewUI';

export const festivalDraw = {
  panels: { [Panel_FireworksGiftPreViewUI]: FireworksGiftPreViewUI },
  handlers: [FestivalBoxGreatGiftHdlr, FireworksCelebrationMsgHdlr, FireworksGiftMsgHdlr],
} satisfies Feature;
