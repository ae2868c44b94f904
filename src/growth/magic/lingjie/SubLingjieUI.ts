/*
 * Shows the four rings as slots with the chosen one's details below, in one of four modes. Two
 * fields steer it all: selIndex, the chosen ring, and lingjieType, the chosen mode. A tap changes
 * one of them and calls refresh, which redraws slots, mode buttons, resonance and capacity, and
 * only the group that fits. The drawing and the requests of the groups come from the parent
 * classes, which work on the same selIndex.
 */
import { FuncUtil } from '../../../app/FuncUtil';
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { setFcComp } from '../../../common/uiFormat';
import { Badge } from '../../../ids/badges';
import * as Func from '../../../ids/functions';
import * as Net from '../../../ids/netMessages';
import { Panel_LingjieDetailedTipUI, Panel_LingjieMakeUI } from '../../../ids/panels';
import type { Button, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { LingjieCfg } from './LingjieCfg';
import { genLingjieTipData } from './LingjieDetailedTipUI';
import { LingjieMgr } from './LingjieMgr';
import type { LingjieSlotCell } from './LingjieSlotCell';
import { LingjieStepPanel } from './LingjieStepPanel';
import { LingjieUtil } from './LingjieUtil';
import { canRaiseRing, cuilianLine, reinforceLine, stageLine } from './lines';
import { Mode_Cuilian, Mode_Fumo, Mode_Reinforce, Mode_Stage } from './modes';

/** A ring's badge for each mode; enchanting has none. */
const LINES = { [Mode_Stage]: stageLine, [Mode_Reinforce]: reinforceLine, [Mode_Cuilian]: cuilianLine };
/**
 * Enchanting has no entry in LINES, so this is false for it. The check also narrows the type,
 * which lets the mode index LINES.
 */
const isLine = (mode: number): mode is keyof typeof LINES => mode in LINES;

/** The four spirit rings: activates one, or raises it along the line that the player chose. */
export class SubLingjieUI extends LingjieStepPanel<{ lingjieId?: number } | void> {
  readonly pskinName = 'subLingjieUISkin';
  /**
   * Bag changes are among them because costs and dots depend on what the player holds.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_LINGJIE_onLingjieStatusNty,
    Net.NetMsg_BAG_onItemChange,
    Net.NetMsg_LINGJIE_onLingjieMingkeNty,
    Net.NetMsg_LINGJIE_onLingjieMingkeGongmingNty,
  ];
  declare lingjieCompList: Parts<LingjieSlotCell, 4>;
  declare fcComp: FcCell;
  declare gongmingLabel: Label;
  declare makeBtn: Button;
  declare baseTabBtn: Button;
  declare upTabBtn: Button;
  declare cuilianTabBtn: Button;
  declare fumoTabBtn: Button;
  /** Id of the selected ring. */
  selIndex = this.data?.lingjieId || 1;
  /**
   * Stays as it is while a missing ring is selected, so going back to an active ring brings back
   * the mode chosen before.
   */
  private lingjieType = Mode_Stage;

  /**
   * Ties each mode to its button, the function that must be open for it and its badge. Binding,
   * badges and the look of the buttons all go through this table, so a new mode needs a row here
   * as well as a group and a redraw in refreshGroups.
   */
  private get modes(): readonly { mode: number; button: Button; func: number; dot: number }[] {
    return [
      { mode: Mode_Stage, button: this.baseTabBtn, func: Func.Func_Lingjie, dot: Badge.LingjieBase },
      { mode: Mode_Reinforce, button: this.upTabBtn, func: Func.Func_LingjieUp, dot: Badge.LingjieUp },
      { mode: Mode_Cuilian, button: this.cuilianTabBtn, func: Func.Func_LingjieCuilian, dot: Badge.LingjieCuilian },
      { mode: Mode_Fumo, button: this.fumoTabBtn, func: Func.Func_LingjieFumo, dot: Badge.LingjieFumo },
    ];
  }

  protected override initCommon(): void {
    // Ring ids begin at 1 and follow the order of the slots: the first slot is ring 1, the fourth
    // ring 4.
    this.lingjieCompList.forEach((comp, i) => this.bindTap(comp, () => this.selectRing(i + 1), false));
    // If the function is not open yet, the mode does not change.
    for (const { mode, button, func } of this.modes) this.bindTap(button, () => FuncUtil.checkFuncOpen(func) && this.selectMode(mode));
    this.bindTap(this.makeBtn, () => this.openMake());
    this.initSteps();
    this.initFumo();
  }
  protected override regDots(): void {
    for (const { button, dot } of this.modes) this.regDot(dot, button);
    this.regDot(Badge.LingjieMake, this.makeBtn);
  }

  /**
   * The first tap on a ring selects it. A further tap on the selected ring opens its detailed tip,
   * but only if the ring is active; a missing one does nothing more.
   */
  private selectRing(id: number): void {
    if (id !== this.selIndex) {
      this.selIndex = id;
      this.refresh();
    } else if (LingjieMgr.ins().isLingjieActive(id)) openPanel(Panel_LingjieDetailedTipUI, genLingjieTipData(id));
  }
  private selectMode(mode: number): void {
    this.lingjieType = mode;
    this.refresh();
  }
  private openMake(): void {
    if (FuncUtil.checkFuncOpen(Func.Func_LingjieMake)) openPanel(Panel_LingjieMakeUI, { lingjieId: this.selIndex });
  }

  protected override refresh(): void {
    this.lingjieCompList.forEach((comp, i) => this.showSlot(comp, i + 1));
    // The button of the present mode is disabled, which marks it as chosen.
    for (const { mode, button } of this.modes) button.enabled = mode !== this.lingjieType;
    this.gongmingLabel.text = fillWords(SN.GS('lingjie_gongming'), { LV: LingjieMgr.ins().getGongmingLv() });
    this.refreshGroups();
    this.refreshFc();
  }
  protected refreshFc(): void {
    setFcComp(this.fcComp, LingjieUtil.calcLingjieFc(this.selIndex));
  }
  /**
   * Chooses what a slot tells in the present mode. Stage mode puts a stage above 0 before the
   * name, reinforcing and tempering each show their own level, and enchanting adds nothing.
   */
  private showSlot(comp: LingjieSlotCell, id: number): void {
    const mgr = LingjieMgr.ins();
    const mode = this.lingjieType;
    // Gives '+3' for level 3 in the mode it belongs to, and an empty text in other modes or at
    // level 0.
    const gained = (of: number, lv: number): string => (mode === of && lv > 0 ? `+${lv}` : '');
    const stage = mgr.getLingjieStage(id);
    // The dot of an active ring tells whether it can be raised in this mode, and is always off in
    // enchanting. A missing ring's dot tells whether it can be activated, in every mode.
    comp.showRing(id, {
      name: (mode === Mode_Stage && stage > 0 ? stage + SN.GS('jie') : '') + LingjieCfg.ins().getName(id),
      lv: gained(Mode_Reinforce, mgr.getLingjieLv(id)),
      cuilianLv: gained(Mode_Cuilian, mgr.getLingjieCuilianLv(id)),
      lit: mgr.isLingjieActive(id) ? isLine(mode) && canRaiseRing(LINES[mode], id) : mgr.canLingjieActive(id),
      sel: id === this.selIndex,
    });
  }
  /** A ring that is missing can only be activated, whatever the mode. */
  private refreshGroups(): void {
    const mode = LingjieMgr.ins().isLingjieActive(this.selIndex) ? this.lingjieType : 0;
    // Both arrays are indexed by mode, with 0 for activation, so their order must follow the
    // numbers of the mode constants.
    const groups = [this.activeGrp, this.baseGrp, this.upGrp, this.cuilianGrp, this.fumoGrp];
    const redraws = [
      () => this.refreshActivation(),
      () => this.refreshStage(),
      () => this.refreshReinforce(),
      () => this.refreshCuilian(),
      () => this.refreshFumo(),
    ];
    groups.forEach((group, i) => show(i === mode, group));
    // Only the visible group is redrawn. The others may hold old contents, which is harmless
    // because a group becomes visible only through this method.
    redraws[mode]!();
  }
}
