/** The managers of the companions. pending: all but the exp step */
export class Aux2BaseMgr {
  /** Exp of one upgrade step. */
  static UPGRADE_EXP = 10;
}
