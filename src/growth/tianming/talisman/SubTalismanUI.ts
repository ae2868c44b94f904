/*
 * Draws the four talisman slots, keeps one of them chosen, and leaves the part below to its
 * subclasses. A redraw first makes sure that a slot is chosen, then paints the slots and finally
 * calls the subclass through refreshGrp. The choice is kept both here and in TalismanMgr, from
 * where a newly opened tab takes it up. Slots count from 1, while the lists of parts count from 0.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { LocalMsg_TALISMAN_SwitchTab } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_TalismanFenjieUI, Panel_TalismanSlotDetailUI, Panel_TalismanTujianUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { isWorn, slotsOf } from './slots';
import { Kind_Tunshi, Kind_Wear, Kind_Xilian, Tab_Legend, Tab_Make } from './tabs';
import { TalismanMgr } from './TalismanMgr';
import type { TalismanSlotCell } from './TalismanSlotCell';
import { TalismanUtil } from './TalismanUtil';

const SKILLS = { colour: 0xff3333, size: 16 };
const NO_SKILL = { colour: 0x797979, size: 18 };

/** What three tabs have in common: the four slots with their talismans, and one of them chosen. Each tab shows its own group below. */
export abstract class SubTalismanUI extends PanelUILayer {
  readonly pskinName = 'subTalismanUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_BAG_onItemChange,
    Net.NetMsg_Talisman_onTalismanInfoNty,
    Net.NetMsg_Talisman_onPutOnTalisman,
    Net.NetMsg_Talisman_onMakeTalisman,
    Net.NetMsg_Talisman_onDestroyTalisman,
    Net.NetMsg_Talisman_onLockTalisman,
    Net.NetMsg_Talisman_onUpgradeTalisman,
    Net.NetMsg_PLAYER_onPlayerUpgrade,
    Net.NetMsg_PLAYER_onVipChange,
  ];
  declare talismanCompGrpList: Parts<Group, 4>;
  declare talismanCompList: Parts<TalismanSlotCell, 4>;
  declare talismanSkillLabelList: Parts<Label, 4>;
  declare talismanSkillImgList: Parts<Image, 4>;
  declare fcComp: FcCell;
  declare gotoMakeLabel: Label;
  declare handbookBtn: Button;
  declare fenjieBtn: Button;
  declare wearUpgradeGrp: Group;
  declare xilianGrp: Group;
  declare tunshiGrp: Group;
  declare canNotTunshiLabel: Label;
  /** The chosen slot, from 1; -1 while all are locked. */
  protected selIndex = -1;

  /**
   * Decides which of the three groups is visible; it is compared with Kind_Wear, Kind_Xilian and
   * Kind_Tunshi.
   */
  protected abstract readonly talismanType: number;
  protected abstract fc(): number;
  /**
   * Whether the slot gets a dot; asked for all four slots on each redraw, locked ones included.
   */
  protected abstract isLit(slot: number): boolean;
  /** What is shown below the slots. */
  protected abstract refreshGrp(): void;

  /**
   * The talisman in the chosen slot. It follows selIndex, so it has to be read again after the
   * choice changes.
   */
  protected get wornId(): number {
    return TalismanMgr.ins().getLibFabaoId(this.selIndex);
  }

  protected override initCommon(): void {
    show(this.talismanType === Kind_Wear, this.wearUpgradeGrp);
    show(this.talismanType === Kind_Xilian, this.xilianGrp);
    show(this.talismanType === Kind_Tunshi, this.tunshiGrp);
    // Hidden at the start in all tabs; a subclass that wants it has to show it itself.
    show(false, this.canNotTunshiLabel);
    this.talismanCompGrpList.forEach((grp, i) => this.bindTap(grp, () => this.tapSlot(i + 1), false));
    this.bindLink(this.gotoMakeLabel, () => SN.DLM(LocalMsg_TALISMAN_SwitchTab, { tabType: Tab_Make }), false);
    this.bindPanel(this.handbookBtn, Panel_TalismanTujianUI, { tabType: Tab_Legend });
    this.bindPanel(this.fenjieBtn, Panel_TalismanFenjieUI);
  }

  protected override refresh(): void {
    // The choice is made during a redraw and not during setup, so a tab that began with all slots
    // locked picks one up on the first redraw after a slot opens. A choice once made is left
    // alone.
    if (this.selIndex < 0) this.selIndex = firstSlot();
    this.refreshTalismanGrp();
    this.refreshGrp();
  }
  private refreshTalismanGrp(): void {
    const images = this.talismanSkillImgList;
    this.talismanCompList.forEach((cell, i) => {
      cell.showSlot(i + 1);
      show(!TalismanUtil.isBlock(i + 1), images[i]);
      show(i + 1 === this.selIndex, cell.selImg);
    });
    this.refreshTalismanCompDot();
    this.refreshTalismanSkillLabelList();
    UIUtil.setFcComp2(this.fcComp, this.fc());
  }
  /**
   * Kept apart from the rest of the drawing so that a subclass can bring the dots up to date
   * without a full redraw.
   */
  protected refreshTalismanCompDot(): void {
    this.talismanCompList.forEach((cell, i) => show(this.isLit(i + 1), cell.dotImg));
  }
  private refreshTalismanSkillLabelList(): void {
    const mgr = TalismanMgr.ins();
    this.talismanSkillLabelList.forEach((label, i) => {
      const skills = mgr
        .getFabaoSkillIds(mgr.getLibFabaoId(i + 1))
        .map((id) => UIUtil.fontTag(TalismanUtil.getSkillQualityColorStr(id), TalismanUtil.getSkillName(id)));
      const { colour, size } = skills.length ? SKILLS : NO_SKILL;
      label.textColor = colour;
      label.size = size;
      // Three cases: an empty slot shows nothing, a worn talisman without skills shows the text
      // for that, and otherwise there is one skill name to a line.
      label.htmlText = isWorn(i + 1) ? skills.join('\n') || SN.GS('fabao_not_skill') : '';
    });
  }

  /** A second tap on a slot tells of what is worn there. */
  private tapSlot(slot: number): void {
    // A locked slot can't be chosen, so selIndex never comes to point at one by a tap.
    if (TalismanUtil.isBlock(slot)) return SN.AMTK('fabao_not_jiesuo');
    const lib = TalismanMgr.ins().getLibs()[slot - 1];
    // This test has to come before selectSlot, which changes selIndex; the other way round, a
    // first tap would choose the slot and open its details at once.
    if (slot === this.selIndex && lib?.id) openPanel(Panel_TalismanSlotDetailUI, { id: TalismanMgr.ins().getWornItemId(slot), lib });
    if (slot !== this.selIndex) this.selectSlot(slot);
  }
  /**
   * Stores the choice in the manager before redrawing, so that firstSlot finds it when another tab
   * opens.
   */
  protected selectSlot(slot: number): void {
    this.selIndex = slot;
    TalismanMgr.ins().setSelIndex(slot);
    this.refresh();
  }
}

/** Where the player was last, or the first that is open. */
function firstSlot(): number {
  const open = slotsOf((slot) => !TalismanUtil.isBlock(slot));
  const last = TalismanMgr.ins().getSelIndex();
  // With slots 1 and 2 open, a last slot of 2 is kept, while 3 gives way to 1. With none open the
  // result is -1, which makes refresh try again next time.
  return open.includes(last) ? last : (open[0] ?? -1);
}
