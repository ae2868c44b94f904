/*
 * Runs the soul tab by handing its controls to a YinghunView, which calls back for the chosen
 * shenmo, the attribute rows and the dots of the raise buttons. Two collections feed the lists of
 * present and next attributes. A notice about souls goes to the view, while a used pill and the
 * local messages for a rise go through changed(). initYinghunGrp has to run before any of this, as
 * the view is used without a check.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { LocalMsg_SHENMO_YinghunUpgrade, LocalMsg_SHENMO_ZhanjiUpgrade } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import type { FcCell } from '../../../role/FcCell';
import type { AttrVal } from '../attrVals';
import { AttrItem04_IR, type AttrRow } from './AttrItem04_IR';
import { Shenmo_Yinghun } from './dotKinds';
import type { YinghunCell } from './YinghunCell';
import { type YinghunParts, YinghunView } from './YinghunView';
import { YJSMSkillTab } from './YJSMSkillTab';

/** The tab with the souls of a shenmo. */
export abstract class YJSMYinghunTab extends YJSMSkillTab implements YinghunParts {
  declare yinghunBtn: Button;
  declare yinghunGrp: Group;
  declare soulItemList: Parts<YinghunCell, 6>;
  declare yhUpgradeGrp: Group;
  declare notUnlockLabel: Label;
  declare curAttrScroller: Scroller;
  declare nextAttrScroller: Scroller;
  declare yhCostGrp?: Group;
  declare costImg: Image;
  declare countLabel: Label;
  declare upBtn: Button;
  declare autoUpBtn: Button;
  declare cancelUpBtn: Button;
  declare souCntlLabel: Label;
  declare tacticsBtnGrp: Group;
  declare tacticsDotImg: Image;
  declare yhDetailBtn: Button;
  declare pillBtn: Button;
  declare yhFcComp: FcCell;
  private readonly curAttrs = new ArrayCollection<AttrRow>();
  private readonly nextAttrs = new ArrayCollection<AttrRow>();
  private yinghuns!: YinghunView;

  protected initYinghunGrp(): void {
    // Ties each scroller to its own collection once; showAttrs later replaces the sources and
    // doesn't bind again.
    for (const [scroller, dp] of [[this.curAttrScroller, this.curAttrs] as const, [this.nextAttrScroller, this.nextAttrs] as const])
      this.bindList(scroller, { dp, ir: AttrItem04_IR, irsn: 'attr_item04', layout: new VerticalLayout({ gap: 4 }) });
    this.yinghuns = new YinghunView(this, this.soulItemList, {
      // A function and not a value, so one view serves whichever shenmo is chosen.
      auxId: () => this.auxIdSel,
      showAttrs: (now, next, isTop) => this.showAttrs(now, next, isTop),
      lightUpBtns: (lit) => [this.upBtn, this.autoUpBtn].forEach((button) => this.switchDotImg(button, lit)),
    });
    // The raise buttons get their dots here, and lightUpBtns switches those. SubYJSMYingHunUI has
    // images in its skin for the same purpose.
    for (const button of [this.yinghunBtn, this.upBtn, this.autoUpBtn]) this.addDotImg(button);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(Net.NetMsg_YJSM_onYinghunInfoNty, () => this.yinghuns.settled());
    this.addNetMsgHdlr(Net.NetMsg_AUX2_onAux2UsePillNty, () => this.changed());
  }
  protected override regLocalMsgHdlrs(): void {
    super.regLocalMsgHdlrs();
    for (const id of [LocalMsg_SHENMO_YinghunUpgrade, LocalMsg_SHENMO_ZhanjiUpgrade]) this.addLocalMsgListener(id, () => this.changed());
  }
  protected override regDots(): void {
    super.regDots();
    this.regDot(Badge.YijieshenmoPill, this.pillBtn);
  }
  /**
   * This hook and refreshDots both end in refreshYinghunDots, so a subclass can add its own dots
   * by overriding that one method.
   */
  protected override onDotsChanged(): void {
    super.onDotsChanged();
    this.refreshYinghunDots();
  }
  override refreshDots(): void {
    super.refreshDots();
    this.refreshYinghunDots();
  }

  protected refreshYhGrp(): void {
    // The entry of this tab in YJSMUI carries the title of the whole panel, so the title for the
    // souls is put in its place at each redraw. The label may be absent.
    if (this.titleLabel) this.titleLabel.text = UIUtil.getTitleStr('yinghun');
    this.yinghuns.refresh();
  }
  protected refreshYinghunDots(): void {
    const { auxIdSel: id } = this;
    // While dot refreshes are paused, the pill badge counts as unlit; the souls are still asked
    // for below.
    const pills = !this.isPauseRefreshDots() && this.isDotActive(Badge.YijieshenmoPill);
    // Either cause lights the tab, pills or the souls of this shenmo, but an inactive shenmo
    // lights nothing.
    this.switchDotImg(this.yinghunBtn, this.isActive && (pills || DotUtil.isYijieshenmoDotActive(id, Shenmo_Yinghun)));
    // The dots inside the group are skipped while it is hidden, where nobody would see them.
    if (this.isActive && this.yinghunGrp.visible) this.yinghuns.refreshDots();
  }
  private showAttrs(now: readonly AttrVal[], next: readonly AttrVal[], isTop: boolean): void {
    const otherStr = isTop ? SN.GS('aux_skill_maxlv') : undefined;
    // The rows are copies, so display fields such as hasBg don't end up in the attributes that the
    // view passed in.
    this.curAttrs.source = now.map((attr) => ({ ...attr, hasBg: true }));
    this.nextAttrs.source = next.map((attr) => ({ ...attr, hasBg: true, otherStr }));
  }
}
