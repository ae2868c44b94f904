import type { AttrPair } from '../../../common/growth/fcSums';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { CHAIN_LENGTHS, EleResoCfg } from './EleResoCfg';
import { Chain_PowerShort, Chain_Ready, Chain_Top, Power_ChainTop, Power_Filled, Power_None, Power_Ready } from './steps';
import { WxlbUtil } from './WxlbUtil';

type ChainInfo = Messages['ResonanceInfoNty']['infos'][number];
type Powers = Messages['WxlbInfoNty']['wuxingPower'];
const powerOf = (powers: Powers | undefined, eleId: number): number => Number(powers?.find(({ ck }) => Number(ck) === eleId)?.cv ?? 0);

/** How far the chains of elements have come, and the power that is there to put into them. */
export class EleResoMgr {
  static ins = singleState(() => new EleResoMgr());
  private resoInfos: readonly ChainInfo[] = [];
  private wuxingPowers: Powers = [];

  initResoInfo(infos: readonly ChainInfo[]): void {
    this.resoInfos = infos;
  }
  initPowerInfo(powers: Powers): void {
    this.wuxingPowers = powers;
  }
  clear(): void {
    this.resoInfos = [];
    this.wuxingPowers = [];
  }
  getResoLv(chainId: number): number {
    return this.info(chainId)?.lv ?? 0;
  }
  /** The power of an element that the chain holds. */
  getResoPower(chainId: number, eleId: number): number {
    return powerOf(this.info(chainId)?.powerDict, eleId);
  }
  /** The power of an element that the role can still put into chains. */
  getElePower(eleId: number): number {
    return powerOf(this.wuxingPowers, eleId);
  }

  /** A level that needs no power is missing in the table, and can't be left. */
  checkChainUp(chainId: number): number {
    if (this.isTop(chainId)) return Chain_Top;
    const needs = this.needs(chainId);
    return needs.length && needs.every((_, i) => this.isFilled(chainId, i)) ? Chain_Ready : Chain_PowerShort;
  }
  /** `index` counts what the level needs. */
  checkPowerAddStatus(chainId: number, index: number): number {
    if (this.isTop(chainId)) return Power_ChainTop;
    if (this.isFilled(chainId, index)) return Power_Filled;
    return this.getElePower(this.needs(chainId)[index][0]) > 0 ? Power_Ready : Power_None;
  }
  isAddPower(chainId: number): boolean {
    return this.needs(chainId).some((_, i) => this.checkPowerAddStatus(chainId, i) === Power_Ready);
  }
  /** Longer chains open when all that are one element shorter have reached the top. */
  checkLenAct(length: number): boolean {
    const [shortest] = CHAIN_LENGTHS;
    return length <= shortest || chainsOf(length - 1).every((chainId) => this.checkChainUp(chainId) === Chain_Top);
  }
  checkCanUpByLen(length: number): boolean {
    return this.checkLenAct(length) && chainsOf(length).some((chainId) => this.checkChainUp(chainId) === Chain_Ready || this.isAddPower(chainId));
  }
  checkCanUp(): boolean {
    return CHAIN_LENGTHS.some((length) => this.checkCanUpByLen(length));
  }

  getAllAttrAdd(): AttrPair[] {
    return WxlbUtil.merge(this.resoInfos.map(({ id, lv }) => EleResoCfg.ins().getAttrArr(id, lv)));
  }
  getResoFc(): number {
    return WxlbUtil.calFc(this.getAllAttrAdd());
  }

  private isTop(chainId: number): boolean {
    return this.getResoLv(chainId) >= EleResoCfg.ins().getMaxLv(chainId);
  }
  private isFilled(chainId: number, index: number): boolean {
    const need = this.needs(chainId)[index];
    return !need || this.getResoPower(chainId, need[0]) >= need[1];
  }
  private needs(chainId: number): ReturnType<EleResoCfg['getNeedPower']> {
    return EleResoCfg.ins().getNeedPower(chainId, this.getResoLv(chainId));
  }
  private info(chainId: number): ChainInfo | undefined {
    return this.resoInfos.find(({ id }) => id === chainId);
  }
}

const chainsOf = (length: number): number[] => EleResoCfg.ins().getAllChainIds(length);
