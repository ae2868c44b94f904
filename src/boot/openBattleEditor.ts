import { Scene_BEditor } from '../ids/scenes';
import { Clock } from '../platform/Clock';
import { BaseParam } from './BaseParam';
import { gaproxy, MainMod_Loaded } from './gaproxy';
import { loadTheme } from './loading/loadTheme';
import { pageFlags } from './platform/page';
import { PlatformUtil } from './PlatformUtil';

const POLL_MS = 50;

/** For developers, in place of the log-in: the main module without a server. */
export function openBattleEditor(): void {
  if (!BaseParam.LOADED_MAIN_THEME) loadTheme(PlatformUtil.getMainThemeUrl(), () => (BaseParam.LOADED_MAIN_THEME = true));
  gaproxy().loadMainMod();
  const waiting = Clock.ins().every(POLL_MS, () => {
    if (!BaseParam.LOADED_MAIN_THEME || gaproxy().getMainModState() !== MainMod_Loaded) return;
    if (!BaseParam.GAME_APP_INIT) return gaproxy().initMainMod();
    waiting.stop();
    pageFlags().START_LOADING_UI_RELEASE?.();
    gaproxy().loadScene(Scene_BEditor);
  });
}
