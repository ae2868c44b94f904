/*
 * Tells whether a collection card is active, and whether its item in the bag could activate it.
 */
import { BagMgr } from '../../../common/item/BagMgr';
import { ActivityMgr } from '../../base/ActivityMgr';
import { BeautifulLandCfg } from './BeautifulLandCfg';

export const isActive = (id: number, activityId: number): boolean => ActivityMgr.ins().getActivityIdList(activityId).includes(id);
/** The bag has the item of the card. */
export function hasItem(id: number): boolean {
  // An id without a config row counts as having no item.
  const card = BeautifulLandCfg.ins().getCnfById(id);
  return !!card && BagMgr.ins().getItemCountByItemId(card.itemid) > 0;
}
/**
 * An active card is ruled out before the bag is asked.
 */
export const canActivate = (id: number, activityId: number): boolean => !isActive(id, activityId) && hasItem(id);
