/*
 * Opens both dialogs through `BaseUILayerMgr` in a test scene and checks which callbacks each
 * button of the question box triggers, in which order, and when the reconnect dialog confirms by
 * itself.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene } from '../../../testing/client';
import { Panel_BaseConfirmUI, Panel_BaseReconnectUI } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import type { Scene } from '../Scene';
import { BaseConfirmUI } from './BaseConfirmUI';
import { BaseReconnectUI } from './BaseReconnectUI';
import { BaseUILayerMgr } from './BaseUILayerMgr';

const opened = <Panel>(scene: Scene): Panel => scene.getUILayerByName('reconnectUI') as Panel;

test.each([
  ['closeBtn', []],
  ['cancelBtn', ['cancel']],
  ['confirmBtn', ['tick false', 'confirm']],
])('the question box by its %s', (name, told) => {
  const scene = enterTestScene();
  const heard: string[] = [];
  // Returns a callback that records its name, so `heard` also shows the order of the calls.
  const hear = (what: string) => () => void heard.push(what);
  const data = BaseConfirmUI.toConfirmData('?', null, hear('confirm'), hear('cancel'), (ticked) => void heard.push(`tick ${ticked}`));
  BaseUILayerMgr.ins().loadUILayer(Panel_BaseConfirmUI, data);
  const box = scene.getUILayerByName('confirmUI') as BaseConfirmUI;
  const button = name === 'closeBtn' ? box.bgComp.closeBtn! : name === 'cancelBtn' ? box.cancelBtn : box.confirmBtn;
  button.emit(Ev_Tap);
  // Whichever button was tapped, the id must be free again.
  expect([heard, BaseUILayerMgr.ins().hasUILayer(Panel_BaseConfirmUI)]).toEqual([told, false]);
});

test('a lost connection is confirmed after ten seconds, unless it waits for the player', () => {
  const scene = enterTestScene();
  const again = vi.fn();
  const open = (notick: boolean): BaseReconnectUI => {
    BaseUILayerMgr.ins().loadUILayer(Panel_BaseReconnectUI, BaseReconnectUI.toConfirmData('gone', null, again, notick));
    return opened(scene);
  };
  const dialog = open(false);
  // Leaves 9.5 s, which the label rounds up to 10.
  scene.update(0.5);
  expect(dialog.tickLabel.text).toMatch(/^10\D/);
  // Down to 0.5 s: still waiting.
  scene.update(9);
  expect(again).not.toHaveBeenCalled();
  // Now at -0.5, so the dialog confirms and closes, which frees its id for the second one.
  scene.update(1);
  expect(again).toHaveBeenCalledTimes(1);
  const patient = open(true);
  scene.update(60);
  // The 1 is the call from the first dialog; a whole minute adds none.
  expect([again.mock.calls.length, patient.closed, patient.tickLabel.visible]).toEqual([1, false, false]);
});
