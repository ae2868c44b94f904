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
