import type { Feature } from '../../app/Feature';
import type { LocalMsg_MainBattleUI_CloseFiveTimesRchgTips } from '../../ids/localMessages';
import { RechargeMsgHdlr } from './RechargeMsgHdlr';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_MainBattleUI_CloseFiveTimesRchgTips]: { id: number };
  }
}

export const recharge = {
  handlers: [RechargeMsgHdlr],
} satisfies Feature;
