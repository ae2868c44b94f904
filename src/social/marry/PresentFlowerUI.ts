/*
 * Lets the player pick a flower and give it to a receiver. The picked index is the one piece of
 * state: refresh derives the rows, the texts, the reward and the price from it and from the bag. A
 * tap on the button looks at the bag again, then either sends the gift at once or sends it as the
 * step that follows payment. Changes of the bag redraw the panel.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { tapMeans } from '../../boot/tapMeans';
import type { BgComp } from '../../boot/ui/BgComp';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { rewardStrip } from '../../common/item/rewardStrip';
import { initFlowerItem1 } from '../../common/item/uiItemCell';
import { getAttrTypeImg } from '../../common/item/uiPrice';
import { NetMsg_BAG_onItemChange, NetMsg_MARRY_PresentFlower } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Image, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import { payMoney } from '../../shop/pay';
import { MarryCfg } from './MarryCfg';
import { MarryMgr } from './MarryMgr';

interface Flower {
  item_id: number;
  sel: boolean;
}
interface Receiver {
  id: number;
  name: string;
}

/** Flowers for the spouse, or for a friend. One that lies in the bag is given; else it is bought on the spot. */
export class PresentFlowerUI extends PanelUILayer<{ data?: Receiver } | void> {
  readonly pskinName = 'presentFlowerUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bgComp: BgComp;
  declare receiverLabel: Label;
  declare flowerScroller: Scroller;
  declare presentLabel: Label;
  declare intimacyLabel: Label;
  declare rewardScroller: Scroller;
  /** The price, while none lies in the bag. */
  declare costGrp: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare presentBtn: Button;
  /**
   * The ids keep one order for the life of the panel, because selIndex points into this list and
   * the rows are built from it.
   */
  private readonly presents = MarryCfg.ins().getPresentIds();
  private readonly flowers = new ArrayCollection<Flower>();
  private selIndex = 0;

  /**
   * A receiver passed by the opener goes before the spouse. With neither, the name stays blank and
   * a tap on the button ends in a notice.
   */
  private get receiver(): Receiver | undefined {
    const mgr = MarryMgr.ins();
    return this.data?.data ?? (mgr.hasMate() ? { id: mgr.getMateId(), name: mgr.getMateName() } : undefined);
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const picked = (_flower: Flower, index: number): void => {
      this.selIndex = index;
      this.refresh();
    };
    const layout = new HorizontalLayout({ gap: 8 });
    this.bindList(this.flowerScroller, { dp: this.flowers, ir: PresentFloserItem_IR, irsn: 'presentflower_item01', layout, picked });
    this.bindTap(this.presentBtn, () => this.present());
  }
  protected override refresh(): void {
    const cfg = MarryCfg.ins();
    // With no flower to pick the id becomes 0, which present() takes as nothing to give.
    const presentId = this.presents[this.selIndex] ?? 0;
    const itemId = cfg.getPresentItemId(presentId);
    this.receiverLabel.text = this.receiver?.name ?? '';
    // The mark of the picked row is part of the row's data, so a new pick means new rows.
    this.flowers.source = this.presents.map((id, i) => ({ item_id: cfg.getPresentItemId(id), sel: i === this.selIndex }));
    this.presentLabel.text = cfg.getPresentName(presentId);
    this.intimacyLabel.text = String(BagCfg.ins().getFlowerIntimacy(itemId));
    rewardStrip(this.rewardScroller, cfg.getPresentReward(presentId), { irsn: 'reward_auxitem08', gap: 8 });
    const held = heldOf(itemId) > 0;
    this.costGrp.visible = !held;
    tapMeans(this.presentBtn, presentId, held);
    this.costImg.source = getAttrTypeImg(cfg.getPresentCostType(presentId));
    this.costLabel.text = String(cfg.getPresentCost(presentId) ?? '');
  }

  /**
   * The receiver is checked before the flower, and the bag is counted at the tap, not taken from
   * the last refresh.
   */
  private present(): void {
    const cfg = MarryCfg.ins();
    const presentId = this.presents[this.selIndex];
    const roleId = this.receiver?.id;
    if (!roleId) return SN.AMTK('marry_present_flower');
    if (!presentId) return;
    const held = heldOf(cfg.getPresentItemId(presentId));
    const done = (): void => {
      // The count was taken before the gift, so one must be left over: 2 held leaves 1 and the
      // button still means giving, while 1 held, or 0 and a bought flower, leaves none.
      tapMeans(this.presentBtn, presentId, held > 1); // the bag may be told later
      SN.AMTK('marry_present_flower_success');
    };
    // One function serves both ways, given directly or handed to payMoney, so the request and its
    // outcome are the same for a held and a bought flower.
    const give = (): void => this.requestOnce(NetMsg_MARRY_PresentFlower, { roleId, presentId }, done);
    if (held) give();
    else payMoney(cfg.getPresentCostType(presentId), cfg.getPresentCost(presentId), give);
  }
}

const heldOf = (itemId: number): number => BagMgr.ins().getItemCountByItemId(itemId);

export class PresentFloserItem_IR extends ItemRenderer<Flower> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare focusImg: Image;

  override dataChanged(): void {
    const { item_id, sel } = this.data;
    // The count comes from the bag at drawing time; the row's data holds only the item and the
    // mark.
    initFlowerItem1(this, item_id, heldOf(item_id));
    this.focusImg.visible = sel;
  }
}
