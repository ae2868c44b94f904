/*
 * Follows the red packets from the server's messages through the manager to the badge, the page
 * and the tip. Before each test a scene is entered and a table of three packets, two shares each,
 * is registered. The packets' state is set by pushed messages, mostly through `tell`, so the
 * message handler is tested along with the manager.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { sentNames, shown, tap, watchPanels } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { LocalMsgDispatcher } from '../../../boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { DAY } from '../../../common/timeUnits';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Activity_FestivalRedPacket } from '../../../ids/activities';
import { AttrType_Coin } from '../../../ids/attrTypes';
import { LocalMsg_FESTIVALREDPACKET_Clear } from '../../../ids/localMessages';
import { NetMsg_FESTIVALREDPACKET_Rob } from '../../../ids/netMessages';
import { Panel_FestivalActivityUI, Panel_FestivalRedPacketInfoTipUI, Panel_RedPacketBaseTipUI } from '../../../ids/panels';
import type { FestivalActivityUI } from '../FestivalActivityUI';
import { Tab_RedPacket } from '../festivalTabs';
import { type FestivalRedPacketInfoTipUI, FestivalRedPacketReceivedItem } from './FestivalRedPacketInfoTipUI';
import { FestivalRedPacketMgr } from './FestivalRedPacketMgr';
import { FestivalRedPacketItem, type SubFestivalRedPacketUI } from './SubFestivalRedPacketUI';

/** The badge of its icon, and the part that a visit puts out. */
const TITLE = 1355;
/**
 * Put out by hand in the badge test, so that it can't light the badge in place of the packets.
 */
const VISIT = 1353;

beforeEach(() => {
  enterTestScene();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  // Type 3 is the coin, which the check of the currency relies on. With a limit of 2, a count of 1
  // leaves a share and a count of 2 leaves none.
  const row = { type: 3, up_limit: 2, total_money: 100_000, desc: '' };
  IntfcProxy.getCnfMgr().registerTables({
    ganen_red_packet_party: {
      1: { ...row, time: '10:00' },
      2: { ...row, time: '12:30', total_money: 100_001 },
      3: { ...row, time: 'noon' },
    },
  });
  runActivities(Activity_FestivalRedPacket);
});
/**
 * Pushes the state of packets 1 to 3: those of which the player has a share, and how many shares
 * of each are gone. A packet without a count keeps the one it had that day, or 0.
 */
const tell = (receivedList: number[], ...counts: [id: number, count: number][]): void =>
  server.push('Festivalredpacket30595Nty', { redPacketIdList: [1, 2, 3], receivedList, receivedCnt: counts.map(([ck, cv]) => ({ ck, cv })) });

test('the badge burns while a packet can be opened', () => {
  DotMgr.ins().initDotTree();
  DotMgr.ins().closeDotForever(VISIT);
  const isLit = (): boolean => DotMgr.ins().isDotActive(TITLE);
  // The player already has a share of 1 and 2, so the badge hangs on packet 3 alone: one of its
  // two shares is gone here, both in the next message.
  tell([1, 2], [3, 1]);
  expect(isLit()).toBe(true);
  tell([1, 2], [3, 2]);
  expect(isLit()).toBe(false);
});

test('the latest packet stands first, and each says why it can no longer be opened', () => {
  // Gives each packet another state: 2 is received though a share is left, 1 is used up without
  // the player, and 3 is open.
  tell([2], [1, 2], [2, 1]);
  const all = FestivalRedPacketMgr.ins().getRedPacketList();
  // The time outweighs the bonus for open packets here: 2 gets 2 + 45000 + 1000 = 46002, 1 gets 1
  // + 36000 = 36001, and 3, whose time "noon" can't be split and counts as 0, gets 3 + 10000 =
  // 10003. The amounts lie on both sides of the limit: 100000 is written out, 100001 is shortened.
  expect(all.map(({ id, canRob, stateStr, moneyStr }) => [id, canRob, stateStr, moneyStr])).toEqual([
    [2, false, '已领取', '总额10万'],
    [1, false, '已抢光', '总额100000'],
    [3, true, '', '总额100000'],
  ]);
});

