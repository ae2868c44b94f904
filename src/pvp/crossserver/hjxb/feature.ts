/*
 * Declares to the app what the HJXB event consists of: its panels by id, its message handler, its
 * two fight types and its entry among the play activities. The object holds hardly any logic
 * itself, and the two functions under the activity ask the manager whether it is open and lead
 * into the scene.
 */
import type { Feature } from '../../../app/Feature';
import { Activity_KuafuHJXB } from '../../../ids/activities';
import { FightType_HJXB40, FightType_HJXB41 } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { Scene_HJXB1 } from '../../../ids/scenes';
import { intoScene } from '../../../task/play/playActivities';
import { HJXBBuffDetailedUI } from './HJXBBuffDetailedUI';
import { HJXBGetRewardUI } from './HJXBGetRewardUI';
import { HJXBMgr } from './HJXBMgr';
import { HJXBMiniMapUI } from './HJXBMiniMapUI';
import { HJXBMsgHdlr } from './HJXBMsgHdlr';
import { HJXBNpcConfirmUI } from './HJXBNpcConfirmUI';
import { HJXBRewardUI } from './HJXBRewardUI';
import { HJXBRewardViewUI } from './HJXBRewardViewUI';
import { HJXBScoreRankUI } from './HJXBScoreRankUI';
import { HJXBTreasureUI } from './HJXBTreasureUI';

/**
 * A new panel needs its id here to be tied to its class. With satisfies, the compiler checks the
 * object against Feature but keeps its exact keys and types.
 */
export const hjxb = {
  panels: {
    [Panel.Panel_HJXBBuffDetailedUI]: HJXBBuffDetailedUI,
    [Panel.Panel_HJXBGetRewardUI]: HJXBGetRewardUI,
    [Panel.Panel_HJXBMiniMapUI]: HJXBMiniMapUI,
    [Panel.Panel_HJXBNpcConfirmUI]: HJXBNpcConfirmUI,
    [Panel.Panel_HJXBRank]: HJXBScoreRankUI,
    [Panel.Panel_HJXBRewardUI]: HJXBRewardUI,
    [Panel.Panel_HJXBRewardViewUI]: HJXBRewardViewUI,
    [Panel.Panel_HJXBTreasureUI]: HJXBTreasureUI,
  },
  smallPanels: [Panel.Panel_HJXBRank],
  handlers: [HJXBMsgHdlr],
  fights: { [FightType_HJXB40]: { inTeam: true }, [FightType_HJXB41]: { inTeam: true } },
  playActivities: { [Activity_KuafuHJXB]: { isOpen: () => HJXBMgr.ins().isOpen(), enter: intoScene(Scene_HJXB1) } },
} satisfies Feature;
