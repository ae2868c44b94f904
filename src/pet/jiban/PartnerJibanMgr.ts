import type { AttrPair } from '../../common/growth/fcSums';
import { singleState } from '../../platform/single';
import { JibanBaseMgr } from './JibanBaseMgr';
import { PartnerJibanCfg } from './PartnerJibanCfg';

/** The bonds of the player's partners. */
export class PartnerJibanMgr extends JibanBaseMgr {
  static ins = singleState(() => new PartnerJibanMgr());
  protected get cfg(): PartnerJibanCfg {
    return PartnerJibanCfg.ins();
  }
  /** What the active bonds give each partner. */
  getPartnerAttrs(): AttrPair[] {
    return this.getActiveIds().flatMap((jibanId) => this.cfg.getPartnerAttrList(jibanId));
  }
}
