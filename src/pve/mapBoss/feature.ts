/*
 * Registers the bosses of this folder with the app: which class draws each panel, which handlers
 * take the messages, which fights are in a team, and how each activity is opened and entered. Two
 * activities ask their manager whether they are open, the third compares the server time with
 * today's hours.
 */
import type { Feature } from '../../app/Feature';
import { NetTimer } from '../../app/NetTimer';
import { openPanel } from '../../common/openPanel';
import * as Activity from '../../ids/activities';
import { FightType_JindiBoss46, FightType_JindiBoss47 } from '../../ids/fightTypes';
import type { LocalMsg_JINDIBOSS_ChallengeOwner } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { Scene_KuafuBoss } from '../../ids/scenes';
import { intoScene } from '../../task/play/playActivities';
import { PlayActivityUtil } from '../../task/play/PlayActivityUtil';
import { JindiBossBuffUI } from './JindiBossBuffUI';
import { JindiBossMentionUI } from './JindiBossMentionUI';
import { JindiBossMgr } from './JindiBossMgr';
import { JindiBossMsgHdlr } from './JindiBossMsgHdlr';
import { JindiBossUI } from './JindiBossUI';
import { KuafuBossMgr } from './KuafuBossMgr';
import { KuafuBossMsgHdlr } from './KuafuBossMsgHdlr';
import { KuafuBossRankRewardUI } from './KuafuBossRankRewardUI';
import { KuafuBossRewardUI } from './KuafuBossRewardUI';
import { KuafuEventUI, Tab_KuafuBoss } from './KuafuEventUI';
import { LingjieBossBuffUI } from './LingjieBossBuffUI';
import { LingjieBossEnterUI } from './LingjieBossEnterUI';
import { LingjieBossMsgHdlr } from './LingjieBossMsgHdlr';
import { LingjieBossRankUI } from './LingjieBossRankUI';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** The overlay sends the role there. */
    [LocalMsg_JINDIBOSS_ChallengeOwner]: { entity_id: number };
  }
}

/**
 * Returns a function, so the table below can name a panel at load time and open it only when
 * called.
 */
const open = (panel: number, data?: object) => (): void => openPanel(panel, data);
/** The event runs by the clock; its map tells by itself that it is closed. */
function isLingjieTime(): boolean {
  const now = NetTimer.ins().getServerTime();
  // Both functions are called without PlayActivityUtil as their this, so they must not rely on it.
  const [start, close] = [PlayActivityUtil.getTodayStartTime, PlayActivityUtil.getTodayCloseTime].map((time) =>
    time(Activity.Activity_KuafuLingjieBoss),
  );
  // The start belongs to the event, the close does not: from 1000 to 1600 it runs at 1000 and at
  // 1599, but not at 1600.
  return now >= start && now < close;
}

/**
 * The use of satisfies checks the object against Feature and still keeps its own exact type.
 */
export const mapBoss = {
  panels: {
    [Panel.Panel_JindiBossUI]: JindiBossUI,
    [Panel.Panel_JindiBossBuffUI]: JindiBossBuffUI,
    [Panel.Panel_JindiBossMentionUI]: JindiBossMentionUI,
    [Panel.Panel_KuafuEventUI]: KuafuEventUI,
    [Panel.Panel_KuafuBossRankRewardUI]: KuafuBossRankRewardUI,
    [Panel.Panel_KuafuBossRewardUI]: KuafuBossRewardUI,
    [Panel.Panel_LingjieBossEnterUI]: LingjieBossEnterUI,
    [Panel.Panel_LingjieBossBuffUI]: LingjieBossBuffUI,
    [Panel.Panel_LingjieBossRank]: LingjieBossRankUI,
  },
  handlers: [JindiBossMsgHdlr, KuafuBossMsgHdlr, LingjieBossMsgHdlr],
  fights: { [FightType_JindiBoss46]: { inTeam: true }, [FightType_JindiBoss47]: { inTeam: true } },
  playActivities: {
    [Activity.Activity_KuafuBoss]: {
      // A function, so the manager is asked at each check and not once at load time.
      isOpen: () => KuafuBossMgr.ins().isOpen(),
      enter: intoScene(Scene_KuafuBoss),
      preview: open(Panel.Panel_KuafuEventUI, { tabType: Tab_KuafuBoss }),
    },
    [Activity.Activity_KuafuLingjieBoss]: { isOpen: isLingjieTime, enter: open(Panel.Panel_LingjieBossEnterUI) },
    [Activity.Activity_JindiBoss]: { isOpen: () => JindiBossMgr.ins().getBossState(), enter: open(Panel.Panel_JindiBossUI) },
  },
} satisfies Feature;
