/*
 * Gathers the panels, message handlers, town icons and dot rules of these activities into one
 * object. The panel ids link the parts: an icon names the id that it opens, and panels maps that
 * id to its class. The satisfies clause checks the shape against Feature but keeps the exact
 * literal types.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/miscTreasure';
import { Activity_BgChouJiangGift, Activity_KaifuChouJiangGift, Activity_KaifuQueenCome } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import * as Panel from '../../../ids/panels';
import { ChouJiangGiftMsgHdlr } from './ChouJiangGiftMsgHdlr';
import { LotteryGiftUI } from './LotteryGiftUI';
import { NewPeopleTreasureMgr } from './NewPeopleTreasureMgr';
import { NewPeopleTreasureMsgHdlr } from './NewPeopleTreasureMsgHdlr';
import { NewPeopleTreasureUI } from './NewPeopleTreasureUI';
import { QueenComeUI } from './QueenComeUI';

export const miscTreasure = {
  panels: {
    [Panel.Panel_QueenComeUI]: QueenComeUI,
    [Panel.Panel_LotteryGiftUI]: LotteryGiftUI,
    [Panel.Panel_NewPeopleTreasureUI]: NewPeopleTreasureUI,
  },
  smallPanels: [Panel.Panel_NewPeopleTreasureUI, Panel.Panel_QueenComeUI],
  handlers: [ChouJiangGiftMsgHdlr, NewPeopleTreasureMsgHdlr],
  townIcons: {
    draws: [
      icon('chouJiangGiftGrp', [Activity_KaifuChouJiangGift, Activity_BgChouJiangGift], Panel.Panel_LotteryGiftUI),
      icon('newPeopleTreasureGrp', [], Panel.Panel_NewPeopleTreasureUI, {
        dot: Badge.NewPeopleTreasure,
        icon: '01xinshouxunbao',
        // The icon names no activity, so this check decides instead: it goes after the last day or
        // once all draws are used.
        hides: () => !NewPeopleTreasureMgr.ins().isOpen(),
      }),
      icon('queenComeGrp', Activity_KaifuQueenCome, Panel.Panel_QueenComeUI),
    ],
  },
  dots,
} satisfies Feature;
