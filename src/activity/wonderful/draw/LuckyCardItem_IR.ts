/*
 * Shows one prize as an item cell, with a mark for prizes already won and a particle effect on
 * precious ones. The mark and the effect are set or cleared on each change of data, so a reused
 * row keeps neither from its former prize.
 */
import { PanelRow } from '../../../app/PanelRow';
import { show } from '../../../common/item/cellParts';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { addParticleToGrp, removeParticleFromGrp } from '../../../common/uiEffect';
import type { Image, Label } from '../../../platform/ui/controls';
import { LuckyCardCfg } from './LuckyCardCfg';
import { LuckyCardMgr } from './LuckyCardMgr';

const SPARKLE = 'UI_114';

/** A prize that the lucky cards may hide. */
export class LuckyCardItem_IR extends PanelRow<number> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare gotImg: Image;

  protected override onUIComplete(): void {
    this.iconImg.aett(() => loadCommonItemTip(LuckyCardCfg.ins().getItemId(this.data)));
  }
  override dataChanged(): void {
    const cfg = LuckyCardCfg.ins();
    const id = this.data;
    initRewardItem1(this, cfg.getItemId(id), cfg.getItemCount(id));
    // Blanked after `initRewardItem1`, so that no name written by that call stays.
    this.nameLabel.text = '';
    show(LuckyCardMgr.ins().isGot(id) && cfg.isShowGot(id), this.gotImg);
    const effect = cfg.getItemEffect(id);
    // Adding and removing use the same `SPARKLE` name.
    if (effect) addParticleToGrp(this, effect, 0, -10, SPARKLE);
    else removeParticleFromGrp(this, SPARKLE);
  }
}
