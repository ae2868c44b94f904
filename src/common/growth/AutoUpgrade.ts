import type { AnyPanel } from '../../app/PanelUILayer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { AutoUpState_Off, AutoUpState_Ready, AutoUpState_Waiting } from '../../ids/autoUpStates';

interface Steps {
  /** Sends one step; false when nothing was sent. The first is the player's own tap; when a later one lacks something, the run ends without offering more. */
  step: (first: boolean) => boolean;
  /** Its badges rest while the run lasts, unless it keeps them. */
  panel: Pick<AnyPanel, 'addRun' | 'pauseRefreshDots' | 'resumeRefreshDots'>;
  keepsDots?: boolean;
  /** The run has begun or ended: the panel redraws its buttons. */
  changed?: () => void;
}

/** The automatic upgrade of a growth panel: step, reply, a short wait, the next step. It ends with the first step that cannot be sent or is refused, and when another panel covers its own. */
export class AutoUpgrade {
  state = AutoUpState_Off;
  /** Seconds until the next step; each step sets it. */
  tick = 0;
  /** How often panels had been covered when the run began. */
  private covers = 0;
  /** Counts the runs. */
  private run = 0;
  private isOut = false;
  private isStepping = false;

  constructor(private readonly steps: Steps) {
    steps.panel.addRun(this);
  }

  get running(): boolean {
    return this.state !== AutoUpState_Off;
  }

  /** The answer to a step is out: the next one may take more, or another item, so a tap waits until the player can see it. */
  get makesWait(): boolean {
    return this.isOut && !this.isStepping;
  }

  start(): void {
    if (this.running) return;
    this.covers = UILayerMgr.ins().covers;
    this.run++;
    if (!this.steps.keepsDots) this.steps.panel.pauseRefreshDots();
    this.step(true);
    if (this.running) this.steps.changed?.();
  }
  /** The player's cancel button, a refusal, a hidden tab, a closed panel. */
  stop(): void {
    if (!this.running) return;
    this.state = AutoUpState_Off;
    if (!this.steps.keepsDots) this.steps.panel.resumeRefreshDots();
    this.steps.changed?.();
  }
  /** The answer for which the run waits, whoever has sent the step: whether it may go on. */
  replied(goOn: boolean): void {
    if (!goOn) this.stop();
    else if (this.state === AutoUpState_Waiting) this.state = AutoUpState_Ready;
  }
  /** The same for the step that is sent now, single ones too: it means nothing to a run that has begun since. */
  awaitReply(): (goOn: boolean) => void {
    const { run } = this;
    this.isOut = true;
    return (goOn) => {
      this.isOut = false;
      if (run === this.run) this.replied(goOn);
    };
  }
  /** Every frame, in seconds. */
  update(dt: number): void {
    if (UILayerMgr.ins().covers !== this.covers) this.stop();
    if (this.state !== AutoUpState_Ready) return;
    this.tick -= dt;
    if (this.tick <= 0) this.step(false);
  }

  private step(first: boolean): void {
    this.state = AutoUpState_Waiting;
    this.isStepping = true;
    const isSent = this.steps.step(first);
    this.isStepping = false;
    if (!isSent) this.stop();
  }
}
