/*
 * Tells JigsawUI which tabs exist, in the order of their titles, and which page class belongs to
 * each.
 */
import type { AnyPanel } from '../../../app/PanelUILayer';
import { SubJigsawPicUI } from './SubJigsawPicUI';
import { SubJigsawTaskUI } from './SubJigsawTaskUI';
import { Tab_JigsawPic, Tab_JigsawTask } from './jigsawTabs';

/** The tabs of the jigsaw. */
export class JigsawUtil {
  static getSubLayerIds = (): number[] => [Tab_JigsawPic, Tab_JigsawTask];
  /**
   * A number other than the task tab gives the picture page.
   */
  static subLayerId2Clazz = (tab: number): new () => AnyPanel => (tab === Tab_JigsawTask ? SubJigsawTaskUI : SubJigsawPicUI);
}
