/*
 * Holds what the panels for raising a destiny, a soul fire or a connection share. A subclass
 * supplies the message in `stepMsg` and the chosen id in `lineId`; `mayRaise` turns down an empty
 * choice, and `send` posts one step and passes the outcome back to `StepPanel`.
 */
import { SN } from '../../boot/SN';
import { StepPanel } from '../../common/growth/StepPanel';
import { AuxType_devilring80 } from '../../ids/auxTypes';
import type * as Net from '../../ids/netMessages';
import type { Image, Label } from '../../platform/ui/controls';

type Step = typeof Net.NetMsg_PETDESTINY_TmUpgrade | typeof Net.NetMsg_PETDESTINY_TmHunhuo | typeof Net.NetMsg_PETDESTINY_TmGanged;

/** Raises what is chosen of the destinies, the soul fires and their connections. */
export abstract class NodeUpUI extends StepPanel {
  declare upgradeCostImg: Image;
  declare upgradeCostLabel: Label;
  protected readonly auxType = AuxType_devilring80;
  protected override readonly buying = { buy: 'gold' } as const;
  protected abstract readonly stepMsg: Step;

  protected get costParts(): { label: Label; img: Image } {
    return { label: this.upgradeCostLabel, img: this.upgradeCostImg };
  }
  protected override mayRaise(): boolean {
    if (this.lineId > 0) return true;
    SN.AMTK('pet_destiny_no_active');
    return false;
  }
  protected send(_buysMissing: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void {
    // The panel is redrawn before `replied` reports the step, so the new state is on screen by
    // then, and `onStep` comes last. A reply without `times` counts as one step.
    const answered = ({ times = 1 }: { status?: unknown; times?: number }): void => {
      this.refresh();
      replied({ status: true });
      this.onStep(times);
    };
    this.requestMsg(this.stepMsg, { auxType: this.auxType, costType: this.steps.payment.kind, idx: this.lineId }, answered, refused);
  }
  /** A step has been made; `times` above 1 counted for so many. */
  protected onStep(_times: number): void {}
}
