import type { ItemCellLike, ItemRecord } from './records';

/** pending: what the cells show */
export function initBagMinggeItem(_cell: ItemCellLike, _item: ItemRecord, _count: number): void {}
export function initRewardMinggeItem(_cell: ItemCellLike, _itemId: number, _count: number, _showName = false): void {}
export function initMinggeItem01(_cell: ItemCellLike, _minggeId: number, _lv = 1, _kind = 1): void {}
export function initMinggeItem02(_cell: ItemCellLike): void {}
export function initMinggeItem03(_cell: ItemCellLike, _minggeId: number, _lv: number): void {}
