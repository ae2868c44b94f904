/** What the item table's column `type` says, where the client treats the kind in its own way. */
export const ItemType_AuxEquipPack = 4;
export const ItemType_EquipBox = 5;
export const ItemType_GodEquipBox = 6;
export const ItemType_Miji = 8;
export const ItemType_Yuhun = 9;
export const ItemType_TimeLimited = 12;
/** The player takes one of its contents. */
export const ItemType_ChoiceGift = 13;
export const ItemType_MinggePack = 18;
export const ItemType_GoldenMingge = 19;
export const ItemType_PetNeidan = 20;
export const ItemType_SparklingGift = 21;
export const ItemType_AwakeEquipBox = 22;
export const ItemType_FirstRechargeGift2 = 25;
export const ItemType_FirstRechargeGift = 26;
export const ItemType_FlyEquipBox = 27;
export const ItemType_PetChip = 29;
export const ItemType_MagicRing = 30;
export const ItemType_MagicRingFood = 31;
export const ItemType_Activity = 32;
export const ItemType_ArmourGem = 34;
export const ItemType_PetExcNeidan = 35;
/** Each stack has its own end time. */
export const ItemType_TimedGift = 36;
export const ItemType_Roast = 38;
/** Its tip shows no count. */
export const ItemType_Uncounted = 99;
/** Used one at a time, unless the player wants more. */
export const ItemType_SingleGift = 100;

/** Ring items have frames and names of their own. */
export const isMagicRingItem = (itemType: number): boolean => itemType === ItemType_MagicRing || itemType === ItemType_MagicRingFood;
/** Mingge have frames of their own too. */
export const isMinggeItem = (itemType: number): boolean => itemType === ItemType_MinggePack || itemType === ItemType_GoldenMingge;

/** Kinds of bags on the wire. */
export const BagType_Main = 0;
export const BagType_ArmourGem = 7;
export const BagType_Talisman = 26;
export const BagType_Xiantong = 35;
export const BagType_PetNeidan = 47;
export const BagType_Fuzhou = 95;
export const BagType_FiveLineBook = 96;

/** Types of rewards. */
export const Reward_Exp = 1;
export const Reward_Coin = 2;
export const Reward_Gold = 3;
export const Reward_GoldBind = 4;
export const Reward_Item = 5;
export const Reward_Equip = 6;
export const Reward_AuxEquip = 7;
export const Reward_GodEquip = 8;
export const Reward_GuildContribute = 9;
export const Reward_XianYu = 10;
/** These have the tip of an item. */
export const ITEM_REWARDS: readonly number[] = [Reward_Exp, Reward_Coin, Reward_Gold, Reward_GoldBind, Reward_Item, Reward_GuildContribute];

/** The ids of the xiantong's items in the main bag. */
const XIANTONG_ITEMS = { first: 2501, last: 2600 };
/** Some things of the xiantong lie in the main bag. */
export const isCommonItemInOtherBag = (itemId: number, bagType: number): boolean =>
  bagType === BagType_Xiantong && itemId >= XIANTONG_ITEMS.first && itemId <= XIANTONG_ITEMS.last;
