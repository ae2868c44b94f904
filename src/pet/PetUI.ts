/*
 * Runs the main pet panel on top of the shared companion panel. Nearly all it shows follows the
 * selected pet, auxIdSel, and differs for pets that are owned and those that are not. Messages
 * about pets lead to a common redraw, in which the overridden refresh steps add the pet's own
 * parts to the inherited ones. A level step is first checked for a bill, then sent, and its reply
 * decides whether an automatic run stops; the role's level is noted at sending for that decision.
 */
import { ActivityMgr } from '../activity/base/ActivityMgr';
import { DotUtil } from '../app/dot/DotUtil';
import { FuncCfg } from '../app/FuncCfg';
import { FuncUtil } from '../app/FuncUtil';
import { FuncMgr } from '../app/FuncMgr';
import { SN } from '../boot/SN';
import type { Bill } from '../common/growth/payment';
import { BagMgr } from '../common/item/BagMgr';
import { show } from '../common/item/cellParts';
import { openPanel } from '../common/openPanel';
import { getPetModelData } from '../common/roleLooks';
import * as UIUtil from '../common/UIUtil';
import { AuxShouhunUI } from '../growth/aux1/AuxShouhunUI';
import { AuxTonglingUI } from '../growth/aux1/AuxTonglingUI';
import { MARK_CRITICAL, MARK_FEAST, markEvent, markRewardedLine } from '../growth/aux1/eventMarks';
import { Skill_Active } from '../growth/aux2/Aux2SkillTipUI';
import type { CompanionTab } from '../growth/aux2/CompanionPanel';
import { sharedLevels } from '../growth/aux2/levels';
import { Activity_WonderfulPetSkillXilian } from '../ids/activities';
import { AuxType_pet, AuxType_shouhun, AuxType_tongling } from '../ids/auxTypes';
import { Badge } from '../ids/badges';
import * as Func from '../ids/functions';
import { LocalMsg_PETJIBAN_GotoPet } from '../ids/localMessages';
import type { Messages } from '../ids/messages';
import * as Net from '../ids/netMessages';
import * as Panel from '../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Scroller } from '../platform/ui/controls';
import { HorizontalLayout } from '../platform/ui/layouts';
import { RoleMgr } from '../role/RoleMgr';
import { ShopUtil } from '../shop/base/ShopUtil';
import { Dot_Pet, Dot_PetAptitude, Dot_PetFly } from './dotKinds';
import { type GradeParts, showGrade } from './gradeMarks';
import { Dot_Neidan } from './neidan/dotKinds';
import { PetItem_IR } from './PetItem_IR';
import type { PetSkillCell } from './PetSkillCell';
import { type PetSkill, PetSkillItem_IR } from './PetSkillItem_IR';
import { PetSkillTab } from './PetSkillTab';
import { skillsOfKind } from './skillsOfKind';
import { Tab_JibanPet, Tab_PetSkill, Tab_PetUp, Tab_Shouhun, Tab_Tongling } from './tabs';

/** Up to this level of the role, a run ends with each level that a pet gains. */
const BEGINNER_LV = 20;
/** Messages that change the panel, beside those that change any companion. */
const CHANGES = [
  Net.NetMsg_AUX2_onAux2ChangeName,
  Net.NetMsg_AUX2_ZiZhiPromote,
  Net.NetMsg_AUX2_XiLian,
  Net.NetMsg_AUX2_FlyHuanhua,
  Net.NetMsg_AUX2_onFlyInfoNty,
  Net.NetMsg_PETJIBAN_ActivityPetJiban,
  Net.NetMsg_PETNEIDAN_PetNeidanInset,
  Net.NetMsg_PETNEIDAN_PetNeidanUpLevel,
  Net.NetMsg_PETNEIDAN_PetNeidanUpStage,
  Net.NetMsg_PETNEIDAN_PetNeidanResolve,
  Net.NetMsg_PETNEIDAN_onPetExcNeidanInsetNty,
];

