/*
 * Shows the soul fires and lets the player raise the one whose turn it is. A redraw updates the
 * cells first and then, if there is a present fire, its skill, attributes, experience and cost.
 * The panel keeps no id of its own: its helpers ask SoulFireMgr each time, so a push that passes
 * the turn to another fire takes effect with the next redraw. The upgrade flow itself comes from
 * NodeUpUI, which is told by line, lineId and stepMsg what to raise.
 */
import type { BgComp } from '../../boot/ui/BgComp';
import { show, write } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import { openPanel } from '../../common/openPanel';
import { playupgradeExpEff } from '../../common/uiMotion';
import { maxProgress } from '../../common/uiStars';
import * as Net from '../../ids/netMessages';
import { Panel_soulFireSkillUI } from '../../ids/panels';
import type { Group, Label, Parts, ProgressBar } from '../../platform/ui/controls';
import { soulFireLine } from './lines';
import { NodeUpUI } from './NodeUpUI';
import { PetDestinyUtil } from './PetDestinyUtil';
import type { SoulFireCell } from './SoulFireCell';
import { SoulFireCfg } from './SoulFireCfg';
import { SoulFireMgr } from './SoulFireMgr';

/** Six soul fires, of which the server names the one that is raised now. */
export class SoulFireUI extends NodeUpUI {
  readonly pskinName = 'soulFireUISkin';
  /**
   * The bag counts as well, since the cost shown depends on the items held.
   */
  protected override readonly redrawsOn = [Net.NetMsg_PETDESTINY_onTmHunhuoInfoNty, Net.NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare soulCompList: Parts<SoulFireCell, 6>;
  /** The present fire and its upgrade; hidden while there is none. */
  declare upgradeGrp: Group;
  /** The skill at this level and at the next one. */
  declare curItemComp: ItemCell;
  declare nextItemComp: ItemCell;
  declare attrLabelList: Parts<Label, 2>;
  declare nextAttrLabelList: Parts<Label, 2>;
  declare expBar: ProgressBar;

  protected override readonly descKey = 'pet_destiny_soulfire_desc';
  protected readonly line = soulFireLine;
  protected readonly stepMsg = Net.NetMsg_PETDESTINY_TmHunhuo;

  protected get lineId(): number {
    return this.getSoulFireId();
  }
  private getSoulFireId(): number {
    return SoulFireMgr.ins().getSoulFireId();
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.soulCompList.forEach((soul, i) => {
      // Positions count from 0 and fire ids from 1, which leaves 0 free to mean that no fire has
      // been named.
      soul.init(i + 1);
      this.bindTap(soul, () => openPanel(Panel_soulFireSkillUI, { id: i + 1 }), false);
    });
    // The id is read at the tap. Read once during set-up, it would stay with the fire of that
    // moment, or with 0.
    this.bindTap(this.curItemComp, () => openPanel(Panel_soulFireSkillUI, { id: this.getSoulFireId() }), false);
  }

  protected override refresh(): void {
    this.soulCompList.forEach((soul, i) => soul.refresh(i + 1));
    const id = this.getSoulFireId();
    show(id > 0, this.upgradeGrp);
    // Without a present fire there is no level to look up, so the hidden group is left as it is.
    if (id <= 0) return;
    this.refreshUpItemIcon();
    this.refreshAttrs();
    this.refreshExpBar();
    this.refreshCost();
  }
  private refreshUpItemIcon(): void {
    const id = this.getSoulFireId();
    const cfg = SoulFireCfg.ins();
    const lv = SoulFireMgr.ins().getSoulFireLv(id);
    for (const cell of [this.curItemComp, this.nextItemComp]) cell.iconImg.source = cfg.getSoulFireSkillIconById(id);
    write(this.curItemComp.lvLabel, `Lv.${lv}`);
    // The next level is capped: with a top of 5, level 4 shows Lv.5 here, and level 5 shows Lv.5
    // in both cells.
    write(this.nextItemComp.lvLabel, `Lv.${lv < cfg.getMaxLv(id) ? lv + 1 : lv}`);
  }
  private refreshAttrs(): void {
    const id = this.getSoulFireId();
    const cfg = SoulFireCfg.ins();
    const lv = SoulFireMgr.ins().getSoulFireLv(id);
    PetDestinyUtil.refreshAttrsLabels(cfg.getAttrs(id, lv), this.attrLabelList);
    // At the top there is no row for lv + 1; isTop then sets the attributes aside and puts the
    // notice into the first label.
    PetDestinyUtil.refreshAttrsLabels(cfg.getAttrs(id, lv + 1), this.nextAttrLabelList, { isTop: lv >= cfg.getMaxLv(id) });
  }
  private refreshExpBar(): void {
    const id = this.getSoulFireId();
    const cfg = SoulFireCfg.ins();
    const mgr = SoulFireMgr.ins();
    const lv = mgr.getSoulFireLv(id);
    this.expBar.maximum = cfg.getExp(id, lv);
    this.expBar.value = mgr.getSoulFireExp(id);
    // Comes after maximum and value are set, so that they cannot undo what this does to the bar at
    // the top level.
    maxProgress(this.expBar, lv >= cfg.getMaxLv(id));
  }

  /**
   * The number of times is not taken here, so a critical step plays the same effect as a plain
   * one.
   */
  protected override onStep(): void {
    playupgradeExpEff(this.expBar);
  }
}
