import type { Company } from './figure';
import { figureWith } from './figure';
import { AuxUI } from './AuxUI';

/** The tab of a line whose look is shown on those who wear it or go with it. */
export abstract class AuxLookUI extends AuxUI {
  protected readonly company: Company = [];
  /** How the figure moves when it is drawn: `Mode_...` of the model group. */
  protected readonly mode: number = 0;
  /** The companion may change, and its look slot with it. */
  protected readonly companionChanges: readonly number[] = [];

  protected override initCommon(): void {
    if (this.mode) this.mcCompGrp.setMode(this.mode);
    super.initCommon();
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    for (const id of this.companionChanges) this.addNetMsgHdlr(id, () => this.refreshMC());
  }
  protected override refreshMC(): void {
    if (this.companionChanges.length) this.mcCompGrp.clear();
    this.mcCompGrp.refresh(figureWith(this.company, { [this.auxType]: this.selLook }));
  }
}
