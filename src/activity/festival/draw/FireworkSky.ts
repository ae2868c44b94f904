import { addParticleToGrp, removeParticleFromGrp } from '../../../common/uiEffect';
import type { Timer } from '../../../platform/Clock';
import type { Group } from '../../../platform/ui/controls';

const FIREWORKS = 'UI_430';
/** Pixels that the rockets rise. */
const RISE = 300;
/** Milliseconds for which they burst. */
const LASTS = 2500;

/** In which fireworks burst. What it shows ends with its panel. */
export class FireworkSky {
  private over?: Timer;

  constructor(
    private readonly panel: { after(ms: number, run: () => void): Timer },
    private readonly group: Group,
  ) {}
  /** `done`: they are over. */
  burst(done?: () => void): void {
    this.over?.stop();
    const { group } = this;
    const rockets = addParticleToGrp(group, FIREWORKS, 0, group.height / 2, FIREWORKS);
    rockets.scaleX = rockets.scaleY = group.height / RISE;
    this.over = this.panel.after(LASTS, () => {
      this.clear();
      done?.();
    });
  }
  clear(): void {
    this.over?.stop();
    removeParticleFromGrp(this.group, FIREWORKS);
  }
}
