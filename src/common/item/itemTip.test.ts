/*
 * Checks which panel opens for an item or a record and with what data, and which messages a list
 * of gains brings. `loadUILayer` is replaced by a recorder that puts panel id and data into
 * `opened`, so no panel is really loaded. `opened` is emptied before each test, and its first
 * entry is what the tests look at.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { RoleMgr } from '../../role/RoleMgr';
import { MsgTipMgr } from '../tip/MsgTipMgr';
import { Tip_AuxEquip, tipLook } from '../tip/tipLooks';
import * as UIUtil from '../UIUtil';
import { patchTable } from '../cnfPatch';

const opened: unknown[][] = [];
beforeEach(() => {
  opened.length = 0;
  vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation((id, data) => void opened.push([id, data]));
  // The profession decides what a box with four pieces shows: for 103 the third entry, item 13, is
  // expected.
  RoleMgr.ins().setProfession(103);
});
/** The panel that opens for an item with this row. */
function tipOf(row: object, data?: { itemId: number }): unknown[] | undefined {
  // Every case rewrites the same row 90, so only the columns under test differ. The result is
  // `undefined` when no panel was opened.
  patchTable('item', { 90: row });
  UIUtil.loadCommonItemTip(90, data);
  return opened[0];
}
const four = [
  [11, 3],
  [12, 3],
  [13, 3],
  [14, 3],
];

// A box is shown as a piece of equipment if it holds one entry or one for each of four
// professions; two entries get the general tip 60. The last three rows with `act_id` 100007 differ
// only in `act_type`, which alone picks the panel.
test.each([
  ['a box for all', { type: 5, reward: [[11, 3]] }, [54, { equipment: { itemId: 11, quality: 3 } }]],
  ['a box for each profession', { type: 5, reward: four }, [54, { equipment: { itemId: 13, quality: 3 } }]],
  ['a box with awakened gold', { type: 5, reward: [[11, UIUtil.AWAKEGOLDEQUIP_QUALITY]] }, [534, { itemId: 11 }]],
  ['a box for two professions', { type: 5, reward: four.slice(2) }, [60, { itemId: 90 }]],
  ['an empty fly box', { type: 27 }, [60, { itemId: 90 }]],
  ['an empty pack', { type: 4 }, undefined],
  ['a pack with a talisman', { type: 4, reward: [[26, 5, 2]] }, [185, { id: 5 }]],
  ['a neidan', { type: 20 }, [109, { itemId: 90, lv: 1, stage: 0 }]],
  ['a footprint', { type: 1, act_type: 34, act_id: 100007 }, [81, { skinId: 7 }]],
  ['a title', { type: 1, act_type: 18, act_id: 100007 }, [60, { itemId: 90 }]],
  ['a mount', { type: 1, act_type: 2, act_id: 100007 }, [63, { itemId: 90 }]],
  ['a roast item out of the bag', { type: 38 }, [60, { itemId: 90 }]],
])('the tip of %s', (_what, row, panel) => {
  expect(tipOf(row)).toEqual(panel);
});

// Only the bag entry knows the maker, so the panel needs it whole; without one the same row gets
// tip 60, as above.
test('a roast item in the bag tells of its maker', () => {
  const entry = { itemId: 90, ownerName: '云中君' };
  expect(tipOf({ type: 38 }, entry)).toEqual([725, entry]);
});

// The records have neither level nor count, yet the expected data has 1 for both.
test.each([
  [35, [60, { itemId: 1001 }]],
  [79, [663, { itemId: 1001 }]],
  [36, [297, { bookUId: 0, xiantongId: 0, mijiId: 1001, lv: 1 }]],
  [44, [402, { minggeItem: { itemId: 1001, lv: 1, minggeType: 1, count: 1, id: 5 } }]],
  [73, [638, { itemId: 1001 }]],
  [96, [804, { bookId: 5, itemId: 1001 }]],
  [95, undefined], // nothing is known of one that the player does not have
  [81, undefined],
])('a record of source %i has a tip that its tables can fill', (equipSrc, panel) => {
  UIUtil.showItemBaseInfoTip({ id: 5, itemId: 1001, equipSrc });
  expect(opened[0]).toEqual(panel);
});

test('what a server leaves out of a piece is not shown as 0', () => {
  const bare = { ...SN.PBMSG('ItemRecord'), itemId: 14001, equipSrc: 44 };
  UIUtil.showItemBaseInfoTip(bare);
  expect(opened[0]).toMatchObject([402, { minggeItem: { lv: 1, count: 1 } }]);
  expect(tipLook({ type: Tip_AuxEquip, aux_type: 44, id: 14001, count: bare.count }).msg).toContain('*1');
});

test('each gain has its tip, in order, and the next message floats as ever', () => {
  // These spies only watch; the real methods still run. Source 35 has to come out as a plain item,
  // and the float type has to be set back as the last step.
  const tips = MsgTipMgr.ins();
  const items = vi.spyOn(tips, 'addItemTip');
  const pieces = vi.spyOn(tips, 'addAuxEquipTip');
  const style = vi.spyOn(tips, 'setCommonFloatType');
  UIUtil.onRewardList2Notify([
    { itemId: 1001, count: 2 },
    { itemId: 1004, count: 1, equipSrc: 35 },
    { itemId: 7, count: 1, equipSrc: 44, quality: 3 },
  ]);
  expect([items.mock.calls, pieces.mock.calls, style.mock.lastCall]).toEqual([
    [
      [1001, 2],
      [1004, 1],
    ],
    [[44, 7, 1, 3]],
    [MsgTipMgr.COMMON_FLOAT_TYPE_XM],
  ]);
});

test('equipment that the item table lacks keeps the quality of its record', () => {
  UIUtil.showItemBaseInfoTip({ itemId: 90, equipSrc: 1, quality: 5 });
  expect(opened[0]).toEqual([54, { equipment: { itemId: 90, quality: 5 } }]);
});
