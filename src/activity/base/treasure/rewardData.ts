/** A prize in a preview. */
export interface RewardData {
  /** Of its row. */
  id: number;
  itemId: number;
  count: number;
  /** The number of a particle system, or 1 for the usual sparkle. */
  effect: number;
  /** From 1; 0 for none. */
  position: number;
  undisplay: number;
  /** What its users sort by. */
  value: number;
}
export const toRewardData = (prize: Partial<RewardData> & Pick<RewardData, 'id' | 'itemId' | 'count'>): RewardData => ({
  effect: 0,
  position: 0,
  undisplay: 0,
  value: 0,
  ...prize,
});
