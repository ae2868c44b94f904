/*
 * Logs a role in on three screen sizes and takes the HUD through a field fight, an opened chat, a
 * stage fight and the town. In each state it hit-tests the middle of the HUD's controls and notes
 * those that something else covers. The findings are compared once at the end, so one failure
 * shows the states side by side.
 */
import { expect, test } from 'vitest';
import { GmUI } from '../src/app/GmUI';
import type { AnyPanel } from '../src/app/PanelUILayer';
import { UILayerMgr } from '../src/app/UILayerMgr';
import { Main_Town } from '../src/app/values';
import { reqGuanqiaDungeonChallenge } from '../src/battle/challenge';
import { BattleUI } from '../src/battle/ui/BattleUI';
import { SceneMgr } from '../src/boot/SceneMgr';
import { setLogicalScreen } from '../src/boot/screen';
import { SN } from '../src/boot/SN';
import { MainBattleUI } from '../src/hud/battle/MainBattleUI';
import { MainTownUI } from '../src/hud/MainTownUI';
import { MainUI } from '../src/hud/MainUI';
import { FightType_Guaji, FightType_Guanqia } from '../src/ids/fightTypes';
import { LocalMsg_MainUI_Switch } from '../src/ids/localMessages';
import { Ev_Tap } from '../src/platform/events';
import { middle, Stage } from '../src/platform/Stage';
import { withProps } from '../src/platform/withProps';
import { isCutOff } from './coverOf';
import { nameOf, nodesBelow } from './sweeps/nodes';
import { holdSteady } from './sweeps/steady';
import { World } from './sweeps/world';

const SECONDS_TO_A_FIGHT = 60;

type Hud<Panel> = new () => Panel;
/**
 * Looks only at direct children of the running scene. A HUD that is not there comes back as
 * undefined despite the type, and the caller then throws.
 */
function hud<Panel extends AnyPanel>(Kind: Hud<Panel>): Panel {
  const { children } = SceneMgr.ins().getRunningScene()!;
  return children.find((node): node is Panel => node instanceof Kind)!;
}
/** The controls of these HUDs that a finger on their middle does not reach, each with what it reaches instead. */
function outOfReach(...huds: Hud<AnyPanel>[]): string[] {
  const shown = huds.flatMap((kind) => nodesBelow(hud(kind))).filter((node) => node.hearsTaps && node.touchEnabled);
  return shown.flatMap((node) => {
    const at = middle(node);
    const hit = Stage.ins().hitTest(at.x, at.y);
    // A hit on a part inside the control counts as reaching it, and a control scrolled out of view
    // is passed over. With no hit at all the entry reads `under nothing`.
    return node.contains(hit) || isCutOff(node, at) ? [] : `${nameOf(node)} under ${hit ? nameOf(hit) : 'nothing'}`;
  });
}

test.each([
  ['phone', 640, 1136],
  ['tall phone', 640, 1385],
  ['tablet', 852, 1136],
])('on a %s nothing lies on the middle of a control of the HUD, whatever runs', (_screen, width, height) => {
  holdSteady();
  const world = new World();
  // Stage and logical screen get the same size, and before the login that brings up the HUD.
  withProps(Stage.ins(), { width, height });
  setLogicalScreen(width, height);
  world.logIn('兰若', 30); // some features are still to be announced
  const fight = (type: number): void => {
    // Runs in steps of a second and stops once the wanted fight shows. If the limit runs out
    // first, the expectation below fails.
    for (let i = 0; i < SECONDS_TO_A_FIGHT && !(hud(BattleUI).visible && hud(BattleUI).fight_type === type); i++) world.run(1000);
    expect(hud(BattleUI)).toMatchObject({ visible: true, fight_type: type });
    // The hit test covers the whole stage, so a panel left open would be reported as lying over
    // the HUD.
    UILayerMgr.ins().releaseAllUILayers();
    world.run(50);
  };
  const found: Record<string, string[]> = {};

  fight(FightType_Guaji);
  found.field = outOfReach(BattleUI, MainBattleUI, MainUI);
  hud(MainBattleUI).chatExpandBtn.emit(Ev_Tap);
  world.run(50);
  found.chat = outOfReach(BattleUI, MainBattleUI, MainUI);

  GmUI.CAN_SKIP_BATTLE = true; // from the first round on
  reqGuanqiaDungeonChallenge(1);
  fight(FightType_Guanqia);
  found.stage = outOfReach(BattleUI, MainBattleUI, MainUI);

  SN.DLM(LocalMsg_MainUI_Switch, { id: Main_Town });
  world.run(50);
  found.town = outOfReach(MainTownUI, MainUI);
  expect(found).toEqual({ field: [], chat: [], stage: [], town: [] });
});
