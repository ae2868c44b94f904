/*
 * Rolls new attributes for the talisman in the selected slot, for gold or for items. A tap first
 * looks for an earlier roll that is still undecided and opens the comparing panel for it;
 * otherwise rollAgain takes over, and a paid roll comes back to roll through the line. The board
 * draws the rows and the costs from that same line. Locks may also be changed in the comparing
 * panel, which tells this tab by a local message.
 */
import { openPanel } from '../../../common/openPanel';
import { LocalMsg_TALISMAN_XilianLockChange } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_SysDescUI, Panel_TalismanXilianUI } from '../../../ids/panels';
import type { Button, CheckBox, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { XilianAttrCell } from '../xilian/XilianAttrCell';
import { XilianBoard } from '../xilian/XilianBoard';
import { rollAgain } from '../xilian/XilianLine';
import { xilianFc } from './capacity';
import { canReroll } from './slots';
import { SubTalismanUI } from './SubTalismanUI';
import { Kind_Xilian } from './tabs';
import { talismanXilian, rollRequest } from './talismanXilian';
import { TalismanMgr } from './TalismanMgr';

/** Rolls the further attributes of a worn talisman anew. */
export class TalismanXilianTab extends SubTalismanUI {
  /**
   * A lock set in the comparing panel changes the price shown here too, so the tab redraws when it
   * hears of one.
   */
  protected override readonly redrawsOnLocal = [LocalMsg_TALISMAN_XilianLockChange];
  declare xilianAttrCompList: Parts<XilianAttrCell, 6>;
  declare xilianNotAttrGrp: Group;
  declare lockCostLabel: Label;
  declare goldXilianCostLabel: Label;
  declare itemXilianCostLabel: Label;
  declare goldXilianBtn: Button;
  declare itemXilianBtn: Button;
  declare hideDotCheck: CheckBox;
  declare xilianDescImg: Image;
  protected readonly talismanType = Kind_Xilian;
  /**
   * Both callbacks read selIndex when they are called, so this one line serves whichever slot is
   * selected.
   */
  private readonly line = talismanXilian(
    () => this.selIndex,
    (byGold, locks) => this.roll(this.selIndex, byGold, locks),
  );
  private board!: XilianBoard;

  protected override initCommon(): void {
    super.initCommon();
    // refreshGrp draws through the board, so it has to exist before the first refresh.
    this.board = new XilianBoard(this.line, this, this.xilianAttrCompList, () => this.refresh());
    this.bindTap(this.goldXilianBtn, () => this.tapRoll(true));
    this.bindTap(this.itemXilianBtn, () => this.tapRoll(false));
    this.bindPanel(this.xilianDescImg, Panel_SysDescUI, { key: 'fabao_xilian_desc' });
    this.hideDotCheck.selected = TalismanMgr.ins().getHideDotFlag();
    this.bindTap(this.hideDotCheck, () => {
      // Stored before the badges are redrawn, since isLit reads the flag from the manager and not
      // from the box.
      TalismanMgr.ins().setHideDotFlag(this.hideDotCheck.selected);
      this.refreshTalismanCompDot();
    });
  }
  protected fc(): number {
    return xilianFc(this.selIndex);
  }
  protected isLit(slot: number): boolean {
    return canReroll(slot) && !TalismanMgr.ins().getHideDotFlag();
  }
  protected refreshGrp(): void {
    this.board.refresh();
  }

  /** A roll that still waits is shown before another one is paid. */
  private tapRoll(byGold: boolean): void {
    if (this.line.newAttrs().length) this.compare();
    else rollAgain(this, this.line, byGold);
  }
  private roll(slot: number, byGold: boolean, locks: number[]): void {
    // The answer may come after the player has left the tab or picked another slot. compare reads
    // the selection of that moment, so it would open for the wrong talisman without this check.
    const isStillThere = (): boolean => this.shown && slot === this.selIndex;
    this.requestOnce(Net.NetMsg_Talisman_onFabaoXilian, rollRequest(slot, byGold, locks), () => isStillThere() && this.compare(), 'roll');
  }
  private compare(): void {
    openPanel(Panel_TalismanXilianUI, { selIndex: this.selIndex, fabaoId: this.wornId });
  }
}
