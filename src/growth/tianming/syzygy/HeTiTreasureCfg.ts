import { WheelTable } from '../../../activity/base/draw/WheelTable';
import { Activity_KaifuHeTiTreasure, Activity_WonderfulHeTiTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';

/** The wheel of the fusion beasts. pending: the coins of a draw, and single columns of its rows */
export class HeTiTreasureCfg extends WheelTable {
  static ins = single(() => new HeTiTreasureCfg());

  constructor() {
    super('heti_xunbao', [Activity_WonderfulHeTiTreasure, Activity_KaifuHeTiTreasure], { effect: 'reward_effect', last: Infinity });
  }
}
