import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { StrangeFireCfg } from './StrangeFireCfg';

/** A site for a fire; it can have a level without a fire in it. */
interface Slot {
  lv?: number;
  /** The item of the fire that the site holds. */
  idx?: number;
}
type KunFires = Messages['StrangeFireNty']['strangeFires'][number];
const slotOf = ({ lv, idx }: KunFires['fires'][number]): Slot => ({ ...(lv && { lv }), ...(idx && { idx }) });

/** The strange fires that each kun carries at its three sites. */
export class StrangeFireMgr {
  static ins = singleState(() => new StrangeFireMgr());
  readonly slotSiteList: readonly number[] = [1, 2, 3];
  private fireInfo = new Map<number, Map<number, Slot>>();

  clear(): void {
    this.fireInfo = new Map();
  }
  initData(kuns: readonly KunFires[]): void {
    this.fireInfo = new Map(kuns.map(({ kunId, fires }) => [kunId, new Map(fires.map((fire) => [fire.site, slotOf(fire)]))]));
  }

  /** The level of a site; 0 for one that the server has not told of. */
  getSlotLvByKunIdAndSite(kunId: number, site: number): number {
    return this.fireInfo.get(kunId)?.get(site)?.lv ?? 0;
  }
  /** The level that an upgrade starts from: sites begin at 1, with or without a fire. */
  getUpgradeLv(kunId: number, site: number): number {
    return Math.max(this.getSlotLvByKunIdAndSite(kunId, site), 1);
  }
  /** The site with its fire; nothing for a site without one. */
  getSlotSiteInfoByKunIdAndSite(kunId: number, site: number): Slot | undefined {
    const slot = this.fireInfo.get(kunId)?.get(site);
    return slot?.idx ? slot : undefined;
  }
  getFireId(kunId: number, site: number): number {
    return this.getSlotSiteInfoByKunIdAndSite(kunId, site)?.idx ?? 0;
  }

  /** The lowest level of the sites, 0 while one of them is empty. */
  getFusionLv(kunId: number): number {
    return this.lowest(kunId, (site) => this.getSlotLvByKunIdAndSite(kunId, site));
  }
  /** The lowest level among the fires of a kun. */
  getFireMinLv(kunId: number): number {
    return this.lowest(kunId, (site) => StrangeFireCfg.ins().getFireLvByFireItemId(this.getFireId(kunId, site)));
  }
  private lowest(kunId: number, lv: (site: number) => number): number {
    const isFull = this.slotSiteList.every((site) => this.getFireId(kunId, site));
    return isFull ? Math.min(...this.slotSiteList.map(lv)) : 0;
  }
}
