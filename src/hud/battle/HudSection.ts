import type { MainBattleUI } from './MainBattleUI';

/** One band of the field HUD with rules of its own; its controls are parts of the HUD's skin. */
export abstract class HudSection {
  constructor(protected readonly hud: MainBattleUI) {}
  /** To what concerns this band alone; it ends with the HUD. */
  listen(): void {}
}
