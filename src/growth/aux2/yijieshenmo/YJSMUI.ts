/*
 * Joins the detail, skill and soul tabs into the main shenmo panel. The skill and soul tabs are
 * inherited from YJSMSkillTab and YJSMYinghunTab, and this class adds the detail tab with star,
 * attributes and three skills. It also supplies what the base panel asks for: the list of tabs,
 * the price of a level, the cell of the strip and which members are lit. Everything is drawn for
 * auxIdSel, the chosen shenmo, and a change of it needs a full redraw.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import type { Bill } from '../../../common/growth/payment';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_yijieshenmo } from '../../../ids/auxTypes';
import { Cost_ItemOnly } from '../../../ids/costs';
import { Panel_Aux2SkillTipUI, Panel_YJSMBattleUI } from '../../../ids/panels';
import type { Button, Group, Label, Parts } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { Aux2SkillCell } from '../Aux2SkillCell';
import { Aux2SkillTipUI, Skill_Active, Skill_Passive, Skill_Passive2 } from '../Aux2SkillTipUI';
import { Aux2Util } from '../Aux2Util';
import { toAttrPairs } from '../attrVals';
import type { CompanionTab } from '../CompanionPanel';
import { ownLevels } from '../levels';
import { Dot_ShenmoStar, Shenmo_Detail, Shenmo_Skill } from './dotKinds';
import { starLine } from './lines';
import { ShenmoItem_IR } from './ShenmoItem_IR';
import { YJSMYinghunTab } from './YJSMYinghunTab';

const Tab_Detail = 641;
const Tab_Skill = 642;
const Tab_Yinghun = 643;
/** The `type` of the request for a level. */
const Up_Level = 4;
const Up_Star = 5;

/** Shenmo from other worlds, which fight beside the role: their level and star, the skills in their slots, and the souls that they swallow. */
export class YJSMUI extends YJSMYinghunTab {
  readonly pskinName = 'yjsmUISkin';
  declare yjsmBtn: Button;
  declare skillBtn: Button;
  declare breakBtn: Button;
  /** The star with what the next one takes. */
  declare breakCostGrp: Group;
  declare starLvLabel: Label;
  declare breakCostLabel: Label;
  declare attrLabelList: Parts<Label, 4>;
  declare actSkillComp: Aux2SkillCell;
  declare passiveSkillComp1: Aux2SkillCell;
  declare passiveSkillComp2: Aux2SkillCell;

  protected readonly levels = ownLevels(AuxType_yijieshenmo);
  protected override readonly levelType = Up_Level;
  protected override readonly battlePanel = Panel_YJSMBattleUI;
  protected readonly cell = { ir: ShenmoItem_IR, irsn: 'shenmo_item01' };

  /**
   * The kind of a tab says which dots light the members of the strip. The soul tab has no strip,
   * hence its kind of 0. The refresh and items entries are functions, so ids and managers are read
   * when they are called and not when the list is made.
   */
  protected createTabs(): readonly CompanionTab[] {
    const title = 'yijieshenmo';
    return [
      { id: Tab_Detail, button: this.yjsmBtn, kind: Shenmo_Detail, descKey: 'yjsm_up', title },
      {
        id: Tab_Skill,
        button: this.skillBtn,
        kind: Shenmo_Skill,
        descKey: 'yjsm_skill',
        title,
        grp: this.skillGrp,
        refresh: () => this.refreshSkillGrp(),
        items: () => [this.cfg.getSkillUpgradeItemId()],
      },
      {
        id: Tab_Yinghun,
        button: this.yinghunBtn,
        kind: 0,
        descKey: 'yjsm_yinghun',
        title,
        grp: this.yinghunGrp,
        noStrip: true,
        refresh: () => this.refreshYhGrp(),
        items: () => [this.mgr.getYinghunUpgradeItemId()],
      },
    ];
  }
  protected override initCommon(): void {
    // Both inherited groups are set up before the base class goes on. The soul view in particular
    // must exist before the first redraw, because refreshYhGrp and refreshYinghunDots use it
    // without a check.
    this.initSkillGrp();
    this.initYinghunGrp();
    this.bindTap(this.breakBtn, () => this.upStar());
    for (const button of [this.breakBtn, this.skillBtn]) this.addDotImg(button);
    // The skill id is looked up at the tap, so the tip follows the shenmo chosen by then.
    this.bindTap(this.actSkillComp, () => this.openSkillTip(Skill_Active, this.cfg.getActSkillId(this.auxIdSel)));
    this.bindTap(this.passiveSkillComp1, () => this.openSkillTip(Skill_Passive, this.cfg.getPassiveSkillId(this.auxIdSel)));
    this.bindTap(this.passiveSkillComp2, () => this.openSkillTip(Skill_Passive2, this.cfg.getPassiveSkillId2(this.auxIdSel)));
    super.initCommon();
  }
  /**
   * Kind 0, the soul tab, lights nobody and doesn't ask DotUtil at all.
   */
  protected isMemberLit(typeId: number): boolean {
    return this.tab.kind > 0 && DotUtil.isYijieshenmoDotActive(typeId, this.tab.kind);
  }
  protected override levelCost(): Bill {
    // Takes the first entry of the price: [[7, 20]] gives item 7 and a need of 20. Further entries
    // are ignored, and an empty price would throw here.
    const [[itemId, need]] = this.levels.price(this.auxIdSel);
    return { itemId, need, backToBound: 'boundShopItem' };
  }

