import { openPanel } from '../../common/openPanel';
import { Panel_FubenUI } from '../../ids/panels';

/** The tabs of the dungeon hub. */
export const Tab_Material = 54;
export const Tab_LongWang = 55;
export const Tab_XiaoLeiYinSi = 56;
export const Tab_EightyOne = 57;
export const Tab_Demon = 58;
export const Tab_XingjunDazhen = 59;

/** A fight closes the hub; after its result the tab is there again, and may challenge the next stage by itself. */
export const backTo = (tabType: number) => (): void => openPanel(Panel_FubenUI, { tabType });
