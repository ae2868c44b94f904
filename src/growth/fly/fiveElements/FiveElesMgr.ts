/*
 * Keeps the list last handed to initWxlbInfo and answers from it how far each element and its link
 * are, whether a next step can be taken and what they give. Sums and checks are worked out anew on
 * each call from the list, the tables, the bag and the coin, so there is no stored result to bring
 * up to date. Before the first list and after clear, levels and exp count as 0.
 */
import type { AttrPair } from '../../../common/growth/fcSums';
import { held } from '../../../common/item/BagMgr';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { RoleMgr } from '../../../role/RoleMgr';
import { EightDiasMgr } from './EightDiasMgr';
import { EleResoMgr } from './EleResoMgr';
import { FiveElesCfg } from './FiveElesCfg';
import { HunyuanCfg } from './HunyuanCfg';
import { Ele_CoinShort, Ele_ItemShort, Ele_LvShort, Ele_Ready, Ele_Top } from './steps';
import { WxlbUtil } from './WxlbUtil';

type EleInfo = Messages['WxlbInfoNty']['infos'][number];

/** How far the five elements have come, and their links with the primal chaos. */
export class FiveElesMgr {
  static ins = singleState(() => new FiveElesMgr());
  private wxlbInfos: readonly EleInfo[] = [];

  initWxlbInfo(infos: readonly EleInfo[]): void {
    this.wxlbInfos = infos;
  }
  clear(): void {
    this.wxlbInfos = [];
  }
  getEleLv(eleId: number): number {
    return this.info(eleId)?.lv ?? 0;
  }
  /** The exp inside the present level. */
  getEleExp(eleId: number): number {
    return this.info(eleId)?.exp ?? 0;
  }
  getHunyuanLv(eleId: number): number {
    return this.info(eleId)?.HunyuanLv ?? 0;
  }
  getHunyuanTotalLv(): number {
    return this.eleIds.reduce((sum, eleId) => sum + this.getHunyuanLv(eleId), 0);
  }

  /** A level without a price can't be left. */
  checkEleUpgrade(eleId: number): number {
    const cfg = FiveElesCfg.ins();
    const lv = this.getEleLv(eleId);
    const [have, need] = this.getItemCountAndCost(eleId);
    if (lv >= cfg.getMaxLv() || need <= 0) return Ele_Top;
    // Coin is tested before items, so Ele_CoinShort is the answer when both are missing, and
    // Ele_ItemShort tells that the coin suffices.
    if (cfg.getCostCoinNum(lv) > RoleMgr.ins().getCoin()) return Ele_CoinShort;
    return need > have ? Ele_ItemShort : Ele_Ready;
  }
  getItemCountAndCost(eleId: number): [have: number, need: number] {
    const cfg = FiveElesCfg.ins();
    return [held(cfg.getCostItemId(eleId)), cfg.getCostItemNum(this.getEleLv(eleId))];
  }
  checkHunyuanUpgrade(eleId: number): number {
    const cfg = HunyuanCfg.ins();
    const lv = this.getHunyuanLv(eleId);
    const [itemId, need] = cfg.getCost(eleId, lv);
    if (lv >= cfg.getMaxLv(eleId) || need <= 0) return Ele_Top;
    // The levels of all elements count, not just that of the linked one: a need of 10 with levels
    // 12, 10, 9, 15 and 11 gives Ele_LvShort because of the 9.
    if (this.eleIds.some((other) => this.getEleLv(other) < cfg.getUpNeedEleLv(eleId, lv))) return Ele_LvShort;
    return need > held(itemId) ? Ele_ItemShort : Ele_Ready;
  }
  isHunyuanCanUp(): boolean {
    return this.eleIds.some((eleId) => this.checkHunyuanUpgrade(eleId) === Ele_Ready);
  }
  isElesCanUp(): boolean {
    return this.eleIds.some((eleId) => this.checkEleUpgrade(eleId) === Ele_Ready);
  }

  /** What an element gives, with what its link adds. */
  getAttrArr(eleId: number): AttrPair[] {
    const own = FiveElesCfg.ins().getAttrArr(eleId, this.getEleLv(eleId), this.getEleExp(eleId));
    // The addition is in ten thousandths: 2500 makes the factor 1.25, and 0 leaves it at 1.
    return WxlbUtil.mutipleArr2(own, 1 + HunyuanCfg.ins().getAddition(eleId, this.getHunyuanLv(eleId)) / 10000);
  }
  getAllAttrAdd(): AttrPair[] {
    return WxlbUtil.merge(this.eleIds.map((eleId) => this.getAttrArr(eleId)));
  }
  getEleFc(): number {
    return WxlbUtil.calFc(this.getAllAttrAdd());
  }
  /** The capacity of the elements, the diagrams and the resonance together. */
  getAllFc(): number {
    return this.getEleFc() + EightDiasMgr.ins().getDiaFc() + EleResoMgr.ins().getResoFc();
  }

  private get eleIds(): number[] {
    // The table decides which elements take part, not the list: one without info still counts with
    // level 0 and so holds back each link that needs level 1 or more.
    return FiveElesCfg.ins().getAllEleIds();
  }
  private info(eleId: number): EleInfo | undefined {
    return this.wxlbInfos.find(({ id }) => id === eleId);
  }
}
