/*
 * Reads the ladder table happy_challengeactivity; the lookups come from LadderTable.
 */
import { single } from '../../../platform/single';
import { LadderTable } from '../../base/LadderTable';

export class HappyChallengeCfg extends LadderTable {
  static ins = single(() => new HappyChallengeCfg('happy_challengeactivity'));
}
