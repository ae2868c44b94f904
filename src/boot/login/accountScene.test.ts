import { beforeEach, expect, test, vi } from 'vitest';
import { settle } from '../../../testing/files';
import { serveServices } from '../../../testing/services';
import { wearSampleSkins } from '../../../testing/skins';
import { openTestSockets, type TestSocket } from '../../../testing/sockets';
import { middle, touchAt } from '../../../testing/sweeps/taps';
import { Panel_LoginNoticeUI, Panel_UserProtoUI } from '../../ids/panels';
import { Scene_Account } from '../../ids/scenes';
import { Clock } from '../../platform/Clock';
import { Ev_ItemTap, Ev_Tap } from '../../platform/events';
import { outside } from '../../platform/outside';
import { SceneNode } from '../../platform/SceneNode';
import { Stage } from '../../platform/Stage';
import { BCUtil } from '../BCUtil';
import { BootProxy } from '../BootProxy';
import { PlatformUtil } from '../PlatformUtil';
import { SceneMgr } from '../SceneMgr';
import { BaseUILayerMgr } from '../ui/BaseUILayerMgr';
import type { AccountScene } from './AccountScene';
import { EnterGameUI } from './EnterGameUI';
import { LoginBgUI } from './LoginBgUI';
import { LoginLogic } from './LoginLogic';
import { LoginUI } from './LoginUI';
import { ServerListUI } from './ServerListUI';

const servers = [1, 2, 3].map((id) => ({ id, name: `s${id}`, host: 'host.test', port: 8000 + id }));
const platform = {
  latestserver: { code: 200, latestserver: servers[2] },
  serverlist: { code: 200, serverlist: servers },
  servergrp: { code: 200, servergrp: [{ id: 1, name: 'all', sids: [1, 2, 3] }] },
  sid2serverdata: ({ sid }: { sid: string }) => ({ code: 200, serverdata: { ...servers[Number(sid) - 1], maintain: sid === '2' } }),
  getlastloginlist: {} as object,
  get_role_list: { gamerolelist: [{ role_name: 'mei', lv: 85, career: '3', loginout_time: '5', sid: 1 }] },
  login_game_notice: { data: { ver: 13, auto_pop: 1 } },
};
let sockets: TestSocket[];
let posts: ReturnType<typeof serveServices>;

