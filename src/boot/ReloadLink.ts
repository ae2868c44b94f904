import { Scene_Loading, Scene_LoadingMainMod, Scene_LoadingWX, Scene_Start } from '../ids/scenes';
import { Label } from '../platform/ui/Label';
import { withProps } from '../platform/withProps';
import { pageFlags } from './platform/page';
import { PlatformUtil } from './PlatformUtil';
import { SceneMgr } from './SceneMgr';
import { SN } from './SN';
import { shiftContent } from './ui/adaptScreen';

/** Seconds of loading after which it shows. */
const DEF_RELOAD_TIME = 20;
const loadingScenes = [Scene_Start, Scene_Loading, Scene_LoadingWX, Scene_LoadingMainMod];

/** By what the player sees: a mini-game loads behind the create-role screen, and the splash is no scene. */
function isLoading(): boolean {
  const shown = SceneMgr.ins().getTopScene();
  return !shown || loadingScenes.includes(shown.getSceneType());
}

/** The way out for a player whose loading never ends: a line that loads the page anew. */
export class ReloadLink extends Label {
  #waited = 0;

  constructor() {
    super();
    // higher than its line, so that a finger finds it
    withProps<Label>(this, { x: 74, y: 1025, width: 500, height: 60, verticalAlign: 'middle', textAlign: 'center', zorder: 2048 });
    withProps<Label>(this, { size: 20, textColor: 0x0fd900, stroke: 0.7, fontFamily: 'Microsoft YaHei', underline: true });
    this.visible = false;
    shiftContent(this);
    this.aett(() => PlatformUtil.loadFailAndReloadPage());
  }
  update_1s(dt: number): void {
    this.#waited = isLoading() ? this.#waited + dt : 0;
    this.visible = this.#waited >= (pageFlags().RELOAD_TIME || DEF_RELOAD_TIME);
    if (this.visible) this.text = SN.GS('若长时间加载不成功，请点击重新登录游戏。');
  }
}
