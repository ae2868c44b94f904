import type { MCAdv } from '../../engine/mc/MCAdv';
import type { SceneNode } from '../../platform/SceneNode';
import type { Label } from '../../platform/ui/controls';
import type { ItemCellLike, ItemRecord, ItemRow, TypedReward } from './records';

/** pending: what the cells show */
export function initRewardItem1(_cell: ItemCellLike, _itemId: number, _count: number, _darkBg = false): void {}
export function initRewardItem1ByInfo(_cell: ItemCellLike, _item: ItemRecord, _darkBg = false): void {}
export function initWinRewardItem1(_cell: ItemCellLike, _reward: TypedReward, _darkBg = false): void {}
export function initFlowerItem1(_cell: ItemCellLike, _itemId: number, _count: number): void {}
export function initBagItem1(_row: ItemRow, _quality: number): void {}
export function initBagItem2(_cell: ItemCellLike, _itemId: number, _quality: number): void {}
export function initBagItem2ById(_cell: ItemCellLike, _itemId: number): void {}
export function initBagPetExcNeidanItem(_row: ItemRow, _quality: number): void {}
export function initBagMagicRingItem(_row: ItemRow, _quality: number): void {}
export function initBagMagicRingItem2(_cell: ItemCellLike, _itemId: number, _quality: number): void {}
export function initBagArmourGemItem(_row: ItemRow, _quality: number): void {}
export function initBuffItem(_cell: ItemCellLike, _buffId: number, _quality: number): void {}
export function initRewardItem21(_cell: ItemCellLike, _itemId: number): void {}
export function initColourItem(_cell: ItemCellLike): void {}
export function initColourItemBaseImg(_cell: ItemCellLike): void {}
export function addColourMc(_group: SceneNode): MCAdv | undefined {
  return undefined;
}
export function addGodEquipParticleToGrp(_cell: SceneNode): void {}
export function addFlyEquipMcToGrp(_cell: SceneNode): void {}
export function initColourItemName(_label: Label, _quality: number, _darkBg = false): void {}
export function initPetColourItemName(_label: Label, _quality: number, _darkBg = false): void {}
export function initAuxColourItemName(_label: Label, _auxId: number, _auxType: number, _darkBg = false): void {}
