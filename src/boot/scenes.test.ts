import { beforeEach, expect, test, vi } from 'vitest';
import { Panel_BaseConfirmUI } from '../ids/panels';
import { Scene_Account, Scene_CreateRole, Scene_Guild, Scene_Loading, Scene_Main } from '../ids/scenes';
import { SceneNode } from '../platform/SceneNode';
import { Stage } from '../platform/Stage';
import { BaseParam } from './BaseParam';
import { CreateRoleUI } from './createRole/CreateRoleUI';
import { PanelBase } from './PanelBase';
import { Scene } from './Scene';
import { SceneMgr } from './SceneMgr';
import { BaseConfirmUI } from './ui/BaseConfirmUI';
import { BaseUILayerMgr } from './ui/BaseUILayerMgr';

class SampleScene extends Scene {
  constructor(private readonly type: number) {
    super();
  }
  override getSceneType(): number {
    return this.type;
  }
}
let mgr: SceneMgr;
beforeEach(() => {
  mgr = SceneMgr.ins();
  mgr.initRoot(Stage.ins().addChild(new SceneNode()));
  for (const type of [Scene_Main, Scene_Guild]) mgr.regScene(new SampleScene(type));
});
const shown = (): number[] => mgr.getRoot()!.children.map((scene) => (scene as Scene).getSceneType());

test('the last request of a frame wins, and takes effect with the next update', () => {
  mgr.switchScene(Scene_Main);
  mgr.switchScene(Scene_Account, { layer_type: 5 });
  expect(mgr.getRunningSceneType()).toBe(0);
  mgr.update(0.02);
  expect([shown(), BaseParam.RUNNING_SCENE_TYPE]).toEqual([[Scene_Account], Scene_Account]);
});

test('the first scene with something to load shows the loading scene, later ones come at once', () => {
  const load = (files: string[]): number => {
    mgr.loadScene(Scene_Guild, null, [], files);
    mgr.update(0.02);
    return mgr.getRunningSceneType();
  };
  expect([load([]), load(['a.png']), load(['a.png'])]).toEqual([Scene_Guild, Scene_Loading, Scene_Guild]);
  mgr.resetLoadSceneCnt();
  expect(load(['a.png'])).toBe(Scene_Loading);
});

test('the create-role scene lies above the account scene, with its dialogs, until another layer or scene comes', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  mgr._switchScene(Scene_Account, null);
  mgr.switchAccountSceneLayer(3);
  mgr.switchAccountSceneLayer(3);
  expect(shown()).toEqual([Scene_Account, Scene_CreateRole]);
  BaseUILayerMgr.ins().loadUILayer(Panel_BaseConfirmUI, BaseConfirmUI.toConfirmData('?'));
  expect(mgr.getScene(Scene_CreateRole)!.getUILayerByName('confirmUI')).toBeInstanceOf(BaseConfirmUI);
  mgr.switchAccountSceneLayer(1);
  expect(shown()).toEqual([Scene_Account]);
  mgr.pushCreateRoleScene();
  mgr.popCreateRoleSceneLater();
  mgr._switchScene(999, null); // there is no such scene, but the overlay was to go
  expect(shown()).toEqual([Scene_Account]);
});

test('the create-role screen takes no more taps once it is only waiting to go', () => {
  mgr._switchScene(Scene_Account, null);
  mgr.pushCreateRoleScene();
  const panel = mgr.getTopScene()!.children.find((child) => child instanceof CreateRoleUI)!;
  const { x, y } = panel.btnCreate.localToGlobal(5, 5);
  mgr.popCreateRoleSceneLater();
  expect(mgr.getRoot()!.hitTest(x, y)).toBe(panel);
});

test('who is sent back to the account scene does not find the create-role scene over it', () => {
  mgr._switchScene(Scene_Account, null);
  mgr.pushCreateRoleScene();
  mgr._switchScene(Scene_Loading, null);
  expect(shown()).toContain(Scene_CreateRole);
  mgr._switchScene(Scene_Account, { layer_type: 5 });
  expect(shown()).toEqual([Scene_Account]);
});

test('panels end with their scene, and their ids are free again', () => {
  mgr._switchScene(Scene_Account, null);
  const panels = BaseUILayerMgr.ins();
  const open = (): void => panels.loadUILayer(Panel_BaseConfirmUI, BaseConfirmUI.toConfirmData('?'));
  open();
  expect(panels.hasUILayer(Panel_BaseConfirmUI)).toBe(true);
  mgr._switchScene(Scene_Main, null);
  expect(panels.hasUILayer(Panel_BaseConfirmUI)).toBe(false);
  open();
  expect(mgr.getRunningScene()!.getUILayerByName('confirmUI')).toBeInstanceOf(BaseConfirmUI);
  mgr._switchScene(Scene_Account, null);
  expect(mgr.getRunningScene()!.getUILayerByName('confirmUI')).toBeUndefined();
});

class Ticking extends PanelBase {
  readonly pskinName = 'x';
  ticks = 0;
  ended = (): void => {};
  override update(): void {
    this.ticks++;
    this.ended();
  }
}
test('a panel that moves up while the others tick waits for the next tick', () => {
  mgr._switchScene(Scene_Main, null);
  const scene = mgr.getRunningScene()!;
  const first = new Ticking();
  const second = new Ticking();
  const third = new Ticking();
  for (const panel of [first, second, third]) scene.addUILayer(panel);
  first.ended = () => scene.removeUILayer(first);
  mgr.update(0.02);
  expect([first.ticks, second.ticks, third.ticks]).toEqual([1, 0, 1]);
});

test('a panel that throws in its tick does not stop the others', () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  mgr._switchScene(Scene_Main, null);
  const broken = new Ticking();
  const next = new Ticking();
  for (const panel of [broken, next]) mgr.getRunningScene()!.addUILayer(panel);
  broken.ended = () => {
    throw new Error('no such row');
  };
  mgr.update(0.02);
  expect([next.ticks, logged.mock.calls.length]).toEqual([1, 1]);
});