  /**
   * The dots on the tab buttons depend on the chosen shenmo, so they are redrawn along with the
   * panel, whichever tab is open.
   */
  protected override refresh(): void {
    super.refresh();
    this.refreshYinghunDots();
  }
  /**
   * Adds the button of the skill tab to the inherited dots. Callers of the inherited method, such
   * as its handler for changed dots, thereby keep this button up to date too.
   */
  protected override refreshYinghunDots(): void {
    super.refreshYinghunDots();
    this.switchDotImg(this.skillBtn, DotUtil.isYijieshenmoDotActive(this.auxIdSel, Shenmo_Skill));
  }
  protected override refreshDetailGrp(): void {
    super.refreshDetailGrp();
    const { auxIdSel: id, mgr, isActive } = this;
    // A shenmo that isn't active can't gain a star, so the button and the price are hidden and the
    // dot is put out.
    show(isActive, this.breakBtn, this.breakCostGrp);
    this.switchDotImg(this.breakBtn, isActive && DotUtil.isYijieshenmoDotActive(id, Dot_ShenmoStar, true));
    this.starLvLabel.text = String(mgr.getStarLv(id));
    const [[itemId, need]] = starLine.price(id);
    showHeld(this.breakCostLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    // Works on the same label as showHeld above, so it comes second and has the last word at the
    // top star.
    showEnd(starLine.lv(id) >= starLine.top(id), [this.breakCostLabel], [this.breakBtn]);
    this.refreshAttrs();
    this.refreshSkills();
  }
  private refreshAttrs(): void {
    const labels = this.attrLabelList;
    // Cuts to the number of labels first and drops empty types after that, so a later attribute
    // doesn't move up into the gap. With four labels and the types 1, 0, 2, 3, 5, the cut keeps 1,
    // 0, 2, 3 and the filter leaves 1, 2, 3. The fourth label is then emptied.
    const attrs = toAttrPairs(this.mgr.getShenmoAttrs(this.auxIdSel))
      .slice(0, labels.length)
      .filter(([attrType]) => attrType);
    labels.forEach((label, i) => {
      label.htmlText = attrs[i] ? attrLine(attrs[i], { sep: '+', colour: UIUtil.GREEN_COLOR1_STR }) : '';
    });
    // Worked out from the same pairs as the labels, so the figure matches the attributes on show.
    UIUtil.setFcComp(this.fcComp, fcOfEach(attrs));
  }
  private refreshSkills(): void {
    const { auxIdSel: id, cfg } = this;
    const first = cfg.getPassiveSkillId(id);
    const second = cfg.getPassiveSkillId2(id);
    // Grades, icons and cells share one order: active skill, first passive, second passive. The
    // active skill takes its frame from the quality of the shenmo, the passive ones from their own
    // levels. A new skill has to be added at the same place in all three lists.
    const grades = [cfg.getQuality(id), cfg.getPassiveSkillLv(first), cfg.getPassiveSkillLv2(second)];
    const icons = [cfg.getActSkillIconUrl(cfg.getActSkillId(id)), cfg.getPassiveSkillIconUrl(first), cfg.getPassiveSkillIconUrl2(second)];
    [this.actSkillComp, this.passiveSkillComp1, this.passiveSkillComp2].forEach((cell, i) =>
      cell.showSkill({ icon: icons[i], frame: Aux2Util.getPassiveBg(grades[i]), type: i ? '' : '67zhudong' }),
    );
  }
  /** The active skill rises with the star. */
  private openSkillTip(kind: number, skillId: number): void {
    // The level is at least 1: star 0 opens the tip at level 1, star 3 at level 3.
    const lv = Math.max(this.mgr.getStarLv(this.auxIdSel), 1);
    openPanel(Panel_Aux2SkillTipUI, Aux2SkillTipUI.genTipData(this.auxIdSel, this.auxType, kind, skillId, lv));
  }
  /** Raises the star with more of the item that activated the shenmo. */
  private upStar(): void {
    const id = this.auxIdSel;
    const [[itemId, need]] = starLine.price(id);
    // Leaves without a message, since refreshDetailGrp hides the button for a shenmo that isn't
    // active.
    if (!this.isActive) return;
    // A need of 0 is read as having no further step and gives the same message as the top star.
    if (starLine.lv(id) >= starLine.top(id) || !need) return SN.AMTK('aux_maxlv_tip');
    // With 12 needed and 5 held, the player is led to a source for the missing 7 and no request is
    // sent.
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    else this.raise(Up_Star, Cost_ItemOnly);
  }
}
