/*
 * Lets the player pick a formation in an icon strip and raises the one picked. The strip's
 * selection is the only record of which formation is meant: drawing, the detail panel, the check
 * before a step and the request all read it through lineId. Picking another one stops a running
 * series first and then redraws. Steps may also be held back by a condition on the formations'
 * levels, which rules both the tap and the dots on the buttons.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import { isBelowTop } from '../../../common/growth/Line';
import type { Bill } from '../../../common/growth/payment';
import { StepPanel } from '../../../common/growth/StepPanel';
import { show } from '../../../common/item/cellParts';
import { IconStrip } from '../../../common/lists/IconStrip';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import { playupgradeExpEff } from '../../../common/uiMotion';
import { Cost_ItemOnly } from '../../../ids/costs';
import * as Net from '../../../ids/netMessages';
import { Panel_MagicZhenfaDetailUI, Panel_SysDescUI } from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import type { Button, Group, Image, Label, ProgressBar, Scroller } from '../../../platform/ui/controls';
import { Dot_Zhenfa } from './dotKinds';
import { zhenfaLine } from './lines';
import { MagicCfg } from './MagicCfg';
import { MagicMgr } from './MagicMgr';
import { MagicUtil } from './MagicUtil';
import { MagicZhenfaItem_IR } from './MagicZhenfaItem_IR';
import { showExp } from './showExp';
import { standFormation } from './zhenfaFigures';
import { showZhenfa, zhenfaText } from './zhenfaTexts';

/** Raises the formations (zhenfa), in which the role stands with its companions. */
export class SubMagicZhenfaUI extends StepPanel {
  readonly pskinName = 'subMagicZhenfaUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_MAGIC_onMagicInfoNty];
  declare descBtn: Button;
  declare alertBtn: Button;
  declare detailBtn: Button;
  declare zhenfaScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare mcGrp: Group;
  declare roleGrp: Group;
  declare partner1Grp: Group;
  declare partner2Grp: Group;
  declare tiannvGrp: Group;
  declare tianxianGrp: Group;
  declare xiantongGrp: Group;
  declare petGrp: Group;
  declare xingjunGrp: Group;
  declare attrLabel: Label;
  declare nextAttrLabel: Label;
  declare maxLvLabel: Label;
  declare expBar: ProgressBar;
  declare costGrp: Group;
  declare costLabel: Label;
  declare costImg: Image;
  protected override readonly descKey = 'magic_zhenfa_desc';
  protected override readonly descSound = Sound_BtnTap;
  protected readonly line = zhenfaLine;
  protected override readonly goldFirst = false;
  /**
   * Built in initCommon after the inherited part has run, so nothing called from that part may
   * read lineId.
   */
  private strip!: IconStrip<MagicZhenfaItem_IR['data']>;
  private refreshFigures!: () => void;

