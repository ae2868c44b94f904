import { KaifuActivityMgr } from '../KaifuActivityMgr';
import { ChangeProConfig } from './ChangeProConfig';

/** The profession rank activities. pending: their panel */
export class ChangeProRankUtil {
  /** Whether any of them runs. */
  static checkChangeProRankOpen(): boolean {
    return ChangeProConfig.actIds.some((id) => KaifuActivityMgr.ins().isActivityOpen(id));
  }
}
