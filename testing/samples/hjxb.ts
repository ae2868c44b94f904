/*
 * Opens the reward panel with a finished round, passed whole as open data.
 */
import { Panel_HJXBRewardUI } from '../../src/ids/panels';
import type { Sample } from '../samples';

/**
 * Gives 5 of each item, so 1001 and 1002 become two entries with cv 5.
 */
const rewards = (...itemIds: number[]): { ck: number; cv: number }[] => itemIds.map((ck) => ({ ck, cv: 5 }));

export const samples: Record<number, Sample> = {
  [Panel_HJXBRewardUI]: {
    data: { huanjing_end_nty: { rank: 12, score: 640, scoreRewards: rewards(1001, 1002), campRewards: rewards(1001, 1002, 1003, 1004, 1005, 1008) } },
  },
};
