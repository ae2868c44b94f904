import { UPGRADE_EXP } from '../../common/growth/values';

/** The manager of one companion line. pending: nearly all */
export class Aux2BaseMgr {
  /** Exp of one upgrade step. */
  static UPGRADE_EXP = UPGRADE_EXP;

  getUpgradeItemId(): number {
    return 0;
  }
  /** What stands in the first battle place, 0 for nothing. */
  getBattleId1st(): number {
    return 0;
  }
  getName(_typeId: number): string {
    return '';
  }
  isActive(_typeId: number): boolean {
    return false;
  }
  /** The look of a fly attribute is worn. */
  isSkinHuanhua(_flyAttrId: number): boolean {
    return false;
  }
  /** It shows its fly look. */
  isSkinHuanhuaByTypeId(_typeId: number): boolean {
    return false;
  }
  /** Active, and the bag holds its activation item. */
  canDecompose(_typeId: number): boolean {
    return false;
  }
  getLv(_typeId: number): number {
    return 1;
  }
  /** The side whose xingjun suppresses the other one: -1 for none, 0 for the player's. */
  getXingjunSuppress(): number {
    return -1;
  }
}
