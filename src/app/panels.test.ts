import { pageFlags } from '../boot/platform/page';
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, tips } from '../../testing/client';
import { server } from '../../testing/server';
import { BaseParam } from '../boot/BaseParam';
import { LocalMsgDispatcher } from '../boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import type { Scene } from '../boot/Scene';
import { SN } from '../boot/SN';
import * as Local from '../ids/localMessages';
import { Panel_ConfirmUI, Panel_GmUI, Panel_PetUI, Panel_RoleUI } from '../ids/panels';
import { Clock } from '../platform/Clock';
import { DisplayEvent, Ev_Tap } from '../platform/events';
import { Stage } from '../platform/Stage';
import { Button } from '../platform/ui/controls';
import { DotMgr } from './dot/DotMgr';
import { regDotParts } from './dot/DotTree';
import { dot } from './dot/rows';
import { rule } from './dot/rule';
import { GmUI } from './GmUI';
import { PanelUILayer } from './PanelUILayer';
import { UICacheMgr } from './UICacheMgr';
import { UILayerMgr } from './UILayerMgr';

const DOT = 7;
const OTHER_DOT = 8;
const ALL = -1;
const EVENT = 1;

class TestUI extends PanelUILayer<{ with?: Button }> {
  readonly pskinName = 'testUISkin';
  readonly button = new Button();
  readonly changes: number[] = [];
  protected override regDots(): void {
    this.regDot(DOT, this.button);
  }
  protected override onDotChange(type: number): void {
    super.onDotChange(type);
    this.changes.push(type);
  }
  protected override onDotsChanged(): void {
    this.changes.push(ALL);
  }
  get badge(): boolean {
    return this.button.children[0].visible;
  }
}
class TabUI extends PanelUILayer {
  readonly pskinName = 'tabUISkin';
  readonly calls: string[] = [];
  override onSubTabIn = (): void => void this.calls.push('in');
  override onSubTabOut = (): void => void this.calls.push('out');
  override update = (): void => void this.calls.push('tick');
}
class HubUI extends PanelUILayer {
  readonly pskinName = 'hubUISkin';
  show = (tab: number): void => this.showSubLayer(tab, () => new TabUI());
  tab = (tab: number): TabUI => this._subLayers.get(tab) as TabUI;
}

let scene: Scene;
let lit = false;
const heard: string[] = [];
beforeEach(() => {
  scene = enterTestScene();
  heard.length = 0;
  const { LocalMsg_OpenScreenUI, LocalMsg_OpenFullScreenUI, LocalMsg_CloseScreenUI, LocalMsg_CloseFullScreenUI } = Local;
  const names = {
    open: LocalMsg_OpenScreenUI,
    openFull: LocalMsg_OpenFullScreenUI,
    close: LocalMsg_CloseScreenUI,
    closeFull: LocalMsg_CloseFullScreenUI,
  };
  for (const [name, id] of Object.entries(names)) LocalMsgDispatcher.ins().addMsgListener(id, () => heard.push(name));
});

test('a window is told of as one, and only a full-screen panel hides the HUD', () => {
  const mgr = UILayerMgr.ins();
  mgr.createUILayer(Panel_GmUI, {}, TestUI);
  mgr.createUILayer(Panel_GmUI, {}, TestUI);
  expect(heard).toEqual(['open']);
  expect(mgr.hasAnyFullScreenUI()).toBe(false);
  mgr.createUILayer(Panel_PetUI, {}, TestUI);
  expect(mgr.hasAnyFullScreenUI()).toBe(true);
  mgr.releaseAllUILayers();
  expect(heard).toEqual(['open', 'open', 'openFull', 'close', 'close', 'closeFull']);
  expect([mgr.getUILayerCount(), mgr.hasAnyFullScreenUI()]).toEqual([0, false]);
});

test('a question lies above every panel, whichever opened first', () => {
  const mgr = UILayerMgr.ins();
  mgr.createUILayer(Panel_ConfirmUI, {}, TestUI);
  mgr.createUILayer(Panel_PetUI, {}, TestUI);
  const layer = (id: number): number => mgr.getUILayer(id)!.parent!.zorder;
  expect(layer(Panel_ConfirmUI)).toBeGreaterThan(layer(Panel_PetUI));
});

test('a panel that comes to the front again covers the one that was opened since', () => {
  const mgr = UILayerMgr.ins();
  const [first, second] = [Panel_PetUI, Panel_RoleUI].map((id) => {
    mgr.createUILayer(id, {}, TestUI);
    return mgr.getUILayer(id)!;
  });
  mgr.moveUILayerToTop(Panel_PetUI);
  expect([mgr.isCovered(first!), mgr.isCovered(second!)]).toEqual([false, true]);
});

