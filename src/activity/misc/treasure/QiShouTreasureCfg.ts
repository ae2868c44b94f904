import { Activity_TreasureQiShouTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { WheelTable } from '../../base/draw/WheelTable';

/** The wheel of the beasts. pending: single columns of its rows */
export class QiShouTreasureCfg extends WheelTable {
  static ins = single(() => new QiShouTreasureCfg());

  constructor() {
    super('resident_qishou_plate', [Activity_TreasureQiShouTreasure], { plan: 'plan_id', effect: 'reward_effect', last: Infinity });
  }
}
