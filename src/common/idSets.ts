/*
 * Membership tests over lists that may be null or undefined. A list that is not there counts as
 * empty, so the answer is a plain false.
 */
import type { Messages } from '../ids/messages';

type Pair = Messages['CommonKV1'];

export const isInArray = <T>(array: readonly T[] | null | undefined, value: T): boolean => !!array?.includes(value);
/** The reward was drawn already. */
export const isInGifts = (id: number, drawnIds: readonly number[] | null | undefined): boolean => !!drawnIds?.includes(id);
/**
 * The order of the ids does not matter. An empty `allIds` gives true, even without a drawn list.
 */
export const isGetAllGifts = (allIds: readonly number[], drawnIds: readonly number[] | null | undefined): boolean =>
  allIds.every((id) => isInGifts(id, drawnIds));
/**
 * Compares keys only; a pair whose `cv` is 0 still counts.
 */
export const isInCommonKV1s = (key: number, pairs: readonly Pair[] | null | undefined): boolean => !!pairs?.some(({ ck }) => ck === key);
export const isInRankDatas = (list: readonly { rank: number }[] | null | undefined, rank: number): boolean =>
  !!list?.some((one) => one.rank === rank);
/** `ck` to `cv`: look slot to look id, and other such maps. */
export const kv2SkinDatas = (pairs: readonly Pair[] | null | undefined): Record<number, number> =>
  Object.fromEntries((pairs ?? []).map(({ ck, cv }) => [ck, cv]));
