import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { GameApp } from '../../app/GameApp';
import { UILayerMgr } from '../../app/UILayerMgr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { Panel_ConfirmUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { Ev_Tap } from '../../platform/events';
import { emptyServerState, startOtherRole } from '../../platform/single';
import { askInTurn, askOnce, askWhile, confirm, type Question } from './confirm';
import { ConfirmUI, type ConfirmData } from './ConfirmUI';

const heard: unknown[] = [];
const says =
  (word: string) =>
  (...args: unknown[]): void =>
    void heard.push(word, ...args);
const ask = (data: Partial<ConfirmData> = {}): ConfirmUI =>
  openPanel(Panel_ConfirmUI, {
    ...ConfirmUI.toConfirmData('?', null, says('yes'), says('no'), null),
    closeFunc: says('closed'),
    ...data,
  });
const isOpen = (): boolean => UILayerMgr.ins().hasUILayer(Panel_ConfirmUI);

beforeEach(() => {
  heard.length = 0;
  enterTestScene();
});

test.each([
  ['confirmBtn', ['yes']],
  ['cancelBtn', ['no']],
] as const)('%s closes the question and runs its own function', (button, answer) => {
  ask()[button].emit(Ev_Tap);
  expect([heard, isOpen()]).toEqual([answer, false]);
});

test('the close button has a function of its own', () => {
  ask().bgComp.closeBtn!.emit(Ev_Tap);
  expect([heard, isOpen()]).toEqual([['closed'], false]);
});

test('the check box is reported on confirm, before the answer, and on nothing else', () => {
  const first = ask({ noTipFunc: says('no more') });
  first.noTipCheck.selected = true;
  first.cancelBtn.emit(Ev_Tap);
  const second = ask({ noTipFunc: says('no more') });
  second.noTipCheck.selected = true;
  second.confirmBtn.emit(Ev_Tap);
  expect(heard).toEqual(['no', 'no more', true, 'yes']);
});

test('a countdown confirms by itself', () => {
  const panel = ask({ tick: 5, confirmOnly: true });
  panel.update(0.5);
  expect([panel.confirmTickBtn.label, panel.cancelBtn.visible]).toEqual(['确定(5)', false]);
  panel.update(4.5);
  expect(isOpen()).toBe(true);
  panel.update(0.1);
  expect([heard, isOpen()]).toEqual([['yes'], false]);
});

test('a callback may open the next question', () => {
  ask({ confirmFunc: () => void ask({ msg: 'and now?' }) }).confirmBtn.emit(Ev_Tap);
  expect((UILayerMgr.ins().getUILayer(Panel_ConfirmUI) as ConfirmUI).msgLabel.text).toBe('and now?');
});

test('functions run on their receiver', () => {
  const receiver = { name: 'me' };
  const data = ConfirmUI.toConfirmData('?', receiver, function (this: unknown) {
    heard.push(this);
  });
  openPanel<ConfirmUI>(Panel_ConfirmUI, data).confirmBtn.emit(Ev_Tap);
  expect(heard).toEqual([receiver]);
});

test('a notice without buttons stays', () => {
  const panel = ask({ noBtn: true });
  const { confirmBtn, confirmTickBtn, cancelBtn, bgComp } = panel;
  expect([confirmBtn, confirmTickBtn, cancelBtn, bgComp.closeBtn!].some(({ visible }) => visible)).toBe(false);
});

test('an open question gives way to the notice of a login elsewhere', () => {
  vi.spyOn(PlatformUtil, 'isNeedRefreshWhenAnotherLogin').mockReturnValue(true);
  ask();
  GameApp.ins().handleGameSrvDisconnect_AnotherDeviceLogin();
  expect(UILayerMgr.ins().getUILayer(Panel_ConfirmUI)?.data).toMatchObject({ noBtn: true });
});

test('a question that was ticked away is not asked again, also after a lost line, but another role is asked', () => {
  const question = (ticked: boolean): void => {
    askOnce('forget', { msg: '?', confirmFunc: says('yes') });
    const panel = UILayerMgr.ins().getUILayer(Panel_ConfirmUI) as ConfirmUI | undefined;
    if (!panel) return;
    panel.noTipCheck.selected = ticked;
    panel.confirmBtn.emit(Ev_Tap);
  };
  question(false);
  question(true);
  emptyServerState();
  askOnce('forget', { msg: '?', confirmFunc: says('yes') });
  expect([heard, isOpen()]).toEqual([['yes', 'yes', 'yes'], false]);
  startOtherRole();
  askOnce('forget', { msg: '?', confirmFunc: says('yes') });
  expect([heard.length, isOpen()]).toEqual([3, true]);
});

const box = (): ConfirmUI | undefined => UILayerMgr.ins().getUILayer(Panel_ConfirmUI) as ConfirmUI | undefined;
/** A question about an offer that has a price, or is gone. */
function sell(offer: { price?: number }, asker?: ConfirmUI): ConfirmUI {
  const question = (): Question | void => {
    const { price } = offer;
    if (price) return { msg: `${price}`, confirmFunc: says(`paid ${price}`), cancelFunc: says('no') };
  };
  askWhile(asker, question);
  return box()!;
}

test('what costs more by now is bought only after the player has read that', () => {
  const offer = { price: 30 };
  const panel = sell(offer);
  offer.price = 50;
  panel.confirmBtn.emit(Ev_Tap);
  expect([heard, panel.msgLabel.text]).toEqual([[], '50']);
  panel.update(0.9);
  panel.confirmBtn.emit(Ev_Tap); // a tap that was meant for the old text
  expect(heard).toEqual([]);
  panel.update(0.2);
  panel.confirmBtn.emit(Ev_Tap);
  expect([heard, isOpen()]).toEqual([['paid 50'], false]);
});

test('a question follows its offer each second, and ends with it or with its panel', () => {
  const offer: { price?: number } = { price: 30 };
  const panel = sell(offer);
  offer.price = 50;
  panel.update_1s(1);
  expect(panel.msgLabel.text).toBe('50');
  offer.price = undefined;
  panel.update_1s(1);
  expect(isOpen()).toBe(false);

  const asker = new ConfirmUI(ConfirmUI.toConfirmData(''));
  const second = sell({ price: 30 }, asker);
  asker.clearBaseData();
  second.confirmBtn.emit(Ev_Tap);
  expect([heard, isOpen()]).toEqual([[], false]);
});

test('what a message asks comes after the question that stands, once, and as it is by then', () => {
  confirm({ msg: 'first' });
  let msg = 'old';
  for (let push = 0; push < 2; push++) askInTurn('ceremony', () => ({ msg, confirmFunc: says(msg) }));
  msg = 'new';
  Clock.ins().advance(5000);
  expect(box()!.msgLabel.text).toBe('first');
  box()!.cancelBtn.emit(Ev_Tap);
  Clock.ins().advance(300);
  box()!.confirmBtn.emit(Ev_Tap);
  Clock.ins().advance(300);
  expect([heard, isOpen()]).toEqual([['new'], false]);
});
