import { beforeEach, expect, test, vi } from 'vitest';
import { protocolTables } from '../../sandbox/data/protocol';
import { sampleTables } from '../../sandbox/data/tables';
import { serveFiles, settle } from '../../testing/files';
import { serveServices } from '../../testing/services';
import { openTestSockets } from '../../testing/sockets';
import { Panel_UserProtoUI } from '../ids/panels';
import { Scene_Account, Scene_Main, Scene_StartWX } from '../ids/scenes';
import { Clock } from '../platform/Clock';
import { outside } from '../platform/outside';
import { assets } from '../platform/res/assets';
import { Resources } from '../platform/res/Resources';
import { forgetAll } from '../platform/single';
import { Stage } from '../platform/Stage';
import { Component } from '../platform/ui/Component';
import { plainSkin } from '../platform/ui/plainSkin';
import { withProps } from '../platform/withProps';
import { BaseParam } from './BaseParam';
import type { MainMod } from './BootProxy';
import { gainsByShape } from '../play';
import { Layer_ServerList } from './login/layers';
import { LoginLogic } from './login/LoginLogic';
import { LoginUI } from './login/LoginUI';
import { ServerListUI } from './login/ServerListUI';
import { Main } from './Main';
import { PlatformUtil } from './PlatformUtil';
import { ReloadLink } from './ReloadLink';
import { Scene } from './Scene';
import { SceneMgr } from './SceneMgr';
import { StageShape } from './StageShape';
import { BaseUILayerMgr } from './ui/BaseUILayerMgr';
import { UILayerParam } from './UILayerParam';

const { strcnflogin, playerrace, randname } = sampleTables();
const groups = Object.fromEntries(['spatch_zip', 'config', 'ui'].map((name) => [name, []]));
const files = {
  'resource/loginmod.res.json': { groups: { ...groups, login: ['logincnf_json'] }, resources: { logincnf_json: 'login.json' } },
  'resource/login.json': { strcnflogin, playerrace, randname, protoslogin: protocolTables().protoslogin },
  'resource/default.thm.json': { '*': '' },
};
const services = {
  remoteresver: { code: 200, remoteresver: { CREATE_ROLE_TICK: 30 } },
  latestserver: { code: 200, latestserver: { id: 1, name: 'one', host: 'host.test', port: 8001 } },
  wxopenid: { openid: 'me', session_key: 'key' },
};

beforeEach(() => {
  forgetAll();
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  Component.skins = (owner) => plainSkin(owner);
  outside.page.SERVER_CNF = {};
  serveFiles(files);
  serveServices(services);
});
async function play(seconds: number): Promise<void> {
  for (let i = 0; i < seconds * 10; i++) {
    Clock.ins().step(100);
    await settle();
  }
}
const importMainMod = vi.fn(() => new Promise<MainMod>(() => {}));
function start(settings: object = {}): Main {
  Object.assign(outside.page.SERVER_CNF, settings);
  importMainMod.mockClear();
  const main = Stage.ins().addChild(new Main(importMainMod));
  main.start();
  return main;
}
const scene = (): number => SceneMgr.ins().getRunningSceneType();

test('the page leads to the log-in, also when the first files fail at first', async () => {
  const { files: served } = serveFiles({ ...files });
  delete served['resource/loginmod.res.json'];
  start();
  await play(3);
  expect(scene()).toBe(0);
  Object.assign(served, files);
  await play(8);
  expect([scene(), BaseParam.LOADED_MAIN_THEME, PlatformUtil.getCreateRoleTick()]).toEqual([Scene_Account, true, 30]);
  expect(importMainMod).toHaveBeenCalledOnce(); // ahead of the tap that needs it
});

test('a mini-game waits until its host has named the player', async () => {
  const answers = [{ code: 1 }, { code: 0, logincode: 'good' }];
  const loginAsync = vi.fn();
  outside.page.platform = { loginAsync, reportStep: () => {}, report: () => {} };
  start({ SDK: 'wx', LOADING_WX_SCENE: true });
  await play(3);
  expect(scene()).toBe(Scene_StartWX);
  loginAsync.mock.calls[0][0](answers[0]);
  await play(1);
  loginAsync.mock.calls[1][0](answers[1]);
  await play(1);
  expect([scene(), PlatformUtil.getOpenId(), loginAsync.mock.calls.length]).toEqual([Scene_Account, 'me', 2]);
});

