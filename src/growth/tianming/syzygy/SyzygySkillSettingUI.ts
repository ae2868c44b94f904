/*
 * Lists the plate's main skills by site. The list is bound once to a collection, and a refresh
 * replaces the content of that collection. Moving a skill starts in the row, and the result comes
 * back through the manager.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { sortBy } from '../../../common/lists/sortBy';
import { NetMsg_SYZYGY_onHetiNty } from '../../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { type PlateSkill, SyzygyMgr } from './SyzygyMgr';
import { SyzygySkillSettingItem_IR } from './SyzygySkillSettingItem_IR';

/** The main skills of all beasts, in the order in which a fight tries them. */
export class SyzygySkillSettingUI extends PanelUILayer {
  readonly pskinName = 'syzygySkillSettingUISkin';
  /**
   * The push with the beasts also carries the plate, so it is what makes a move visible.
   */
  protected override readonly redrawsOn = [NetMsg_SYZYGY_onHetiNty];
  declare bgComp?: BgComp;
  declare vScroller: Scroller;
  private readonly skills = new ArrayCollection<PlateSkill>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.vScroller, { dp: this.skills, ir: SyzygySkillSettingItem_IR, irsn: 'syzygySkillSetting_item' });
  }
  protected override refresh(): void {
    // Sorted here because the manager keeps the order of the message: sites 3, 1, 2 are shown as
    // 1, 2, 3.
    this.skills.source = sortBy(SyzygyMgr.ins().getSkillListInfo(), ({ site }) => site);
  }
}
