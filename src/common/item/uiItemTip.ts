import type { ItemRecord, TypedReward } from './records';

/** Opens the tip that suits the item; roast items show the bag entry that comes with them. pending */
export function loadCommonItemTip(_itemId: number, _data?: ItemRecord): void {}
export function loadCommonWinRewardItemTip(_reward: TypedReward): void {}
export function showItemBaseInfoTip(_item: ItemRecord): void {}
/** A floating tip for each thing gained. pending */
export function onRewardList2Notify(_items: readonly ItemRecord[]): void {}
