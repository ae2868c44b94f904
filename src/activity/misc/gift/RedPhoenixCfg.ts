/*
 * Reads the recharge tiers from the plan table, with an empty or zero default for a cell that is
 * missing. The title pictures do not come from the table but from a fixed list here.
 */
import type { RewardList } from '../../../common/item/records';
import { lettering } from '../../../common/picture';
import { Activity_KaifuRedPhoenix } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Yuan, in all. */
  rmb: number;
  /** The first one is on show. */
  reward: RewardList;
  tab_desc: string;
  fc: number;
}
/**
 * The order matters: getTitleImg picks by position, and RedPhoenixUI passes the title index that
 * headlineOf returns.
 */
const titles = ['juebanhongchong', 'juebanzuoqi', 'juebanchibang', 'chaojichengchong'];

/** Rare companions for recharging. */
export class RedPhoenixCfg extends PlanTable<Row> {
  static ins = single(() => new RedPhoenixCfg('chihuangnvdi', [Activity_KaifuRedPhoenix]));

  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getRmb = (id: number): number => this.cell(id, 'rmb') ?? 0;
  getTabDesc = (id: number): string => this.cell(id, 'tab_desc') ?? '';
  getFc = (id: number): number => this.cell(id, 'fc') ?? 0;
  getTitleImg = (index: number): string => lettering(titles[index]);
}
