/*
 * Shows two lists tied together by typeSel: the kinds on the left and the achievements of the
 * selected kind on the right. A tap on a kind changes typeSel and rebuilds both, as refresh does,
 * while a change of dots rebuilds the left one alone. The rows get plain ids and look up the rest
 * themselves.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsg_ACTIVITY_onAchievementNty, NetMsg_ACTIVITY_onSingleAchievementNty } from '../../ids/netMessages';
import { revealRow } from '../../common/uiScroll';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { AchievementCfg } from './AchievementCfg';
import { type AchievementEntry, AchievementItem_IR } from './AchievementItem_IR';
import { AchievementLvItem_IR, type AchievementType } from './AchievementLvItem_IR';
import { hasReady, inOrder } from './achievementState';

/** The kinds of achievements on the left, those of the chosen kind beside them. It begins where something can be drawn. */
export class SubAchievementUI extends PanelUILayer {
  readonly pskinName = 'subAchievementUISkin';
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_onAchievementNty, NetMsg_ACTIVITY_onSingleAchievementNty];
  declare typeScroller: Scroller;
  declare itemScroller: Scroller;
  private readonly types = new ArrayCollection<AchievementType>();
  private readonly entries = new ArrayCollection<AchievementEntry>();
  private readonly allTypes = AchievementCfg.ins().getAchievementTypes();
  /**
   * Fields are set in order, so this one must stay below allTypes. With nothing to draw the first
   * kind is taken, and 0 when there are no kinds.
   */
  private typeSel = this.allTypes.find(hasReady) ?? this.allTypes[0] ?? 0;

  protected override initCommon(): void {
    this.bindList(this.typeScroller, { dp: this.types, ir: AchievementLvItem_IR, irsn: 'achievement_lvitem', picked: ({ id }) => this.selType(id) });
    this.bindList(this.itemScroller, { dp: this.entries, ir: AchievementItem_IR, irsn: 'achievement_item' });
    this.refreshTypes();
    // The rows are filled in before the list is scrolled to the selected one.
    revealRow(this.typeScroller, this.allTypes.indexOf(this.typeSel), this.allTypes.length);
  }
  private selType(type: number): void {
    // Another tap on the selected kind leaves both lists as they are.
    if (type === this.typeSel) return;
    this.typeSel = type;
    this.refresh();
  }
  protected override refresh(): void {
    const { typeSel: type } = this;
    this.refreshTypes();
    // The order is worked out anew at each refresh, so an achievement moves to the end once it has
    // been drawn.
    this.entries.source = inOrder(type).map((id) => ({ type, id }));
  }
  private refreshTypes(): void {
    this.types.source = this.allTypes.map((id) => ({ id, sel: id === this.typeSel }));
  }
  protected override onDotsChanged(): void {
    this.refreshTypes();
  }
}
