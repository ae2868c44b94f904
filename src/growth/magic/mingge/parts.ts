/** The parts of the ordinary mingge, and of the first golden set. */
export const MinggePartTypeList1: readonly number[] = [1, 2, 3, 4, 5, 6];
/** The second golden set, which opens later. */
export const MinggePartTypeList2: readonly number[] = [7, 8, 9, 10, 11, 12];
export const MinggePartTypeList: readonly number[] = [...MinggePartTypeList1, ...MinggePartTypeList2];

export const partsOf = (kind: number): readonly number[] => (kind === 1 ? MinggePartTypeList1 : MinggePartTypeList);
/** The parts that belong to the same set. */
export const setOf = (part: number): readonly number[] => (MinggePartTypeList2.includes(part) ? MinggePartTypeList2 : MinggePartTypeList1);