  protected get lineId(): number {
    return this.strip.selected;
  }
  protected get costParts(): { label: Label; img: Image } {
    return { label: this.costLabel, img: this.costImg };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.alertBtn, Panel_SysDescUI, { key: 'sub_magic_zhenfa_desc' });
    // The id is read at the tap, not here. At this point the strip does not exist yet, and a fixed
    // id would go stale with the next pick.
    this.bindTap(this.detailBtn, () => openPanel(Panel_MagicZhenfaDetailUI, { typeId: this.lineId }));
    this.strip = new IconStrip(this, {
      scroller: this.zhenfaScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: MagicZhenfaItem_IR,
      irsn: 'magic_zhenfa_item01',
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.select(id),
      lit: (id) => DotUtil.isMagicDotActive(id, Dot_Zhenfa),
    });
    // The strip follows the configured order, and the first formation in it starts out selected.
    // With an empty table the selection falls back to 0.
    const ids = sortBy(MagicCfg.ins().getMagicZhenfaIds(), (id) => MagicCfg.ins().getMagicZhenfaOrder(id));
    this.strip.show(ids, ids[0] ?? 0);
    this.refreshFigures = standFormation([
      this.roleGrp,
      this.partner1Grp,
      this.partner2Grp,
      this.tiannvGrp,
      this.tianxianGrp,
      this.xiantongGrp,
      this.petGrp,
      this.xingjunGrp,
    ]);
    // refresh does not draw this picture, because it changes only with the selection. The first
    // formation therefore needs its own call here, as select does it for later ones.
    showZhenfa(this.mcGrp, this.lineId);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      if (itemId === MagicCfg.ins().getMagicZhenfaUpItemId()) this.refreshCost();
    });
  }
  protected override onDotsChanged(): void {
    // The ids stay the same; handing them over again lets the strip ask lit anew for each icon.
    this.strip.show(this.strip.ids);
  }
  /** A run raises the formation for which it was begun. */
  private select(id: number): void {
    // A tap on the formation already picked must not end a series that is running for it.
    if (id === this.lineId) return;
    // The stop has to come before the selection moves. send reads lineId when a step goes out, so
    // a series left running would spend its next step on the newly picked formation.
    this.steps.auto.stop();
    this.strip.selected = id;
    showZhenfa(this.mcGrp, id);
    this.refresh();
  }

  protected override refresh(): void {
    const cfg = MagicCfg.ins();
    const mgr = MagicMgr.ins();
    const id = this.lineId;
    const lv = mgr.getMagicZhenfaLv(id);
    const isTop = !isBelowTop(zhenfaLine, id);
    this.nameLabel.text = cfg.getMagicZhenfaName(id);
    this.lvLabel.text = String(lv);
    this.attrLabel.text = zhenfaText(id, lv, false);
    // At the top there is no next level to ask for, so the label is emptied as well as hidden.
    this.nextAttrLabel.text = isTop ? '' : zhenfaText(id, lv + 1, true);
    show(!isTop, this.nextAttrLabel, this.costGrp);
    show(isTop, this.maxLvLabel);
    showExp(this.expBar, mgr.getMagicZhenfaExp(id), cfg.getMagicZhenfaUpExp(id, lv), isTop);
    this.refreshCost();
    this.refreshFigures();
  }

  protected override refreshUpBtns(): void {
    super.refreshUpBtns();
    // The inherited refresh goes first so that the hiding here has the last word. Items enough for
    // the price do not earn a dot while the level condition blocks the step.
    if (!MagicUtil.checkZhenfaCanUpgrade(this.lineId)) for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.hideDotImg(button);
  }
  protected override mayRaise(): boolean {
    const id = this.lineId;
    // A formation at its top passes here, so that the player does not get the tip about the other
    // formations, which would be wrong for it. Below the top the condition decides: with this one
    // on level 4 and another still on 3, the tip names level 4 and no request goes out.
    if (!isBelowTop(zhenfaLine, id) || MagicUtil.checkZhenfaCanUpgrade(id)) return true;
    SN.AMT(SN.GS('magic_zhenfa_cond_lv_tip').replace('LV', String(MagicMgr.ins().getMagicZhenfaLv(id))));
    return false;
  }
  /** The server alone tells whether the gold suffices for what is missing. */
  protected override billFor(bill: Bill): Bill {
    // When gold may fill the gap, the bill is made to look paid: need 5 and have 2 becomes have 5,
    // so the step is not stopped here and the server can refuse it. Paying with items only keeps
    // the true count.
    return this.steps.payment.kind === Cost_ItemOnly ? bill : { ...bill, have: bill.need };
  }
  protected send(_buysMissing: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void {
    const done = (reply: { status?: unknown }): void => {
      this.refresh();
      if (reply.status) playupgradeExpEff(this.expBar);
      replied(reply);
    };
    // The formation is read as the request leaves, which is why a change of selection must stop a
    // series first.
    this.requestMsg(Net.NetMsg_MAGIC_ZhenfaUp, { typeId: this.lineId, costType: this.steps.payment.kind }, done, refused);
  }
}