/** The pets, of which one follows the role. They rise in level and aptitude; two more tabs raise what all of them wear. */
export class PetUI extends PetSkillTab implements GradeParts {
  readonly pskinName = 'petUISkin';
  declare upBtn: Button;
  declare skillBtn: Button;
  declare tonglingBtn: Button;
  declare shouhunBtn: Button;
  declare nameBgImg?: Image;
  declare qualityLabel: Label;
  declare jipinImg: Image;
  declare godImg: Image;
  /** The parts for a pet that the player owns ... */
  declare ownGrp: Group;
  declare actSkillComp: PetSkillCell;
  declare ziZhiBtn: Button;
  declare ziZhiCntLabel: Label;
  declare renameBtn: Button;
  declare neidanGrp: Group;
  declare neidanBtn: Button;
  /** ... and of another one: the skills that it would have. */
  declare skillScroller: Scroller;
  declare detailBtn: Button;
  declare totalAttrBtn: Button;
  declare flyBtn: Button;
  declare jibanBtn: Button;
  declare tujianBtn: Button;
  declare totalFcLabel: Label;
  declare actCntLabel: Label;

  protected readonly levels = sharedLevels(AuxType_pet);
  protected override readonly battlePanel = Panel.Panel_PetBattleUI;
  protected readonly cell = { ir: PetItem_IR, irsn: 'pet_item01' };
  /**
   * The list is bound to this collection once; afterwards only its source is swapped for the
   * skills of the selected pet.
   */
  private readonly skills = new ArrayCollection<PetSkill>();
  /** The role's level when the last step was sent. */
  private lvAtStep = 0;

  protected createTabs(): readonly CompanionTab[] {
    return [
      { id: Tab_PetUp, button: this.upBtn, dot: Badge.PetUp, kind: Tab_PetUp, descKey: 'pet_up' },
      {
        id: Tab_PetSkill,
        button: this.skillBtn,
        dot: Badge.PetSkill,
        kind: Tab_PetSkill,
        descKey: 'pet_skill',
        grp: this.skillGrp,
        refresh: () => this.refreshSkillGrp(),
        // Being a function, it reads the item ids from the manager each time it is asked and not
        // when the tabs are described.
        items: () => [this.mgr.getXilianItemId(), this.mgr.getAdvXilianItemId()],
      },
      {
        id: Tab_Tongling,
        button: this.tonglingBtn,
        dot: Badge.Tongling,
        func: Func.Func_Tongling,
        kind: Tab_Tongling,
        descKey: 'pet_tongling',
        // The page is made when this function is called, not together with the list of tabs.
        page: () => new AuxTonglingUI({ auxType: AuxType_tongling }),
      },
      {
        id: Tab_Shouhun,
        button: this.shouhunBtn,
        dot: Badge.Shouhun,
        func: Func.Func_Shouhun,
        kind: Tab_Shouhun,
        descKey: 'pet_shouhun',
        page: () => new AuxShouhunUI({ auxType: AuxType_shouhun }),
      },
    ];
  }
  /** The badge of the skills has done its work with the first look at them. */
  override selTab(tabType: number): void {
    // The test for an active dot keeps closeDotForever from being called on every later visit to
    // the tab.
    if (tabType === Tab_PetSkill && this.isDotActive(Badge.PetSkill)) this.closeDotForever(Badge.PetSkill);
    super.selTab(tabType);
  }

