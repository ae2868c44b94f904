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

/**
 * The steps of a growth panel, by hand or by themselves: step, reply, a short wait, the next step. One waits for the answer to the last,
 * whoever has sent that: the next may take more, or another item, and the player has not seen it yet. A run ends with the first step that
 * cannot be sent or is refused, and when another panel covers its own.
 */
export class AutoUpgrade {
  state = AutoUpState_Off;
  /** Seconds until the next step; each step sets it. */
  tick = 0;
  /** How often panels had been covered when the run began. */
  private covers = 0;
  private isFirst = false;
  private isOut = false;

  constructor(private readonly steps: Steps) {
    steps.panel.addRun(this);
  }

  get running(): boolean {
    return this.state !== AutoUpState_Off;
  }

  /** The answer to a step is out, so a tap for another does nothing. */
  get makesWait(): boolean {
    return this.isOut;
  }

  /** Begins with a step, or goes on from the one that is out. */
  start(): void {
    if (this.running) return;
    this.covers = UILayerMgr.ins().covers;
    this.isFirst = true;
    if (!this.steps.keepsDots) this.steps.panel.pauseRefreshDots();
    if (this.isOut) this.state = AutoUpState_Waiting;
    else this.step();
    if (this.running) this.steps.changed?.();
  }
  /** The player's cancel button, a refusal, a hidden tab, a closed panel. */
  stop(): void {
    if (!this.running) return;
    this.state = AutoUpState_Off;
    if (!this.steps.keepsDots) this.steps.panel.resumeRefreshDots();
    this.steps.changed?.();
  }
  /** Called when a step is sent; the function that it returns hears the answer: whether a run may go on. */
  awaitReply(): (goOn: boolean) => void {
    this.isOut = true;
    return (goOn) => {
      this.isOut = false;
      if (!goOn) this.stop();
      else if (this.state === AutoUpState_Waiting) this.state = AutoUpState_Ready;
    };
  }
  /** Every frame, in seconds. */
  update(dt: number): void {
    if (UILayerMgr.ins().covers !== this.covers) this.stop();
    if (this.state !== AutoUpState_Ready) return;
    this.tick -= dt;
    if (this.tick <= 0) this.step();
  }

  private step(): void {
    const { isFirst } = this;
    this.isFirst = false;
    this.state = AutoUpState_Waiting;
    if (!this.steps.step(isFirst)) this.stop();
  }
}
