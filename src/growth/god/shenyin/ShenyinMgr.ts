import { GlobalUtil } from '../../../common/GlobalUtil';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { withProps } from '../../../platform/withProps';

type Shenyin = Messages['ZhenfaInfoNty']['libs'][number];
type Zhenqi = Messages['ZhenqiInfoNty']['libs'][number];
type Zhenling = Messages['ZhenlingInfoNty']['libs'][number];

const nothing = () => ({
  seals: [] as Shenyin[],
  altars: [] as Zhenqi[],
  spirits: [] as Zhenling[],
  /** Position to the seal that stands there. */
  standing: [] as Messages['CommonKV1'][],
  openPositions: 0,
});
const ofType = <Info extends { type: number }>(infos: readonly Info[], type: number): Info | undefined => infos.find((info) => info.type === type);

/** The formation: seals (shenyin), each with an altar (zhenqi) and a spirit (zhenling), and the positions (zhenwei) on which they stand. */
export class ShenyinMgr {
  static ins = singleState(() => new ShenyinMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }

  initShenyinInfos(infos: Shenyin[]): void {
    this.fromServer.seals = infos;
  }
  /** What a reply tells of one seal. The pushes list them all; one that they left out stays unknown. */
  setShenyinInfo(lib: Shenyin | null): void {
    const known = lib && ofType(this.fromServer.seals, lib.type);
    if (known) withProps(known, { lv: lib.lv, exp: lib.exp });
  }
  /** The level of a seal; 0: not active. */
  getShenyinLv(type: number): number {
    return ofType(this.fromServer.seals, type)?.lv ?? 0;
  }
  /** The exp towards the next level. */
  getShenyinExp(type: number): number {
    return ofType(this.fromServer.seals, type)?.exp ?? 0;
  }
  isShenyinActive(type: number): boolean {
    return this.getShenyinLv(type) > 0;
  }

  initZhenqiInfos(infos: Zhenqi[]): void {
    this.fromServer.altars = infos;
  }
  setZhenqiInfo({ type, lv, stage }: Zhenqi): void {
    const known = ofType(this.fromServer.altars, type);
    if (known) withProps(known, { lv, stage });
  }
  getZhenqiLv(type: number): number {
    return ofType(this.fromServer.altars, type)?.lv ?? 0;
  }
  getZhenqiStage(type: number): number {
    return ofType(this.fromServer.altars, type)?.stage ?? 0;
  }

  initZhenlingInfos(infos: Zhenling[]): void {
    this.fromServer.spirits = infos;
  }
  setZhenlingInfo({ type, exp, stage }: Zhenling): void {
    const known = ofType(this.fromServer.spirits, type);
    if (known) withProps(known, { exp, stage });
  }
  /** The stage of a seal's spirit; 0: not raised yet. */
  getZhenlingStage(type: number): number {
    return ofType(this.fromServer.spirits, type)?.stage ?? 0;
  }
  getZhenlingExp(type: number): number {
    return ofType(this.fromServer.spirits, type)?.exp ?? 0;
  }

  setZhenweiInfo(standing: Messages['CommonKV1'][]): void {
    this.fromServer.standing = standing;
  }
  setZhenweiTotalCount(count: number): void {
    this.fromServer.openPositions = count;
  }
  /** Positions that the player has opened. */
  getZhenweiTotalCount(): number {
    return this.fromServer.openPositions;
  }
  /** Positions on which a seal stands. */
  getZhenweiCount(): number {
    return this.fromServer.standing.length;
  }
  /** The seal on a position, 0 for none. */
  getZhenweiType(position: number): number {
    return this.fromServer.standing.find(({ ck }) => ck === position)?.cv ?? 0;
  }
  /** The seal that the role shows as a fight begins: that on the first position that has one, 0 for none. */
  getShownSeal(): number {
    const [first] = this.fromServer.standing.toSorted((a, b) => a.ck - b.ck);
    return first?.cv ?? 0;
  }
  isShenyinBattle(type: number): boolean {
    return this.fromServer.standing.some(({ cv }) => cv === type);
  }

  getShenyinUpStoneId(): number {
    return GlobalUtil.ins().getValue('shenyin_upgrade_stone');
  }
  getZhenqiUpStoneId(): number {
    return GlobalUtil.ins().getValue('shenyin_zhenqi_up_stone');
  }
  getZhenqiBreakStoneId(): number {
    return GlobalUtil.ins().getValue('shenyin_zhenqi_break_stone');
  }
}
