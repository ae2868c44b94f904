import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { confirm } from '../../common/tip/confirm';
import type { SceneNode } from '../../platform/SceneNode';
import type { Button, Image, ItemRenderer, Label } from '../../platform/ui/controls';
import { type Layout, TileLayout } from '../../platform/ui/layouts';
import { payOrRecommend } from '../../shop/recharge/fiveTimes';
import { RechargeCfg } from '../../shop/recharge/RechargeCfg';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { ActivityListTab } from './ActivityListTab';
import type { TabData } from './activityTabs';
import type { TripleRechargeCfg } from './TripleRechargeCfg';

/** Recharges of which one brings three times its gold. */
export interface TripleRecharge {
  cfg(): TripleRechargeCfg;
  /** The player has made the one recharge that pays three times. */
  isUsed(): boolean;
  /** The offer for the first recharge comes before this one. */
  isFirstOpen(): boolean;
}
interface Offer {
  of: TripleRecharge;
  /** A row of the table. */
  id: number;
  rechargeId: number;
  /** The product of the last row, which is recommended. */
  maxId: number;
}

export class TripleRechargeItem_IR extends PanelRow<Offer> {
  declare iconImg: Image;
  declare goldLabel: Label;
  declare rmbLabel: Label;
  declare tuijianImg: Image;
  declare recharge: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.recharge, () => buy(this, this.data));
  }
  override dataChanged(): void {
    const { of, id, rechargeId, maxId } = this.data;
    this.iconImg.source = of.cfg().getIconImg(id);
    this.goldLabel.text = String(of.cfg().getGold(id));
    this.rmbLabel.text = String(RechargeCfg.ins().getPrice(rechargeId));
    this.tuijianImg.visible = rechargeId === maxId;
  }
}

/** The offer holds once; before another product than the best is taken, the player hears of that. */
function buy(row: SceneNode, { of, rechargeId, maxId }: Offer): void {
  if (of.isUsed()) return SN.AMTK('had_festival_three_times_rech');
  if (of.isFirstOpen()) return confirm({ msg: SN.GS('festival_three_times_not_first_rech'), confirmFunc: VipUtil.openRechargeUI, tick: 5 });
  payOrRecommend(row, rechargeId, {
    key: `three times ${of.cfg().activityId}`,
    best: maxId,
    stands: () => !of.isUsed(),
    msg: SN.GS('three_rech_just_one'),
  });
}

/** Its page: two products side by side. */
export abstract class TripleRechargeTab extends ActivityListTab<Offer, TabData | void> {
  protected abstract readonly offers: TripleRecharge;

  protected getItemIR(): new () => ItemRenderer<Offer> {
    return TripleRechargeItem_IR;
  }
  protected getItemSkinName(): string {
    return 'chongzhi_item03';
  }
  protected override getLayout(): Layout {
    return new TileLayout({ requestedColumnCount: 2, horizontalGap: 12, verticalGap: 10 });
  }
  protected getRows(): Offer[] {
    const cfg = this.offers.cfg();
    const rows = cfg.getAllIds().map((id) => ({ of: this.offers, id, rechargeId: cfg.getRechargeId(id) }));
    return rows.map((row) => ({ ...row, maxId: rows.at(-1)!.rechargeId }));
  }
}
