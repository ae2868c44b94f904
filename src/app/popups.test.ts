import { expect, test, vi } from 'vitest';
import { enterTestScene, isOpen, openPanel } from '../../testing/client';
import { GuajiTrigger } from '../battle/GuajiTrigger';
import { showResult } from '../battle/stage/results';
import { StageShape } from '../boot/StageShape';
import { FightType_Guanqia } from '../ids/fightTypes';
import {
  Panel_BattleFailUI,
  Panel_BattleWinUI,
  Panel_ClickCollectionUI,
  Panel_CreateRoleGiftUI,
  Panel_BagUI,
  Panel_RechargeRedPacketUI,
} from '../ids/panels';
import { Clock } from '../platform/Clock';
import { TextInput } from '../platform/ui/controls';
import { withProps } from '../platform/withProps';
import { MsgTipMgr } from '../common/tip/MsgTipMgr';
import { SceneUtil } from '../world/scene/SceneUtil';
import { GameApp } from './GameApp';
import { openInTurn, PopupQueue } from './popups';
import { UILayerMgr } from './UILayerMgr';

function pass(seconds: number): void {
  for (let i = 0; i < seconds; i++) {
    Clock.ins().advance(1000);
    PopupQueue.ins().update_1s();
  }
}

test('what opens by itself comes one by one, in the field, and after a pause', () => {
  const input = enterTestScene().addChild(withProps(new TextInput(), { width: 100, height: 30 }));
  const inField = vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(false);
  openInTurn(Panel_CreateRoleGiftUI);
  openInTurn(Panel_ClickCollectionUI);
  pass(5);
  expect(isOpen(Panel_CreateRoleGiftUI)).toBe(false);
  inField.mockReturnValue(true);
  input.setFocus();
  pass(5);
  expect(isOpen(Panel_CreateRoleGiftUI)).toBe(false);
  input.leaveFocus();
  pass(2);
  expect([isOpen(Panel_CreateRoleGiftUI), isOpen(Panel_ClickCollectionUI)]).toEqual([true, false]);
  pass(5);
  UILayerMgr.ins().releaseAllUILayers();
  pass(1);
  expect(isOpen(Panel_ClickCollectionUI)).toBe(false);
  pass(1);
  expect(isOpen(Panel_ClickCollectionUI)).toBe(true);
});

test('the world takes the shape of a turned device when nothing takes the player up, and no red packet is lost with it', () => {
  enterTestScene();
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  const reshape = vi.spyOn(GameApp.ins(), 'reshapeMainScene').mockImplementation(() => {});
  StageShape.ins().offer(() => {});
  openPanel(Panel_RechargeRedPacketUI);
  pass(3);
  expect(reshape).not.toHaveBeenCalled();
  UILayerMgr.ins().releaseAllUILayers();
  pass(1);
  expect(reshape).toHaveBeenCalled();
});

test('a stage that the role wins by itself only floats its gains over a panel in use; a loss is told afterwards', () => {
  enterTestScene();
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  GuajiTrigger.ins().setAutoFight(true);
  const end = { fightType: FightType_Guanqia, param1: 1, gainTipsNty: { itemlist: [{ itemId: 1001, count: 1 }] } as never };
  openPanel(Panel_BagUI);
  showResult({ ...end, won: true });
  expect([isOpen(Panel_BattleWinUI), MsgTipMgr.ins().hasTips()]).toEqual([false, true]);
  showResult({ ...end, won: false, gainTipsNty: null });
  expect(isOpen(Panel_BattleFailUI)).toBe(false);
  UILayerMgr.ins().releaseAllUILayers();
  vi.spyOn(MsgTipMgr.ins(), 'hasTips').mockReturnValue(false);
  pass(3);
  expect(isOpen(Panel_BattleFailUI)).toBe(true);
  UILayerMgr.ins().releaseAllUILayers();
  showResult({ ...end, won: true });
  expect(isOpen(Panel_BattleWinUI)).toBe(true);
});
