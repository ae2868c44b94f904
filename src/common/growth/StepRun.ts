import type { AnyPanel } from '../../app/PanelUILayer';
import { bindTap } from '../../boot/touch';
import type { Button, CheckBox } from '../../platform/ui/controls';
import { AUTO_UPGRADE_INTERVAL } from '../uiValues';
import { AutoUpgrade } from './AutoUpgrade';
import { type Bill, StepPayment } from './payment';

interface Steps {
  panel: AnyPanel;
  /** Its badges rest while a run lasts, unless it keeps them. */
  keepsDots?: boolean;
  /** What the next step takes; nothing when there is none, and the player has been told why. */
  bill: () => Bill | undefined;
  /** Sends the step; the reply tells whether a run may go on. */
  send: (costType: number, replied: (goOn: boolean) => void) => void;
  /** A run has begun or ended: the panel redraws its buttons. */
  changed?: () => void;
  /** The player has agreed to pay with gold where bound gold is short. */
  useGold?: boolean;
  /** Seconds between two steps of a run. */
  interval?: number;
}

/** With what the player raises a line. */
interface Controls {
  up: Button;
  auto: Button;
  /** Ends a run. */
  cancel: Button;
  /** Lets missing items be bought. */
  autoBuy?: CheckBox;
}

/** A line that is raised step by step: by hand, or by itself until something is missing. */
export class StepRun {
  readonly payment: StepPayment;
  readonly auto: AutoUpgrade;

  constructor(private readonly steps: Steps) {
    const { panel, keepsDots, changed, useGold } = steps;
    this.payment = new StepPayment(panel, useGold);
    this.auto = new AutoUpgrade({ step: (first) => this.up(true, !first), panel, keepsDots, changed });
  }

  get running(): boolean {
    return this.auto.running;
  }
  bind({ up, auto, cancel, autoBuy }: Controls): void {
    bindTap(up, () => this.up());
    bindTap(auto, () => this.auto.start());
    bindTap(cancel, () => this.auto.stop());
    if (autoBuy) this.payment.bindAutoBuy(autoBuy);
  }
  /** One step; false when nothing was sent, and the player was told why, unless `quiet`. */
  up(auto = false, quiet = false): boolean {
    if (this.auto.makesWait) return false;
    const bill = this.steps.bill();
    if (!bill || !this.payment.settle(bill, () => (auto ? this.auto.start() : this.up()), quiet)) return false;
    this.steps.send(this.payment.kind, this.auto.awaitReply());
    this.auto.tick = this.steps.interval ?? AUTO_UPGRADE_INTERVAL;
    return true;
  }
}