test.each([
  [1, 'resource/ui/a_v_6df53806.png'],
  [0, 'resource/ui/a.png'],
])('with the page’s flag for hashes %i the first pictures are loaded from %s', async (flag, url) => {
  outside.page.RESHASH_USE_HASH = flag;
  const list = {
    groups: { ...groups, login: ['logincnf_json', 'reshash_json'] },
    resources: { logincnf_json: 'login.json', reshash_json: 'reshash.json' },
  };
  const { asked } = serveFiles({ ...files, 'resource/loginmod.res.json': list, 'resource/reshash.json': { 'ui/a.png': '6df53806' }, [url]: 'x' });
  start({ LOADING_WX_SCENE: true });
  await play(1);
  assets.source.getAsset('resource/ui/a.png', () => {});
  await settle();
  expect([asked.at(-1), Resources.ins().hasRes('resource/ui/a.png')]).toEqual([url, true]);
});

test('a connection that goes away is told, and leads back to the choice of a server', async () => {
  const sockets = openTestSockets();
  start();
  await play(12);
  LoginLogic.setCurServer(1, 'one', 'host.test', 8001);
  LoginLogic.authEntry();
  sockets[0].error();
  const dialog = SceneMgr.ins().getTopScene()!.getUILayerByName('reconnectUI');
  expect(dialog).toBeDefined();
  await play(11);
  expect([dialog!.closed, scene()]).toEqual([true, Scene_Account]);
});

test('a screen wider than a tablet has black bars', () => {
  withProps(Stage.ins(), { width: 2000, height: 1136 });
  const main = start();
  expect([main.x, main.children.filter((child) => child.width === 574).map(({ x }) => x)]).toEqual([574, [-574, 852]]);
});

test.each([
  [390, 844, false],
  [390, 780, false], // the address bar of a phone comes and goes
  [844, 390, true],
  [1100, 900, true],
])('a window of %i x %i gives a tall stage another shape: %s', (width, height, gains) => {
  withProps(Stage.ins(), { width: 640, height: 1385 });
  expect(gainsByShape(width, height, 0, { width: 852, height: 1500 })).toBe(gains);
});

test('the log-in takes the shape of a window that was turned at once, and keeps its layer', async () => {
  withProps(Stage.ins(), { width: 852, height: 1136 });
  const main = start();
  await play(3);
  SceneMgr.ins().switchAccountSceneLayer(Layer_ServerList);
  StageShape.ins().offer(() => {
    withProps(Stage.ins(), { width: 640, height: 1385 });
    main.fitStage();
  });
  await play(1);
  const layers = SceneMgr.ins()
    .getRunningScene()!
    .children.map(({ constructor }) => constructor);
  expect([UILayerParam.LOGIC_WIDTH, UILayerParam.LOGIC_HEIGHT, layers.includes(ServerListUI)]).toEqual([640, 1385, true]);
});

test('turning the window keeps the name that is typed, and waits for the end of a dialog', async () => {
  start();
  await play(3);
  const layer = (): LoginUI =>
    SceneMgr.ins()
      .getRunningScene()!
      .children.find((child) => child instanceof LoginUI)!;
  layer().accountInput.text = 'lan';
  BaseUILayerMgr.ins().loadUILayer(Panel_UserProtoUI);
  const before = layer();
  StageShape.ins().offer(() => {});
  await play(2);
  expect(layer()).toBe(before);
  BaseUILayerMgr.ins().releaseUILayer(SceneMgr.ins().getRunningScene()!.getUILayerByName('userProtoUI')!);
  await play(2);
  expect([layer() === before, layer().accountInput.text, StageShape.ins().isWaiting()]).toEqual([false, 'lan', false]);
});

test('turning the window on the way into the world does not lead back to the log-in', async () => {
  start();
  await play(3);
  SceneMgr.ins().regScene(withProps(new Scene(), { getSceneType: () => Scene_Main }));
  SceneMgr.ins().switchScene(Scene_Main);
  StageShape.ins().offer(() => {});
  await play(1);
  expect([scene(), StageShape.ins().isWaiting()]).toEqual([Scene_Main, false]);
});

test('a start that never ends offers to load the page anew, at the lower edge, and never over the making of a role', async () => {
  serveServices({});
  withProps(Stage.ins(), { width: 640, height: 1336 });
  const link = start().children.find((child) => child instanceof ReloadLink)!;
  await play(19);
  expect(link.visible).toBe(false);
  await play(2);
  expect([link.visible, link.y]).toEqual([true, 1225]);
  SceneMgr.ins().pushCreateRoleScene();
  await play(1);
  expect(link.visible).toBe(false);
});
