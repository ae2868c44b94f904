/*
 * Shows the level of the ascension, its experience, the attributes of this level and the next, and
 * the buttons for what belongs to it. refreshLevel is the centre: it fills both attribute lists
 * and then calls refreshExp and refreshFc, which messages also call alone when less has changed.
 * refreshEvents deals separately with the timed gift and the targets. A tap on the upgrade button
 * looks for an obstacle first, and the reply redraws the level.
 */
import { openChanges } from '../../../activity/base/CommonActivityHubUI';
import { KaifuActivityMgr } from '../../../activity/base/KaifuActivityMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import { show } from '../../../common/item/cellParts';
import { standOwnFigure } from '../../../common/model/ownFigure';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as UIUtil from '../../../common/UIUtil';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_FlyTarget } from '../../../ids/functions';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, ItemRenderer, type Label, type ProgressBar, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import type { FcCell } from '../../../role/FcCell';
import type { AttrVal } from '../../aux2/attrVals';
import { FlyCfg } from './FlyCfg';
import { FlyMgr } from './FlyMgr';
import { FlyUtil } from './FlyUtil';
import { flyUpObstacle, isFlyLvAtTop } from './flyUp';

/** Messages after which the fighting capacity or the shown figure may be another one. */
const CAPACITY = [
  Net.NetMsg_FLY_FeishengLvUp,
  Net.NetMsg_FLY_HunliLvUp,
  Net.NetMsg_FLY_TalentPageSwitch,
  Net.NetMsg_FLY_HuashenActiveUp,
  Net.NetMsg_FLY_HuashenUp,
  Net.NetMsg_FLY_XianqiLvUp,
  Net.NetMsg_FLY_onHuashenInfoNty,
];

/**
 * An attribute together with the level it belongs to; an attrType of 0 marks the record for the
 * highest level.
 */
interface LevelAttr extends AttrVal {
  lv: number;
}
/** The record that shows "highest level" in place of a next level. */
const AT_TOP: LevelAttr = { attrType: 0, attrVal: 0, lv: 0 };

/** What one level of the ascension gives. Shares stand in the table as whole percentages. */
export class FlyAttrItem_IR extends ItemRenderer<LevelAttr> {
  declare attrLabel: Label;
  declare maxLabel: Label;

  override dataChanged(): void {
    const { attrType, attrVal } = this.data;
    // No scaling here, unlike flyAttrItem_IR in the detail panel: 12 is shown as 12%, while there
    // 1200 would be shown as 12.0%.
    const value = UIUtil.checkAttrTypeProportion(attrType) ? `${attrVal.toFixed(0)}%` : attrVal;
    show(!!attrType, this.attrLabel);
    show(!attrType, this.maxLabel);
    // Skipped for the record of the highest level, since type 0 has no name to look up.
    if (attrType) this.attrLabel.htmlText = SN.GS(`attr_type_${attrType}`) + UIUtil.fontTag(UIUtil.GREEN_COLOR1_STR, `+${value}`);
  }
}

/** The level of the ascension: experience fills it, and the player takes the step. */
export class SubFlyUI extends PanelUILayer {
  readonly pskinName = 'subFlyUISkin';
  declare mcGrp: Group;
  declare lvLabel: Label;
  declare fcComp: FcCell;
  declare detailBtn: Button;
  declare xiangongBtn: Button;
  declare targetBtn: Button;
  declare flyGiftGrp: Group;
  declare flyGiftBtn: Button;
  declare flyGiftTimeLabel: Label;
  declare curAttrScroller: Scroller;
  declare nextAttrScroller: Scroller;
  declare expBar: ProgressBar;
  /** A link to where the experience comes from. */
  declare srcLabel: Label;
  declare upBtn: Button;
  private readonly curAttrs = new ArrayCollection<LevelAttr>();
  private readonly nextAttrs = new ArrayCollection<LevelAttr>();
  private refreshModel!: () => void;

