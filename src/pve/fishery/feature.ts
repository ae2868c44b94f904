/*
 * Gathers what the fishery adds to the client into one object: its panels by id, its message
 * handler, the figures for the fish king fight, its entry among the play activities and its dots.
 * The entries that need live data are functions which ask `KuafuFisheryMgr` when called, so
 * nothing is read from the manager while this module loads.
 */
import type { Feature } from '../../app/Feature';
import { openPanel } from '../../common/openPanel';
import { getValueStr } from '../../common/uiFormat';
import * as dots from '../../dot/rules/fishery';
import { Activity_KuafuFishery } from '../../ids/activities';
import { FightType_KuafuFisheryBoss } from '../../ids/fightTypes';
import * as Panel from '../../ids/panels';
import { Scene_KuafuFishery } from '../../ids/scenes';
import { intoScene } from '../../task/play/playActivities';
import { Tab_KuafuFishery } from '../mapBoss/KuafuEventUI';
import { KuafuFisheryCreelUI, KuafuFisheryLookUI } from './creels';
import { KuafuFisheryBossUI } from './KuafuFisheryBossUI';
import { KuafuFisheryChangeRoomUI } from './KuafuFisheryChangeRoomUI';
import { KuafuFisheryFishKingRankUI } from './KuafuFisheryFishKingRankUI';
import { KuafuFisheryMgr } from './KuafuFisheryMgr';
import { KuafuFisheryMsgHdlr } from './KuafuFisheryMsgHdlr';
import { KuafuFisheryRecordUI } from './KuafuFisheryRecordUI';
import { KuafuFisheryScoreRankUI } from './KuafuFisheryScoreRankUI';

export const fishery = {
  panels: {
    [Panel.Panel_KuafuFisheryBossUI]: KuafuFisheryBossUI,
    [Panel.Panel_KuafuFisheryLook]: KuafuFisheryLookUI,
    [Panel.Panel_KuafuFisheryScoreRank]: KuafuFisheryScoreRankUI,
    [Panel.Panel_KuafuFisheryRecordUI]: KuafuFisheryRecordUI,
    [Panel.Panel_KuafuFisheryChangeRoomUI]: KuafuFisheryChangeRoomUI,
    [Panel.Panel_KuafuFisheryFishKingRankUI]: KuafuFisheryFishKingRankUI,
    [Panel.Panel_KuafuFisheryCreelUI]: KuafuFisheryCreelUI,
  },
  smallPanels: [Panel.Panel_KuafuFisheryCreelUI],
  handlers: [KuafuFisheryMsgHdlr],
  fights: {
    [FightType_KuafuFisheryBoss]: {
      // Score and place both come from the last fish king ranking that was pushed, so they stand
      // still between two pushes. Before the first one they are the values of an empty message.
      ownHurt: () => ({ hurt: getValueStr(KuafuFisheryMgr.ins().getSelfScore()), rank: KuafuFisheryMgr.ins().getSelfRank() }),
    },
  },
  playActivities: {
    [Activity_KuafuFishery]: {
      isOpen: () => KuafuFisheryMgr.ins().isOpen(),
      enter: intoScene(Scene_KuafuFishery),
      // Opens the shared event panel at the fishery's tab, without entering the scene.
      preview: () => openPanel(Panel.Panel_KuafuEventUI, { tabType: Tab_KuafuFishery }),
    },
  },
  dots,
} satisfies Feature;
