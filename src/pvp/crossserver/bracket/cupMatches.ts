export const FINAL_RESULTIDX = 101;
/** The matches of sixteen entrants, by the numbers that the server gives them, for each stage: how many there are, and which. */
export const stageMatches: Readonly<Record<number, readonly number[]>> = {
  8: [81, 82, 83, 84, 85, 86, 87, 88],
  4: [41, 42, 43, 44],
  2: [21, 22],
  1: [FINAL_RESULTIDX],
};
/** The numbers of the matches, from the last sixteen to the final. */
export const TxdyResultIdxList: readonly number[] = [8, 4, 2, 1].flatMap((count) => stageMatches[count]!);

/**
 * Who meets in each match. The entrants sit at the nodes 1 to 16; whoever wins a match moves to the node of its number.
 * The first node is side 1, on the left, the second side 2.
 */
// oxfmt-ignore
export const TxdyResultIdx2NodeIdxs: Readonly<Record<number, readonly [first: number, second: number]>> = {
  81: [1, 2], 82: [3, 4], 83: [5, 6], 84: [7, 8], 85: [9, 10], 86: [11, 12], 87: [13, 14], 88: [15, 16],
  41: [81, 82], 42: [83, 84], 43: [85, 86], 44: [87, 88],
  21: [41, 42], 22: [43, 44],
  [FINAL_RESULTIDX]: [21, 22],
};
