import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { BagCfg } from '../../common/item/BagCfg';
import { CommonRewardItem1_IR_PARTICLE, type RewardEffectEntry } from '../../common/item/rewardCells';
import { sortBy } from '../../common/lists/sortBy';
import { Shop_ResidentMystery } from '../../ids/shops';
import type { SceneNode } from '../../platform/SceneNode';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { ShopMgr } from './ShopMgr';

/** Rewards of this quality and above sparkle. */
const ADD_PARTICLE_QUALITY = 5;
const SPARKS = 114;
const BY_QUALITY = 100_000;

/** The rare things that a shop with a changing offer may have. */
export class ResidentMysteryShopRareItemPreviewUI extends PanelUILayer<{ shopId?: number } | void> {
  readonly pskinName = 'residentMysteryShopRareItemPreviewUISkin';
  declare bgComp?: BgComp;
  declare bkImg?: SceneNode;
  declare bgImg?: SceneNode;
  declare itemScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.closesOnTap(this.bgImg);
    const rows = { ir: CommonRewardItem1_IR_PARTICLE, irsn: 'reward_rareitem02' };
    const layout = new TileLayout({ requestedColumnCount: 3, horizontalGap: 30, verticalGap: 20 });
    this.bindList(this.itemScroller, { dp: new ArrayCollection(this.rareGoods()), ...rows, layout });
  }
  private rareGoods(): RewardEffectEntry[] {
    const cfg = ShopMgr.getCfg(this.data?.shopId ?? Shop_ResidentMystery);
    const quality = (id: number): number => BagCfg.ins().getItemQuality(cfg.getItemId(id));
    const rare = cfg.getAllItemIds().filter((id) => cfg.isRareItem(id));
    return sortBy(rare, (id) => id - BY_QUALITY * quality(id)).map((id) => ({
      data: [cfg.getItemId(id), cfg.getCount(id)],
      reward_effect: quality(id) >= ADD_PARTICLE_QUALITY ? SPARKS : '',
      reward_effect_scale: 1,
    }));
  }
}
