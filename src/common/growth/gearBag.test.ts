/*
 * Checks `GearBag` with three rings, two for slot 1 and one for slot 2. The functions handed over
 * in `makeBag` tell the bag what exists, what fits a slot and what beats what. Each test makes its
 * own bag, so nothing worn carries over.
 */
import { expect, test } from 'vitest';
import { GearBag } from './GearBag';

interface Ring {
  id: number;
  slot: number;
  worth: number;
}
const rings: Ring[] = [
  { id: 11, slot: 1, worth: 5 },
  { id: 12, slot: 1, worth: 7 },
  { id: 21, slot: 2, worth: 3 },
];

const makeBag = (): GearBag<Ring> =>
  new GearBag({
    all: () => rings,
    byId: (id) => rings.find((ring) => ring.id === id),
    fits: (ring, slot) => ring.slot === slot,
    beats: (spare, worn) => spare.worth > worn.worth,
  });

test('what is put on is no longer spare, and what it replaced is', () => {
  const bag = makeBag();
  const spares = (slot: number): number[] => bag.spare(slot).map(({ id }) => id);
  bag.wear(1, 11);
  expect([bag.worn(1)?.worth, spares(1), bag.hasBetter(1), bag.hasBetter(2)]).toEqual([5, [12], true, true]);
  bag.wear(1, 12);
  expect([spares(1), bag.hasBetter(1)]).toEqual([[11], false]);
  // Id 0 empties the slot: both its rings are spare again.
  bag.wear(1, 0);
  expect([bag.worn(1), spares(1)]).toEqual([undefined, [11, 12]]);
});

test('a thing that moves to another slot leaves the first empty', () => {
  const bag = makeBag();
  bag.wear(1, 11);
  bag.wear(2, 11);
  expect([bag.wornId(1), bag.wornId(2)]).toEqual([0, 11]);
});
