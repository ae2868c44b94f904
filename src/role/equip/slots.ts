/** The ten places where a role wears equipment, in their order; other kinds of equipment use the same numbers. */
export const EquipmentTypeList = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

/** Where a piece of the equipment bag belongs; any other number is the aux type of its growth line. */
export const EquipSrc_Role = 1;
export const EquipSrc_God = 22;
export const EquipSrc_Talisman = 26;
export const EquipSrc_Awake = 51;
export const EquipSrc_Fly = 61;

/** Stars of one level of a ranked-up slot. */
export const SHENGPIN_STAR_NUM = 5;

const EMPTY_SLOTS = ['03wuqi', '03toukui', '03xianglian', '03shangyi', '03pijian', '03yaodai', '03huwan', '03jiezhi', '03kuzi', '03xiezi'];
/** The picture of a slot that wears nothing. */
export const emptySlotIcon = (slot: number): string => EMPTY_SLOTS[slot - 1] ?? '';
