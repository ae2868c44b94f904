import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/miscTreasure';
import * as Panel from '../../../ids/panels';
import { ChouJiangGiftMsgHdlr } from './ChouJiangGiftMsgHdlr';
import { LotteryGiftUI } from './LotteryGiftUI';
import { NewPeopleTreasureMsgHdlr } from './NewPeopleTreasureMsgHdlr';
import { NewPeopleTreasureUI } from './NewPeopleTreasureUI';
import { QueenComeUI } from './QueenComeUI';

export const miscTreasure = {
  panels: {
    [Panel.Panel_QueenComeUI]: QueenComeUI,
    [Panel.Panel_LotteryGiftUI]: LotteryGiftUI,
    [Panel.Panel_NewPeopleTreasureUI]: NewPeopleTreasureUI,
  },
  handlers: [ChouJiangGiftMsgHdlr, NewPeopleTreasureMsgHdlr],
  dots,
} satisfies Feature;
