import { addParticleToGrp, removeParticleFromGrp } from '../../../common/uiEffect';
import type { Timer } from '../../../platform/Clock';
import type { Group } from '../../../platform/ui/controls';

const FIREWORKS = 'UI_430';
/** Milliseconds for which they burst. */
const LASTS = 2500;

/** In which fireworks burst. What it shows ends with its panel. */
export class FireworkSky {
  private over?: Timer;

  constructor(
    private readonly panel: { after(ms: number, run: () => void): Timer },
    private readonly group: Group,
  ) {}
  burst(): void {
    this.over?.stop();
    addParticleToGrp(this.group, FIREWORKS, 0, 0, FIREWORKS);
    this.over = this.panel.after(LASTS, () => removeParticleFromGrp(this.group, FIREWORKS));
  }
}
