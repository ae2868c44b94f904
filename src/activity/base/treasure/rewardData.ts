/** A prize in a preview. */
export interface RewardData {
  /** The number of its row. */
  id: number;
  itemId: number;
  count: number;
  /** The number of a particle system, or 1 for the usual sparkle. */
  effect: number;
  /** Its place, from 1; 0 for none. */
  position: number;
  undisplay: number;
  /** The number by which previews sort. */
  value: number;
}
export const toRewardData = (prize: Partial<RewardData> & Pick<RewardData, 'id' | 'itemId' | 'count'>): RewardData => ({
  effect: 0,
  position: 0,
  undisplay: 0,
  value: 0,
  ...prize,
});
