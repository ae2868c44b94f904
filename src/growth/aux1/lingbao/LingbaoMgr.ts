import { KaifuActivityMgr } from '../../../activity/base/KaifuActivityMgr';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { type LingbaoAttr, LingbaoCfg } from './LingbaoCfg';
import { Lingbao_Fragment, Lingbao_Whole } from './lingbaoKinds';

type LingbaoInfo = Messages['LingbaoRecord'];
export interface LingbaoValue {
  attrType: number;
  attrVal: number;
}

/** Tasks of this type count up to their third parameter, the others to the first. */
const TASK_OF_THIRD = 2;

/** What the server has told of the spirit treasures: how far their tasks are, and which are active. */
export class LingbaoMgr {
  static ins = singleState(() => new LingbaoMgr());
  /** Attributes that each lingbao gives. */
  static readonly BASE_ATTR_NUM = 3;
  static readonly FRAG_ATTR_NUM = 3;
  private _infos: LingbaoInfo[] = [];

  clear(): void {
    this._infos = [];
  }
  initLingbaoInfos(list: readonly LingbaoInfo[]): void {
    this._infos = [...list];
  }
  setLingbaoInfo(record: LingbaoInfo): void {
    this._infos = [...this._infos.filter(({ id, type }) => id !== record.id || type !== record.type), record];
  }
  isActive(id: number, type: number): boolean {
    return this.info(id, type)?.isActive ?? false;
  }
  getCount(id: number, type: number): number {
    return this.info(id, type)?.count ?? 0;
  }

  canActive(id: number, type: number): boolean {
    if (this.isActive(id, type) || (type === Lingbao_Whole && !this.isReady(id))) return false;
    return this.getCount(id, type) >= targetOf(id, type);
  }
  /** All but its own task is done. */
  private isReady(id: number): boolean {
    const cfg = LingbaoCfg.ins();
    const before = cfg.getActiveId(id);
    if (KaifuActivityMgr.ins().getOpenServerDays() < cfg.getActiveDay(id)) return false;
    if (before !== 0 && !this.isActive(before, Lingbao_Whole)) return false;
    return cfg.getFragIds(id).every((fragId) => this.isActive(fragId, Lingbao_Fragment));
  }

  /** The attributes of a lingbao and its fragments, added up by type; what is not active yet counts as 0. */
  getAttrs(id: number): LingbaoValue[] {
    const cfg = LingbaoCfg.ins();
    const list: LingbaoValue[] = [];
    for (let slot = 1; slot <= LingbaoMgr.BASE_ATTR_NUM; slot++) this.add(list, cfg.getActiveAttr(id, slot), this.isActive(id, Lingbao_Whole));
    for (const fragId of cfg.getFragIds(id)) {
      const active = this.isActive(fragId, Lingbao_Fragment);
      for (let slot = 1; slot <= LingbaoMgr.FRAG_ATTR_NUM; slot++) this.add(list, cfg.getFragActiveAttr(fragId, slot), active);
    }
    return list;
  }
  isInAttrs(list: readonly LingbaoValue[], attrType: number): boolean {
    return list.some((one) => one.attrType === attrType);
  }

  private add(list: LingbaoValue[], attr: LingbaoAttr | undefined, active: boolean): void {
    if (!attr) return;
    const [attrType, value] = attr;
    if (!this.isInAttrs(list, attrType)) list.push({ attrType, attrVal: 0 });
    if (active) list.find((one) => one.attrType === attrType)!.attrVal += value;
  }
  private info(id: number, type: number): LingbaoInfo | undefined {
    return this._infos.find((one) => one.id === id && one.type === type);
  }
}

/** What the task has to count. */
export function targetOf(id: number, type: number): number {
  const cfg = LingbaoCfg.ins();
  if (type === Lingbao_Fragment) return cfg.getFragTaskType(id) === TASK_OF_THIRD ? cfg.getFragParam3(id) : cfg.getFragParam1(id);
  return cfg.getTaskType(id) === TASK_OF_THIRD ? cfg.getParam3(id) : cfg.getParam1(id);
}
