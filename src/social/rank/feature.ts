import type { Feature } from '../../app/Feature';
import { MinggeRankDetailedUI } from '../../common/rank/MinggeRankDetailedUI';
import * as dots from '../../dot/rules/rank';
import type { LocalMsg_MainBattleUI_CloseRankTopThree } from '../../ids/localMessages';
import { Panel_DungeonRankUI, Panel_MinggeRankDetailedUI, Panel_RankUI } from '../../ids/panels';
import { DungeonRankUI } from './DungeonRankUI';
import { RankMsgHdlr } from './RankMsgHdlr';
import { RankUI } from './RankUI';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_MainBattleUI_CloseRankTopThree]: { id: number };
  }
}

export const rank = {
  panels: { [Panel_RankUI]: RankUI, [Panel_DungeonRankUI]: DungeonRankUI, [Panel_MinggeRankDetailedUI]: MinggeRankDetailedUI },
  handlers: [RankMsgHdlr],
  dots,
} satisfies Feature;
