/*
 * Supplies sample contents for shared panels: `samples` maps a panel id to the `data` it shows, to
 * a `prepare` callback, or to both. The callbacks set up what `data` does not carry, such as a
 * reward source or the entries of a log. `fillBag` works through the test server instead, pushing
 * stacks as bag messages. `gained` and `fillBag` are exported, so other samples can share them.
 */
import { BagCfg } from '../../src/common/item/BagCfg';
import { BagType_ArmourGem, ItemType_ArmourGem } from '../../src/common/item/itemTypes';
import { rewardSources } from '../../src/common/reward/rewardKinds';
import { MijiFightMgr } from '../../src/growth/xiantong/miji/MijiFightMgr';
import { NetTimer } from '../../src/app/NetTimer';
import { SN } from '../../src/boot/SN';
import { AttrType_Coin, AttrType_Exp, AttrType_GoldBind } from '../../src/ids/attrTypes';
import type { Messages } from '../../src/ids/messages';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';
import { ConfirmUI } from '../../src/common/tip/ConfirmUI';
import { UnlockNewFormUI } from '../../src/common/UnlockNewFormUI';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';

/**
 * The counts grow with the position, so the four items show 1, 4, 7 and 10. The cast goes through
 * `unknown` because the literal need not have the full shape of the message.
 */
export const gained = {
  kvs: [
    { ck: AttrType_Coin, cv: 120_000 },
    { ck: AttrType_Exp, cv: 8000 },
  ],
  itemlist: [1001, 1002, 1008, 1009].map((itemId, i) => ({ itemId, count: 1 + 3 * i })),
  equiplist: [{ itemId: 203, quality: 5, count: 1 }],
} as unknown as Messages['GainTipsNty'];

/** Fills the bag with some of everything that the sample game has. */
export function fillBag(): void {
  playRole();
  const now = NetTimer.ins().getServerTime();
  const items = Object.keys(SN.CNF('item')!).map(Number);
  // One stack an item, with the item's id as its own. The remainder keeps counts between 1 and 30,
  // never zero: item 1001 leaves 11 and so gets 12.
  const stack = (itemId: number): object => ({
    id: itemId,
    itemId,
    count: 1 + (itemId % 30),
    createTime: now,
    endTime: now + 90_000,
    ownerName: '青衣',
  });
  const isGem = (itemId: number): boolean => BagCfg.ins().getItemType(itemId) === ItemType_ArmourGem;
  // Ids up to 100 are left out, and gems wait for the push below, which names their bag.
  server.push('BagInfoNty', { items: items.filter((id) => id > 100 && !isGem(id)).map(stack) as never });
  server.push('BagInfoNty', { bagType: BagType_ArmourGem, items: items.filter(isGem).map(stack) as never });
}
function showRewards(): void {
  const rewardDate = [1001, 1002, 1003, 1004, 1005, 1008].map((itemId, i) => [itemId, 1 + 4 * i]);
  // The key must equal the `rewardType` of the Panel_CommonRewardUI sample, or that panel would
  // not find these rewards.
  rewardSources()[13] = () => ({ rewardDate, passCount: 5, curCount: 5 });
}
function showLog(): void {
  // The index makes an entry both older and from another role. Role ids start at 2 ** 33, beyond
  // what 32-bit operations can hold.
  const entry = (i: number, logType: number, status: number): object => ({
    logTime: 1.7e9 - i * 4000,
    logType,
    status,
    name: '青衣',
    roleId: 2 ** 33 + i,
    itemId: 1009,
  });
  // The four entries pair type 2 with statuses 1 and 3, and type 1 with statuses 1 and 2.
  MijiFightMgr.ins().setLogInfos([entry(0, 2, 1), entry(1, 1, 1), entry(2, 1, 2), entry(3, 2, 3)] as never);
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_ConfirmUI]: {
    data: ConfirmUI.toConfirmData(
      '是否花费<font color="#ffd83d">100元宝</font>重置今日的挑战次数？',
      null,
      null,
      null,
      () => {},
      '',
      false,
      null,
      0,
      30,
    ),
  },
  [Panel.Panel_BuffTipUI]: { data: { buffId: 1 } },
  [Panel.Panel_ItemSource]: { data: { itemId: 1001, itemSrcType: 9 } },
  [Panel.Panel_ItemQuickBuy]: { data: { itemId: 1005, buyCount: 3, buyItemCostType: AttrType_GoldBind }, prepare: playRole },
  [Panel.Panel_CommonRewardUI]: { data: { rewardId: 1, rewardType: 13 }, prepare: showRewards },
  [Panel.Panel_BattleGainReward]: { data: { fightType: 0, gainTipsNty: gained } },
  [Panel.Panel_CommonRecordUI]: { prepare: showLog },
  [Panel.Panel_UnlockNewFormUI]: {
    data: UnlockNewFormUI.genData(
      UnlockNewFormUI.COMMON,
      '坐骑<font color="#855a00">踏云兽</font>已激活，气血、攻击与防御得到提升',
      1,
      { 1: 1, 2: 200002, 3: 200001, 15: 200001, 18: 1002 },
      0,
      1,
    ),
  },
};
