import { SN } from '../../../boot/SN';
import type { ItemCell } from '../../../common/item/ItemCell';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { addParticleToGrp, removeParticleFromGrp } from '../../../common/uiEffect';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { escapeText } from '../../../platform/text/markup';
import type { SceneNode } from '../../../platform/SceneNode';
import { type RewardData, toRewardData } from './rewardData';
import { treasureIdStr, treasureOneTimeCostStr, treasureTenTimeCostStr } from './treasureNames';

const SPARKLE = 114;
const SPARKLE_SIZE = 100;
const SPARKLE_NAME = 'sparkle';
/** Lights up the cell of a prize that everybody hopes for: 1 is the usual light, all else names another. Without a scale the light goes by the size of the cell. */
export function sparkle(cell: SceneNode, effect: number | string = 1, scale = (cell.width / SPARKLE_SIZE) * 1.1): void {
  const light = addParticleToGrp(cell, `UI_${effect === 1 ? SPARKLE : effect}`, 0, 0, SPARKLE_NAME);
  light.scaleX = light.scaleY = scale;
}
export const removeSparkle = (cell: SceneNode): void => removeParticleFromGrp(cell, SPARKLE_NAME);

const named = (key: string, name: string): string => SN.GS(key).replace('PARAM1', () => escapeText(name));
/** Wheels for those who spend gold. */
const consumeTreasures: Readonly<Record<number, { tip: string; dot: number }>> = {
  [Activity.Activity_HefuConsumeTreasure]: { tip: 'hefu_consume_treasure_tip', dot: Badge.HefuConsumeTreasureDraw },
  [Activity.Activity_WonderfulHefuConsumeTreasure]: { tip: 'wonderful_consume_treasure_tip', dot: Badge.WonderfulConsumeTreasureDraw },
};

/** What the panels of all draws share. */
export class TreasureUtil {
  /** The start of a line in a log, as markup; the prize follows. */
  static logNameFormat = (name: string): string => named('xunbao_log', name);
  static godPetDialLogNameFormat = (name: string): string => named('godpet_dial_log', name);
  /** An item of the log, as plain text. */
  static logItemFormat = (itemName: string, count: number): string => `${itemName}×${count}`;

  static treasureIdStr = treasureIdStr;
  static treasureOneTimeCostStr = treasureOneTimeCostStr;
  static treasureTenTimeCostStr = treasureTenTimeCostStr;
  /** The key of the text that tells what earns draws. */
  static getBottomTipStrByActivityId = (activityId: number): string => consumeTreasures[activityId]?.tip ?? '';
  static getDotTypeByActivityId = (activityId: number): number => consumeTreasures[activityId]?.dot ?? 0;

  static toRewardData = toRewardData;
  /** Cells beyond the prizes are hidden. A tap names the prize: [item id, count]. */
  static initRewardPreviewList(
    cells: readonly ItemCell[],
    prizes: readonly RewardData[],
    bindTap: (cell: ItemCell, prize: RewardData) => void,
  ): void {
    cells.forEach((cell, i) => {
      const prize = prizes[i];
      cell.visible = !!prize;
      if (!prize) return;
      initRewardItem1(cell, prize.itemId, prize.count);
      cell.nameLabel.visible = false;
      if (prize.effect) sparkle(cell, prize.effect);
      bindTap(cell, prize);
    });
  }
}
