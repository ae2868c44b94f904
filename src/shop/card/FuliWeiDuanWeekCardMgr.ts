import { PlatformUtil } from '../../boot/PlatformUtil';
import { singleState } from '../../platform/single';
import { TimedCard } from './TimedCard';

/** The week card for players of the micro client. */
export class FuliWeiDuanWeekCardMgr extends TimedCard {
  static ins = singleState(() => new FuliWeiDuanWeekCardMgr());

  hasWeiDuanWeekCard(): boolean {
    return !PlatformUtil.isWxGame() && this.runs;
  }
}
