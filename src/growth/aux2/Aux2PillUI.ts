/*
 * Lets the player use attribute pills on one companion line, chosen by `data.auxType`. The field
 * `kind` says which of the two pills is selected, and the item id, the used count and the request
 * all follow from it. Choosing a pill redraws the item part, while a reply or a push leads to
 * `used`, which redraws counts, dots and attribute totals from the line's manager.
 */
import { SN } from '../../boot/SN';
import { AttrPillBaseUI } from '../../common/AttrPillBaseUI';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { show } from '../../common/item/cellParts';
import * as UIUtil from '../../common/UIUtil';
import { NetMsg_AUX2_onAux2InfoNty, NetMsg_AUX2_onAux2UsePillNty, NetMsg_AUX2_UsePill } from '../../ids/netMessages';
import type { Button } from '../../platform/ui/controls';
import { auxType2Str } from '../aux1/auxTypes';
import type { Aux2BaseMgr } from './Aux2BaseMgr';
import { Aux2Mgr } from './Aux2Mgr';

/** Pills for all companions of a line together. Some lines have a second, stronger kind. */
export class Aux2PillUI extends AttrPillBaseUI<{ auxType: number }> {
  override readonly pskinName = 'aux2PillUISkin';
  declare pillBtn1: Button;
  declare pillBtn2: Button;
  /**
   * Starts at the first pill, which matches `initCommon` disabling the first button.
   */
  private kind: 1 | 2 = 1;

  private get mgr(): Aux2BaseMgr {
    return Aux2Mgr.ins().getMgr(this.data.auxType);
  }
  protected initPillItemId(): void {
    this.pillItemId = this.kind === 1 ? this.mgr.getPillItemId() : this.mgr.getPillItemId2();
  }
  protected initTitle(): void {
    // The name is passed as a function so that a dollar sign in it would be taken literally and
    // not as a replacement pattern.
    this.titleLabel.text = SN.GS('aux2_pill_title').replace('NAME', () => SN.GS(auxType2Str(this.data.auxType)));
  }
  protected override initCommon(): void {
    super.initCommon();
    show(Aux2Mgr.ins().getCfg(this.data.auxType).hasSuperPill(), this.pillBtn1, this.pillBtn2);
    this.bindTap(this.pillBtn1, () => this.choose(1));
    this.bindTap(this.pillBtn2, () => this.choose(2));
    for (const button of [this.pillBtn1, this.pillBtn2]) this.addDotImg(button);
    // The button of the selected pill is the disabled one, so it cannot be chosen again.
    this.pillBtn1.enabled = false;
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // The handlers do not look at which line a push concerns. The redraw reads this panel's own
    // manager, so a push for another line merely shows the same values again.
    for (const id of [NetMsg_AUX2_onAux2InfoNty, NetMsg_AUX2_onAux2UsePillNty]) this.addNetMsgHdlr(id, () => this.used());
  }
  private choose(kind: 1 | 2): void {
    // Must be set before `initPillItemId`, which picks the item id by it. The calls after that
    // read the new `pillItemId`.
    this.kind = kind;
    this.initPillItemId();
    this.pillBtn1.enabled = kind !== 1;
    this.pillBtn2.enabled = kind !== 2;
    UIUtil.initBagItem2ById(this.itemComp, this.pillItemId);
    this.nameLabel.text = BagCfg.ins().getItemName(this.pillItemId);
    UIUtil.initColourItemName(this.nameLabel, BagCfg.ins().getItemQuality(this.pillItemId));
    // An amount picked for the other pill does not carry over.
    this.setCount(1);
  }
  protected override refresh(): void {
    super.refresh();
    const { mgr } = this;
    if (!Aux2Mgr.ins().getCfg(this.data.auxType).hasSuperPill()) return; // one kind needs no choice
    // The order of the ids must match that of the buttons. A dot shows when the bag holds at least
    // one pill of that kind, whether or not it is the selected one.
    [mgr.getPillItemId(), mgr.getPillItemId2()].forEach((itemId, i) =>
      this.switchDotImg([this.pillBtn1, this.pillBtn2][i], BagMgr.ins().getItemCountByItemId(itemId) > 0),
    );
  }
  protected getItemUsed(): number {
    // The counts start at index 0 and the kinds at 1, so kind 2 reads entry 1.
    return this.mgr.getPillCounts()[this.kind - 1];
  }
  protected refreshAttrsLabel(): void {
    const { mgr } = this;
    this.hpLabel.text = `+${mgr.getPillTotalHp()}`;
    this.atkLabel.text = `+${mgr.getPillTotalAtk()}`;
    this.defLabel.text = `+${mgr.getPillTotalDef()}`;
  }
  protected reqUsePillMsg(): void {
    this.requestOnce(NetMsg_AUX2_UsePill, { auxType: this.data.auxType, itemId: this.pillItemId, count: this.count }, () => this.used(), 'pills');
  }
  private used(): void {
    this.refresh();
    this.refreshAttrsLabel();
  }
}
