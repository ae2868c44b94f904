/*
 * Shows one source of an item by its description, with a button that jumps there. The list's owner
 * supplies the entry, including a callback that runs before the jump.
 */
import { SysFuncSkipCfg } from '../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { bindTap } from '../../boot/touch';
import { type Button, ItemRenderer, type Label } from '../../platform/ui/controls';

export interface SourceEntry {
  /** A row of "sysfunc_skip". */
  source: number;
  /**
   * Handed on to the panel that the jump opens.
   */
  itemId: number;
  /** Called before the jump. */
  onGo: () => void;
}

/** One place where an item can be got. */
export class ItemSrcItem_IR extends ItemRenderer<SourceEntry> {
  declare nameLabel: Label;
  declare goBtn: Button;

  protected override onUIComplete(): void {
    bindTap(this.goBtn, () => this.go());
  }
  override dataChanged(): void {
    this.nameLabel.text = SysFuncSkipCfg.ins().getSysDesc(this.data.source);
    // Set in both directions, so a reused row does not keep the button of its former source.
    this.goBtn.visible = !!SysFuncSkipCfg.ins().getIsSkip(this.data.source);
  }
  private go(): void {
    // Everything is read before onGo runs, so the jump does not depend on what the callback does
    // to this row.
    const { source, itemId, onGo } = this.data;
    onGo();
    SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(source), itemId);
  }
}
