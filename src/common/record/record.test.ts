/*
 * Opens the record panel in a test scene and checks what its rows show and what a tap on them
 * does, then checks a ranking row by itself. Logs are put into the manager first and the message
 * is announced afterwards, because the panel is already open and fills its list on that
 * announcement. The rows are read from the list's renderers, so the list has to be laid out before
 * they are looked up.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { UILayerMgr } from '../../app/UILayerMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { MijiFightMgr } from '../../growth/xiantong/miji/MijiFightMgr';
import { NetMsg_LINGMAI_ViewMineContendLog, NetMsg_XIANTONG_onChestFightLogNty } from '../../ids/netMessages';
import { Panel_CommonRecordUI } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import type { List } from '../../platform/ui/controls';
import { CommonRankItem_IR } from './CommonRankItem_IR';
import type { CommonRecord_IR } from './CommonRecord_IR';
import type { CommonRecordUI } from './CommonRecordUI';

/**
 * The name carries a tag on purpose, so that a row which parsed it as markup would be caught.
 */
const log = (logTime: number, logType: number, status: number): object => ({ logTime, logType, status, name: '<b>青衣', roleId: 1, itemId: 1009 });
const rows = (panel: CommonRecordUI, count: number): CommonRecord_IR[] =>
  Array.from({ length: count }, (_, i) => (panel.recordScroller.viewport as List).getRendererAt(i) as CommonRecord_IR);

test('fights for books are listed newest first, and a robbed player may take revenge', () => {
  enterTestScene();
  const panel = openPanel<CommonRecordUI>(Panel_CommonRecordUI);
  MijiFightMgr.ins().setLogInfos([log(100, 1, 1), log(200, 2, 1)] as never);
  SN.DNM(NetMsg_XIANTONG_onChestFightLogNty);
  // Lays the list out at once; without it the renderers that rows() looks up might not exist yet.
  panel.recordScroller.viewport!.validateNow();
  // The logs were given with time 100 before 200, so the later one standing at index 0 proves the
  // sorting.
  const [robbed, won] = rows(panel, 2);
  expect([robbed.logStatusLabel.text, robbed.logStatusLabel.underline, won.logStatusLabel.text, won.logStatusLabel.underline]).toEqual([
    '复仇',
    true,
    '成功',
    false,
  ]);
  // The tag is still there as plain text, and role id 1 gives server part 0.
  expect(robbed.logLabel.text).toContain('<b>青衣.S0');
  // A tap on the label of a won fight must leave the panel open; only the underlined one leads
  // away and closes it.
  won.logStatusLabel.emit(Ev_Tap);
  expect(UILayerMgr.ins().hasUILayer(Panel_CommonRecordUI)).toBe(true);
  robbed.logStatusLabel.emit(Ev_Tap);
  expect(UILayerMgr.ins().hasUILayer(Panel_CommonRecordUI)).toBe(false);
});

test('the log of the mines is asked for', () => {
  enterTestScene();
  // The stub keeps the request from going out and records it for the check below.
  const ask = vi.spyOn(NetMsgHdlr.ins(), 'requestMsg').mockImplementation(() => {});
  openPanel(Panel_CommonRecordUI, { logType: 2 });
  expect(ask.mock.lastCall?.[0]).toBe(NetMsg_LINGMAI_ViewMineContendLog);
});

// Rank 3 has a picture and no text, while rank 4 has the text instead. Id 2 ** 32 is the first
// with server part 1, hence S1; id 0 is a place nobody holds, with a filler name and another
// colour.
test.each([
  [{ id: 2 ** 32, rank: 3, name: '青衣', score: 5 }, ['86baidi', true, '', '青衣.S1', 0x0188b5]],
  [{ id: 0, rank: 4, name: '', score: 0 }, ['86huangdi', false, '第4名', '虚位以待', 0x884803]],
])('a place of a ranking: %o', (data, expected) => {
  const row = new CommonRankItem_IR();
  row.data = data;
  row.buildSkin();
  expect([row.bgImg.source, row.rankImg.visible, row.rankLabel.text, row.nameLabel.text, row.nameLabel.textColor]).toEqual(expected);
});
