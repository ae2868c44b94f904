import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalNationalDayGift, Activity_WonderfulFestivalGift_4042 } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** The day of the activity on which it is sold. */
  activity_open_day: number;
  /** The first and the last day of the server for which it is meant. */
  server_open_days: readonly [from: number, to: number];
  reward: RewardList;
  /** The particle system behind each reward. */
  particle: readonly number[];
  /** The price before the discount. */
  desc: string;
  price: number;
  recharge_id: number;
}

/** A pack for each day, other ones for older servers. The columns are those of the pack for that day of the server. */
export class NationalDayGiftCfg {
  static ins = single(() => new NationalDayGiftCfg());
  private readonly rows = new PlanTable<Row>('guoqing_gift', [Activity_FestivalNationalDayGift, Activity_WonderfulFestivalGift_4042]);

  getIds = (): number[] => this.rows.getAllIdsByPlan();
  /** Today's pack; nothing on a day without one. */
  getIdByServer_open_days(serverDay: number): number | undefined {
    const today = this.rows.getDay();
    return this.getIds().find((id) => {
      const [from, to] = this.rows.cell(id, 'server_open_days') ?? [Infinity, 0];
      return this.rows.cell(id, 'activity_open_day') === today && from <= serverDay && serverDay <= to;
    });
  }
  getRewards = (serverDay: number): RewardList => this.today(serverDay, 'reward') ?? [];
  getDesc = (serverDay: number): string => this.today(serverDay, 'desc') ?? '';
  getOldPrice = (serverDay: number): string => this.getDesc(serverDay);
  getNewPrice = (serverDay: number): number | undefined => this.today(serverDay, 'price');
  getRechargeId = (serverDay: number): number => this.today(serverDay, 'recharge_id') ?? 0;
  getParticle = (serverDay: number): readonly number[] => this.today(serverDay, 'particle') ?? [];

  private today<Column extends keyof Row>(serverDay: number, column: Column): Row[Column] | undefined {
    const id = this.getIdByServer_open_days(serverDay);
    return id === undefined ? undefined : this.rows.cell(id, column);
  }
}
