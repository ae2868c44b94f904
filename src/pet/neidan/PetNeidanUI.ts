/*
 * Joins three choices, a pet, a slot and a tab, into one view of the neidan worn there. The pet
 * comes from the icon strip and the slot from a tap; each choice ends in refresh(), which reads
 * the worn neidan afresh instead of keeping a copy. Server messages lead through changed() to the
 * same redraw, while the strip itself is filled again after a delay. The raising of level and
 * stage is left to NeidanRaiseUI, which gets the neidan, the stage texts and the two requests from
 * here.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { FuncMgr } from '../../app/FuncMgr';
import { SysFuncSkipCfg } from '../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import type { Tab } from '../../app/TabHubUI';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { show } from '../../common/item/cellParts';
import { IconStrip } from '../../common/lists/IconStrip';
import { sortBy } from '../../common/lists/sortBy';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import type { CompanionData } from '../../growth/aux2/CompanionCell';
import { genAuxSortOrder } from '../../growth/aux2/genAuxSortOrder';
import { AuxType_pet } from '../../ids/auxTypes';
import { Func_PetExcNeidan } from '../../ids/functions';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import type { Button, Group, Label, Parts, Scroller } from '../../platform/ui/controls';
import { Tab_NeidanStage, Tab_NeidanUpgrade } from '../tabs';
import { Dot_ExcNeidan, Dot_Neidan } from './dotKinds';
import type { Neidan } from './NeidanBaseCfg';
import { NeidanRaiseUI } from './NeidanRaiseUI';
import { type NeidanSlotCell, unlockText } from './NeidanSlotCell';
import { isSlotOpen, wornNeidan } from './neidanSteps';
import { gain } from './neidanTexts';
import { PetNeidanCfg } from './PetNeidanCfg';
import { PetNeidanItem_IR } from './PetNeidanItem_IR';
import { PetNeidanMgr } from './PetNeidanMgr';
import { PetNeidanUtil } from './PetNeidanUtil';
import { SETTLED } from './values';

/** The neidans of the player's pets: a slot for each type, and the one in the chosen slot rises. */
export class PetNeidanUI extends NeidanRaiseUI<{ tabType?: number; auxType?: number; typeId?: number } | void> {
  readonly pskinName = 'petNeidanUISkin';
  declare petScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare slotCompList: Parts<NeidanSlotCell>;
  declare totalFcLabel: Label;
  declare excNeidanBtn: Button;
  declare fenjieBtn: Button;
  declare changeBtn1: Button;
  declare changeBtn2: Button;
  /** A link to where the item that raises levels comes from. */
  declare srcLabel: Label;
  /** Shown in place of the stages, for neidans of low quality. */
  declare noStageLabel: Label;
  /** Shown in place of both tabs while the slot is empty. */
  declare emptyGrp: Group;
  declare emptyLabel: Label;
  declare equipBtn: Button;
  declare srcLabelList: Parts<Label, 2>;
  protected override readonly descKey = 'pet_neidan_desc';
  protected readonly cfg = PetNeidanCfg.ins();
  /**
   * The chosen pet, kept equal to strip.selected; -1 while the player has no pet.
   */
  private petIdSel = -1;
  /**
   * The type of the chosen slot. Types count from 1 and slotCompList from 0, hence the i + 1
   * wherever a slot is drawn or tapped.
   */
  private selIndex = 1;
  private strip!: IconStrip<CompanionData>;
  /**
   * The delayed refresh of the strip that was started last; its running flag tells whether another
   * may be started.
   */
  private settling?: { running: boolean };

  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_NeidanUpgrade, button: this.lvTabBtn },
      { id: Tab_NeidanStage, button: this.stageTabBtn },
    ];
  }
  /**
   * A tabType that is missing or is not the stage tab leads to the level tab.
   */
  protected get firstTab(): number {
    return this.data?.tabType === Tab_NeidanStage ? Tab_NeidanStage : Tab_NeidanUpgrade;
  }
  /**
   * Looked up on each read, so it follows petIdSel, selIndex and the data of the managers;
   * undefined for an empty slot.
   */
  protected get neidan(): Neidan | undefined {
    return wornNeidan(this.petIdSel, this.selIndex);
  }

  /**
   * The strip comes first because it settles petIdSel, and the shared set-up at the end comes
   * last, when a pet is chosen and the buttons are bound.
   */
  protected override initCommon(): void {
    this.initStrip();
    this.slotCompList.forEach((slot, i) => this.bindTap(slot.iconImg, () => this.selSlot(i + 1)));
    this.bindTap(this.excNeidanBtn, () => openPanel(Panel.Panel_PetExcNeidanUI, { typeId: this.petIdSel }));
    this.bindPanel(this.fenjieBtn, Panel.Panel_PetNeidanFenjie);
    for (const button of [this.changeBtn1, this.changeBtn2, this.equipBtn]) this.bindTap(button, () => this.openChoice());
    this.srcLabelList.forEach((label, i) => this.bindLink(label, () => this.goToSource(i)));
    this.bindTap(this.srcLabel, () => SysFuncSkipUtil.skipByItemId(this.cfg.getFenjieItemId1(), true));
    this.addDotImg(this.excNeidanBtn);
    super.initCommon();
  }
  private initStrip(): void {
    // A tap on an icon goes through select(), so the strip and the panel change pets together.
    this.strip = new IconStrip<CompanionData>(this, {
      scroller: this.petScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: PetNeidanItem_IR,
      irsn: 'pet_item01',
      item: (id, sel) => ({ auxType: AuxType_pet, id, sel, kind: 0 }),
      picked: (id) => this.select(id),
      lit: (id) => DotUtil.isPetNeidanDotActive(id, Dot_Neidan),
    });
    this.refreshPetScroller();
    const { ids } = this.strip;
    const asked = this.data?.typeId ?? 0;
    // The pet asked for is taken only if the player has it. With pets 2 and 1 in the strip, asking
    // for 1 chooses 1, asking for 3 chooses 2, and with no pets at all the result is -1.
    this.petIdSel = this.strip.selected = ids.includes(asked) ? asked : (ids[0] ?? -1);
    this.strip.scrollTo(this.petIdSel);
  }
  /**
   * Offers just the active pets; the minus sign turns round the order that sortBy would give.
   */
  private refreshPetScroller(): void {
    const owned = Aux2Mgr.ins()
      .getCfg(AuxType_pet)
      .getAllBaseCnfIds()
      .filter((id) => Aux2Mgr.ins().getMgr(AuxType_pet).isActive(id));
    this.strip.show(sortBy(owned, (id) => -genAuxSortOrder(AuxType_pet, id)));
  }
  /**
   * Messages often come in bursts, so one refresh serves all that arrive while it waits. None is
   * lost by this, as the list of pets is read when the delay is over.
   */
  private delayRefreshPetScroller(): void {
    if (!this.settling?.running) this.settling = this.after(SETTLED, () => this.refreshPetScroller());
  }
  protected override regNetMsgHdlrs(): void {
    const changes = [
      Net.NetMsg_PETNEIDAN_PetNeidanInset,
      Net.NetMsg_PETNEIDAN_PetNeidanResolve,
      Net.NetMsg_PETNEIDAN_onPetExcNeidanInsetNty,
      Net.NetMsg_BAG_onItemChange,
      Net.NetMsg_AUX2_onAux2InstanceInfoNty,
    ];
    // All these messages are treated alike, because a change in the bag or in a pet can alter the
    // slots, the costs and the badges as much as a change in the neidans.
    for (const id of changes) this.addNetMsgHdlr(id, () => this.changed());
  }
  protected override onDotsChanged(): void {
    this.refreshExcNeidanBtn();
    this.delayRefreshPetScroller();
  }
  /**
   * The icons are redrawn at once with the pets that the strip has; its list and order follow
   * after the delay.
   */
  private changed(): void {
    this.refresh();
    this.strip.redraw();
    this.delayRefreshPetScroller();
  }

  private select(petId: number): void {
    this.petIdSel = this.strip.selected = petId;
    this.refresh();
  }
  /** A second tap offers what fits the slot. */
  private selSlot(type: number): void {
    // The first tap on a slot just chooses it. A tap on the chosen slot opens the choice, unless
    // the pet's level is too low for that slot.
    if (type !== this.selIndex) {
      this.selIndex = type;
      this.refresh();
    } else if (isSlotOpen(this.petIdSel, type)) this.openChoice();
  }
  private openChoice(): void {
    openPanel(Panel.Panel_PetNeidanSelUI, { petIdSel: this.petIdSel, selIndex: this.selIndex });
  }

  /**
   * Slots whose type is not in the config are hidden, yet they are still drawn, so a slot's place
   * in the list keeps matching its type.
   */
  protected override refresh(): void {
    const types = this.cfg.getNeidanIds();
    this.slotCompList.forEach((slot, i) => {
      show(types.includes(i + 1), slot);
      slot.draw(this.petIdSel, i + 1, i + 1 === this.selIndex);
    });
    this.refreshGrp();
    this.refreshNeidanTotalFc();
    this.refreshExcNeidanBtn();
  }
  /**
   * Adds up the slots of all pets in the strip, not just of the chosen one; an empty slot counts
   * 0. With 120 and 80 on one pet and 50 on another the label says 250.
   */
  private refreshNeidanTotalFc(): void {
    const worn = this.strip.ids.flatMap((petId) => this.cfg.getNeidanIds().map((type) => wornNeidan(petId, type)));
    const fcs = worn.map((neidan) => (neidan ? PetNeidanUtil.calcPetNeidanFc(neidan.itemId, neidan.lv, neidan.stage) : 0));
    this.totalFcLabel.text = String(fcs.reduce((sum, fc) => sum + fc, 0));
  }
  /**
   * The button needs both a pet that has an exclusive neidan in its config and the function being
   * open. It depends on the chosen pet, so refresh() calls this as well as the badge event.
   */
  private refreshExcNeidanBtn(): void {
    const has = Aux2Mgr.ins().getCfg(AuxType_pet).getExcNeidanId(this.petIdSel) > 0;
    show(has && FuncMgr.ins().isFuncOpen(Func_PetExcNeidan), this.excNeidanBtn);
    this.switchDotImg(this.excNeidanBtn, DotUtil.isPetNeidanDotActive(this.petIdSel, Dot_ExcNeidan));
  }
  /**
   * Runs after the shared drawing and adds what depends on an empty or closed slot. A closed slot
   * tells in emptyLabel when it opens and hides equipBtn and the source links; an open one without
   * a neidan offers them.
   */
  protected override refreshGrp(): void {
    super.refreshGrp();
    const { neidan } = this;
    const isOpen = isSlotOpen(this.petIdSel, this.selIndex);
    show(!neidan, this.emptyGrp);
    show(!!neidan, this.srcLabel);
    show(!!neidan && this.tabType === Tab_NeidanStage && !this.cfg.isStageable(neidan.itemId), this.noStageLabel);
    this.emptyLabel.text = isOpen ? SN.GS('pet_neidan_not_equip') : unlockText(this.selIndex);
    show(isOpen, this.equipBtn);
    UIUtil.underlineByItemId(this.cfg.getFenjieItemId1(), this.srcLabel);
    this.srcLabelList.forEach((label, i) => {
      show(isOpen && !!this.sources[i], label);
      label.text = this.sources[i] ? SysFuncSkipCfg.ins().getSysDesc(this.sources[i]) : '';
    });
  }
  /** Where neidans for the chosen slot come from. */
  private get sources(): readonly number[] {
    // The type's own item from the config is looked up, not the worn one, so an empty slot has
    // sources too.
    return BagCfg.ins().getItemSrc(this.cfg.getNeidanOfType(this.selIndex));
  }
  private goToSource(place: number): void {
    SysFuncSkipUtil.skipBySource(this.sources[place]);
  }

  /** The stage raises the neidan's own attributes, and its skill where it has one. */
  protected stageLines({ itemId, stage }: Neidan): readonly string[] {
    // A part without content becomes '' and is filtered out. With a percentage of 25 and no skill
    // there is one line ending in +25%; with neither, the list is empty. The skill needs both its
    // text and its revise id.
    const { cfg } = this;
    const percent = cfg.getUpPercentage(cfg.getNeidanType(itemId), cfg.getNeidanQuality(itemId), stage);
    const hasSkill = cfg.getNeidanSkillDesc(itemId) && cfg.getNeidanReviseId(itemId);
    return [
      percent ? `${SN.GS('pet_neidan_base_attr')}+${gain(`${percent}%`)}` : '',
      hasSkill ? cfg.getNeidanSkillDescByStage(itemId, stage) : '',
    ].filter(Boolean);
  }
  protected sendUpgrade(): void {
    this.requestOnce(Net.NetMsg_PETNEIDAN_PetNeidanUpLevel, this.inSlot, () => this.changed());
  }
  protected sendUp(): void {
    this.requestOnce(Net.NetMsg_PETNEIDAN_PetNeidanUpStage, this.inSlot, () => this.changed());
  }
  /**
   * Built from the current choice when a request asks for it, so pet, slot and neidan id belong
   * together.
   */
  private get inSlot(): { petId: number; partType: number; petNeidanId: number } {
    const { petIdSel: petId, selIndex: partType } = this;
    return { petId, partType, petNeidanId: PetNeidanMgr.ins().getNeidanEquipedId(petId, partType) };
  }
}
