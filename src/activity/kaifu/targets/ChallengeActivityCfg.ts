/*
 * Points the shared ladder reader at the kaifu_challengeactivity table, through one common
 * instance.
 */
import { single } from '../../../platform/single';
import { LadderTable } from '../../base/LadderTable';

export class ChallengeActivityCfg extends LadderTable {
  static ins = single(() => new ChallengeActivityCfg('kaifu_challengeactivity'));
}
