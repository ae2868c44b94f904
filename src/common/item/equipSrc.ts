export { EquipSrc_Awake, EquipSrc_Fly, EquipSrc_God, EquipSrc_Role, EquipSrc_Talisman } from '../../role/equip/slots';

/** What else an `ItemRecord` can hold; any other number is the aux type of its growth line. */
export const EquipSrc_Item = 0;
/** An item of another bag, shown as a plain one. */
export const EquipSrc_OtherBag = 35;
export const EquipSrc_Miji = 36;
export const EquipSrc_Yuhun = 43;
export const EquipSrc_Mingge = 44;
export const EquipSrc_GoldenMingge = 45;
export const EquipSrc_PetNeidan = 47;
export const EquipSrc_ArmourGem = 73;
export const EquipSrc_PetExcNeidan = 78;
export const EquipSrc_StrangeFire = 79;
export const EquipSrc_MagicDevice = 81;
export const EquipSrc_Hunyu = 84;
export const EquipSrc_Fuzhou = 95;
export const EquipSrc_FiveLineBook = 96;
