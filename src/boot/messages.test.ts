import { expect, test, vi } from 'vitest';
import { connectTestServer, server } from '../../testing/server';
import { IntfcProxy } from '../engine/IntfcProxy';
import { forgetAll } from '../platform/single';
import { LocalMsgDispatcher } from './LocalMsgDispatcher';
import { MsgHdlr, push, request } from './MsgHdlr';
import { NetMsgHdlr } from './NetMsgHdlr';
import { PbUtil } from './PbUtil';

const ASK = 900_001;
const NEWS = 900_002;
const steps: string[] = [];
const step = (name: string) => () => void steps.push(name);

class SampleMsgHdlr extends MsgHdlr {
  static override requests = {
    [ASK]: request('RoleReNameReq', (p: { newName: string }) => p, step('apply'), {
      before: step('before'),
      sent: step('sent'),
      dotsFirst: [[1]],
      after: step('after'),
      dots: (_reply, { newName }) => [[2, newName.length]],
      refused: (_params, status) => void steps.push(`refused ${status}`),
    }),
  };
  static override pushes = { [NEWS]: push('RoleReNameCountNty', step('receive'), [[3]]) };
  static override namedPushes = [push('ZeroPointNty')];
}

/** Without the game's own handlers. */
function start(): void {
  steps.length = 0;
  forgetAll();
  connectTestServer();
  IntfcProxy.regNetMsgHdlr(NetMsgHdlr.ins());
  vi.spyOn(MsgHdlr, 'raiseDots').mockImplementation((dots) => dots.forEach((dot) => steps.push(`dot ${dot.join()}`)));
  SampleMsgHdlr.init();
}

test('a reply changes the manager first, then every listener hears of it, then who asked; badges come last', () => {
  start();
  NetMsgHdlr.ins().addMsgHdlr(ASK, step('listener'));
  NetMsgHdlr.ins().requestMsg(ASK, { newName: 'abc' }, step('callback'), null, step('asker refused'));
  server.last('RoleReNameReq').reply();
  expect(steps).toEqual(['before', 'sent', 'apply', 'dot 1', 'listener', 'callback', 'after', 'dot 2,3']);
  steps.length = 0;
  server.last('RoleReNameReq').refuse(7);
  expect(steps).toEqual(['refused 7', 'asker refused']);
});

test('a push reaches its listeners by number and by name, after the manager and before the badges', () => {
  start();
  NetMsgHdlr.ins().addMsgHdlr(NEWS, step('by number'));
  NetMsgHdlr.ins().addMsgHdlr('RoleReNameCountNty', step('by name'));
  NetMsgHdlr.ins().addMsgHdlr('ZeroPointNty', step('without a number'));
  server.push('RoleReNameCountNty');
  server.push('ZeroPointNty');
  expect(steps).toEqual(['receive', 'by number', 'by name', 'dot 3', 'without a number']);
});

test('a panel that closes on a message keeps the next one from nothing', () => {
  const heard: string[] = [];
  const closing = (): void => {
    heard.push('closing');
    NetMsgHdlr.ins().retireMsgHdlr(5, closing);
  };
  for (const listener of [closing, () => heard.push('next')]) NetMsgHdlr.ins().addMsgHdlr(5, listener);
  NetMsgHdlr.ins().dispatchMsg(5);
  NetMsgHdlr.ins().dispatchMsg(5);
  expect(heard).toEqual(['closing', 'next', 'next']);
});

test.each([
  ['the local bus calls all who listened at the beginning', LocalMsgDispatcher.ins, ['a', 'b', 'c']],
  ['the net registry skips who moves into a place already visited', NetMsgHdlr.ins, ['a', 'c']],
])('%s', (_name, registry, called) => {
  const bus = registry();
  const heard: string[] = [];
  const [add, remove] = bus instanceof NetMsgHdlr ? [bus.addMsgHdlr, bus.removeMsgHdlr] : [bus.addMsgListener, bus.removeMsgListener];
  const a = (): void => {
    heard.push('a');
    remove.call(bus, 5, a);
    add.call(bus, 5, late);
  };
  const late = (): void => void heard.push('late');
  for (const listener of [a, () => heard.push('b'), () => heard.push('c')]) add.call(bus, 5, listener);
  bus.dispatchMsg(5);
  expect(heard).toEqual(called);
});

test('too many listeners, a double one and a missing number are told', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const net = NetMsgHdlr.ins();
  const first = (): void => {};
  expect([net.addMsgHdlr(0, first), net.addMsgHdlr(1, first), net.addMsgHdlr(1, first)]).toEqual([false, true, false]);
  expect(LocalMsgDispatcher.ins().addMsgListener(0, first)).toBe(true);
  warn.mockClear();
  for (let i = 2; i <= 11; i++) net.addMsgHdlr(1, () => {});
  expect(warn.mock.calls).toEqual([['NetMsgHdlr.addMsgHdlr cblist is to many, forget to NetMsgHdlr.removeMsgHdlr?', 1]]);
});

test('key and value pairs: the later one wins', () => {
  const pairs = [
    { ck: 1, cv: 5 },
    { ck: 1, cv: 7 },
  ];
  expect(PbUtil.KvArray2Dict(pairs)).toEqual({ 1: 7 });
  expect(PbUtil.Array2KvArray(PbUtil.KvArray2Array(pairs, 'id', 'count'), 'id', 'count')).toEqual(pairs);
});
