/*
 * Draws one egg of the board and plays its animations: the breaking, in which the won item fades
 * in and out, and the change to a new egg. They are chains of tweens on three nodes, the cell
 * itself, `mcGrp` with the clips, and `rewardItem`. The caller learns through `done` when it may
 * go on, and `settle` brings all three back to rest.
 */
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { ItemRecord } from '../../../common/item/records';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { addMcToGrp, removeMcFromGrp } from '../../../common/uiEffect';
import { stageTween } from '../../../common/uiMotion';
import type { SceneNode } from '../../../platform/SceneNode';
import { backOut, Tween } from '../../../platform/Tween';
import { Component, type Group, type Image } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { CDLRMgr, type Egg } from './CDLRMgr';
import * as Time from './values';

/** How a hammer breaks an egg: the clip, and its times in milliseconds. */
export interface Breaking {
  clip: string;
  /**
   * `time` runs from the start of the clip, and `delay` comes before it.
   */
  time: number;
  delay: number;
}

/** An egg of the hunt, and what was in it. */
export class EggCell extends Component {
  declare eggImg: Image;
  declare mcGrp: Group;
  declare rewardItem: ItemCell;
  private egg?: Egg;

  /**
   * Changes the picture alone; running tweens, clips and the item stay as they are.
   */
  showEgg(egg: Egg | undefined): void {
    this.egg = egg;
    this.eggImg.source = egg ? CDLRMgr.ins().getEggImgUrl(egg.type, egg.isBreak) : '';
  }
  /** Shows the egg at rest, and ends what is half shown. */
  settle(): void {
    // Must come first: a tween left running would overwrite the values that are set below.
    for (const part of [this, this.mcGrp, this.rewardItem]) Tween.removeTweens(part);
    withProps<SceneNode>(this, { alpha: 1, scaleX: 1, scaleY: 1 });
    this.clearEffects();
    show(false, this.rewardItem);
  }
  private clearEffects(): void {
    this.mcGrp.alpha = 1;
    // Both clips are removed, since the cell does not remember which hammer was used.
    for (const clip of ['UI_142', 'UI_160']) removeMcFromGrp(this.mcGrp, clip);
  }

  /** `done` runs when the item is seen; it fades later. */
  break(item: ItemRecord | undefined, { clip, time, delay }: Breaking, done: () => void): void {
    // The item of the last breaking may still be fading, because `done` was called before that
    // ended.
    this.settle();
    // The item starts to appear `ItemFade` before the clip's time is up, so it is fully seen, and
    // `done` runs, `delay` + `time` after the start.
    stageTween(this.mcGrp)
      .wait(delay)
      .call(() => addMcToGrp(this.mcGrp, clip, 0, 0, clip, 1))
      .wait(time - Time.ItemFade)
      .call(() => this.displayGotItem(item, done));
  }
  private displayGotItem(item: ItemRecord | undefined, done: () => void): void {
    // Drawn as broken whatever the stored egg says, since that is the state from before the
    // breaking.
    if (this.egg) this.eggImg.source = CDLRMgr.ins().getEggImgUrl(this.egg.type, true);
    if (item) initRewardItem1(this.rewardItem, item.itemId, item.count ?? 1);
    // Without an item the cell stays hidden, but the chain below still runs, so the caller gets
    // its `done`.
    show(!!item, this.rewardItem);
    show(false, this.rewardItem.nameLabel);
    this.rewardItem.alpha = 0;
    stageTween(this.rewardItem)
      .to({ alpha: 1 }, Time.ItemFade)
      .call(() => {
        this.fadeEffects();
        done();
      })
      .wait(Time.ItemDisplayT)
      .to({ alpha: 0 }, Time.ItemFade)
      .call(() => withProps(this.rewardItem, { visible: false, alpha: 1 }));
  }
  private fadeEffects(): void {
    stageTween(this.mcGrp)
      .to({ alpha: 0 }, Time.ItemFade)
      .call(() => this.clearEffects());
  }

  /** Gives way to the egg that `next` tells; `place` counts from 0. */
  renew(next: () => Egg | undefined, place: number, done: () => void): void {
    stageTween<SceneNode>(this)
      .wait(Time.EggResetDelayT)
      .to({ alpha: 0 }, Time.EggFadeOut)
      .call(() => {
        // Asked only now, when the old egg has faded, so that the newest state is drawn.
        this.showEgg(next());
        show(false, this.rewardItem);
        // Visible again but with no size, until its turn comes: place 0 grows at once, place 5
        // after five gaps.
        withProps<SceneNode>(this, { alpha: 1, scaleX: 0, scaleY: 0 });
      })
      .wait(place * Time.EggAppearGapT)
      .to({ scaleX: 1, scaleY: 1 }, Time.EggScaleT, backOut)
      .call(done);
  }
}
