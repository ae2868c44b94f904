import { FuncUtil } from '../../app/FuncUtil';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { UILayerParam } from '../../boot/UILayerParam';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import * as Func from '../../ids/functions';
import { LocalMsg_QUICKUSE_CLOSE } from '../../ids/localMessages';
import { NetMsg_BAG_UseItem } from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { Skip_Partner, Skip_Pet } from '../../ids/skips';
import type { Button, Label } from '../../platform/ui/controls';
import { skinTabs } from '../../role/skin/skinTabs';
import { openPanel } from '../../common/openPanel';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { openLoginGift } from '../../common/item/giftTimes';
import type { ItemCell } from '../../common/item/ItemCell';
import { initRewardItem1 } from '../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../common/item/uiItemTip';
import * as Kind from './quickKinds';

/** Seconds that an offer stands. */
const TICK = 5;

const uses: Readonly<Record<number, (use: Kind.QuickUse) => void>> = {
  [Kind.Quick_Pet]: () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_Pet),
  [Kind.Quick_Partner]: () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_Partner),
  [Kind.Quick_Look]: ({ firstType }) => {
    if (!FuncUtil.checkFuncOpen(AuxUtil.auxType2FuncId(firstType))) return;
    const tab = skinTabs.find((one) => one.firstType === firstType);
    if (tab) openPanel(Panel.Panel_SkinFashionTitleUI, { type: tab.id });
    else openPanel(Panel.Panel_AuxSkinUI, { auxType: firstType });
  },
  [Kind.Quick_Tujian]: () => {
    if (FuncUtil.checkFuncOpen(Func.Func_TujianCard)) openPanel(Panel.Panel_TujianCardUI);
  },
  [Kind.Quick_Use]: ({ itemId }) => {
    const itemCount = BagMgr.ins().getItemCountByItemId(itemId);
    if (itemCount > 0) NetMsgHdlr.ins().requestMsg(NetMsg_BAG_UseItem, { itemId, itemCount });
  },
  [Kind.Quick_LoginGift]: ({ itemId }) => openLoginGift(itemId),
};

/** Offers an item that the player has just got. The HUD closes it on `LocalMsg_QUICKUSE_CLOSE`. */
export class QuickUseUI extends PanelUILayer<Kind.QuickUse> {
  readonly pskinName = 'quickUseUISkin';
  declare itemComp: ItemCell;
  declare useBtn: Button;
  declare closeBtn: Button;
  /** The caption of the button. */
  declare tLabel: Label;
  private tick = TICK;
  private isSendMsg = false;

  protected override initCommon(): void {
    const { itemId } = this.data;
    this.bindTap(this.closeBtn, () => this.done());
    this.bindTap(this.useBtn, () => this.onUseBtnTab());
    this.itemComp.iconImg.aett(() => loadCommonItemTip(itemId));
    initRewardItem1(this.itemComp, itemId, 1);
    this.adaptScreen();
  }
  /** It keeps to the lower right corner, away from the tips of the gain that it offers. */
  override adaptScreen(): void {
    this.x = UILayerParam.LOGIC_WIDTH - UILayerParam.DEF_LOGIC_WIDTH;
    this.y = UILayerParam.LOGIC_HEIGHT - UILayerParam.DEF_LOGIC_HEIGHT;
  }
  protected override refresh(): void {
    this.useBtn.label = `${this.tLabel.text} (${Math.ceil(this.tick)})`;
  }
  override update(dt: number): void {
    super.update(dt);
    if (this.isSendMsg) return;
    this.tick -= dt;
    if (this.tick < 0) this.done();
    else this.refresh();
  }

  private done(): void {
    this.isSendMsg = true;
    SN.DLM(LocalMsg_QUICKUSE_CLOSE);
  }
  private onUseBtnTab(): void {
    this.done();
    uses[BagCfg.ins().getItemQuickType(this.data.itemId)]?.(this.data);
  }
}
