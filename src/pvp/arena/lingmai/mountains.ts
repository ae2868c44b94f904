/** The number of a vein is that of its mountain times this much, and its slot from 1 on. */
const MOUNTAIN_ID_NUM = 100;
export const veinOf = (mountain: number, slot: number): number => mountain * MOUNTAIN_ID_NUM + slot;
export const slotOf = (veinId: number): number => veinId % MOUNTAIN_ID_NUM;
export const mountainOf = (veinId: number): number => Math.floor(veinId / MOUNTAIN_ID_NUM);
