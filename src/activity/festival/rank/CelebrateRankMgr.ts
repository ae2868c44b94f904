import { singleState } from '../../../platform/single';
import { NationalRankMgr } from '../../base/NationalRankMgr';

/** The race of the fireworks. */
export class CelebrateRankMgr extends NationalRankMgr {
  static ins = singleState(() => new CelebrateRankMgr());
}
