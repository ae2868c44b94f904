/** The next box to claim: the first one from `from` on that is not claimed, gaps included. */
export function nextBox(isGot: (boxId: number) => boolean, from = 1): number {
  let boxId = from;
  while (isGot(boxId)) boxId++;
  return boxId;
}
