/*
 * Shows the rewards of a tenfold draw in one treasure activity, with the bag filled beforehand.
 */
import * as Activity from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../samples';
import { fillBag } from './common';

/**
 * Count and quality follow from the id: item 3 comes 30 times with quality 3.
 */
const prizes = [1, 2, 3, 4, 5, 6].map((itemId) => ({ itemId, count: itemId * 10, quality: itemId }));

export const samples: Record<number, Sample> = {
  [Panel.Panel_TreasureGetRewardUI]: {
    data: { activityId: Activity.Activity_Treasure2001, treasureCostType: 1, treasureCountType: 10, gainTipsNty: prizes },
    prepare: fillBag,
  },
};
