import { ShengqiCfg } from './ShengqiCfg';
import { Compose_Make } from './steps';

const GREEN = '332lvsezhuzi';
const pearls: Readonly<Record<number, string>> = { 2: GREEN, 3: '332lansezhuzi', 4: '332zisezhuzi' };

export class ShengqiUtil {
  static getLingzhuIconStr(quality: number): string {
    return pearls[quality] ?? GREEN;
  }
  /** The item that is used up: the source when an artifact's item is made, else the artifact's item. */
  static getComposeItemId(composeId: number, type: number): number {
    return type === Compose_Make ? ShengqiCfg.ins().getShengqiComposeItemId(composeId) : composeId;
  }
  static getComposeItemCost(composeId: number, type: number): number {
    return type === Compose_Make ? ShengqiCfg.ins().getShengqiComposeItemCount(composeId) : 1;
  }
}
