import { singleState } from '../../../platform/single';
import { NationalRankMgr } from '../../base/NationalRankMgr';

/** The race of the wishing tree. */
export class WishRankMgr extends NationalRankMgr {
  static ins = singleState(() => new WishRankMgr());
}