test('a panel that its scene took along can open again, and cannot close the new one', () => {
  UILayerMgr.ins().createUILayer(Panel_PetUI, {}, TestUI);
  const old = UILayerMgr.ins().getUILayer(Panel_PetUI)!;
  scene.removeSelf();
  expect(UILayerMgr.ins().hasUILayer(Panel_PetUI)).toBe(false);
  enterTestScene();
  UILayerMgr.ins().createUILayer(Panel_PetUI, {}, TestUI);
  old.close();
  expect(UILayerMgr.ins().hasUILayer(Panel_PetUI)).toBe(true);
});

test('an id without a panel changes nothing; only a player who tapped for it is told so', () => {
  const mgr = UILayerMgr.ins();
  const openUnwritten = (): void => mgr.loadUILayer(9999);
  mgr.watchTaps(Stage.ins());
  const button = scene.addChild(new Button());
  button.aett(openUnwritten);
  button.emit(new DisplayEvent(Ev_Tap, true));
  Clock.ins().step(20);
  openUnwritten();
  expect([tips, heard, mgr.getUILayerCount()]).toEqual([['功能暂未开放'], [], 0]);
});

test('a panel that breaks while it opens is not left half open', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  class BrokenUI extends TestUI {
    protected override refresh(): void {
      throw new Error('no such row');
    }
  }
  UILayerMgr.ins().createUILayer(Panel_PetUI, {}, BrokenUI);
  expect(UILayerMgr.ins().getUILayerCount()).toBe(0);
});

test('badges follow their rule, stand still while paused, and end with the panel', () => {
  lit = false;
  regDotParts({
    reg_mainUI: [DOT, OTHER_DOT].map((type) =>
      dot(
        rule(() => ({ events: [EVENT], test: () => lit })),
        type,
      ),
    ),
    reg_mainBattleUI: [],
    reg_allBaseShopUI: [],
  });
  DotMgr.ins().initDotTree();
  BaseParam.ENTER_MAIN_SCENE = true;
  const change = (now: boolean): void => {
    lit = now;
    DotMgr.ins().triggerDotEvent(EVENT);
    DotMgr.ins().update(1);
  };
  UILayerMgr.ins().createUILayer(Panel_PetUI, {}, TestUI);
  const panel = UILayerMgr.ins().getUILayer(Panel_PetUI) as TestUI;
  change(true);
  expect([panel.badge, panel.changes]).toEqual([true, [DOT, OTHER_DOT, ALL]]);
  panel.pauseRefreshDots();
  change(false);
  expect(panel.badge).toBe(true);
  panel.resumeRefreshDots();
  expect(panel.badge).toBe(false);
  panel.close();
  panel.changes.length = 0;
  change(true);
  expect(panel.changes).toEqual([]);
});

test('a panel that closes on a push leaves it to the others', () => {
  const told: string[] = [];
  const open = (name: string, closes: boolean): void => {
    class HearingUI extends PanelUILayer {
      readonly pskinName = 'testUISkin';
      protected override regNetMsgHdlrs(): void {
        this.addNetMsgHdlr(EVENT, () => {
          told.push(name);
          if (closes) this.clearBaseData();
        });
      }
    }
    scene.addUILayer(new HearingUI());
  };
  open('first', true);
  open('second', false);
  for (let time = 0; time < 2; time++) NetMsgHdlr.ins().dispatchMsg(EVENT);
  expect(told).toEqual(['first', 'second', 'second']);
});

test('a hub makes a tab when it is first shown, ticks hidden ones too and takes them along', () => {
  const hub = new HubUI();
  scene.addUILayer(hub);
  hub.show(1);
  hub.show(2);
  hub.show(1);
  hub.update(0.1);
  expect(hub.tab(1).calls).toEqual(['in', 'out', 'out', 'in', 'tick']);
  expect([hub.tab(1).visible, hub.tab(2).visible]).toEqual([true, false]);
  const first = hub.tab(1);
  const second = hub.tab(2);
  scene.removeUILayer(hub);
  expect([first.closed, second.closed]).toEqual([true, true]);
});

test('a kept HUD panel hears of everything between two scenes, until the cache lets it go', () => {
  const heardHere = vi.fn();
  class KeptUI extends TestUI {
    protected override regLocalMsgHdlrs(): void {
      this.addLocalMsgListener(Local.LocalMsg_MainUI_Switch, heardHere);
    }
  }
  const panel = Stage.ins().addChild(new KeptUI({}));
  UICacheMgr.ins().cache(1, panel);
  panel.removeSelf();
  SN.DLM(Local.LocalMsg_MainUI_Switch, { id: 37 });
  expect(heardHere).toHaveBeenCalledOnce();
  UICacheMgr.ins().clear();
  SN.DLM(Local.LocalMsg_MainUI_Switch, { id: 37 });
  expect(heardHere).toHaveBeenCalledOnce();
});

test('a tester’s command goes to the server as it was typed', () => {
  GmUI.gm('additem 1 2');
  expect(server.last('GMCommandReq').message.content).toBe('#additem 1 2');
});

test.each([
  ['1', true],
  ['0', false],
])('the host’s flag "%s" allows GM commands: %s', (flag, allowed) => {
  pageFlags().CAN_GM = flag;
  expect(GmUI.canGm()).toBe(allowed);
});
