/*
 * Shows the selected kun in one of two states: as a puzzle until TheKunMgr calls it active, and
 * then as a model or picture with its level. A tap on another kun changes kunIdSel and calls
 * refresh, which picks refreshPuzzle or refreshMcGrp and redraws what both states share. Raising
 * the level goes through presses, while several other buttons open panels for the same kun. The
 * pulse of a piece and the flash of the level bar outlast a single refresh, so each is kept in a
 * field and stopped before it is replaced.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { FuncMgr } from '../../../app/FuncMgr';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { fillAttrs } from '../../../common/growth/attrLines';
import { showHeld } from '../../../common/growth/showHeld';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { IconStrip } from '../../../common/lists/IconStrip';
import { McCompGrp } from '../../../common/McCompGrp';
import { Look_Kun } from '../../../common/model/slots';
import { openPanel } from '../../../common/openPanel';
import { linkToSources } from '../../../common/source/sources';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { Func_StrangeFire } from '../../../ids/functions';
import { LocalMsg_KUN_Upgrade } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import type { Timer } from '../../../platform/Clock';
import type { TweenOf } from '../../../platform/Tween';
import { type Button, type CheckBox, type Group, Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import type { FcCell } from '../../../role/FcCell';
import type { Aux2SkillCell } from '../../aux2/Aux2SkillCell';
import { Aux2Util } from '../../aux2/Aux2Util';
import * as Kind from './dotKinds';
import type { KunChoice } from './KunChoice_IR';
import { kunBefore, kunLevels, mayActivate } from './lines';
import { picture } from '../../../common/picture';
import { nextPrice, pressRun } from './pressRun';
import { isKunLit, TheKunItem_IR } from './TheKunItem_IR';
import { TheKunCfg } from './TheKunCfg';
import { TheKunMgr } from './TheKunMgr';
import { TheKunUpgradeType } from './TheKunUpgradeType';
import { SKILL_GRADE } from './values';

const PIP = { dark: '294lingzhu1', lit: '294lingzhu' };
/** Milliseconds for which the full bar shines when a level is gained. */
const FLASH = 300;
const PULSE = 500;
const VALUE_COLOUR = '0B9F00';

