import type { Feature } from '../../../app/Feature';
import { NetTimer } from '../../../app/NetTimer';
import * as dots from '../../../dot/rules/teamTrial';
import { Activity_PlayFlyTrail, Activity_PlayFlyTrail2 } from '../../../ids/activities';
import { FightType_FlyTrail, FightType_Liudaolunhui } from '../../../ids/fightTypes';
import type { LocalMsg_FLYTRAIL_LEADER_TIP } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { Shop_Liudaolunhui } from '../../../ids/shops';
import { openPanel } from '../../../common/openPanel';
import { Tab_Liudaolunhui } from '../../boss/bossTabs';
import { TeamFubenMgr } from '../TeamFubenMgr';
import { autoJoinOf } from '../TeamGroup';
import { BigStageCell } from './BigStageCell';
import { FlyTrailMgr } from './FlyTrailMgr';
import { FlyTrailTeamListUI } from './FlyTrailTeamListUI';
import { FlyTrailUI } from './FlyTrailUI';
import { LDLHChestUI } from './LDLHChestUI';
import { LDLHRecordUI } from './LDLHRecordUI';
import { LDLHTeamFubenCfg } from './LiudaolunhuiCfg';
import { LiudaolunhuiMgr } from './LiudaolunhuiMgr';
import { LiudaolunhuiUI } from './LiudaolunhuiUI';

declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_FLYTRAIL_LEADER_TIP]: { status: number };
  }
}

/** Seconds; the second of its activities follows the first. */
function flyTrailTimeLeft(): number {
  const trail = FlyTrailMgr.ins();
  if (!trail.getIsOpen()) return 0;
  const activity = trail.getIsOpenByActivityId(Activity_PlayFlyTrail2) ? Activity_PlayFlyTrail2 : Activity_PlayFlyTrail;
  return trail.getEndTimeByActivityId(activity) - NetTimer.ins().getServerTime();
}

/** Lets the panel look for the next team by itself after a win. */
function goOn(on: boolean): void {
  LiudaolunhuiMgr.isAutoChallenge = on;
  autoJoinOf(FightType_Liudaolunhui).set(on);
}

export const teamTrial = {
  panels: {
    [Panel.Panel_FlyTrailUI]: FlyTrailUI,
    [Panel.Panel_FlyTrailTeamListUI]: FlyTrailTeamListUI,
    [Panel.Panel_LDLHChestUI]: LDLHChestUI,
    [Panel.Panel_LDLHRecordUI]: LDLHRecordUI,
    [Panel.Panel_LiudaolunhuiUI]: LiudaolunhuiUI,
  },
  playActivities: {
    [Activity_PlayFlyTrail]: {
      isOpen: () => FlyTrailMgr.ins().getIsOpen(),
      hours: () => FlyTrailMgr.ins().getHours(),
      enter: () => openPanel(Panel.Panel_FlyTrailUI),
    },
  },
  cells: { BigStageCell },
  dots,
  shops: { [Shop_Liudaolunhui]: { progress: () => LiudaolunhuiMgr.ins().getPassCount() } },
  fights: {
    [FightType_Liudaolunhui]: {
      inTeam: true,
      autoChallenge: { set: goOn },
      followUp: (stage) => openPanel(Panel.Panel_BossUI, { tabType: Tab_Liudaolunhui, guanqia_id: stage }),
    },
    [FightType_FlyTrail]: { inTeam: true, timeLeft: flyTrailTimeLeft, followUp: () => openPanel(Panel.Panel_FlyTrailUI) },
  },
  start: () => TeamFubenMgr.ins().regCfg(FightType_Liudaolunhui, new LDLHTeamFubenCfg(FightType_Liudaolunhui)),
} satisfies Feature;
