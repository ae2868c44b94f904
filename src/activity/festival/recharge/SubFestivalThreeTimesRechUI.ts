import { PanelRow } from '../../../app/PanelRow';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import { confirm } from '../../../common/tip/confirm';
import { Activity_FestivalThreeTimesRecharge } from '../../../ids/activities';
import { NetMsg_FESTIVALSCHOOLOPEN_onKaixueRechargeNty, NetMsg_RECHARGE_RechargeRmbNty } from '../../../ids/netMessages';
import { Panel_ConfirmFiveRechargeUI } from '../../../ids/panels';
import type { Button, Image, ItemRenderer, Label } from '../../../platform/ui/controls';
import { type Layout, TileLayout } from '../../../platform/ui/layouts';
import { payRecharge } from '../../../shop/pay';
import { ConfirmFiveRechargeUI } from '../../../shop/recharge/ConfirmFiveRechargeUI';
import { RechargeCfg } from '../../../shop/recharge/RechargeCfg';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { ActivityListTab } from '../../base/ActivityListTab';
import type { TabData } from '../../base/activityTabs';
import { FestivalThreeTimesCfg } from './FestivalThreeTimesCfg';
import { FestivalThreeTimesMgr } from './FestivalThreeTimesMgr';

interface Offer {
  /** A row of the table. */
  id: number;
  rechargeId: number;
  /** The product of the last row, which is recommended. */
  maxId: number;
}

export class FestivalThreeTimesRechargeItem_IR extends PanelRow<Offer> {
  declare iconImg: Image;
  declare goldLabel: Label;
  declare rmbLabel: Label;
  declare tuijianImg: Image;
  declare recharge: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.recharge, () => buy(this.data));
  }
  override dataChanged(): void {
    const { id, rechargeId, maxId } = this.data;
    this.iconImg.source = FestivalThreeTimesCfg.ins().getIconImg(id);
    this.goldLabel.text = String(FestivalThreeTimesCfg.ins().getGold(id));
    this.rmbLabel.text = String(RechargeCfg.ins().getPrice(rechargeId));
    this.tuijianImg.visible = rechargeId === maxId;
  }
}

/** The offer holds once; before another product than the best is taken, the player hears of that. */
function buy({ rechargeId, maxId }: Offer): void {
  if (FestivalThreeTimesMgr.ins().isThreeRech()) return SN.AMTK('had_festival_three_times_rech');
  if (!RechargeMgr.ins().isFiveTimesRchg())
    return confirm({ msg: SN.GS('festival_three_times_not_first_rech'), confirmFunc: VipUtil.openRechargeUI });
  if (rechargeId === maxId) return payRecharge(maxId);
  const best = SN.GS('kaifu_recharge_rmb').replace('NUM', String(RechargeCfg.ins().getPrice(maxId)));
  const [pay, payBest] = [() => payRecharge(rechargeId), () => payRecharge(maxId)];
  const question = ConfirmFiveRechargeUI.toConfirmData(SN.GS('three_rech_just_one'), null, pay, payBest, best);
  UILayerMgr.ins().loadUILayer(Panel_ConfirmFiveRechargeUI, question);
}

/** Recharges of which one brings three times its gold. */
export class SubFestivalThreeTimesRechUI extends ActivityListTab<Offer, TabData | void> {
  protected readonly activityId = this.data?.activityId || Activity_FestivalThreeTimesRecharge;
  protected override readonly redrawsOn = [NetMsg_RECHARGE_RechargeRmbNty, NetMsg_FESTIVALSCHOOLOPEN_onKaixueRechargeNty];

  protected override getSkinName(): string {
    return 'subFestivalThreeTimesRechUISkin';
  }
  protected getItemIR(): new () => ItemRenderer<Offer> {
    return FestivalThreeTimesRechargeItem_IR;
  }
  protected getItemSkinName(): string {
    return 'chongzhi_item03';
  }
  protected override getLayout(): Layout {
    return new TileLayout({ requestedColumnCount: 2, horizontalGap: 12, verticalGap: 10 });
  }
  protected getRows(): Offer[] {
    const cfg = FestivalThreeTimesCfg.ins();
    const rows = cfg.getAllIds().map((id) => ({ id, rechargeId: cfg.getRechargeId(id) }));
    return rows.map((row) => ({ ...row, maxId: rows.at(-1)!.rechargeId }));
  }
}
