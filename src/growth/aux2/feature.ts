import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/aux2';
import type { LocalMsg_AUX2_BattleChange } from '../../ids/localMessages';
import { Aux2MsgHdlr } from './Aux2MsgHdlr';
import { CompanionCell } from './CompanionCell';
import { regCompanionLines } from './lines';
import { companionLooks } from './looks';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** Who stood in the place that another companion took. */
    [LocalMsg_AUX2_BattleChange]: { typeId: number };
  }
}

export const aux2 = {
  dots,
  cells: { CompanionCell },
  handlers: [Aux2MsgHdlr],
  looks: companionLooks,
  start: regCompanionLines,
} satisfies Feature;
