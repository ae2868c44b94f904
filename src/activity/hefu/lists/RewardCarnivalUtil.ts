import type { SceneNode } from '../../../platform/SceneNode';

/** Marks on entries whose rewards are doubled or special for some days after a merge of servers. pending: all */
export class RewardCarnivalUtil {
  /** All functions that a carnival can cover. */
  static getAllFuncids(): readonly number[] {
    return [];
  }
  /** Those behind the two tabs of the activity hall. */
  static getCommonFuncIds(): readonly number[] {
    return [];
  }
  static getKuafuFuncIds(): readonly number[] {
    return [];
  }
  static addMainFanbeiImg(_button: SceneNode, _funcIds: readonly number[], _image: string, _x: number, _y: number): void {}
  static addMainZhuanshuImg(_button: SceneNode, _funcIds: readonly number[], _image: string, _x: number, _y: number): void {}
  /** The same for the tabs of a hub: the buttons and their functions, in one order. */
  static addFanbeiImg(_buttons: readonly SceneNode[], _funcIds: readonly number[]): void {}
  static addZhuanshuImg(_buttons: readonly SceneNode[], _funcIds: readonly number[]): void {}
}