  protected override initCommon(): void {
    this.bindTap(this.upBtn, () => this.onUpBtnTab());
    this.bindPanel(this.detailBtn, Panel.Panel_FlyUpDetailUI);
    this.bindPanel(this.targetBtn, Panel.Panel_FlyTargetUI);
    this.bindPanel(this.flyGiftBtn, Panel.Panel_FlyDiscountGiftUI, { activityId: Activity.Activity_KaifuFlyDiscountGift });
    this.bindLink(this.srcLabel, () => openPanel(Panel.Panel_FlyExpExchangeUI));
    this.bindPanel(this.xiangongBtn, Panel.Panel_SysDescUI, { key: 'fly_xiangong_desc' });
    this.refreshModel = standOwnFigure(this.mcGrp);
    // The bar's own value is ignored and the experience read from FlyMgr, so 150 against a need of
    // 100 reads "150 / 100".
    this.expBar.labelFunction = (_filled, need) => `${FlyMgr.ins().getExp()} / ${need}`; // what is left over counts for the next level
    // Both lists share the renderer and its skin, but each gets a layout object of its own.
    const rows = { ir: FlyAttrItem_IR, irsn: 'fly_attritem02' };
    this.bindList(this.curAttrScroller, { dp: this.curAttrs, ...rows, layout: new VerticalLayout({ gap: 4 }) });
    this.bindList(this.nextAttrScroller, { dp: this.nextAttrs, ...rows, layout: new VerticalLayout({ gap: 4 }) });
  }
  protected override regNetMsgHdlrs(): void {
    // Converting adds experience without changing the level, so the bar is enough and the
    // attribute lists stay as they are.
    this.addNetMsgHdlr(Net.NetMsg_FLY_FeishengConvert, () => this.refreshExp());
    this.addNetMsgHdlr(Net.NetMsg_RECHARGE_RechargeRmbNty, () => this.refreshEvents());
    for (const id of openChanges) this.addNetMsgHdlr(id, () => this.refreshEvents());
    this.addNetMsgHdlr(Net.NetMsg_FLY_onFeishengInfoNty, () => this.refreshLevel());
    for (const id of CAPACITY) this.addNetMsgHdlr(id, () => this.refreshFc());
  }
  protected override regDots(): void {
    this.regDot(Badge.FlyUpgrade, this.upBtn);
    this.regDot(Badge.FlyExchange, this.srcLabel);
    this.regDot(Badge.FlyTarget, this.targetBtn);
  }
  protected override refresh(): void {
    this.refreshEvents();
    this.refreshModel();
    // Covers the experience and the capacity too, which is why neither is refreshed separately
    // here.
    this.refreshLevel();
  }

  private refreshEvents(): void {
    const mgr = KaifuActivityMgr.ins();
    const gift = Activity.Activity_KaifuFlyDiscountGift;
    show(mgr.isActivityOpen(gift), this.flyGiftGrp);
    // The activity has to run and the function has to be open for this player; either one alone
    // leaves the button hidden.
    show(mgr.isActivityOpen(Activity.Activity_KaifuFlyTarget) && FuncMgr.ins().isFuncOpen(Func_FlyTarget), this.targetBtn);
    const close = (): void => show(false, this.flyGiftGrp);
    // The end time is passed as a function, so it is looked up when the countdown asks for it. The
    // close callback lets the gift disappear without a message arriving.
    this.countdown(this.flyGiftTimeLabel, () => mgr.getActivityEndTime(gift), toCountDownTimeStr_Long, close);
  }
  private refreshLevel(): void {
    const lv = FlyMgr.ins().getLv();
    this.lvLabel.text = String(lv);
    this.curAttrs.source = levelAttrs(lv);
    // There is no next level to read at the top, so a single marker record takes the place of the
    // list.
    this.nextAttrs.source = isFlyLvAtTop() ? [AT_TOP] : levelAttrs(lv + 1);
    this.refreshExp();
    this.refreshFc();
  }
  private refreshFc(): void {
    UIUtil.setFcComp(this.fcComp, FlyUtil.getAllFlyFc());
  }
  private refreshExp(): void {
    // The maximum goes first so that the value is set against the need of the present level. After
    // a level-up from a need of 100 to one of 200, 150 points belong to the new range.
    this.expBar.maximum = FlyCfg.ins().getExpUp(FlyMgr.ins().getLv());
    this.expBar.value = FlyMgr.ins().getExp();
    // Comes after the plain values, so that at the top its display is the one that remains.
    UIUtil.maxProgress(this.expBar, isFlyLvAtTop());
    // Grey just at the top. Otherwise the button keeps its colour even when something is lacking,
    // and the tap names the obstacle.
    UIUtil.setGrey(this.upBtn, isFlyLvAtTop());
  }

  private onUpBtnTab(): void {
    const obstacle = flyUpObstacle();
    // The obstacle is the key of a text; LV is filled with the role level that belongs to the
    // present ascension level.
    if (obstacle) return SN.AMT(fillWords(SN.GS(obstacle), { LV: FlyCfg.ins().getRoleLv(FlyMgr.ins().getLv()) }));
    this.requestOnce(Net.NetMsg_FLY_FeishengLvUp, undefined, ({ lv }) => {
      // The points come from the level in the reply, which is the one just reached.
      SN.AMT(fillWords(SN.GS('fly_upgrade_gain_talent_tip'), { CNT: FlyCfg.ins().getTalentCount(lv) }));
      this.refreshLevel();
    });
  }
}

/** Before the first ascension there are none: the attributes of the first level stand there with 0. */
function levelAttrs(lv: number): LevelAttr[] {
  // Level 0 reads the row of level 1 and sets its values to 0. If that row gives 50 of an
  // attribute, the present list shows +0 and the next list +50, with the same attributes in both.
  const attrs = FlyCfg.ins().getFlyAttrs(Math.max(lv, 1));
  return attrs.map(([attrType, attrVal]) => ({ attrType, attrVal: lv ? attrVal : 0, lv }));
}
