import { MainBattleUI } from '../src/app/hud/battle/MainBattleUI';
import { Scene } from '../src/boot/Scene';
import { SceneMgr } from '../src/boot/SceneMgr';
import { Scene_Main } from '../src/ids/scenes';
import { Stage } from '../src/platform/Stage';

/** The field HUD in an otherwise empty scene, as it looks right after entering. */
export function openHud(sceneType = Scene_Main): { hud: MainBattleUI; scene: Scene } {
  const scene = new (class extends Scene {
    override getSceneType = (): number => sceneType;
  })();
  SceneMgr.ins().setRunningScene(Stage.ins().addChild(scene));
  return { hud: scene.addChild(new MainBattleUI()), scene };
}
