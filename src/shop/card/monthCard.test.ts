/*
 * Follows one open reminder through the end of the month card and its renewal, with the clock
 * moved by hand and the end of the card supplied by a spy.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { shown } from '../../../testing/overlays';
import { wearSampleSkins } from '../../../testing/skins';
import { NetTimer } from '../../app/NetTimer';
import { SN } from '../../boot/SN';
import { NetMsg_WELFARE_onWelfareMonthCardNty } from '../../ids/netMessages';
import { Panel_MonthCardRenewUI } from '../../ids/panels';
import { FuliMoonCardMgr } from './FuliMoonCardMgr';
import type { MonthCardRenewUI } from './MonthCardRenewUI';

const NOW = 1_000_000;

test('a card that ends while its reminder is open is shown as over, until it is renewed', () => {
  enterTestScene();
  wearSampleSkins();
  // One second is left at first.
  const ends = vi.spyOn(FuliMoonCardMgr.ins(), 'getExpirationTime').mockReturnValue(NOW + 1);
  NetTimer.ins().setServerTime(NOW);
  const panel = openPanel<MonthCardRenewUI>(Panel_MonthCardRenewUI);
  const parts = (): boolean[] => shown(panel.timeGrp, panel.expiredLabel);
  expect([parts(), panel.privilegeLabel.text.split('\n').length]).toEqual([[true, false], 5]);
  // Now equals the end, and that already counts as over.
  NetTimer.ins().setServerTime(NOW + 1);
  panel.update_1s(1);
  expect(parts()).toEqual([false, true]);
  ends.mockReturnValue(NOW + 500);
  // The notice brings no data; it only makes the panel read the end again, which the spy now puts
  // 499 seconds ahead.
  SN.DNM(NetMsg_WELFARE_onWelfareMonthCardNty);
  expect(parts()).toEqual([true, false]);
});
