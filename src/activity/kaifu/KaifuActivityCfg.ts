import * as Activity from '../../ids/activities';
import { single } from '../../platform/single';

const stages = Array.from({ length: 8 }, (_, i) => Activity.Activity_KaifuChallengeGuanqia + i);

export class KaifuActivityCfg {
  static ins = single(() => new KaifuActivityCfg());
  /** Activities that reward the player's own progress; they stand together in the hub. */
  getKaifuTargetIds = (): readonly number[] => [
    Activity.Activity_KaifuAllUpgrade,
    Activity.Activity_KaifuChallengeActivity,
    ...stages,
    Activity.Activity_KaifuEightDayTargetTask,
  ];
}
