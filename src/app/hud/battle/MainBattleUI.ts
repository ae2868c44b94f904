import { PanelUILayer } from '../../PanelUILayer';

/** The HUD over the map: chat strip, activity icons, tips, tasks. pending */
export class MainBattleUI extends PanelUILayer {
  readonly pskinName = 'mainBattleUISkin';
  /** A kept HUD comes into another scene. */
  onEnterScene(): void {}
}
