import { isHeldInBattle } from '../battle/challenge';
import { SN } from '../boot/SN';
import { Ev_Change } from '../platform/events';
import type { ToggleButton } from '../platform/ui/controls';

/** Seconds before a tab challenges by itself. */
const DEF_TICK = 5;

export interface Mode {
  isOn(): boolean;
  set(on: boolean): void;
}
/** A static flag as a switch: for its tab, and for the `autoChallenge` of its fights. */
export const flagOf = <Flag extends string>(owner: Record<Flag, boolean>, flag: Flag): Mode => ({
  isOn: () => owner[flag],
  set: (on) => void (owner[flag] = on),
});

interface Clock {
  /** The player's choice, which outlives the tab. */
  mode: Mode;
  /** Called when the time is up. */
  challenge(): void;
  /** Keys of its texts: at rest, and behind the seconds that are left. */
  idle?: string;
  counting?: string;
}

/** The automatic challenge of a tab: its switch shows the seconds that are left. The tab steps it while it is shown. */
export class ChallengeClock {
  private tick = DEF_TICK;
  private isChallenge = false;

  constructor(
    private readonly toggle: ToggleButton,
    private readonly clock: Clock,
  ) {
    toggle.selected = clock.mode.isOn();
    toggle.on(Ev_Change, () => this.switch(toggle.selected));
  }
  switch(on: boolean): void {
    this.toggle.selected = on;
    this.clock.mode.set(on);
    if (!on) this.rest();
  }
  private rest(): void {
    this.tick = DEF_TICK;
    this.toggle.label = SN.GS(this.clock.idle ?? 'zidongtiaozhan');
  }

  /** To be called every frame; `dt`: seconds. */
  update(dt: number): void {
    const { mode, challenge, counting = 'miaohouzidongtiaozhan' } = this.clock;
    if (this.isChallenge || !mode.isOn()) return;
    this.tick -= dt;
    const waits = this.tick > 0 || isHeldInBattle(); // a stage that the role fights by itself
    if (waits) return void (this.toggle.label = Math.floor(Math.max(this.tick, 0)) + SN.GS(counting));
    this.isChallenge = true;
    this.rest();
    challenge();
  }
}
