import type { Feature } from '../../../app/Feature';
import { NetTimer } from '../../../app/NetTimer';
import { Activity_PlayFlyTrail, Activity_PlayFlyTrail2 } from '../../../ids/activities';
import { FightType_FlyTrail } from '../../../ids/fightTypes';
import { FlyTrailMgr } from './FlyTrailMgr';

/** Seconds; the second of its activities follows the first. */
function flyTrailTimeLeft(): number {
  const trail = FlyTrailMgr.ins();
  if (!trail.getIsOpen()) return 0;
  const activity = trail.getIsOpenByActivityId(Activity_PlayFlyTrail2) ? Activity_PlayFlyTrail2 : Activity_PlayFlyTrail;
  return trail.getEndTimeByActivityId(activity) - NetTimer.ins().getServerTime();
}

export const teamTrial = {
  // pending: `shops`: the `progress` of `Shop_Liudaolunhui`, the small stages passed
  // pending: `autoChallenge` of `FightType_Liudaolunhui`; `inTeam` of that and of `FightType_FlyTrail`; `followUp` of both
  fights: { [FightType_FlyTrail]: { timeLeft: flyTrailTimeLeft } },
} satisfies Feature;
