import { Activity_KaifuHeTiTreasure, Activity_KaifuQueenCome, Activity_TreasureQiShouTreasure } from '../../../ids/activities';
import { WheelUI } from './WheelUI';

/** The treasure wheel at a discount, while the queen is here. */
export class QueenTreasureUI extends WheelUI {
  constructor() {
    super({ activityId: Activity_KaifuQueenCome });
  }
}
/** The wheel of the beasts. */
export class QishouDialUI extends WheelUI {
  constructor() {
    super({ activityId: Activity_TreasureQiShouTreasure });
  }
}
/** The wheel of the fusion beasts. */
export class HetiTreasureUI extends WheelUI {
  constructor() {
    super({ activityId: Activity_KaifuHeTiTreasure });
  }
}
