import { act, type ActivityHandle } from '../../base/act';

/** A feature that runs at festivals or among the wonderful activities; the festival's stands for it while neither runs. */
export const festivalFirst = (festivalId: number, wonderfulId: number): ActivityHandle => act(festivalId, wonderfulId, festivalId);
