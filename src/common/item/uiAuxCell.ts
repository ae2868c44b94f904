import type { ItemCellLike } from './records';

/** pending: what the cells show */
export function initEquipItem(_cell: ItemCellLike, _equipId: number, _quality: number): void {}
export function initBagEquipItem1(_cell: ItemCellLike, _equipId: number, _quality: number): void {}
export function initBagGodEquipItem1(_cell: ItemCellLike, _godEquipId: number): void {}
export function initGodEquipItem(_cell: ItemCellLike, _godEquipType: number, _lv: number, _hideFrame = 0): void {}
export function initFlyEquipItem(_cell: ItemCellLike, _flyEquipItemId: number): void {}
export function initRewardAuxItem1(_cell: ItemCellLike, _auxType: number, _auxEquipId: number, _quality: number): void {}
export function setRewardAuxItem(_cell: ItemCellLike, _entry: readonly number[]): void {}
export function initAuxItem(_cell: ItemCellLike, _id: number, _auxType = 4): void {}
export function initXiantongMijiItem(_cell: ItemCellLike, _mijiId: number, _lv = 1, _passive = false): void {}
export function initXiantongMijiItem1(_cell: ItemCellLike, _passive = false): void {}
export function initBagXiantongMijiItem(_cell: ItemCellLike, _mijiItemId: number): void {}
export function initBagXiantongYuhunItem(_cell: ItemCellLike, _yuhunId: number): void {}
