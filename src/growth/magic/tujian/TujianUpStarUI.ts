/*
 * Shows a card's current and next star values with the price in fragments, and sends the request
 * to raise it. Drawing and tapping both start from the same freshly computed step, so they agree
 * on star and limit. After the reply the panel redraws and plays an effect; a later bag change
 * redraws it again with the new fragment count.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { initTujianCardItem1 } from '../../../common/item/uiTujianCell';
import { addParticleToGrp } from '../../../common/uiEffect';
import { type FcComp, setFcComp } from '../../../common/uiFormat';
import { NetMsg_BAG_onItemChange, NetMsg_TUJIAN_TuJianUpgrade } from '../../../ids/netMessages';
import { middle } from '../../../platform/Stage';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { TujianCardCell } from './TujianCardCell';
import { TujianCfg } from './TujianCfg';
import { TujianMgr } from './TujianMgr';

const RAISED = 'UI_130';

/** Raises the star of one active card. */
export class TujianUpStarUI extends PanelUILayer<{ id: number }> {
  readonly pskinName = 'tujianUpStarUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange]; // the fragments go after the reply
  declare bgComp: BgComp;
  declare cardItem: TujianCardCell;
  declare curHpLabel: Label;
  declare curAtkLabel: Label;
  declare curDefLabel: Label;
  declare nextGrp: Group;
  declare nextHpLabel: Label;
  declare nextAtkLabel: Label;
  declare nextDefLabel: Label;
  declare maxStarImg: Image;
  declare itemCostLabel: Label;
  /** The price of the next star with its captions. */
  declare costGrp: Group;
  declare fcComp: FcComp;
  declare upBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.upBtn, () => this.up());
    this.addDotImg(this.upBtn);
  }

  /**
   * Computed on each access, because the star changes while the panel is open. The key is in the
   * order the star getters of TujianCfg take, so it can be spread into them.
   */
  private get step(): { key: [category: number, quality: number, star: number]; isTop: boolean } {
    const cfg = TujianCfg.ins();
    const category = cfg.getCateGory(this.data.id);
    const quality = cfg.getQuality(this.data.id);
    const star = TujianMgr.ins().getStar(this.data.id);
    return { key: [category, quality, star], isTop: star >= cfg.getMaxUpStarByQuality(category, quality) };
  }
  protected override refresh(): void {
    const { key, isTop } = this.step;
    initTujianCardItem1(this.data.id, this.cardItem);
    showValues([this.curHpLabel, this.curAtkLabel, this.curDefLabel], ...key);
    // At star 2 this reads the row of star 3. At the top there is no next row to show, and showEnd
    // gets nextGrp and costGrp to deal with instead.
    if (!isTop) showValues([this.nextHpLabel, this.nextAtkLabel, this.nextDefLabel], key[0], key[1], key[2] + 1);
    showEnd(isTop, [this.nextGrp, this.costGrp], [this.upBtn]);
    show(isTop, this.maxStarImg);
    showHeld(this.itemCostLabel, held(), TujianCfg.ins().getUpStarCostCount(...key));
    // Capacity from the star bonus alone, without the card's base values.
    setFcComp(this.fcComp, TujianMgr.ins().getCurUpStarFc(this.data.id));
    this.switchDotImg(this.upBtn, TujianMgr.ins().canTujianUpStar(this.data.id));
  }
  private up(): void {
    const { key, isTop } = this.step;
    // Has to come before the price check: a star without a price costs 0, so nothing would be
    // missing and a request would go out for a card at its limit.
    if (isTop) return SN.AMTK('tujian_max_star');
    const missing = TujianCfg.ins().getUpStarCostCount(...key) - held();
    // Passes on just the shortfall: a price of 10 with 4 held asks for 6. No upgrade is requested
    // in that case.
    if (missing > 0) return ShopUtil.openItemSrcOrBuyUI(TujianCfg.ins().getFragmentItemId(), missing);
    this.requestOnce(NetMsg_TUJIAN_TuJianUpgrade, { cardId: this.data.id }, () => {
      // Needed here because redrawsOn lists the bag message, not the upgrade, so the new star
      // would otherwise wait for the fragments to change.
      this.refresh();
      this.playRaised();
    });
  }
  private playRaised(): void {
    const { starImg } = this.cardItem;
    const { x, y } = middle(starImg);
    // The star's middle is converted into the card's own coordinates, since the effect is added as
    // a child of the card.
    withProps(addParticleToGrp(this.cardItem, RAISED, 0, 0, RAISED), this.cardItem.globalToLocal(x, y));
  }
}

/**
 * A function rather than a stored number, so drawing and tapping see the bag as it is at that
 * moment.
 */
const held = (): number => BagMgr.ins().getItemCountByItemId(TujianCfg.ins().getFragmentItemId());
/**
 * Labels must come as life, attack, defence, since they are matched to the values by position.
 */
function showValues(labels: readonly Label[], ...key: [category: number, quality: number, star: number]): void {
  const cfg = TujianCfg.ins();
  [cfg.getUpStarHp(...key), cfg.getUpStarAtk(...key), cfg.getUpStarDefense(...key)].forEach((value, i) => (labels[i].text = `+${value}`));
}
