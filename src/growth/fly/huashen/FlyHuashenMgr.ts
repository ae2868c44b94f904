import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { FlyHuashenCfg } from './FlyHuashenCfg';

interface Huashen {
  lv: number;
  exp: number;
  /** The avatar was activated, and can take the player's place in a fight. */
  futi: boolean;
  /** The stars of each faqi. */
  stars: ReadonlyMap<number, number>;
}
const nothing = { huashens: new Map() as ReadonlyMap<number, Huashen>, dress: 0, pills: 0 };

/** How far the player's avatars (huashen) are raised, and which one's look is worn. */
export class FlyHuashenMgr {
  static ins = singleState(() => new FlyHuashenMgr());
  private fromServer = nothing;

  clear(): void {
    this.fromServer = nothing;
  }
  initHuashenInfo({ infos, dress, pills }: Messages['FlyHuashenInfoNty']): void {
    const huashens = infos.map(
      ({ type, lv, exp, futi, xianqi }) => [type, { lv, exp, futi, stars: new Map(xianqi.map(({ ck, cv }) => [ck, cv])) }] as const,
    );
    this.fromServer = { huashens: new Map(huashens), dress, pills };
  }

  /** The avatar is active, so its levels can be raised. */
  isHuashenActive(id: number): boolean {
    const one = this.fromServer.huashens.get(id);
    return !!one && one.lv >= FlyHuashenCfg.ins().getUpgradeMinLv(id);
  }
  getHuashenLv(id: number): number {
    return this.fromServer.huashens.get(id)?.lv ?? 0;
  }
  /** The exp inside the present level. */
  getHuashenExp(id: number): number {
    return this.fromServer.huashens.get(id)?.exp ?? 0;
  }
  isHuashenFutiActive(id: number): boolean {
    return this.fromServer.huashens.get(id)?.futi ?? false;
  }
  hasHuashenFutiDress(id: number): boolean {
    return id > 0 && this.getHuanhuaType() === id;
  }
  /** The avatar whose look the role wears; 0 for none. */
  getHuanhuaType(): number {
    return this.fromServer.dress;
  }
  getFaqiLv(id: number, faqiId: number): number {
    return this.fromServer.huashens.get(id)?.stars.get(faqiId) ?? 0;
  }
  getPillCount(): number {
    return this.fromServer.pills;
  }

  /** What the avatar's activation and level give now. */
  getHuashenAttrs(id: number): AttrPair[] {
    const cfg = FlyHuashenCfg.ins();
    const percent = (this.isHuashenFutiActive(id) ? 100 : 0) + cfg.getLevelRate(id, this.getHuashenLv(id));
    return cfg.getHuashenAttrs(id).map(([type, value]) => [type, Math.floor((value * percent) / 100)]);
  }
  /** The value of an attribute of the avatar; positions count from 1. */
  getHuashenAttrVal(id: number, position: number): number {
    return this.getHuashenAttrs(id)[position - 1][1];
  }
  /** The attributes of all faqi that one avatar carries. */
  getFaqiAttrs(id: number): AttrPair[] {
    const cfg = FlyHuashenCfg.ins();
    const attrs = cfg.getFaqiIds().flatMap((faqiId) => {
      const star = this.getFaqiLv(id, faqiId);
      return star < cfg.getUpstarMinLv(faqiId) ? [] : cfg.getUpstarAttrs(faqiId, star);
    });
    return attrs.filter(([type]) => type);
  }
  /** The capacity of an avatar with its faqi. */
  getHuashenFc(id: number): number {
    return fcOfEach([...this.getHuashenAttrs(id), ...this.getFaqiAttrs(id)]);
  }
  getPillAttrs(): AttrPair[] {
    const cfg = FlyHuashenCfg.ins();
    const used = this.getPillCount();
    return [
      [AttrType_Hp, used * cfg.getPillUpHp()],
      [AttrType_Atk, used * cfg.getPillUpAtk()],
      [AttrType_Defense, used * cfg.getPillUpDef()],
    ];
  }
  /** The attributes of all avatars, their faqi and the pills. */
  getAllAttrs(): AttrPair[] {
    const ids = FlyHuashenCfg.ins().getHuashenIds();
    return [...ids.flatMap((id) => [...this.getHuashenAttrs(id), ...this.getFaqiAttrs(id)]), ...this.getPillAttrs()];
  }
}
