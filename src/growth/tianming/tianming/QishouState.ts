import { KaifuActivityMgr } from '../../../activity/base/KaifuActivityMgr';
import { NetTimer } from '../../../app/NetTimer';
import { type AttrPair, fcOfEach, sumAttrs } from '../../../common/growth/fcSums';
import { sumLevels } from '../../../common/growth/levelSums';
import { DAY } from '../../../common/timeUnits';
import type { Messages } from '../../../ids/messages';
import { TianmingCfg } from './TianmingCfg';

type Beast = Messages['TmQishouNty']['info'][number];
const cfg = (): TianmingCfg => TianmingCfg.ins();

const noBeasts = () => ({
  beasts: new Map<number, Beast>() as ReadonlyMap<number, Beast>,
  /** Points that can be spent on levels. */
  shouyuan: 0,
  shouyuanToday: 0,
  fire: { id: 0, exp: 0 },
  fireLvs: new Map<number, number>() as ReadonlyMap<number, number>,
});

/** How far the beasts (qishou) are raised, their spirits (shouling) and the soul fires (hunhuo). */
export abstract class QishouState {
  private qishou = noBeasts();

  clear(): void {
    this.qishou = noBeasts();
  }
  setQishouInfos(info: readonly Beast[]): void {
    this.qishou.beasts = new Map(info.map((one) => [one.id, one]));
  }
  setQishouCurShouyuan(points: number): void {
    this.qishou.shouyuan = points;
  }
  setQishouTodayShouyuan(points: number): void {
    this.qishou.shouyuanToday = points;
  }
  setHunhuoInfo(info: Messages['TmHunhuoNty']['info']): void {
    this.qishou.fire = { id: info?.id ?? 0, exp: info?.exp ?? 0 };
    this.qishou.fireLvs = new Map(info?.lvs.map(({ ck, cv }) => [ck, cv]));
  }

  isQishouActive(id: number): boolean {
    return this.getQishouLv(id) > 0;
  }
  getQishouLv(id: number): number {
    return this.qishou.beasts.get(id)?.lv ?? 0;
  }
  /** Inside the level. */
  getQishouLvExp(id: number): number {
    return this.qishou.beasts.get(id)?.exp ?? 0;
  }
  getQishouStage(id: number): number {
    return this.qishou.beasts.get(id)?.stage ?? cfg().getQishouUpstageMinLv(id);
  }
  /** Inside the stage. */
  getQishouStageExp(id: number): number {
    return this.qishou.beasts.get(id)?.stageExp ?? 0;
  }
  /** Of all beasts; it decides on their resonance. */
  getQishouMinLv(): number {
    const lvs = cfg()
      .getQishouIds()
      .map((id) => this.getQishouLv(id));
    return lvs.length ? Math.min(...lvs) : 0;
  }
  isAllQishouMaxLv(): boolean {
    return cfg()
      .getQishouIds()
      .every((id) => this.getQishouLv(id) >= cfg().getQishouUpgradeMaxLv(id));
  }
  getQishouCurShouyuan(): number {
    return this.qishou.shouyuan;
  }
  getQishouTodayShouyuan(): number {
    return this.qishou.shouyuanToday;
  }
  /** Server seconds; from then on the beast comes without an item. */
  getQishouSimpleActiveTime(id: number): number {
    const days = cfg().getQishouOpenDay(id) - KaifuActivityMgr.ins().getOpenServerDays();
    return NetTimer.ins().getTotayZeroPointServerTime() + days * DAY;
  }
  canQishouSimpleActive(id: number): boolean {
    return this.getQishouSimpleActiveTime(id) <= NetTimer.ins().getServerTime();
  }

  /** Of the level that is `more` above its own; an inactive beast counts as the first level, with which it would come. */
  getQishouShouyuanAttrs(id: number, more = 0): AttrPair[] {
    return cfg().getQishouLvAttrs(id, Math.max(this.getQishouLv(id), 1) + more);
  }
  /** `next`: what the next stage will give when it is reached. */
  getQishouUpstageAttrs(id: number, next = false): AttrPair[] {
    const run = {
      from: cfg().getQishouUpstageMinLv(id),
      level: this.getQishouStage(id) + Number(next),
      exp: next ? undefined : this.getQishouStageExp(id),
      need: (stage: number) => cfg().getQishouUpstageExp(id, stage),
      steps: 'share' as const,
    };
    const attrs = sumLevels(
      run,
      (stage) => cfg().getQishouUpstagePerAttrs(id, stage),
      (stage) => cfg().getQishouUpstageAttrs(id, stage),
    );
    return attrs.filter(([, value]) => value > 0);
  }

  isShoulingActive(id: number): boolean {
    return this.getShoulingLv(id) > 0;
  }
  getShoulingLv(id: number): number {
    return this.qishou.beasts.get(id)?.shoulingLv ?? 0;
  }
  getShoulingAttrs(id: number, next = false): AttrPair[] {
    return cfg().getShoulingLvAttrs(id, this.getShoulingLv(id) + Number(next));
  }

  /** The fire whose turn it is. */
  getHunhuoId(): number {
    return this.qishou.fire.id;
  }
  getHunhuoLv(id: number): number {
    return this.qishou.fireLvs.get(id) ?? 0;
  }
  /** Of the current fire, inside its level. */
  getHunhuoExp(): number {
    return this.qishou.fire.exp;
  }
  /** What the steps up to the level have given; `next` leaves out the exp inside it. */
  getHunhuoUpgradePerAttrs(id: number, lv: number, next = false): AttrPair[] {
    const run = {
      from: cfg().getHunhuoUpgradeMinLv(id),
      level: lv,
      exp: next || id !== this.getHunhuoId() ? undefined : this.getHunhuoExp(),
      need: (level: number) => cfg().getHunhuoUpgradeExp(id, level),
      steps: 'share' as const,
    };
    return sumLevels(run, (level) => cfg().getHunhuoUpgradePerAttrs(id, level));
  }
  /** What the level gives beside its steps. */
  getHunhuoUpgradeAttrs(id: number, lv: number): AttrPair[] {
    return cfg().getHunhuoLvAttrs(id, lv);
  }
  getHunhuoTotalAttrs(): AttrPair[] {
    const fires = cfg().getHunhuoIds();
    return sumAttrs(
      fires.flatMap((id) => {
        const lv = this.getHunhuoLv(id);
        return [...this.getHunhuoUpgradePerAttrs(id, lv), ...this.getHunhuoUpgradeAttrs(id, lv)];
      }),
    );
  }
  getHunhuoTotalFc(): number {
    return fcOfEach(this.getHunhuoTotalAttrs());
  }
}
