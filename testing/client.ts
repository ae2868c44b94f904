import { sampleTables } from '../sandbox/data/tables';
import { DotMgr } from '../src/app/dot/DotMgr';
import { features } from '../src/app/features';
import type { AnyPanel } from '../src/app/PanelUILayer';
import { registerFeatures, startFeatures } from '../src/app/startFeatures';
import { UILayerMgr } from '../src/app/UILayerMgr';
import { GameData } from '../src/boot/GameData';
import { LocalMsgDispatcher } from '../src/boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../src/boot/NetMsgHdlr';
import { Scene } from '../src/boot/Scene';
import { SceneMgr } from '../src/boot/SceneMgr';
import { StrUtil } from '../src/boot/StrUtil';
import { CnfMgr } from '../src/engine/CnfMgr';
import { groupEntry } from '../src/engine/groups';
import { IntfcProxy } from '../src/engine/IntfcProxy';
import { MCFtry } from '../src/engine/mc/MCFtry';
import { PSFtry } from '../src/engine/particle/PSFtry';
import { RESHash } from '../src/engine/RESHash';
import { SoundMgr } from '../src/engine/SoundMgr';
import { Clock } from '../src/platform/Clock';
import { alone, outside, setOutside } from '../src/platform/outside';
import { Resources } from '../src/platform/res/Resources';
import { forgetAll } from '../src/platform/single';
import { Stage } from '../src/platform/Stage';
import { Component } from '../src/platform/ui/Component';
import { plainSkin } from '../src/platform/ui/plainSkin';
import { Skins } from '../src/platform/ui/skins';
import { connectTestServer } from './server';

/** As text, so that each test gets its own rows. */
const sampleRows = Object.fromEntries(Object.entries(sampleTables()).map(([name, table]) => [name, JSON.stringify(table)]));

/** The client without a screen, as a fresh page: every test starts from it. */
export function startClient(): void {
  forgetAll();
  setOutside(alone());
  outside.page.gaproxy = {
    addMsgTip: (text: string) => tips.push(text),
    getRunningScene: () => SceneMgr.ins().getRunningScene(),
    clearUICache: () => {},
  };
  tips.length = 0;
  Component.skins = (owner) => plainSkin(owner);
  Skins.ins().define('*', ''); // plain ones only, and at once
  Resources.ins().groupEntry = groupEntry;
  IntfcProxy.regCnfMgr(new CnfMgr());
  IntfcProxy.getCnfMgr().registerCnfGrp('samples', sampleRows);
  StrUtil.ins().init();
  connectTestServer();
  IntfcProxy.regSoundMgr(new SoundMgr());
  IntfcProxy.getSoundMgr().setSilent(true);
  IntfcProxy.regRESHash(new RESHash());
  IntfcProxy.regMCFtry(new MCFtry());
  IntfcProxy.regPSFtry(new PSFtry());
  IntfcProxy.regGameData(new GameData());
  IntfcProxy.regLocalMsgDispatcher(LocalMsgDispatcher.ins());
  IntfcProxy.regNetMsgHdlr(NetMsgHdlr.ins());
  registerFeatures(features);
  startFeatures(features);
}

/** The floating tips so far. */
export const tips: string[] = [];

/** Tables of the test's own, in place of the sample game's of the same names. */
export const tables = (own: Record<string, object>): void => IntfcProxy.getCnfMgr().registerTables(own);

/** An empty scene on the stage, so that panels can open. */
export function enterTestScene(): Scene {
  const scene = new Scene();
  Stage.ins().addChild(scene);
  SceneMgr.ins().setRunningScene(scene);
  return scene;
}

/** The clock and the scene go on by so many seconds. */
export function pass(scene: Scene, seconds: number): void {
  Clock.ins().advance(seconds * 1000);
  scene.update(seconds);
}

/** Opens a panel through the panel manager; throws when it did not open. */
export function openPanel<Panel extends AnyPanel>(id: number, data?: object): Panel {
  UILayerMgr.ins().loadUILayer(id, data);
  const panel = UILayerMgr.ins().getUILayer(id);
  if (!panel) throw new Error(`panel ${id} did not open`);
  return panel as Panel;
}
export const isOpen = (panel: number): boolean => UILayerMgr.ins().hasUILayer(panel);

/** Whether a badge is lit, by its dot type. */
export const lit = (dotType: number): boolean => DotMgr.ins().isDotActive(dotType);
