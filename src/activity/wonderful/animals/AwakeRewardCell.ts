/*
 * Draws one reward on the rate bar of a kun: its item, the percentage it stands at, and whether it
 * is locked, ready or taken. A cell is used again for other rows and kun, so showRow sets each
 * part both ways.
 */
import { show } from '../../../common/item/cellParts';
import { ItemCell } from '../../../common/item/ItemCell';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { addParticleToGrp, removeParticleFromGrp } from '../../../common/uiEffect';
import { setGrey } from '../../../common/uiTouch';
import type { Image, Label } from '../../../platform/ui/controls';
import { AnimalsAwakeCfg } from './AnimalsAwakeCfg';
import { AnimalsAwakeMgr } from './AnimalsAwakeMgr';

const READY_EFFECT = 'UI_114';
const EFFECT_SCALE = 0.57;

/** A reward on the way to a kun's awakening. */
export class AwakeRewardCell extends ItemCell {
  declare percentLabel: Label;
  /** Marks the reward's place on the bar. */
  declare activeImg: Image;
  declare hasDrawImg: Image;
  declare dotImg: Image;

  constructor() {
    super();
    this.skinName = 'awakeRewardCellSkin';
  }
  showRow(id: number, kunId: number): void {
    const cfg = AnimalsAwakeCfg.ins();
    const mgr = AnimalsAwakeMgr.ins();
    const percent = cfg.getAwakePercent(id);
    // Only the first item of the reward is drawn; a row without any falls back to item 0 with
    // count 0.
    const [itemId = 0, count = 0] = cfg.getAwakeRewards(id)[0] ?? [];
    initRewardItem1(this, itemId, count);
    show(false, this.nameLabel);
    this.percentLabel.text = `${percent}%`;
    const isReady = mgr.isCanGetReward(id, kunId);
    const isTaken = mgr.isGotRewards(id);
    show(isTaken, this.hasDrawImg);
    show(isReady, this.dotImg);
    setGrey(this.activeImg, !isReady && !isTaken);
    // Removed before it may be added, so that a cell redrawn while ready does not gather effects,
    // and one just claimed loses its own.
    removeParticleFromGrp(this, READY_EFFECT);
    if (!isReady) return;
    const effect = addParticleToGrp(this, READY_EFFECT, 0, 0, READY_EFFECT);
    effect.scaleX = effect.scaleY = EFFECT_SCALE;
  }
}
