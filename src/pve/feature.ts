/*
 * Registers the message handlers of these fights and tells the shared fight code how each type
 * differs: which stage follows, what may be skipped, how much time is left and what the player's
 * own damage is. The entries ask the managers at the time of the call. A fight type names only the
 * hooks it needs, and satisfies checks them against Feature without widening the type.
 */
import type { Feature } from '../app/Feature';
import { UILayerMgr } from '../app/UILayerMgr';
import { Panel_GuanqiaRewardUI } from '../ids/panels';
import { NetTimer } from '../app/NetTimer';
import { getValueStr } from '../common/uiFormat';
import { Activity_PlayFlyTrail, Activity_PlayFlyTrail2 } from '../ids/activities';
import * as Fight from '../ids/fightTypes';
import { DungeonMgr } from './dungeon/DungeonMgr';
import { DungeonMsgHdlr } from './dungeon/DungeonMsgHdlr';
import { JindiBossMsgHdlr } from './mapboss/JindiBossMsgHdlr';
import { KuafuBossMsgHdlr } from './mapboss/KuafuBossMsgHdlr';
import { KuafuFisheryMgr } from './fishery/KuafuFisheryMgr';
import { KuafuFisheryMsgHdlr } from './fishery/KuafuFisheryMsgHdlr';
import { LingjieBossMsgHdlr } from './mapboss/LingjieBossMsgHdlr';
import { LongWangMgr } from './dungeon/LongWangMgr';
import { FlyTrailMgr } from './team/trial/FlyTrailMgr';
import { YaoshendianMgr } from './team/tower/YaoshendianMgr';
import { TeamFubenMgr } from './team/TeamFubenMgr';
import { TSLXMgr } from './adventure/tslx/TSLXMgr';

/** After the last stage of a chapter. */
function offerChapterReward(guanqiaId: number): void {
  const waits = DungeonMgr.ins().getRewardGuanqiaIds().includes(guanqiaId);
  // The second check keeps a reward panel that is already up from being loaded again for the same
  // or another stage.
  if (waits && !UILayerMgr.ins().hasUILayer(Panel_GuanqiaRewardUI)) UILayerMgr.ins().loadUILayer(Panel_GuanqiaRewardUI, { guanqiaId });
}

/** Seconds; the second of its activities follows the first. */
function flyTrailTimeLeft(): number {
  const trail = FlyTrailMgr.ins();
  // A closed trail has no time left; without this return the end time of an activity that isn't
  // running would be used.
  if (!trail.getIsOpen()) return 0;
  // The second activity is asked first, so its end counts as soon as it is open; otherwise the
  // first one's does.
  const activity = trail.getIsOpenByActivityId(Activity_PlayFlyTrail2) ? Activity_PlayFlyTrail2 : Activity_PlayFlyTrail;
  // Both times are on the server's clock: an end at 1000 and a present of 940 leave 60. Nothing
  // here stops the result from going below 0.
  return trail.getEndTimeByActivityId(activity) - NetTimer.ins().getServerTime();
}

export const pve = {
  handlers: [DungeonMsgHdlr, JindiBossMsgHdlr, KuafuBossMsgHdlr, KuafuFisheryMsgHdlr, LingjieBossMsgHdlr],
  // pending: `autoChallenge` of the seven dungeons that go on by themselves, `onEnter` of the dragon king, `inTeam` of team fights
  fights: {
    [Fight.FightType_Guanqia]: {
      // Leaves the next stage undefined when the main line is finished, so the current id is not
      // offered again.
      nextStage: () => (DungeonMgr.ins().isAllGuanQiaPass() ? undefined : DungeonMgr.ins().getCurGuanQiaId()),
      helpCounts: () => ({ asked: DungeonMgr.ins().getSeekHelpCnt(), given: DungeonMgr.ins().getAssistCnt() }),
      followUp: offerChapterReward,
      checkNotInTeam: () => TeamFubenMgr.ins().checkNotInTeam(),
    },
    [Fight.FightType_LongWang]: { skipAtOnce: (stage) => stage <= LongWangMgr.ins().getLastGuanqiaId() },
    [Fight.FightType_TSLX]: { skipAtOnce: (stage) => stage <= TSLXMgr.ins().getLastMaxGuanqiaId() },
    [Fight.FightType_Yaoshendian]: { skipAtOnce: () => YaoshendianMgr.ins().isViewReport() },
    [Fight.FightType_FlyTrail]: { timeLeft: flyTrailTimeLeft },
    [Fight.FightType_KuafuFisheryBoss]: {
      // The score is turned into display text here, while the rank stays as the manager gives it.
      ownHurt: () => ({ hurt: getValueStr(KuafuFisheryMgr.ins().getSelfScore()), rank: KuafuFisheryMgr.ins().getSelfRank() }),
    },
  },
} satisfies Feature;
