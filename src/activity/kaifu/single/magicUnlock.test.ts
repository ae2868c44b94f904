/*
 * Checks the unlock panel at its three turning points: just below the last step, exactly on it,
 * and bought outright. Each test pushes the recharge state before opening the panel and then reads
 * the labels and the claims that were sent.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { question, shown, tap } from '../../../../testing/overlays';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Activity_KaifuMagicLimitTimeUnlock } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_MagicLimitTimeUnlockUI } from '../../../ids/panels';
import type { MagicLimitTimeUnlockUI } from './MagicLimitTimeUnlockUI';

const actId = Activity_KaifuMagicLimitTimeUnlock;
/**
 * Collects the row ids of all claims sent so far, so expected lists grow within a test.
 */
const claimed = (): number[] => server.sent.filter(({ name }) => name === 'ActivityGetReq').map(({ message }) => message.cfgId);
/**
 * Pushes first and opens second, so the panel's first drawing already has the state.
 */
function open(info: object): MagicLimitTimeUnlockUI {
  server.push('GenerateTotalRechargeNty', { actId, ...info });
  return openPanel(Panel_MagicLimitTimeUnlockUI);
}
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  const row = { plan: 1, reward: [[1001, 1]] };
  // Rows 1 and 2 form the plan under test, with 98 as its last step. Row 3 belongs to another
  // plan; if it were counted, the last step would cost 1.
  IntfcProxy.getCnfMgr().registerTables({
    fm_limit_unlock: { 1: { ...row, money: 30 }, 2: { ...row, money: 98 }, 3: { plan: 2, money: 1 } },
  } as never);
  DotMgr.ins().initDotTree();
  runActivities(actId);
});

test('who is short of the last step is offered the unlock for money', () => {
  // One yuan short of 98: the button offers the purchase, and the tap asks a question instead of
  // sending a claim.
  const panel = open({ rmb: 97, gifts: [1] });
  expect([panel.unlockBtn.label, ...shown(panel.canGetImg)]).toEqual(['免费解锁', false]);
  tap(panel.unlockBtn);
  expect([question().msgLabel.text, claimed()]).toEqual(['充值1588元可立即解锁，累计充值满98元可免费解锁', []]);
});

test('who has recharged exactly the last step takes the great gift, and its box too', () => {
  // The comparison includes the limit, so 98 of 98 is enough.
  const panel = open({ rmb: 98, gifts: [1] });
  expect([
    panel.rechargeBar.value,
    panel.unlockBtn.label,
    ...shown(panel.canGetImg),
    DotMgr.ins().isDotActive(Badge.MagicLimitTimeUnlockDraw),
  ]).toEqual([98, '领取大奖', true, true]);
  tap(panel.unlockBtn);
  expect([question(), claimed()]).toEqual([undefined, [2]]);
  const first = panel.boxList[0];
  const last = Reflect.get(panel, 'box2') as (typeof panel.boxList)[0];
  tap(first.rewardItem.iconImg); // is taken
  // Step 1 is in gifts, so the tap above sent nothing. The refusal ends the pending claim of step
  // 2, which may then be sent anew.
  server.last('ActivityGetReq').refuse();
  tap(last.rewardItem.iconImg);
  tap(last.rewardItem.iconImg);
  // Two taps on the last box add one claim, as the second falls while the first is unanswered.
  expect(claimed()).toEqual([2, 2]);
});

test('who has bought the unlock takes the great gift, which ends the offer', () => {
  // No sum is given, so it counts as 0: the full bar and the claim text come from the mark alone.
  const panel = open({ specialMark: true });
  expect([panel.unlockBtn.label, panel.rechargeBar.value]).toEqual(['领取大奖', 98]);
  tap(panel.boxList[0].rewardItem.iconImg); // boxes go by the money alone
  tap(panel.unlockBtn);
  expect(claimed()).toEqual([2]);
  // Once the last id is among the gifts, button and claim mark give way to the mark of a claimed
  // reward.
  server.push('GenerateTotalRechargeNty', { actId, specialMark: true, gifts: [2] });
  expect(shown(panel.unlockBtn, panel.gotImg, panel.canGetImg)).toEqual([false, true, false]);
});
