import { single } from '../../../platform/single';
import { act } from '../../base/act';

/** Which of the activities around god equipment the player can open. */
export class GodEquipRankMgr {
  static ins = single(() => new GodEquipRankMgr());
  isOpen = (activityId: number): boolean => act(activityId).isOpen();
}
