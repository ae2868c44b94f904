import { beforeEach, expect, test, vi } from 'vitest';
import { tips } from '../../../testing/client';
import { server } from '../../../testing/server';
import { H5NetMgr } from '../../boot/H5NetMgr';
import { LoginLogic } from '../../boot/login/LoginLogic';
import { Clock } from '../../platform/Clock';
import { setOutside, type SocketEvents } from '../../platform/outside';

/** Each socket to the chat server, by its address. */
const sockets: { url: string; events: SocketEvents }[] = [];
beforeEach(() => {
  sockets.length = 0;
  setOutside({
    connect: (url, events) => {
      sockets.push({ url, events });
      return { send() {}, close() {} };
    },
  });
  LoginLogic.setCurServer(1, '测试服', 'host', '7001' as unknown as number);
  vi.spyOn(H5NetMgr.ins(), 'isConnected').mockReturnValue(true);
  server.push('ChatServerInfoNty', { key: 'k', token: 't' });
});
const answerLogin = (status: number): void => {
  const chat = H5NetMgr.ins(2);
  vi.spyOn(chat, 'sendPbObj').mockImplementation((_name, _message, answered) => answered?.(status, {}));
  sockets.at(-1)!.events.open();
  vi.mocked(chat.sendPbObj).mockRestore();
};

test('chat has the port after the game, and comes back by itself as long as the game stands', () => {
  expect(sockets.map(({ url }) => url)).toEqual(['ws://host:7002/']);
  answerLogin(0);
  sockets[0]!.events.close();
  Clock.ins().advance(3000);
  expect(sockets).toHaveLength(2);
  answerLogin(0);
  sockets[1]!.events.close();
  vi.mocked(H5NetMgr.ins().isConnected).mockReturnValue(false);
  Clock.ins().advance(600_000);
  expect(sockets).toHaveLength(2);
});

test('a chat server that stays away is asked five times, ever more seldom; the next log-in begins anew', () => {
  for (let i = 0; i < 20; i++) {
    sockets.at(-1)!.events.error();
    Clock.ins().advance(60_000);
  }
  expect(sockets).toHaveLength(6);
  server.push('ChatServerInfoNty', { key: 'k', token: 't' });
  sockets.at(-1)!.events.error();
  Clock.ins().advance(3000);
  expect(sockets).toHaveLength(8);
});

test('who is refused hears why and is not tried again', () => {
  answerLogin(5);
  Clock.ins().advance(600_000);
  expect([tips, H5NetMgr.ins(2).isConnected(), sockets.length]).toEqual([['chat login fail status:5'], false, 1]);
});
