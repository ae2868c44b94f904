/*
 * Keeps level and exp of intimacy by partner id and derives attributes from them. The message
 * handler fills the map, in bulk through initData or one by one through setIntimacy, and the
 * getters read it afresh on each call. Whether a partner takes part is not stored: it follows from
 * the partner's own state and level.
 */
import { GlobalUtil } from '../../common/GlobalUtil';
import type { AttrPair } from '../../common/growth/fcSums';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { AuxType_partner } from '../../ids/auxTypes';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { PartnerIntimacyCfg } from './PartnerIntimacyCfg';

type Info = Messages['IntimacyInfoNty']['intimacy'][number];

/** How close the player is to each partner. A partner takes part from some level on. */
export class PartnerIntimacyMgr {
  static ins = singleState(() => new PartnerIntimacyMgr());
  private intimacyInfos = new Map<number, Info>();

  clear(): void {
    this.intimacyInfos = new Map();
  }
  initData(infos: readonly Info[]): void {
    // The old map is thrown away, so a partner missing from the list falls back to level 0. Of two
    // entries with the same id the later one stays.
    this.intimacyInfos = new Map(infos.map((info) => [info.auxId, info]));
  }
  setIntimacy(auxId: number, lv: number, exp: number): void {
    this.intimacyInfos.set(auxId, { auxId, lv, exp });
  }

  /** The partners who have intimacy. */
  getPartnerIds(): number[] {
    return Aux2Mgr.ins()
      .getCfg(AuxType_partner)
      .getAllBaseCnfIds()
      .filter((partnerId) => this.isActiveIntimacy(partnerId));
  }
  isActiveIntimacy(partnerId: number): boolean {
    const partners = Aux2Mgr.ins().getMgr(AuxType_partner);
    // The level compared here is the partner's own and not that of intimacy; reaching the limit
    // exactly is enough.
    return partners.isActive(partnerId) && partners.getLv(partnerId) >= GlobalUtil.ins().getValue('partner_intimacy_open_lv');
  }
  getLv(partnerId: number): number {
    // A partner without an entry counts as level 0 with exp 0, so callers need no check of their
    // own.
    return this.intimacyInfos.get(partnerId)?.lv ?? 0;
  }
  getExp(partnerId: number): number {
    return this.intimacyInfos.get(partnerId)?.exp ?? 0;
  }
  /** Not rounded. */
  getHp(partnerId: number): number {
    // Level and exp both go in, so exp fed within a level already counts before the break to the
    // next.
    return PartnerIntimacyCfg.ins().getHp(this.getLv(partnerId), this.getExp(partnerId));
  }
  getAtk(partnerId: number): number {
    return PartnerIntimacyCfg.ins().getAtk(this.getLv(partnerId), this.getExp(partnerId));
  }
  getDef(partnerId: number): number {
    return PartnerIntimacyCfg.ins().getDef(this.getLv(partnerId), this.getExp(partnerId));
  }
  getAttrs(partnerId: number): AttrPair[] {
    return [
      [AttrType_Hp, this.getHp(partnerId)],
      [AttrType_Atk, this.getAtk(partnerId)],
      [AttrType_Defense, this.getDef(partnerId)],
    ];
  }
  /** The levels of all who take part together. */
  getAllIntiMacy(): number {
    // Stored levels of partners who do not take part are left out of the sum.
    return this.getPartnerIds().reduce((sum, partnerId) => sum + this.getLv(partnerId), 0);
  }
}
