import type { DotRow } from '../../app/dot/rows';
import { reg_baseShopUI } from '../../app/dot/tree/shops';
import { Shop_Arena, Shop_ArenaWelfare } from '../../ids/shops';

/** Both shops are entered by the first page of the arena hall. */
export const reg_arenaUI_subArenaUI = (): DotRow[] => [Shop_Arena, Shop_ArenaWelfare].flatMap(reg_baseShopUI);
