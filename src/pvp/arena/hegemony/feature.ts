import type { Feature } from '../../../app/Feature';
import { Activity_KuafuFight } from '../../../ids/activities';
import type { LocalMsg_KUAFUFIGHT_OccupyTown } from '../../../ids/localMessages';
import { Scene_KuafuFight } from '../../../ids/scenes';
import { intoScene } from '../../../task/play/playActivities';
import { KuafuFightMgr } from './KuafuFightMgr';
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
  playActivities: { [Activity_KuafuFight]: { isOpen: () => KuafuFightMgr.ins().isOpen(), enter: intoScene(Scene_KuafuFight) } },
} satisfies Feature;