/** The kun: each is put together from the pieces of a picture, and then rises in level and more. */
export class SubTheKunUI extends PanelUILayer {
  readonly pskinName = 'subTheKunUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_THEKUN_onKunInfoNty,
    Net.NetMsg_THEKUN_onKunIllusionNty,
    Net.NetMsg_BAG_onItemChange,
    'KunPillNty',
  ];
  protected override readonly redrawsOnLocal = [LocalMsg_KUN_Upgrade];
  declare kunScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare descBtn: Button;
  declare detailBtn: Button;
  declare fireBtn: Button;
  declare skillComp: Aux2SkillCell;
  /** The puzzle that activates the kun; the skin has a group for each number of pieces. */
  declare puzzleGrp: Group;
  declare puzzleGrp4: Group;
  declare puzzleImg4_0: Image;
  declare puzzleImg4_1: Image;
  declare puzzleImg4_2: Image;
  declare puzzleImg4_3: Image;
  declare puzzleGrp6: Group;
  declare puzzleImg6_0: Image;
  declare puzzleImg6_1: Image;
  declare puzzleImg6_2: Image;
  declare puzzleImg6_3: Image;
  declare puzzleImg6_4: Image;
  declare puzzleImg6_5: Image;
  declare puzzleFcComp: FcCell;
  declare puzzleFinishTipLabel: Label;
  declare cannoActiveTipLabel: Label;
  declare attrTypeLabelList: Parts<Label, 9, 0>;
  declare activeBtn: Button;
  declare activeGrp: Group;
  declare kunImg: Image;
  declare mcGrp: Group;
  declare fcComp: FcCell;
  declare toggleBtn: Button;
  declare dressBtn: Button;
  declare cancelDressBtn: Button;
  declare illusBtn: Button;
  declare abilityBtn: Button;
  declare pillBtn: Button;
  declare lvLabel: Label;
  /** A light for each step of the level. */
  declare lvLightGrp: Group;
  declare lineImg: Image;
  declare consumeGrp: Group;
  declare consumeLabel: Label;
  declare maxLvTipLabel: Label;
  declare srcLabel: Label;
  declare autoBuyBtn: CheckBox;
  declare lvUpBtn: Button;
  protected override readonly descKey = 'the_kun_desc';
  protected override readonly descSound = Sound_BtnTap;

  private readonly mcCompGrp = new McCompGrp();
  private kuns!: IconStrip<KunChoice>;
  /**
   * Set to the first kun at the end of initCommon, so nothing before that may rely on it; it stays
   * -1 when there are no kuns.
   */
  private kunIdSel = -1;
  /**
   * Number of lights lit at the last drawing, by which refreshLights recognises a level gained. It
   * goes back to 0 in selKun, because the count of another kun is no ground for comparison.
   */
  private last_light = 0;
  private timer?: Timer;
  /**
   * The piece now pulsing and its tween, kept together so that pulsate can tell whether it has to
   * change anything.
   */
  private pulse?: { img: Image; tween: TweenOf<Image> };
  private readonly presses = pressRun(this, {
    price: () => nextPrice(kunLevels, this.kunIdSel),
    send: (costType, answered) => {
      const params = { kunId: this.kunIdSel, opType: TheKunUpgradeType.kunLv, costType };
      // Serves as both callbacks of the request and does not redraw; new levels are drawn on the
      // messages in redrawsOn.
      const ended = (): void => answered(false);
      this.requestMsg(Net.NetMsg_THEKUN_KunUpgrade, params, ended, ended);
    },
  });

  protected override initCommon(): void {
    this.kuns = new IconStrip(this, {
      scroller: this.kunScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: TheKunItem_IR,
      irsn: 'theKun_item01',
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.selKun(id),
      lit: isKunLit,
    });
    this.mcCompGrp.standIn(this.mcGrp);
    this.initPanelBtns();
    this.bindTap(this.lvUpBtn, () => this.presses.up());
    this.presses.payment.bindAutoBuy(this.autoBuyBtn);
    this.bindTap(this.toggleBtn, () => this.toggleModel());
    // The handler finds out for itself whether the kun is worn, so both buttons can share it.
    for (const button of [this.dressBtn, this.cancelDressBtn]) this.bindTap(button, () => this.wear());
    for (const [button] of this.badges) this.addDotImg(button);
    this.kunIdSel = TheKunCfg.ins().getKunIds()[0] ?? -1;
  }
  private initPanelBtns(): void {
    const panels = [
      [this.activeBtn, Panel.Panel_TheKunPuzzleActiveUI],
      [this.illusBtn, Panel.Panel_TheKunIllusUI],
      [this.abilityBtn, Panel.Panel_TheKunAbilityUI],
      [this.pillBtn, Panel.Panel_TheKunPillUI],
      [this.detailBtn, Panel.Panel_TheKunDetailUI],
      [this.skillComp.iconImg, Panel.Panel_TheKunSkillTipUI],
    ] as const;
    // The kun is read at the tap, so one binding serves whichever kun is selected by then.
    for (const [part, panel] of panels) this.bindTap(part, () => openPanel(panel, { kunId: this.kunIdSel }));
    this.bindPanel(this.fireBtn, Panel.Panel_StrangeFireUI);
    linkToSources(this.srcLabel, () => TheKunCfg.ins().getKunLvUpgradeItemId());
  }
  /**
   * Pairs a button with the kind of dot it carries: initCommon gives these buttons a dot image,
   * and refreshBtnDot switches it for the selected kun, so a button added here gets both.
   */
  private get badges(): readonly (readonly [Button, number])[] {
    return [
      [this.activeBtn, Kind.Dot_KunPuzzle],
      [this.lvUpBtn, Kind.Dot_KunLevel],
      [this.abilityBtn, Kind.Dot_KunAbility],
      [this.illusBtn, Kind.Dot_KunIllusions],
      [this.pillBtn, Kind.Dot_KunPill],
    ];
  }
  protected override regDots(): void {
    this.regDot(Badge.TheKunStrangeFire, this.fireBtn);
  }
  /**
   * Redraws just the list and the dots on the buttons; going through refresh would also rebuild
   * the lights of the level bar.
   */
  protected override onDotsChanged(): void {
    this.refreshList();
    this.refreshBtnDot();
  }

  private selKun(kunId: number): void {
    // A repeated tap changes nothing, and so does not cut short a running flash.
    if (kunId === this.kunIdSel) return;
    this.kunIdSel = kunId;
    this.last_light = 0;
    // Without this stop, a flash begun for the previous kun would count as running in
    // refreshLights and go on for the new one.
    this.timer?.stop();
    this.refresh();
  }
  protected override refresh(): void {
    const isActive = this.isActiveByAnimalsAwake();
    show(isActive, this.activeGrp);
    show(!isActive, this.puzzleGrp);
    show(FuncMgr.ins().isFuncOpen(Func_StrangeFire), this.fireBtn);
    this.refreshList();
    if (isActive) this.refreshMcGrp();
    else this.refreshPuzzle();
    this.refreshBtnDot();
    this.refreshSkill(isActive);
    this.refreshTotalFcGrp();
  }
  private refreshList(): void {
    this.kuns.show(TheKunCfg.ins().getKunIds(), this.kunIdSel);
  }
  private refreshBtnDot(): void {
    for (const [button, kind] of this.badges) this.switchDotImg(button, DotUtil.isHuaKunDotActive(this.kunIdSel, kind));
  }
  /** An event has awakened the kun: the server tells of that in the same way as of an activation. */
  private isActiveByAnimalsAwake(): boolean {
    return TheKunMgr.ins().isActive(this.kunIdSel);
  }
  private refreshSkill(isActive: boolean): void {
    const icon = picture('skill', TheKunCfg.ins().getSkillIcon(this.kunIdSel));
    const lv = TheKunMgr.ins().getAbilityLv(this.kunIdSel);
    this.skillComp.showSkill({ icon, frame: Aux2Util.getPassiveBg(SKILL_GRADE), type: '67beidong', level: isActive ? `${lv}` : '' });
    UIUtil.setGrey(this.skillComp, !isActive);
  }
  private refreshTotalFcGrp(): void {
    UIUtil.setFcComp(this.fcComp, TheKunMgr.ins().getTotalFc(this.kunIdSel));
    UIUtil.setFcComp(this.puzzleFcComp, TheKunMgr.ins().getPuzzleFc(this.kunIdSel));
  }

  private refreshPuzzle(): void {
    const kunId = this.kunIdSel;
    const cfg = TheKunCfg.ins();
    const mayStart = mayActivate(kunId);
    const name = cfg.getKunNameById(kunId);
    this.puzzleFinishTipLabel.text = StrUtil.ins().getParamStr('the_kun_puzzle_active_desc', name, name);
    this.cannoActiveTipLabel.text = StrUtil.ins().getParamStr('the_kun_pre_kun_active_can_active_desc', cfg.getKunNameById(kunBefore(kunId)));
    this.refreshPieces(mayStart);
    show(mayStart, this.activeBtn);
    show(!mayStart, this.cannoActiveTipLabel);
    const attrs = TheKunMgr.ins().getPuzzleAttrs(kunId);
    fillAttrs(this.attrTypeLabelList, attrs, { sep: '：', colour: VALUE_COLOUR, none: SN.GS('wu') });
  }
  /** Finished pieces have their colours; the one that can be filled now pulses. */
  private refreshPieces(mayStart: boolean): void {
    const count = TheKunCfg.ins().getPuzzleNum(this.kunIdSel);
    const index = TheKunMgr.ins().getPuzzleIndex(this.kunIdSel);
    const parts = this as unknown as Record<string, Group & Image>;
    // Shows the group for this number of pieces and hides the others, which are found by name
    // among the properties that this object holds: with four pieces, puzzleGrp4 stays and
    // puzzleGrp6 goes. The digits in the pattern keep puzzleGrp itself out of it.
    for (const name of Object.keys(this)) if (/^puzzleGrp\d+$/.test(name)) show(name === `puzzleGrp${count}`, parts[name]);
    const pieces = this.numbered<Image>(`puzzleImg${count}_0`);
    pieces.forEach((piece, i) => {
      piece.source = picture('huakun', `${this.kunIdSel}_${i}`);
      // The index counts from 1: at index 3, pieces 0 and 1 are in colour, the rest are grey, and
      // pieces[2] is the next to fill. Once the index exceeds the number of pieces, all are in
      // colour and none pulses.
      UIUtil.setGrey(piece, i >= index - 1);
    });
    this.pulsate(mayStart ? pieces[index - 1] : undefined);
  }
  private pulsate(img: Image | undefined): void {
    // Leaves a pulse on the same piece alone, so that frequent redraws do not start it over.
    if (this.pulse?.img === img) return;
    this.pulse?.tween.stop();
    // The tween may stop at any point between 1 and 0.5, which would leave the piece partly faded.
    if (this.pulse) this.pulse.img.alpha = 1;
    this.pulse = img && { img, tween: this.tween(img, { loop: true }).to({ alpha: 0.5 }, PULSE).to({ alpha: 1 }, PULSE) };
  }

  private refreshMcGrp(): void {
    const kunId = this.kunIdSel;
    // The puzzle is hidden now, so its endless pulse must be ended here; refreshPieces does not
    // run for an active kun.
    this.pulsate(undefined);
    show(!TheKunMgr.ins().isSkinHuanhua(kunId, kunId), this.dressBtn);
    show(false, this.cancelDressBtn);
    this.kunImg.source = picture('huakun', TheKunCfg.ins().getKunResId(kunId));
    this.mcCompGrp.refresh({ [Look_Kun]: kunId });
    this.refreshModel();
    this.refreshLevel();
  }
  private toggleModel(): void {
    // The flag is static on TheKunMgr, so the choice belongs to no single kun and does not go away
    // with this panel.
    TheKunMgr.isShowModel = !TheKunMgr.isShowModel;
    this.refreshModel();
  }
  private refreshModel(): void {
    show(TheKunMgr.isShowModel, this.mcGrp);
    show(!TheKunMgr.isShowModel, this.kunImg);
  }

  private refreshLevel(): void {
    const cfg = TheKunCfg.ins();
    const mgr = TheKunMgr.ins();
    const kunId = this.kunIdSel;
    const lv = mgr.getKunLvById(kunId);
    const step = mgr.getOneLvExpUp();
    const isTop = lv >= cfg.getMaxUpLv(kunId);
    // One light stands for one step: a level that needs 100 at 10 a step has 10 lights, and 37
    // gained lights 3 of them.
    const pips = Math.floor(cfg.getOneLvUpExp(kunId, lv) / step);
    this.lvLabel.text = String(lv);
    showHeld(this.consumeLabel, BagMgr.ins().getItemCountByItemId(cfg.getKunLvUpgradeItemId()), cfg.getCosumeItemNum(kunId, lv));
    show(!isTop, this.lvUpBtn, this.lineImg, this.autoBuyBtn, this.consumeGrp, this.srcLabel);
    show(isTop, this.maxLvTipLabel);
    // At the top all lights are lit; below it the lit count is capped, so more experience than the
    // level needs cannot ask for more lights than there are.
    this.refreshLights(pips, isTop ? pips : Math.min(Math.floor(mgr.getKunExpById(kunId) / step), pips));
  }
  /** A bar that has just become full shines for a moment before it shows the new level. */
  private refreshLights(pips: number, lit: number): void {
    const lights = Array.from({ length: pips }, () => new Image());
    const light = (count: number): void => lights.forEach((img, i) => (img.source = i < count ? PIP.lit : PIP.dark));
    // Must be worked out before the timer is stopped below. A flash starts when the bar was one
    // short of full and the count has dropped: with 10 lights, going from 9 to 0 shows all 10 lit
    // for 300 milliseconds, then none. A redraw during a flash keeps the bar full.
    const isFlashing = !!this.timer?.running || (lit < this.last_light && this.last_light === pips - 1);
    this.lvLightGrp.removeChildren();
    for (const img of lights) this.lvLightGrp.addChild(withProps(img, { touchEnabled: false }));
    light(isFlashing ? pips : lit);
    // The old timer would light images that have just been removed, so it is stopped and the wait
    // starts over with the new ones.
    this.timer?.stop();
    if (isFlashing) this.timer = this.after(FLASH, () => light(lit));
    this.last_light = lit;
  }

  private wear(): void {
    const kunId = this.kunIdSel;
    const isWorn = TheKunMgr.ins().isSkinHuanhua(kunId, kunId);
    // The kun's own look has a skin id equal to the kun's id; a skinId of 0 goes with taking it
    // off.
    const what = isWorn ? { opType: TheKunUpgradeType.noIllus, skinId: 0 } : { opType: TheKunUpgradeType.illus, skinId: kunId };
    this.requestMsg(Net.NetMsg_THEKUN_KunUpgrade, { kunId, ...what }, () => this.refresh());
  }
}
