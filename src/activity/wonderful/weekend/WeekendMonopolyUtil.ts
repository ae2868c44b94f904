/*
 * Keeps the title picture and the page class of each tab in one table, from which the hub reads
 * both. An id without a row yields an empty title and no class, so a new tab needs its row here
 * before the hub lists it.
 */
import type { AnyPanel } from '../../../app/PanelUILayer';
import { SubWMGiftUI } from './SubWMGiftUI';
import { SubWMMonopolyUI } from './SubWMMonopolyUI';
import { SubWMRankUI } from './SubWMRankUI';
import { Tab_Board, Tab_Gifts, Tab_Rank } from './values';

interface Page {
  title: string;
  clazz: new () => AnyPanel;
}
const pages: Readonly<Record<number, Page | undefined>> = {
  [Tab_Board]: { title: 'zhoumofuweng', clazz: SubWMMonopolyUI },
  [Tab_Gifts]: { title: 'fuwenglibao', clazz: SubWMGiftUI },
  [Tab_Rank]: { title: 'fuwengpaihang', clazz: SubWMRankUI },
};

/** The tabs of the weekend monopoly. */
export class WeekendMonopolyUtil {
  static getTitleImgName = (tab: number): string => pages[tab]?.title ?? '';
  static subLayerId2Clazz = (tab: number): (new () => AnyPanel) | undefined => pages[tab]?.clazz;
}
