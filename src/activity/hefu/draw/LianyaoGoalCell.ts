import { requestOnce } from '../../../boot/NetMsgHdlr';
import { bindTap } from '../../../boot/touch';
import { draw, drawQuality, show, write } from '../../../common/item/cellParts';
import { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import { NetMsg_HEFUACTIVITY_LianYaoHuLotteryGet } from '../../../ids/netMessages';
import { Panel_FireworksGiftPreViewUI } from '../../../ids/panels';
import type { Image, Label } from '../../../platform/ui/controls';
import { HefuLianyaoCfg } from './HefuLianyaoCfg';
import { HefuLianyaoMgr } from './HefuLianyaoMgr';

/** What the request for the pot's rewards takes. */
const Get_Goal = 1;
const Get_Bag = 2;
const Get_Final = 3;
/** The number that takes all prizes out of the bag at once. */
const WHOLE_BAG = 1;

const take = (type: number, cfgId: number): void => requestOnce(NetMsg_HEFUACTIVITY_LianYaoHuLotteryGet, { type, cfgId });
export const takeBag = (): void => take(Get_Bag, WHOLE_BAG);
export const takeFinal = (id: number): void => take(Get_Final, id);

/** A reward for a refining value: a tap takes it, or shows what is in it. */
export class LianyaoGoalCell extends ItemCell {
  /** The refining value that the goal takes. */
  declare valueLabel: Label;
  declare dotImg: Image;
  private goalId = 0;

  constructor() {
    super();
    this.skinName = 'lianyaoGoalCellSkin';
  }
  protected override onUIComplete(): void {
    bindTap(this, () => this.onTap(), true);
  }
  /** Shows a goal; without an id the cell is hidden. */
  showGoal(id: number | undefined): void {
    this.goalId = id ?? 0;
    this.visible = !!id;
    if (!id) return;
    const cfg = HefuLianyaoCfg.ins();
    const mgr = HefuLianyaoMgr.ins();
    drawQuality(this, cfg.getTargetQuality(id));
    draw(this, { icon: cfg.getTargetIconUrl(id) });
    write(this.valueLabel, cfg.getTargetCount(id));
    show(false, this.cntLabel, this.nameLabel);
    show(mgr.canDrawGoalReward(id), this.dotImg);
    show(mgr.isDrawGoalReward(id), this.gotImg);
  }
  private onTap(): void {
    const { goalId: id } = this;
    const cfg = HefuLianyaoCfg.ins();
    if (HefuLianyaoMgr.ins().canDrawGoalReward(id)) take(Get_Goal, id);
    else
      openPanel(Panel_FireworksGiftPreViewUI, {
        rewardData: cfg.getTargetReward(id),
        tipsTxt: cfg.getTargetDesc(id),
      });
  }
}
