/*
 * Shows a strip of stars, the positions of the selected one and three tabs for drawing parts,
 * raising the level and the suit skill; one entry of the strip opens the star maps instead. The
 * display follows from starIdSel, starPartIdxSel and tabType: a tap changes them through selStar,
 * onStarCompTab or selTab, which then redraw what depends on them from the managers and tables.
 * Replies to placing and raising end in refresh, which redraws the whole panel. initCommon builds
 * the strip first, because the selecting methods use it.
 */
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import type { HpAtkDef } from '../../../common/growth/OwnedSkins';
import { StepPayment } from '../../../common/growth/payment';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { IconStrip } from '../../../common/lists/IconStrip';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import * as Net from '../../../ids/netMessages';
import { Panel_TiannvStarPowerTipUI, Panel_TiannvStarSuitUI } from '../../../ids/panels';
import type { Button, CheckBox, Group, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { TiannvUtil } from '../tiannv/TiannvUtil';
import { drawLines, pointsOf, showOnly } from './constellation';
import { starItemId, starLine } from './starLines';
import { showPrice, showTop } from './StarMapPanel';
import type { StarSlotCell } from './StarSlotCell';
import { StarXilianPanel } from './StarXilianPanel';
import { Tab_Stars, Tab_StarSuit, Tab_StarUp, XINGTU_ID } from './starTabs';
import { TiannvStarPowerCfg } from './TiannvStarPowerCfg';
import { type StarEntry, TiannvStarPowerItem_IR } from './TiannvStarPowerItem_IR';
import { TiannvStarPowerMgr } from './TiannvStarPowerMgr';

const BACKGROUNDS = 'resource/image/shouhuxingli/';
/**
 * The order hp, attack, defense has to match the order of the labels that are passed to fillAttrs.
 */
const withTypes = ([hp, atk, def]: HpAtkDef): AttrPair[] => [
  [AttrType_Hp, hp],
  [AttrType_Atk, atk],
  [AttrType_Defense, def],
];

/** The stars of the tiannv: their parts, levels and suits, and the star maps that they open together. */
export class SubTiannvStarPowerUI extends StarXilianPanel {
  static readonly xingTuID = XINGTU_ID;
  readonly pskinName = 'subTiannvStarPowerUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_BAG_onItemChange,
    Net.NetMsg_TIANNVSTARPOWER_onXingtuInfoNty,
    Net.NetMsg_TIANNVSTARPOWER_onUpgradeStarMapNty,
  ];
  declare starScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare starGrp: Group;
  declare star1Grp: Group;
  declare star2Grp: Group;
  declare star3Grp: Group;
  declare star4Grp: Group;
  declare star5Grp: Group;
  declare star6Grp: Group;
  declare activeBgImg: Image;
  declare activeImg: Image;
  declare fcComp: FcCell;
  declare progressLabel: Label;
  declare suitBtn: Button;
  /** The part that lies at the selected position. */
  declare selImg: Image;
  declare selNameLabel: Label;
  declare btnGrp: Group;
  declare starTabBtn: Button;
  declare upgradeTabBtn: Button;
  declare suitTabBtn: Button;
  declare upGrp: Group;
  declare curUpHpLabel: Label;
  declare curUpAtkLabel: Label;
  declare curUpDefLabel: Label;
  declare nextUpHpLabel: Label;
  declare nextUpAtkLabel: Label;
  declare nextUpDefLabel: Label;
  /** What a step costs, with its caption. */
  declare upCostGrp?: Group;
  declare upItemImg: Image;
  declare upItemCostLabel: Label;
  declare upAutoBuyCheck: CheckBox;
  declare upBtn: Button;
  declare suitGrp: Group;
  declare skillNameLabel: Label;
  declare curSkillDescLabel: Label;
  declare nextSkillDescLabel: Label;
  declare taoZhuangAttrLabel: Label;
  declare attrLabelList: Parts<Label, 3>;
  /**
   * Stays as it is while the star maps are shown, so going back to a star opens the same tab.
   */
  private tabType = this.data?.tabType ?? Tab_Stars;
  private stars!: IconStrip<StarEntry>;
  private readonly upPayment = new StepPayment(this, true);

  static toStarScrollerItemData(id: number, sel: boolean, tabType: number): StarEntry {
    return { id, sel, tabType };
  }

  protected override initCommon(): void {
    this.initStarScroller();
    this.initStarCompList();
    this.initTabBtns();
    this.initXilianGrp();
    this.initUpGrp();
    this.initXingTuGrp();
    UIUtil.underline(this.progressLabel);
    this.progressLabel.aett(() => openPanel(Panel_TiannvStarPowerTipUI, { starId: this.starIdSel }));
    this.bindTap(this.suitBtn, () => openPanel(Panel_TiannvStarSuitUI, { starId: this.starIdSel }));
    const [first] = TiannvStarPowerCfg.ins().getAllStarIds();
    // starIdSel starts at -1, so selStar does not take the first star for the one already selected
    // and does its full work. Without stars it stays -1.
    if (first) this.selStar(first);
    this.selTab(this.tabType);
  }
  private initStarScroller(): void {
    this.stars = new IconStrip(this, {
      scroller: this.starScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: TiannvStarPowerItem_IR,
      irsn: 'tiannv_starpower_item01',
      // Entries carry the open tab, which is why selTab has to show the strip again.
      item: (id, sel) => SubTiannvStarPowerUI.toStarScrollerItemData(id, sel, this.tabType),
      picked: (id) => this.selStar(id),
      lit: (id) => TiannvUtil.isTNSPItemDotActive(id, this.tabType),
    });
    this.stars.show([XINGTU_ID, ...TiannvStarPowerCfg.ins().getAllStarIds()]);
  }
  private initStarCompList(): void {
    for (const starId of TiannvStarPowerCfg.ins().getAllStarIds()) {
      // Bound once for the positions of all stars. The callback passes just the index, because the
      // star meant is the selected one, whose group is the one shown.
      this.slotsOf(starId).forEach((slot, i) => slot?.partImg.aett(() => this.onStarCompTab(i)));
    }
  }
  private slotsOf(starId: number): (StarSlotCell | undefined)[] {
    return pointsOf<StarSlotCell>(this, starId, TiannvStarPowerCfg.ins().getStarPartIds(starId).length);
  }
  private initTabBtns(): void {
    for (const [tab, button] of this.tabBtns) this.bindTap(button, () => this.selTab(tab), false);
    for (const button of [this.starTabBtn, this.upgradeTabBtn]) this.addDotImg(button);
  }
  private get tabBtns(): [tab: number, button: Button][] {
    return [
      [Tab_Stars, this.starTabBtn],
      [Tab_StarUp, this.upgradeTabBtn],
      [Tab_StarSuit, this.suitTabBtn],
    ];
  }
  private initUpGrp(): void {
    this.upItemImg.source = BagCfg.ins().getMoneyIconUrl(starItemId());
    this.upPayment.bindAutoBuy(this.upAutoBuyCheck);
    this.bindTap(this.upBtn, () => this.up());
  }
  /**
   * refreshAll covers the tab dots and the open tab; the view of the star or the maps and the
   * strip have to be redrawn separately.
   */
  protected override refresh(): void {
    this.refreshAll();
    if (this.starIdSel === XINGTU_ID) {
      this.replaceXingTuScroller();
      this.refreshStarMapInfo();
    } else this.refreshStarGrp();
    this.replaceStarScroller();
  }
  protected replaceStarScroller(): void {
    this.stars.show(this.stars.ids);
  }

  private selTab(tab: number): void {
    this.tabType = tab;
    // A run of draws does not go on behind another tab.
    this.autoXilian.stop();
    for (const [id, button] of this.tabBtns) button.enabled = id !== tab;
    this.refreshAll();
    this.replaceStarScroller();
  }
  private selStar(id: number): void {
    if (id === this.starIdSel) return;
    const isMap = id === XINGTU_ID;
    // Leaves before anything is changed, so starIdSel keeps the former star as long as the maps
    // are closed.
    if (isMap && !TiannvStarPowerMgr.ins().isPreAllLvMax()) return SN.AMTK('n_xingtu_open_tip');
    // The field and the strip must hold the same id: the field drives the drawing here, the strip
    // marks its own entry by it.
    this.starIdSel = this.stars.selected = id;
    for (const part of [this.progressLabel, this.starGrp, this.btnGrp]) part.visible = !isMap;
    this.xingTuGrp.visible = isMap;
    // Each star has its own positions and needed parts, so the choice starts over at the first
    // position without a target.
    this.starPartIdxSel = 0;
    TiannvUtil.resetXilianTargetId();
    this.refreshAll();
    if (isMap) this.refreshXingTuScroller();
    else this.refreshStarGrp();
  }
  /** A tap on a position of the star, from 0. */
  private onStarCompTab(position: number): void {
    // A second tap on the same position keeps the wanted part, which the reset below is there to
    // drop.
    if (position === this.starPartIdxSel) return;
    this.starPartIdxSel = position;
    TiannvUtil.resetXilianTargetId();
    this.refreshStarGrp();
    this.refreshAll();
  }

  protected refreshAll(): void {
    this.refreshTabBtnDot();
    // 0 stands for no tab, so all three groups are hidden for the star maps; this needs tab ids
    // other than 0.
    const shown = this.starIdSel === XINGTU_ID ? 0 : this.tabType;
    this.xilianGrp.visible = shown === Tab_Stars;
    this.upGrp.visible = shown === Tab_StarUp;
    this.suitGrp.visible = shown === Tab_StarSuit;
    if (shown === Tab_Stars) this.refreshXilianGrp();
    if (shown === Tab_StarUp) this.refreshUpGrp();
    if (shown === Tab_StarSuit) this.refreshSuitGrp();
  }
  private refreshTabBtnDot(): void {
    // One lit star is enough to light the tab, whichever star is selected.
    const isLit = (tab: number): boolean =>
      TiannvStarPowerCfg.ins()
        .getAllStarIds()
        .some((starId) => TiannvUtil.isTNSPItemDotActive(starId, tab));
    this.switchDotImg(this.starTabBtn, isLit(Tab_Stars));
    this.switchDotImg(this.upgradeTabBtn, isLit(Tab_StarUp));
  }

  private refreshStarGrp(): void {
    const mgr = TiannvStarPowerMgr.ins();
    const starId = this.starIdSel;
    const isSuit = mgr.isSuitActive(starId);
    const placed = mgr.getXingtuPartId(starId, this.starPartIdxSel);
    UIUtil.setFcComp(this.fcComp, mgr.getFcByStarId(starId));
    // An active suit has a picture of its own, named with a 1 at the end: abc.png turns into
    // abc1.png.
    this.activeBgImg.source = `${BACKGROUNDS}${TiannvUtil.starId2SuitActiveImg(starId)}${isSuit ? 1 : ''}.png`;
    this.activeImg.visible = isSuit;
    this.selImg.source = placed ? '209shierxingci4' : '209xinglibeimian';
    UIUtil.setGrey(this.selImg, !placed);
    this.selNameLabel.text = TiannvStarPowerCfg.ins().getPartName(placed);
    this.refreshStarCompList();
  }
  private refreshStarCompList(): void {
    const cfg = TiannvStarPowerCfg.ins();
    const mgr = TiannvStarPowerMgr.ins();
    const starId = this.starIdSel;
    const slots = this.slotsOf(starId);
    // The star id serves directly as the number of its group, so the ids have to run from 1 to 6.
    showOnly([this.star1Grp, this.star2Grp, this.star3Grp, this.star4Grp, this.star5Grp, this.star6Grp], starId);
    slots.forEach((slot, i) => {
      const name = cfg.getPartName(mgr.getXingtuPartId(starId, i));
      slot?.show({ name, sel: i === this.starPartIdxSel, right: mgr.isPartNeeded(starId, i) });
    });
    // Lines count points from 1 while positions count from 0: point 1 asks about position 0.
    drawLines(this, starId, slots.length, (point) => mgr.isPartNeeded(starId, point - 1));
  }

  private refreshUpGrp(): void {
    const cfg = TiannvStarPowerCfg.ins();
    const starId = this.starIdSel;
    const lv = starLine.lv(starId);
    // At the top there is no next level: the cost is hidden, the button turns grey and the next
    // labels go to showTop. At level 4 of 10 they show the values of level 5.
    const isTop = lv >= starLine.top(starId);
    const nextLabels = [this.nextUpHpLabel, this.nextUpAtkLabel, this.nextUpDefLabel];
    showPrice(this.upItemCostLabel, starLine.price(starId));
    fillAttrs([this.curUpHpLabel, this.curUpAtkLabel, this.curUpDefLabel], withTypes(cfg.getStarUpAttrs(starId, lv)), { sep: ':  ' });
    show(!isTop, this.upCostGrp, this.upAutoBuyCheck);
    UIUtil.setGrey(this.upBtn, isTop);
    if (isTop) showTop(nextLabels);
    else fillAttrs(nextLabels, withTypes(cfg.getStarUpAttrs(starId, lv + 1)), { sep: ':  ' });
  }
  private up(): void {
    const starId = this.starIdSel;
    const [[itemId, need]] = starLine.price(starId);
    // Comes before the price test, since a price of 0 ends the call without a word while the top
    // level gets its message.
    if (starLine.lv(starId) >= starLine.top(starId)) return SN.AMTK('aux_maxlv_tip');
    if (!need || !this.upPayment.settle({ itemId, need, backToBound: 'never' }, () => this.up())) return;
    this.requestOnce(
      Net.NetMsg_TIANNVSTARPOWER_UpgradeXingtu,
      { xingtuId: starId, costType: this.upPayment.kind },
      () => this.refresh(),
      `map ${starId}`,
    );
  }

  private refreshSuitGrp(): void {
    const cfg = TiannvStarPowerCfg.ins();
    const mgr = TiannvStarPowerMgr.ins();
    const starId = this.starIdSel;
    const skillId = cfg.getSuitSkillId(starId);
    // getSuitSkillId falls back to the first skill when the level reaches none, so the level is
    // tested again: with unlock levels 5 and 10, level 3 yields the first skill, but 3 >= 5 fails.
    // The suit must be active too.
    const works = mgr.getXingtuLvById(starId) >= cfg.getSuitSkillUnlockLv(skillId) && mgr.isSuitActive(starId);
    const parts = cfg.getStarPartIds(starId).map((partId) => cfg.getPartAttrs(partId));
    // Sums one attribute over the parts that the star needs, placed or not: hp of 10, 20 and 30
    // give total(0) = 60. The index follows the order of HpAtkDef.
    const total = (i: 0 | 1 | 2): number => parts.reduce((sum, attrs) => sum + attrs[i], 0);
    this.skillNameLabel.text = `【${cfg.getStarName(starId)}】${SN.GS('common_type_being_skill')}`;
    this.curSkillDescLabel.text = `${SN.GS(works ? 'common_talent_cur_effect' : 'common_talent_no_effect')}：${cfg.getSuitSkillDesc(skillId)}`;
    this.nextSkillDescLabel.visible = works;
    // The next skill is taken as skillId + 1, so the skills of a star need consecutive ids, listed
    // in rising order.
    this.nextSkillDescLabel.text = skillId === cfg.getMaxSuitSkillId(starId) ? SN.GS('aux_skill_maxlv') : nextSkillText(skillId + 1);
    this.taoZhuangAttrLabel.text = SN.GS('common_taozhuang_attr');
    fillAttrs(this.attrLabelList, withTypes([total(0), total(1), total(2)]), { sep: '：' });
  }
}

function nextSkillText(skillId: number): string {
  const cfg = TiannvStarPowerCfg.ins();
  // replace swaps the first PARAM only; the number put in is the star level from which the next
  // skill works.
  const from = SN.GS('aux_tiannv_skill_active_starpower').replace('PARAM', String(cfg.getSuitSkillUnlockLv(skillId)));
  return `${SN.GS('common_talent_next_effect')}：${cfg.getSuitSkillDesc(skillId)}（${from}）`;
}
