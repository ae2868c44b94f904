/*
 * Registers the cross-server fight with the app: its panels, message handler, fight types and the
 * activity through which players enter. It holds no state; whether the activity is open is asked
 * of KuafuFightMgr, which learns it from the server's info push.
 */
import type { Feature } from '../../../app/Feature';
import { Activity_KuafuFight } from '../../../ids/activities';
import { FightType_KuafuFight31, FightType_KuafuFight32 } from '../../../ids/fightTypes';
import type { LocalMsg_KUAFUFIGHT_OccupyTown } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { Scene_KuafuFight } from '../../../ids/scenes';
import { intoScene } from '../../../task/play/playActivities';
import { KuafuFightBuffDetailedUI } from './KuafuFightBuffDetailedUI';
import { KuafuFightMgr } from './KuafuFightMgr';
import { KuafuFightMsgHdlr } from './KuafuFightMsgHdlr';
import { KuafuFightRankUI } from './KuafuFightRankUI';
import { KuafuFightRewardUI } from './KuafuFightRewardUI';
import { KuafuFightRewardViewUI } from './KuafuFightRewardViewUI';
import { KuafuFightTownUI } from './KuafuFightTownUI';

/**
 * Adds the payload of this local message to the app's shared interface by declaration merging. It
 * exists for the type checker alone and leaves nothing at run time.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The overlay sends the role there. */
    [LocalMsg_KUAFUFIGHT_OccupyTown]: { entity_id: number };
  }
}

/**
 * `satisfies` checks the shape against Feature but keeps the exact type of the object. `isOpen` is
 * a function, so the manager is looked up when somebody asks and not while the module loads.
 */
export const hegemony = {
  panels: {
    [Panel.Panel_KuafuFightBuffDetailedUI]: KuafuFightBuffDetailedUI,
    [Panel.Panel_KuafuFightRank]: KuafuFightRankUI,
    [Panel.Panel_KuafuFightRewardUI]: KuafuFightRewardUI,
    [Panel.Panel_KuafuFightRewardViewUI]: KuafuFightRewardViewUI,
    [Panel.Panel_KuafuFightTownUI]: KuafuFightTownUI,
  },
  smallPanels: [Panel.Panel_KuafuFightRank],
  handlers: [KuafuFightMsgHdlr],
  /** The event is fought in teams, against towns as against players. */
  fights: { [FightType_KuafuFight31]: { inTeam: true }, [FightType_KuafuFight32]: { inTeam: true } },
  playActivities: { [Activity_KuafuFight]: { isOpen: () => KuafuFightMgr.ins().isOpen(), enter: intoScene(Scene_KuafuFight) } },
} satisfies Feature;