  protected override initCommon(): void {
    // The pet's own parts are bound first and the inherited set-up runs last, so whatever that
    // starts finds the lists and cells bound.
    this.initSkillGrp();
    this.initOwnGrp();
    this.initPanelBtns();
    super.initCommon();
  }
  private initOwnGrp(): void {
    const rows = { dp: this.skills, ir: PetSkillItem_IR, irsn: 'pet_skillitem01', layout: new HorizontalLayout({ gap: 5, paddingLeft: 1 }) };
    this.bindList(this.skillScroller, rows);
    // The rows lie side by side, so there is nothing to scroll vertically.
    this.skillScroller.scrollPolicyV = 'off';
    // The same active skill has two cells: this one in the group of an owned pet, and skillActComp
    // on the skill tab with its own handler.
    this.actSkillComp.iconImg.aett(() => this.openSkillTip(Skill_Active, this.cfg.getActSkillId(this.auxIdSel)));
    this.bindTap(this.ziZhiBtn, () => this.promote());
    // These are the buttons whose dots refreshOwnDots switches; a button added to one place
    // belongs in the other too.
    for (const button of [this.ziZhiBtn, this.flyBtn, this.neidanBtn]) this.addDotImg(button);
  }
  private initPanelBtns(): void {
    const { auxType } = this;
    // Id and name are read at the tap, so the window starts from the present name of the pet
    // selected at that moment.
    this.bindTap(this.renameBtn, () => openPanel(Panel.Panel_PetRenameUI, { auxType, typeId: this.auxIdSel, name: this.mgr.getName(this.auxIdSel) }));
    this.bindTap(this.detailBtn, () => openPanel(Panel.Panel_PetDetailUI, { typeId: this.auxIdSel }));
    this.bindTap(this.totalAttrBtn, () => openPanel(Panel.Panel_PetTotalAttrUI, { typeId: this.auxIdSel }));
    this.bindTap(this.flyBtn, () => openPanel(Panel.Panel_PetFlyUI, { auxType, typeId: this.auxIdSel }));
    this.bindTap(this.neidanBtn, () => openPanel(Panel.Panel_PetNeidanUI, { auxType, typeId: this.auxIdSel }));
    // The check is needed because the button is shown when the function is merely visible, which
    // refreshDetailGrp decides without asking whether it is open.
    this.bindTap(this.jibanBtn, () => FuncUtil.checkFuncOpen(Func.Func_PetJiban) && openPanel(Panel.Panel_JibanUI, { tabType: Tab_JibanPet }));
    this.bindPanel(this.tujianBtn, Panel.Panel_PetTujianUI);
  }
  /** Activities that make a tab worth a visit. */
  private markActivities(): void {
    // The keys tie each kind of companion to the button of the tab that raises it.
    markRewardedLine({ [AuxType_tongling]: this.tonglingBtn, [AuxType_shouhun]: this.shouhunBtn });
    markEvent(this.tonglingBtn, MARK_CRITICAL, ActivityMgr.ins().isUpCritOpen(AuxType_tongling));
    markEvent(this.shouhunBtn, MARK_CRITICAL, ActivityMgr.ins().isUpCritOpen(AuxType_shouhun));
    const isRerollFeast = ActivityMgr.ins().isActivityOpen(Activity_WonderfulPetSkillXilian);
    // The flag is passed when it is false too, so the call covers the end of the activity as well
    // as its start. Both the tab's button and the reroll button on that tab are marked.
    for (const button of [this.xilianBtn, this.skillBtn]) markEvent(button, MARK_FEAST, isRerollFeast);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // All these messages share one handler, so another message that alters the panel needs only an
    // entry in CHANGES.
    for (const id of CHANGES) this.addNetMsgHdlr(id, () => this.changed());
    // Coins matter to the price of a step, so only the upgrade group is redrawn, and not while it
    // is hidden.
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onCoinChange, () => this.upgradeGrp.visible && this.refreshUpgradeGrp());
  }
  protected override regLocalMsgHdlrs(): void {
    super.regLocalMsgHdlrs();
    // Lets another part of the game point at a pet, which this panel then shows.
    this.addLocalMsgListener(LocalMsg_PETJIBAN_GotoPet, ({ typeId }) => this.showMember(typeId));
  }
  protected override regDots(): void {
    super.regDots();
    this.regDot(Badge.PetJiban, this.jibanBtn);
    this.regDot(Badge.PetXilian, this.xilianBtn);
  }
  protected isMemberLit(typeId: number): boolean {
    // On the other tabs the answer is false for every pet, whatever the state of its dot.
    return this.tabType === Tab_PetUp && DotUtil.isPetDotActive(typeId, Dot_Pet);
  }
  protected override onDotsChanged(): void {
    super.onDotsChanged();
    this.refreshOwnDots();
  }
  /**
   * These dots belong to the selected pet. They are therefore set after a change of the dots and
   * also after each redraw of the details, when the selection may be a new one.
   */
  private refreshOwnDots(): void {
    const { auxIdSel: id } = this;
    this.switchDotImg(this.ziZhiBtn, DotUtil.isPetDotActive(id, Dot_PetAptitude));
    this.switchDotImg(this.flyBtn, DotUtil.isPetDotActive(id, Dot_PetFly));
    this.switchDotImg(this.neidanBtn, DotUtil.isPetNeidanDotActive(id, Dot_Neidan));
  }
  /** The fly item changes who can be raised. */
  protected override concerns(itemId: number): boolean {
    // The last item is the one that promote() spends. It depends on the selected pet, so the same
    // item can matter for one pet and not for another.
    return super.concerns(itemId) || itemId === this.mgr.getFlyUpgradeItemId() || itemId === this.cfg.getActItemId(this.auxIdSel);
  }

  /** The pet's figure: in its fly look, or changed by its neidan. */
  protected override get looks(): Readonly<Record<number, number>> {
    return getPetModelData(this.auxIdSel);
  }
  protected override refresh(): void {
    super.refresh();
    // The marks depend on activities and not on the pet, yet they are set again with each full
    // refresh to keep up with what is open.
    this.markActivities();
  }
  protected override refreshBaseGrp(): void {
    super.refreshBaseGrp();
    // The panel passes itself as the set of parts, so the fields required by GradeParts must keep
    // their names.
    showGrade(this, this.auxIdSel);
  }
  protected override refreshDetailGrp(): void {
    super.refreshDetailGrp();
    const { auxIdSel: id, isActive, cfg, mgr } = this;
    // The group of an owned pet and the list of skills take opposite conditions, so exactly one of
    // them is shown.
    show(isActive, this.ownGrp, this.renameBtn);
    show(!isActive, this.skillScroller);
    // Needs both an owned pet and an open function; the button below needs only a visible
    // function, and its tap handler checks the rest.
    show(isActive && FuncMgr.ins().isFuncOpen(Func.Func_PetNeidan), this.neidanGrp);
    show(FuncCfg.ins().isVisible(Func.Func_PetJiban), this.jibanBtn);
    show(cfg.hasFlyAttr(id), this.flyBtn);
    this.totalFcLabel.text = UIUtil.getFcValueStr(mgr.getTotalFc());
    // Reads as active pets out of all configured ones, such as 3/40.
    this.actCntLabel.text = `${mgr.getActiveCount()}/${cfg.getAllBaseCnfIds().length}`;
    // Only the half on view is filled. The hidden one may hold content of an earlier pet until it
    // is shown and filled again.
    if (isActive) this.refreshOwnGrp();
    else this.skills.source = skillsOfKind(id);
    this.refreshOwnDots();
  }
  private refreshOwnGrp(): void {
    const { auxIdSel: id, cfg, mgr } = this;
    this.actSkillComp.drawActive(cfg, id);
    this.ziZhiCntLabel.text = mgr.getZiZhiPromoteCnt(id) + SN.GS('ci');
  }
  private promote(): void {
    const { auxType, auxIdSel: typeId } = this;
    const itemId = this.cfg.getActItemId(typeId);
    // Without at least one item the player is led to its sources or the shop, and no request is
    // sent.
    if (BagMgr.ins().getItemCountByItemId(itemId) < 1) return ShopUtil.openItemSrcOrBuyUI(itemId, 1);
    this.requestMsg(Net.NetMsg_AUX2_ZiZhiPromote, { auxType, typeId });
  }

  protected override levelBill(): Bill | undefined {
    const { auxIdSel: id, levels } = this;
    // A pet that is not active gets no bill, and no message is shown here.
    if (!this.isActive) return undefined;
    // The role's level is compared first, so its message wins when both limits are met. A pet at
    // 50 with a role at 50 is refused by the first test. At 49 the first test passes, and with a
    // top level of 80 the second gives false, so the inherited bill is used.
    const refusal = levels.lv(id) >= RoleMgr.ins().getLv() ? 'pet_lv_must_lt_role_lv' : levels.lv(id) >= levels.top(id) && 'pet_max_lv';
    if (!refusal) return super.levelBill();
    SN.AMTK(refusal);
    return undefined;
  }
  protected override raise(type: number, costType: number, replied?: (goOn: boolean) => void): void {
    // Noted before sending, because the role's level may have changed by the time the reply
    // arrives.
    this.lvAtStep = RoleMgr.ins().getLv();
    super.raise(type, costType, replied);
  }
  protected override endsRun({ upgrade }: Messages['Aux2UpgradeRes']): boolean {
    // A step that gains no level does not end the run here. A level gained at role level 20 ends
    // it, while at 21 the run goes on.
    return upgrade && this.lvAtStep <= BEGINNER_LV;
  }
}
