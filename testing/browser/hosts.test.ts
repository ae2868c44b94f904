import { afterEach, expect, test } from 'vitest';
import { Scene_Main } from '../../src/ids/scenes';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

const Recharge_30Yuan = 2;

let game: Game;
afterEach(() => game.close());

/** Whose role is in the world, once the client shows it too. */
async function inWorld(): Promise<string[]> {
  const scene = await game.page.evaluate('gaproxy.getRunningScene()?.getSceneType()');
  const players = [...game.sandbox.state.players].filter((player) => player.inWorld && player.account);
  return scene === Scene_Main ? players.map((player) => player.account!.name) : [];
}

/** Runs in the page: a mini-game host whose log-in fails at first. */
function beMiniGame(): void {
  let tries = 0;
  const platform: Record<string, unknown> = { getAid: () => 0, getLaunchScene: () => 0 };
  for (const name of ['report', 'reportStep', 'uploadRoleInfo', 'setUserCloudStorage', 'triggerGC']) platform[name] = () => {};
  platform.loginAsync = (done: (answer: object) => void) => setTimeout(() => done(tries++ ? { code: 0, logincode: `try${tries}` } : { code: 1 }), 50);
  Object.assign(window, { platform });
}

/** Runs in the page: an app whose log-in answers as soon as it is asked. */
function beApp(): void {
  const asked: string[] = [];
  const account = { code: 0, userId: 'u7', channelUserName: 'app-mei', token: 'secret-token', urlCheckLogin: 'check', KDUid: 'k7' };
  const callNative = (json: string): void => {
    asked.push(JSON.parse(json).type);
    if (asked.at(-1) === 'login') setTimeout(() => (window as Untyped).SDKLoginCallback(JSON.stringify(account)), 50);
  };
  Object.assign(window, { asked, callNative });
}

test('a mini-game logs in by its host, makes a role at once and loads the rest behind it', async () => {
  game = await Game.open(async ({ state }, page) => {
    state.switches.page = { SDK: 'wx', SDK_TYPE: 3, SDK_NAME: 'mini', WX_GAME: true, LOADING_WX_SCENE: true };
    state.switches.version = { RAND_CREATE_ROLE: 1 };
    await page.addInitScript(beMiniGame);
  });
  await game.tap('btnConfirm');
  await game.enterServer();
  await expect.poll(inWorld).toEqual(['open-try2']);
});

test('a mini-game loads the world while its player still makes a role', async () => {
  game = await Game.open(async ({ state }, page) => {
    state.switches.page = { SDK: 'wx', SDK_TYPE: 3, SDK_NAME: 'mini', WX_GAME: true, LOADING_WX_SCENE: true, CNF_ZIP: true };
    state.switches.version = { CR_LOAD_RES_TICK: 0.1 };
    await page.addInitScript(beMiniGame);
  });
  await game.tap('btnConfirm');
  await game.enterServer();
  await expect.poll(() => game.lines.some((line) => line.includes('enterState_UI_GRP'))).toBe(true);
  await game.tap('btnCreate');
  await expect.poll(inWorld).toEqual(['open-try2']);
  await game.gone('btnCreate');
});

test('an app logs in by its own kit, and no log shows its token', async () => {
  game = await Game.open(async ({ state }, page) => {
    state.switches.page = { SDK: 'native', SDK_TYPE: 2, SDK_NAME: 'app' };
    await page.addInitScript(beApp);
  });
  await game.tap('btnConfirm');
  await game.enterServer();
  await game.tap('btnCreate');
  await expect.poll(inWorld).toEqual(['app-mei']);
  await expect.poll(() => game.page.evaluate('asked')).toEqual(expect.arrayContaining(['closeNativeLoadingView', 'login', 'uploadRoleInfo']));
  expect(game.lines.filter((line) => line.includes('secret-token'))).toEqual([]);
});

test('a web channel’s kit logs in, hears of the role and sells gold', async () => {
  game = await Game.open(async ({ state }, page) => {
    state.switches.page = { SDK: 'h5', SDK_TYPE: 1, SDK_NAME: 'web' };
    await page.addInitScript({ path: 'docs/kit.js' });
  });
  await game.tap('btnConfirm');
  await game.enterServer();
  await game.tap('btnCreate');
  await expect.poll(inWorld).toEqual(['mei']);
  await game.tap('closeBtn', 'createRoleGiftUISkin');
  await game.tap('rechargeBtn', 'mainUISkin');
  await game.tap('rechargeBtn', Recharge_30Yuan);
  await expect.poll(async () => (await game.find('vipLabel', 'rechargeUISkin')).text).toBe('2');
  expect(game.lines.some((line) => line.startsWith('log: role '))).toBe(true);
});