test('a packet is opened once, and its row changes when the server tells the new state', () => {
  tell([]);
  const hub = openPanel<FestivalActivityUI>(Panel_FestivalActivityUI, { tabType: Tab_RedPacket });
  const page = hub._subLayers.get(Tab_RedPacket) as SubFestivalRedPacketUI;
  // Looked up again at each use, since a refresh may put another row on top. With all three open
  // the first is packet 2, which has the latest time.
  const first = (): FestivalRedPacketItem => rowsOf(page.redPacketList, FestivalRedPacketItem)[0]!;
  const opened = watchPanels();
  tap(first().robGrp);
  // Comes before any reply, so it must not send a second request.
  tap(first().robGrp);
  expect(sentNames()).toEqual(['FestivalredpacketRobReq']);
  // This push, not the reply after it, changes the row. Packet 2 stays on top by a single point: 2
  // + 45000 + 1000 = 46002 against 1 + 36000 + 10000 = 46001 for packet 1, which is still open.
  tell([2], [2, 1]);
  server.last('FestivalredpacketRobReq').reply({ redPacketId: 2, redPacketMoney: 50 });
  expect(opened).toEqual([[Panel_RedPacketBaseTipUI, expect.objectContaining({ count: 50, attrType: AttrType_Coin })]]);
  expect(shown(first().robGrp, first().noRobGrp)).toEqual([false, true]);
});

test('a packet that was taken on the page flies no more', () => {
  const cleared: unknown[] = [];
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_FESTIVALREDPACKET_Clear, (taken) => cleared.push(taken));
  server.push('FestivalRedPacketDispatchNty', { redPacketTypeList: [1, 2] });
  NetMsgHdlr.ins().requestMsg(NetMsg_FESTIVALREDPACKET_Rob, { id: 1 });
  server.last('FestivalredpacketRobReq').reply({ redPacketId: 1, redPacketMoney: 50 });
  // The reply has taken packet 1 out of the queue, so 2 is the next to fly, and the local message
  // has named packet 1 once.
  expect([FestivalRedPacketMgr.ins().getOneNewRedPacketId(), cleared]).toEqual([2, [{ id: 1 }]]);
});

test('announced packets fly once a day, and are full again on the next', () => {
  const mgr = FestivalRedPacketMgr.ins();
  const announce = (...redPacketTypeList: number[]): void => server.push('FestivalRedPacketDispatchNty', { redPacketTypeList });
  // Takes up to two packets out of the queue, so a second call sees only what the first has left;
  // 0 stands for an empty queue.
  const flying = (): number[] => [mgr.getOneNewRedPacketId(), mgr.getOneNewRedPacketId()];
  announce(1);
  // Packet 1 is announced a second time but queued once, because the day's set already holds it.
  announce(1, 2);
  expect([flying(), flying()]).toEqual([
    [1, 2],
    [0, 0],
  ]);
  tell([], [1, 2]);
  expect(mgr.isCanRob(1)).toBe(false);
  // The manager notices the new day only at the next push, when the midnight it remembers differs
  // from the current one.
  NetTimer.ins().setServerTime(NetTimer.ins().getServerTime() + DAY);
  announce(1);
  // Brings no counts, so that packet 1 can be opened again is due to the clearing at the start of
  // the day and not to this message.
  tell([]);
  expect([flying(), mgr.isCanRob(1)]).toEqual([[1, 0], true]);
});

// Packet 1 has two shares, so both pairs use it up: of 50 and 60 the second is marked, of two
// equal ones the first. A lone 60 gets no mark, as one share is still to come.
test.each([
  [
    [50, 60],
    [false, true],
  ],
  [
    [60, 60],
    [true, false],
  ],
  [[60], [false]],
])('of shares of %j the best is marked when the packet is empty: %j', (shares, marks) => {
  const roleInfos = shares.map((receivedMoney) => ({ roleName: '<b>青衣', receivedMoney, roleCareer: 1, type: AttrType_Coin }));
  const panel = openPanel<FestivalRedPacketInfoTipUI>(Panel_FestivalRedPacketInfoTipUI, { redPacketId: 1, roleInfos });
  expect(rowsOf(panel.receiverScroller, FestivalRedPacketReceivedItem).map(({ bestLab }) => bestLab.visible)).toEqual(marks);
});
