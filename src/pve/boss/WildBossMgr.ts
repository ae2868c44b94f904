import { ChallengePool } from '../../common/ChallengePool';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

/** The wild bosses. pending: all but its tick and its challenges */
export class WildBossMgr extends ChallengePool {
  static ins = singleState(() => new WildBossMgr());

  setOwner(_owner: Messages['WildBossOwnerChangeNty']): void {}
}
