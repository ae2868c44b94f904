import type { AttrPair } from '../../../common/growth/fcSums';
import { held } from '../../../common/item/BagMgr';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { RoleMgr } from '../../../role/RoleMgr';
import { EightDiasCfg } from './EightDiasCfg';
import { Break_ItemShort, Break_NotDue, Break_Ready, Dia_Blocked, Dia_CoinShort, Dia_ItemShort, Dia_Ready, Dia_Top } from './steps';
import { WxlbUtil } from './WxlbUtil';

type DiaInfo = Messages['BaguaInfoNty']['infos'][number];

/** How far the eight diagrams have come. Each rises to one level above the last break; then all wait for the next. */
export class EightDiasMgr {
  static ins = singleState(() => new EightDiasMgr());
  private baguaInfos: readonly DiaInfo[] = [];
  private breakLv = 0;

  initBaguaInfo(infos: readonly DiaInfo[], breakLv: number): void {
    this.baguaInfos = infos;
    this.breakLv = breakLv;
  }
  clear(): void {
    this.initBaguaInfo([], 0);
  }
  getDiaLv(diaId: number): number {
    return this.info(diaId)?.lv ?? 0;
  }
  /** The exp inside the present level. */
  getDiaExp(diaId: number): number {
    return this.info(diaId)?.exp ?? 0;
  }
  getDiaBreakLv(): number {
    return this.breakLv;
  }

  /** A level without a price can't be left. */
  checkDiaUpgrade(diaId: number): number {
    const cfg = EightDiasCfg.ins();
    const lv = this.getDiaLv(diaId);
    const need = cfg.getCostItemNum(lv);
    if (lv >= cfg.getMaxLv() || need <= 0) return Dia_Top;
    if (lv > this.breakLv) return Dia_Blocked;
    if (need > held(cfg.getCostItemId(diaId))) return Dia_ItemShort;
    return cfg.getCostCoinNum(lv) > RoleMgr.ins().getCoin() ? Dia_CoinShort : Dia_Ready;
  }
  checkBreak(): number {
    if (this.isUpgradeStatus()) return Break_NotDue;
    const cfg = EightDiasCfg.ins();
    const need = cfg.getBreakCostItemNum(this.breakLv + 1);
    return need > 0 && held(cfg.getBreakCostItemId(this.breakLv + 1)) >= need ? Break_Ready : Break_ItemShort;
  }
  /** False while all diagrams wait for the next break. */
  isUpgradeStatus(): boolean {
    const lv = this.getDiaLv(this.diaIds[0]);
    return !lv || this.diaIds.some((diaId) => this.getDiaLv(diaId) !== lv || this.checkDiaUpgrade(diaId) !== Dia_Blocked);
  }
  /** The place of the first diagram that can rise, -1 for none. */
  getCanUpIndex(): number {
    return this.isUpgradeStatus() ? this.diaIds.findIndex((diaId) => this.checkDiaUpgrade(diaId) === Dia_Ready) : -1;
  }

  getAttrArr(diaId: number): AttrPair[] {
    return EightDiasCfg.ins().getAttrArr(diaId, this.getDiaLv(diaId), this.getDiaExp(diaId));
  }
  getAllAttrAdd(): AttrPair[] {
    return WxlbUtil.merge(this.diaIds.map((diaId) => this.getAttrArr(diaId)));
  }
  getDiaFc(): number {
    return WxlbUtil.calFc(this.getAllAttrAdd());
  }

  private get diaIds(): number[] {
    return EightDiasCfg.ins().getAllDiaIds();
  }
  private info(diaId: number): DiaInfo | undefined {
    return this.baguaInfos.find(({ id }) => id === diaId);
  }
}
