import { DotMgr } from '../src/app/dot/DotMgr';
import { GameApp } from '../src/app/GameApp';
import { startMainMod } from '../src/app/start';
import { UILayerMgr } from '../src/app/UILayerMgr';
import { BaseParam } from '../src/boot/BaseParam';
import { H5NetMgr } from '../src/boot/H5NetMgr';
import { LoginLogic } from '../src/boot/login/LoginLogic';
import { PbUtil } from '../src/boot/PbUtil';
import { Pd } from '../src/boot/Pd';
import { PlatformUtil } from '../src/boot/PlatformUtil';
import { SceneMgr } from '../src/boot/SceneMgr';
import { setLogicalScreen } from '../src/boot/screen';
import * as Activity from '../src/ids/activities';
import { Scene_Main } from '../src/ids/scenes';
import { Clock } from '../src/platform/Clock';
import { outside } from '../src/platform/outside';
import { SceneNode } from '../src/platform/SceneNode';
import { Stage } from '../src/platform/Stage';
import type { Untyped } from '../src/platform/untyped';
import { Label } from '../src/platform/ui/Label';
import type { Screen } from '../src/platform/page/Screen';
import { withProps } from '../src/platform/withProps';
import { startPage } from '../testing/browser/pages/startPage';
import { BenchPanel } from './BenchPanel';
import { FRAME_MS, mute, pause } from './frames';

/** A role that waits in the sandbox. */
export interface Entrance {
  account: string;
  server: { id: number; name: string; host: string; port: number };
}

/** Until what opens by itself has opened, and pictures are there. */
const SETTLE_FRAMES = 200;

export function time(run: () => void): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}

/** The client in the world of the sandbox, where every activity runs. Its frames come when they are asked for. */
export class SampleGame {
  readonly #panels = Stage.ins().addChild(new SceneNode());
  #opened = 0;

  private constructor(private readonly screen: Screen) {}

  static async enter({ account, server }: Entrance): Promise<SampleGame> {
    const activities = Object.fromEntries(Object.values(Activity).map((id) => [id, 1]));
    await fetch('control', { method: 'POST', body: JSON.stringify({ activities }) });
    const screen = await startPage();
    mute();
    startMain();
    PlatformUtil.setChannelUserName(account);
    LoginLogic.setCurServer(server.id, server.name, server.host, server.port);
    H5NetMgr.ins().connect(server.host, server.port, LoginLogic.entry);
    const game = new SampleGame(screen);
    while (SceneMgr.ins().getRunningSceneType() !== Scene_Main) await game.run(1);
    await game.run(SETTLE_FRAMES);
    game.closePanels();
    return game;
  }

  frame(): void {
    Clock.ins().step(FRAME_MS);
    this.screen.render();
  }
  /** Between the frames files and answers arrive. */
  async run(frames: number): Promise<void> {
    for (; frames > 0; frames--) {
      this.frame();
      await pause(0);
    }
  }
  closePanels(): void {
    UILayerMgr.ins().releaseAllUILayers();
    this.frame();
  }
  /** Opens the panel of 300 nodes alone on the stage, and gives back how long that took. */
  timePanel(): number {
    return this.#timeAlone(() => new BenchPanel(this.#opened++));
  }
  timeText(text: string): number {
    return this.#timeAlone(() => withProps(new Label(), { text }));
  }
  #timeAlone(make: () => SceneNode): number {
    this.#showWorld(false);
    const ms = time(() => {
      this.#panels.addChild(make());
      this.#draw();
    });
    this.#panels.removeChildren();
    this.#showWorld(true);
    return ms;
  }
  #showWorld(visible: boolean): void {
    SceneMgr.ins().getRoot()!.visible = visible;
    this.#draw();
  }
  /** A frame in which no time goes by. */
  #draw(): void {
    Clock.ins().flush();
    this.screen.render();
  }
}

/** What the login module does before it hands over; `startPage` has registered the features. */
function startMain(): void {
  delete (H5NetMgr.ins() as Untyped).sendPbObj; // the test server's
  Pd.addOpcodes(PbUtil.getProtoCfgs());
  setLogicalScreen(innerWidth, innerHeight);
  SceneMgr.ins().initRoot(Stage.ins().addChild(new SceneNode()));
  startMainMod();
  outside.page.gaproxy.initMainMod = () => {};
  outside.page.gaproxy.initBaseMgr();
  DotMgr.ins().initDotTree();
  GameApp.ins()._miniinit = BaseParam.GAME_APP_INIT = BaseParam.LOADED_MAIN_THEME = true;
}
