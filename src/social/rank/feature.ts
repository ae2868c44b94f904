import type { Feature } from '../../app/Feature';
import type { LocalMsg_MainBattleUI_CloseRankTopThree } from '../../ids/localMessages';
import { RankMsgHdlr } from './RankMsgHdlr';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_MainBattleUI_CloseRankTopThree]: { id: number };
  }
}

export const rank = { handlers: [RankMsgHdlr] } satisfies Feature;
