import { PanelUILayer } from '../../app/PanelUILayer';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows, type GoalLine } from '../../common/claim/GoalLine';
import { ArrayCollection, type ItemRenderer, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';

/** A page of the welfare panel that rewards goals. */
export abstract class GoalTabUI extends PanelUILayer {
  declare itemScroller: Scroller;
  protected abstract readonly line: GoalLine;
  protected readonly rows = new ArrayCollection<ClaimEntry>();
  protected readonly ir: new () => ItemRenderer<ClaimEntry> = ClaimRow_IR;
  protected readonly irsn: string = 'claimRowSkin';
  protected abstract override readonly redrawsOn: readonly number[];

  protected override initCommon(): void {
    this.bindList(this.itemScroller, { dp: this.rows, ir: this.ir, irsn: this.irsn, layout: new VerticalLayout({ gap: 6 }) });
  }
  protected override refresh(): void {
    this.rows.replaceAll(claimRows(this.line));
  }
}
