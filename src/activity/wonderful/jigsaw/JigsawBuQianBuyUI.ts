/*
 * Lets the player choose how many missing pieces of one puzzle to buy and pay for them in gold.
 * The limit comes from JigsawMgr and the price from JigsawCfg, both read anew on each access,
 * while the chosen count is kept by CountPanel. A purchase goes through payGold first and then as
 * a request, whose callback closes the panel.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import { CountPanel } from '../../../common/CountPanel';
import { getAttrTypeImg } from '../../../common/item/uiPrice';
import { Activity_KaifuJigsaw } from '../../../ids/activities';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { NetMsg_JIGSAW_LianChongBuQian, NetMsg_JIGSAW_onLianChongPuzzleNty } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { payGold } from '../../../shop/pay';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { JigsawCfg } from './JigsawCfg';
import { JigsawMgr } from './JigsawMgr';

/** Buys pieces that were not earned in time. */
export class JigsawBuQianBuyUI extends CountPanel<{ puzzleId: number }> {
  readonly pskinName = 'jigsawBuQianBuyUISkin';
  declare bgComp: BgComp;
  declare bkImg: SceneNode;
  declare leftLabel: Label;
  declare buyCountLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;
  declare buyBtn: Button;

  protected get maxCount(): number {
    return JigsawMgr.ins().getBuqianCount(this.data.puzzleId);
  }
  /** The price of all that is chosen; nothing for what is not sold. */
  protected override get total(): number | undefined {
    const price = JigsawCfg.ins().getBuqianCostByTaskId(JigsawMgr.ins().getPlanId(), this.data.puzzleId);
    // An unknown price stays undefined instead of turning into NaN. At 50 gold a piece and a count
    // of 3 the total is 150.
    return price && price * this.count;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuJigsaw));
    this.closesOnTap(this.bkImg);
    this.costImg.source = getAttrTypeImg(AttrType_Gold);
    this.bindBuy(this.buyBtn, () => this.buy());
  }
  protected override regNetMsgHdlrs(): void {
    // The push may have changed how many pieces can still be bought, so the count is set again
    // against the new maxCount.
    this.addNetMsgHdlr(NetMsg_JIGSAW_onLianChongPuzzleNty, () => this.setCount(this.count));
  }
  protected override refresh(): void {
    super.refresh();
    this.leftLabel.text = String(this.maxCount);
    this.buyCountLabel.text = String(this.count);
    this.costLabel.text = String(this.total ?? '');
  }
  private buy(): void {
    // Built before payGold is called, so the request carries the count that was chosen at the tap,
    // even if it changes before the callback runs.
    const params = { puzzleId: this.data.puzzleId, buyCount: this.count };
    payGold(this.total, () => this.requestOnce(NetMsg_JIGSAW_LianChongBuQian, params, () => this.close(), 'purchase'));
  }
}