beforeEach(() => {
  for (const level of ['log', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  sockets = openTestSockets();
  posts = serveServices(platform);
  const mgr = SceneMgr.ins();
  mgr.initRoot(Stage.ins().addChild(new SceneNode()));
  outside.page.gaproxy = new BootProxy(
    () => new Promise(() => {}),
    () => {},
  );
  Clock.ins().onFrame((dt) => mgr.update(dt));
});
async function play(seconds = 0.2): Promise<void> {
  for (let i = 0; i < seconds * 10; i++) {
    Clock.ins().step(100);
    await settle();
  }
}
async function enterScene(data: object | null = { layer_type: 5 }): Promise<void> {
  SceneMgr.ins()._switchScene(Scene_Account, data);
  await play();
}
const scene = (): AccountScene => SceneMgr.ins().getRunningScene() as AccountScene;
const shown = <Panel extends SceneNode>(Kind: new (...args: never[]) => Panel): Panel => {
  const found = scene().children.find((child): child is Panel => child instanceof Kind);
  if (!found) throw new Error(`no ${Kind.name} is shown`);
  return found;
};
const asked = (service: string): number => posts.filter(({ url }) => url.includes(service)).length;
const lastServer = { lastloginserver: { sid: 1, server_name: 's1', host: 'host.test', port: '8001' } };

test('without a channel a name logs in, and the next start remembers it', async () => {
  await enterScene(null);
  shown(LoginUI).btnLogin.emit(Ev_Tap);
  shown(LoginUI).accountInput.text = ' mei ';
  shown(LoginUI).btnLogin.emit(Ev_Tap);
  expect([shown(EnterGameUI).data, PlatformUtil.getChannelUserName(), BCUtil.getLastAccount()]).toEqual([null, 'mei', 'mei']);
});

test('the second tap of a double one closes neither the agreement nor the notice unread', async () => {
  const mgr = BaseUILayerMgr.ins();
  const tapTwice = async (control: SceneNode): Promise<void> => {
    const place = middle(control);
    touchAt(place);
    await play();
    touchAt(place);
  };
  wearSampleSkins();
  await enterScene(null);
  const { accountInput, btnLogin } = shown(LoginUI);
  accountInput.text = 'mei';
  await tapTwice(btnLogin);
  expect(mgr.hasUILayer(Panel_UserProtoUI)).toBe(true);
  touchAt({ x: 1, y: 1 }); // beside it
  await play();
  await tapTwice(shown(EnterGameUI).btnNotice);
  expect(mgr.hasUILayer(Panel_LoginNoticeUI)).toBe(true);
});

test('the way into the game opens when the platform has named a server', async () => {
  SceneMgr.ins()._switchScene(Scene_Account, { layer_type: 5 });
  const { btnEnterGame } = shown(EnterGameUI);
  expect(btnEnterGame.enabled).toBe(false);
  await play();
  expect(btnEnterGame.enabled).toBe(true);
});

test('a server that the platform names only later is chosen then', async () => {
  posts = serveServices({ ...platform, latestserver: { code: 200 } });
  await enterScene();
  const panel = shown(EnterGameUI);
  posts = serveServices(platform);
  expect(panel.btnEnterGame.enabled).toBe(false);
  panel.update_1min(60);
  await play();
  expect([panel.btnEnterGame.enabled, panel.labelSelServer.text]).toEqual([true, 's3']);
});

test('the newest server does not take the place of the last one of a player, which the platform is slow to name', async () => {
  const ask = vi.spyOn(LoginLogic, 'getLastLoginServerAsync').mockImplementation(() => {});
  await enterScene();
  const panel = shown(EnterGameUI);
  panel.update_1min(60);
  await play();
  for (const [answered] of ask.mock.calls) answered({ ...servers[0], account: 'mei' });
  expect([panel.labelLatestServer.text, panel.labelSelServer.text]).toEqual(['s3', 's1']);
});

test('a new player is offered the newest server and the agreement, and picks another server from the list', async () => {
  await enterScene();
  const mgr = BaseUILayerMgr.ins();
  expect([shown(EnterGameUI).labelSelServer.text, mgr.hasUILayer(Panel_UserProtoUI)]).toEqual(['s3', true]);
  shown(EnterGameUI).btnSelectServer.emit(Ev_Tap);
  await play();
  const { grpList, srvList } = shown(ServerListUI);
  expect(grpList.dp!.source.map(({ label }) => label)).toEqual(['我的角色', 'all']);
  expect(srvList.dp!.source.map(({ server_data }) => server_data.name)).toEqual(['s1']);
  srvList.selectedIndex = 0;
  srvList.emit(Ev_ItemTap, 0);
  expect(shown(EnterGameUI).labelSelServer.text).toBe('s1');
  shown(EnterGameUI).doEnter();
  await play();
  expect(sockets.at(-1)!.url).toBe('ws://host.test:8001/');
});

test('a platform that writes filtered lists as records, numbers as text and nothing as an empty list leads to the chosen server', async () => {
  const php = {
    serverlist: { code: 200, serverlist: { 4: servers[0], 7: servers[1] } },
    servergrp: { code: 200, servergrp: { 2: { id: '1', name: 'all', sids: { 1: '1', 5: '2' } } } },
    sid2serverdata: { code: 200, serverdata: [] },
    get_role_list: { gamerolelist: { 3: platform.get_role_list.gamerolelist[0] } },
  };
  posts = serveServices({ ...platform, ...php });
  await enterScene({ layer_type: 4 });
  const { grpList, srvList } = shown(ServerListUI);
  expect(grpList.dp!.source.map(({ label }) => label)).toEqual(['我的角色', 'all']);
  srvList.selectedIndex = 0;
  srvList.emit(Ev_ItemTap, 0);
  shown(EnterGameUI).doEnter();
  await play();
  expect(sockets.at(-1)!.url).toBe('ws://host.test:8001/');
});

test('the last server of the same player stands, that of another is asked for, with news that he has not seen', async () => {
  posts = serveServices({ ...platform, getlastloginlist: lastServer });
  PlatformUtil.setChannelUserName('mei');
  LoginLogic.setLastServer(2, 's2', 'host.test', 8002);
  await enterScene();
  expect([shown(EnterGameUI).labelSelServer.text, asked('getlastloginlist')]).toEqual(['s2', 0]);
  PlatformUtil.setChannelUserName('lan');
  const mgr = BaseUILayerMgr.ins();
  await enterScene();
  expect([asked('getlastloginlist'), mgr.hasUILayer(Panel_LoginNoticeUI), BCUtil.getNoticeVersion()]).toEqual([1, true, '13']);
  await enterScene();
  expect(mgr.hasUILayer(Panel_LoginNoticeUI)).toBe(false);
});

test.each([
  [0, false],
  [3, true],
  [4, false],
])('a server in maintenance after %i taps on the version', async (taps, enters) => {
  await enterScene({ layer_type: 5, serverData: servers[1] });
  for (let i = 0; i < taps; i++) shown(LoginBgUI).tipGrp.emit(Ev_Tap);
  shown(EnterGameUI).doEnter();
  await play();
  expect([sockets.length === 1, shown(EnterGameUI).btnEnterGame.enabled]).toEqual([enters, !enters]);
});

test('the button of a second try waits as long as that of the first', async () => {
  await enterScene({ layer_type: 5, serverData: servers[1] });
  const panel = shown(EnterGameUI);
  panel.doEnter();
  await play(3);
  posts = serveServices({});
  panel.doEnter();
  await play(2);
  expect(panel.btnEnterGame.enabled).toBe(false);
  await play(2.5);
  expect(panel.btnEnterGame.enabled).toBe(true);
});

test('a slow platform that is asked twice leads into the game once', async () => {
  await enterScene({ layer_type: 5, serverData: servers[0] });
  const ask = vi.spyOn(LoginLogic, 'getServerDataBySidAsync').mockImplementation(() => {});
  const enter = vi.spyOn(LoginLogic, 'authEntry');
  for (let tap = 0; tap < 2; tap++) shown(EnterGameUI).doEnter();
  for (const [answered] of ask.mock.calls) answered(servers[0]);
  expect(enter).toHaveBeenCalledTimes(1);
});

test('where the platform wants it, a new player goes straight to the newest server, once a run', async () => {
  outside.page.NEW_USER_AUTO_CREATE_ROLE = 1;
  SceneMgr.ins()._switchScene(Scene_Account, { layer_type: 5 });
  expect(shown(EnterGameUI).uiGrp.visible).toBe(false);
  await play(1);
  expect(sockets.map(({ url }) => url)).toEqual(['ws://host.test:8003/']);
  await enterScene();
  expect([sockets.length, shown(EnterGameUI).uiGrp.visible]).toEqual([1, true]);
});

test('an answer that comes when the player has gone on changes nothing', async () => {
  outside.page.NEW_USER_AUTO_CREATE_ROLE = 1;
  SceneMgr.ins()._switchScene(Scene_Account, { layer_type: 5 });
  SceneMgr.ins().switchAccountSceneLayer(4);
  await play(4);
  expect(sockets).toHaveLength(0);
});

test('without any service the player still gets to the button', async () => {
  posts = serveServices({});
  await enterScene({ layer_type: 5, serverData: servers[0] });
  await play(4);
  shown(EnterGameUI).doEnter();
  await play();
  expect(sockets).toHaveLength(1);
  SceneMgr.ins().switchAccountSceneLayer(4);
  await play();
  expect(shown(ServerListUI).btnRetry.visible).toBe(true);
});
