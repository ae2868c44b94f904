/*
 * Ties two tab numbers to an icon, a panel class and a check that lights the tab while a reward
 * waits to be received.
 */
import type { AnyPanel } from '../../../app/PanelUILayer';
import { CollectTaskMgr } from './CollectTaskMgr';
import { SubCollectTaskPuzzleUI } from './SubCollectTaskPuzzleUI';
import { SubCollectTaskUI } from './SubCollectTaskUI';

export const Tab_CollectPuzzle = 350;
export const Tab_CollectTasks = 351;

interface CollectTab {
  icon: string;
  page: new () => AnyPanel;
  isLit: () => boolean;
}
export const collectTabs: Readonly<Record<number, CollectTab>> = {
  [Tab_CollectPuzzle]: { icon: '137jitusongli', page: SubCollectTaskPuzzleUI, isLit: () => CollectTaskMgr.ins().hasFinalRewardToReceive() },
  [Tab_CollectTasks]: { icon: '137jiturenwu', page: SubCollectTaskUI, isLit: () => CollectTaskMgr.ins().hasTaskRewardToReceive() },
};
/**
 * Object keys are strings, so they become numbers again; whole-number keys come in ascending
 * order, which gives 350 and then 351.
 */
export const getCollectTaskSubLayerIds = (): number[] => Object.keys(collectTabs).map(Number);
