import type { Feature } from '../../../app/Feature';
import type { LocalMsg_KUAFUFIGHT_OccupyTown } from '../../../ids/localMessages';
import { KuafuFightMsgHdlr } from './KuafuFightMsgHdlr';

declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The overlay sends the role there. */
    [LocalMsg_KUAFUFIGHT_OccupyTown]: { entity_id: number };
  }
}

export const hegemony = {
  // pending: `inTeam` of `FightType_KuafuFight31`
  handlers: [KuafuFightMsgHdlr],
} satisfies Feature;
