/*
 * Lists the rare goods that a star shop brings, one row for each star up to the highest of the
 * plan. The panel is opened with a shop id and a plan; from the shop's configuration it builds one
 * record per star and puts them into the collection bound to the list. A row gets its record as
 * data, sets out its star pictures and fills the reward strip. Records carry ids alone, so the row
 * looks the goods up again through the shop id.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { CommonRewardItem1_IR_PARTICLE } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { ArrayCollection, type Group, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { ShopMgr } from '../../../shop/base/ShopMgr';
import type { StarShopCfg } from './StarShopCfg';

interface StarGoods {
  ids: readonly number[];
  shopId: number;
  star: number;
}

/** The rare goods of one star. */
export class ShopPreviewItem_IR extends PanelRow<StarGoods> {
  declare starGrp: Group;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    const { ids, shopId, star } = this.data;
    const cfg = ShopMgr.getCfg(shopId);
    // A star outside 1 to 5 has no places; the empty list then hides the pictures instead of
    // failing.
    const places = SubThanksgivingShopPreviewUI.STARPOS[star] ?? [];
    this.starGrp.children.forEach((img, i) => {
      // Set both ways, so a row that is given another star later shows the right number. With star
      // 2, the first two pictures stand at x -25 and 25 and the rest are hidden.
      img.visible = i < places.length;
      if (places[i]) [img.x, img.y] = places[i];
    });
    const goods = ids.map((id) => ({ data: [cfg.getItemId(id), cfg.getCount(id)], reward_effect: cfg.getParticle(id), reward_effect_scale: 1 }));
    rewardStrip(this.rewardScroller, goods, { irsn: 'reward_auxitem08', ir: CommonRewardItem1_IR_PARTICLE, gap: 8 });
  }
}

/** What each star of the shop brings. */
export class SubThanksgivingShopPreviewUI extends PanelUILayer<{ shopId: number; plan: number }> {
  /** Places of the star pictures in a row, by the number of stars. */
  static readonly STARPOS: Readonly<Record<number, readonly (readonly [x: number, y: number])[]>> = {
    1: [[0, 0]],
    2: [
      [-25, 0],
      [25, 0],
    ],
    3: [
      [0, -20],
      [-25, 15],
      [25, 15],
    ],
    4: [
      [-25, -20],
      [25, -20],
      [-25, 20],
      [25, 20],
    ],
    5: [
      [-25, -25],
      [25, -25],
      [-25, 25],
      [25, 25],
      [0, 0],
    ],
  };
  readonly pskinName = 'ThanksGivingShopPreviewUISkin';
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;
  private readonly rows = new ArrayCollection<StarGoods>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 6 });
    this.bindList(this.itemScroller, { dp: this.rows, ir: ShopPreviewItem_IR, irsn: 'shopStarPreview_item', layout });
  }
  protected override refresh(): void {
    const { shopId, plan } = this.data;
    // The shop must be one with stars: the cast is not checked at run time, and the next line
    // needs `getShopMaxStar` and `getRareItem`.
    const cfg = ShopMgr.getCfg(shopId) as StarShopCfg;
    // Stars count from 1 but the index from 0: a highest star of 3 gives rows for 1, 2 and 3. A
    // star without rare goods still gets its row.
    this.rows.replaceAll(Array.from({ length: cfg.getShopMaxStar(plan) }, (_, i) => ({ ids: cfg.getRareItem(i + 1, plan), shopId, star: i + 1 })));
  }
}
