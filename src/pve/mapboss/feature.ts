import type { Feature } from '../../app/Feature';
import type { LocalMsg_JINDIBOSS_ChallengeOwner } from '../../ids/localMessages';
import { JindiBossMsgHdlr } from './JindiBossMsgHdlr';
import { KuafuBossMsgHdlr } from './KuafuBossMsgHdlr';
import { LingjieBossMsgHdlr } from './LingjieBossMsgHdlr';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** The overlay sends the role there. */
    [LocalMsg_JINDIBOSS_ChallengeOwner]: { entity_id: number };
  }
}

export const mapBoss = {
  // pending: `inTeam` of `FightType_JindiBoss46`
  handlers: [JindiBossMsgHdlr, KuafuBossMsgHdlr, LingjieBossMsgHdlr],
} satisfies Feature;
