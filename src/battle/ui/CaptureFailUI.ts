import { BattleResultUI } from './BattleResultUI';

/** The wild pet got away. */
export class CaptureFailUI extends BattleResultUI {
  readonly pskinName = 'captureFailUISkin';
  protected override onLeave(): void {}
}
