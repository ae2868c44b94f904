import { PanelUILayer } from '../../../app/PanelUILayer';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import type { BgComp } from '../../../boot/ui/BgComp';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { CommonRewardItem2_IR } from '../../../common/item/rewardCells';
import { NetMsg_DUNGEON_LiuDaoLunHuiOpenChest } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { payGold } from '../../../shop/pay';
import { LiudaolunhuiCfg } from './LiudaolunhuiCfg';

const COLUMNS = 4;

/** The chest behind a stage, which gold opens. */
export class LDLHChestUI extends PanelUILayer<{ guanqia_id: number }> {
  readonly pskinName = 'LDLHChestUISkin';
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;
  declare costLabel: Label;
  declare openBtn: Button;

  private readonly guanqia = { guanqiaId: this.data.guanqia_id };

  private get price(): number | undefined {
    return GlobalUtil.ins().getPrice('liudaolunhui_open_chest_cost_gold');
  }
  protected override initCommon(): void {
    const dp = new ArrayCollection([...LiudaolunhuiCfg.ins().getDisplayChestRewards()]);
    const layout = new TileLayout({ requestedColumnCount: COLUMNS, horizontalGap: 20, verticalGap: 10 });
    this.bindFrame(this.bgComp);
    this.bindList(this.rewardScroller, { dp, ir: CommonRewardItem2_IR, irsn: 'reward_item01', layout });
    this.costLabel.text = String(this.price ?? '');
    this.bindTap(this.openBtn, () =>
      payGold(this.price, () => {
        this.close();
        NetMsgHdlr.ins().requestMsg(NetMsg_DUNGEON_LiuDaoLunHuiOpenChest, this.guanqia);
      }),
    );
  }
}
