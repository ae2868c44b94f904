/*
 * Shows the engraving of the chosen artifact, with its present and next bonus, its cost and its
 * rolled attributes. The base panel supplies the selection and the cost display; a XilianBoard
 * draws the rolled rows for the same artifact. Rolling itself happens on another panel, which is
 * opened with the current id. Refresh updates both halves and the badge that leads there.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { isBelowTop } from '../../../common/growth/Line';
import { openPanel } from '../../../common/openPanel';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { fontTag } from '../../../common/uiRichText';
import { LocalMsg_SHENGQI_KeyinXilianLockChange } from '../../../ids/localMessages';
import { Panel_ShengqiKeyinXilianUI } from '../../../ids/panels';
import type { Button, Group, Label, Parts } from '../../../platform/ui/controls';
import type { XilianAttrCell } from '../xilian/XilianAttrCell';
import { XilianBoard } from '../xilian/XilianBoard';
import { Dot_KeyinXilian } from './dotKinds';
import { keyinXilian } from './keyinXilian';
import { keyinLine } from './lines';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiMgr } from './ShengqiMgr';
import { ShengqiStepPanel } from './ShengqiStepPanel';

/** Raises the engravings (keyin) of the artifacts, and leads to rolling their attributes anew. */
export class ShengqiKeyinUI extends ShengqiStepPanel<{ id?: number } | void> {
  readonly pskinName = 'shengqiKeyinUISkin';
  declare bgComp?: BgComp;
  declare attrLabel: Label;
  declare nextAttrLabel: Label;
  declare xilianAttrCompList: Parts<XilianAttrCell, 6>;
  declare xilianNotAttrGrp: Group;
  declare lockCostLabel: Label;
  /** Leads to the panel on which engravings are rolled. */
  declare goldXilianBtn: Button;
  protected readonly isKenyin = true;
  protected readonly line = keyinLine;
  /**
   * Set in initCommon; refresh and the lock listener rely on it and must not run earlier.
   */
  private board!: XilianBoard;

  /**
   * An id passed on opening wins; without one the base panel's choice applies.
   */
  protected override get firstId(): number {
    return this.data?.id ?? super.firstId;
  }
  /**
   * Both the raising item and the rolling item matter here, as the panel shows both sides.
   */
  protected items(): number[] {
    return [ShengqiCfg.ins().getKeyinUpgradeItemId(), ShengqiCfg.ins().getKeyinXilianItemId()];
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    // The id is passed as a function, so the board follows the selection without being rebuilt.
    const line = keyinXilian(
      () => this.lineId,
      () => {},
    );
    // The callback reads the board field when it runs, so it must not be called before the
    // constructor has returned.
    this.board = new XilianBoard(line, this, this.xilianAttrCompList, () => this.board.refresh());
    this.bindTap(this.goldXilianBtn, () => openPanel(Panel_ShengqiKeyinXilianUI, { id: this.lineId }));
    this.addDotImg(this.goldXilianBtn);
  }
  protected override regLocalMsgHdlrs(): void {
    // A changed lock affects the rolled rows, so the bonus texts are left as they are.
    this.addLocalMsgListener(LocalMsg_SHENGQI_KeyinXilianLockChange, () => this.board.refresh());
  }
  protected override onDotsChanged(): void {
    super.onDotsChanged();
    // The badge depends on the selected artifact, so it is updated here when badges change and in
    // refresh as well.
    this.refreshXilianDot();
  }
  private refreshXilianDot(): void {
    this.switchDotImg(this.goldXilianBtn, DotUtil.isShengqiDotActive(this.lineId, Dot_KeyinXilian));
  }

  /**
   * An inactive artifact can't be chosen: the tip appears and the former selection stays.
   */
  protected override select(id: number): void {
    if (ShengqiMgr.ins().isShengqiActive(id)) super.select(id);
    else SN.AMTK('tianming_shengqi_keyin_tip');
  }
  protected override refresh(): void {
    const { lineId: id } = this;
    const lv = ShengqiMgr.ins().getKeyinLv(id);
    this.attrLabel.htmlText = bonusText(lv);
    // Past the top there is no row, and bonusText would read as no bonus; the max-level text is
    // shown instead.
    this.nextAttrLabel.htmlText = isBelowTop(keyinLine, id) ? bonusText(lv + 1) : SN.GS('aux_skill_maxlv');
    this.refreshCost();
    this.board.refresh();
    this.refreshXilianDot();
  }
}

/**
 * The ratio is in ten thousandths, so dividing by 100 gives a percentage: 1250 becomes +12.50%. A
 * ratio of 0, as for a level without a row, gives the text for nothing.
 */
function bonusText(lv: number): string {
  const ratio = ShengqiCfg.ins().getKeyinUpgradeRatio(lv);
  return ratio ? SN.GS('tianming_shengqi_keyin_base_attr') + fontTag(GREEN_COLOR1_STR, `+${(ratio / 100).toFixed(2)}%`) : SN.GS('wu');
}
