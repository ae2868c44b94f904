import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../testing/client';
import { hold, server } from '../../testing/server';
import { DotMgr } from '../app/dot/DotMgr';
import { UILayerMgr } from '../app/UILayerMgr';
import { AttrType_Gold } from '../ids/attrTypes';
import { Badge } from '../ids/badges';
import * as Panel from '../ids/panels';
import { Clock } from '../platform/Clock';
import { Ev_Tap } from '../platform/events';
import type { List } from '../platform/ui/controls';
import { RoleMgr } from '../role/RoleMgr';
import { MinggeBagMgr } from '../growth/magic/mingge/MinggeBagMgr';
import type { BagItem } from '../common/item/records';
import { BagItem_IR } from './BagItem_IR';
import { bagTabs, Tab_Item } from './bagTabs';
import type { BagUI } from './BagUI';
import type { ExpandEquipCapUI } from './ExpandEquipCapUI';
import { patchTable } from '../common/cnfPatch';

beforeEach(() => void enterTestScene());
const entry = (itemId: number, more: Partial<BagItem> = {}): BagItem => ({ id: itemId, itemId, count: 1, equipSrc: 0, ...more }) as BagItem;
const records = (panel: BagUI): BagItem[] => (panel.itemScroller.viewport as List<BagItem>).dp!.source;

test('the bag shows what the server says, as long as it is open', () => {
  server.push('BagInfoNty', { items: [entry(1001), entry(1002)] });
  const panel = openPanel<BagUI>(Panel.Panel_BagUI);
  expect(records(panel).map(({ itemId }) => itemId)).toEqual([1002, 1001]);
  hold(1002, 0);
  expect(records(panel).map(({ itemId }) => itemId)).toEqual([1001]);
  panel.gemBtn.emit(Ev_Tap);
  expect([panel.itemGrp.visible, panel.gemGrp.visible, panel.itemBtn.enabled, panel.gemBtn.enabled]).toEqual([false, true, true, false]);
});

test('twenty things that come at once redraw the bag four times', () => {
  const panel = openPanel<BagUI>(Panel.Panel_BagUI);
  Clock.ins().flush();
  const redrawn = vi.spyOn(bagTabs[Tab_Item], 'records');
  for (let i = 0; i < 20; i++) server.push('BagItemChangeNty', { id: i + 1, itemId: 1001, count: 1 });
  expect(records(panel)).toHaveLength(3);
  Clock.ins().flush();
  expect([records(panel).length, redrawn.mock.calls.length]).toEqual([20, 4]);
});

test('a roast lights the bag’s badge until it is eaten', () => {
  const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.BagRoast);
  DotMgr.ins().initDotTree();
  server.push('BagItemChangeNty', { id: 1, itemId: 1012, count: 1 });
  expect(isLit()).toBe(true);
  server.push('BagItemChangeNty', { id: 1, itemId: 1012, count: 0 });
  expect(isLit()).toBe(false);
});

test('mingge come by quality, then by number, then by level', () => {
  const stone = (itemId: number, quality: number, lv: number): { item: BagItem; count: number } => ({
    item: entry(itemId, { quality, lv }),
    count: 1,
  });
  const all = [stone(5, 2, 1), stone(7, 3, 1), stone(6, 3, 1), stone(6, 3, 4)];
  vi.spyOn(MinggeBagMgr.ins(), 'getBagUnequipedMinggeList').mockImplementation((kind) => (kind === 1 ? all : []));
  const order = (bagTabs[9].records() as typeof all).map(({ item }) => [item.itemId, item.lv]);
  expect(order).toEqual([
    [6, 4],
    [6, 1],
    [7, 1],
    [5, 1],
  ]);
});

test.each([
  ['a rename card', entry(3104), [Panel.Panel_RoleRenameUI, undefined]],
  ['an exclusive neidan', entry(9001), [Panel.Panel_PetExcNeidanTipUI, { itemId: 9001, isInBag: true }]],
  ['a strange fire', entry(1001, { equipSrc: 79 }), [Panel.Panel_StrangeFireTipUI, { itemId: 1001 }]],
  ['a gift', entry(1002), [Panel.Panel_ItemTipUI_Bag, { itemId: 1002 }]],
  ['a roast', entry(1012), [Panel.Panel_RoastItemTip, entry(1012)]],
  ['anything else', entry(1001), [Panel.Panel_ItemTipUI, { itemId: 1001 }]],
])('a tap on %s', (_what, data, panel) => {
  patchTable('item', { 9001: { type: 35 } });
  const open = vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation(() => {});
  const row = new BagItem_IR();
  row.data = data;
  row.buildSkin();
  row.iconImg.emit(Ev_Tap);
  expect([open.mock.lastCall?.[0], open.mock.lastCall?.[1]]).toEqual(panel);
});

test('slots for equipment are bought by fives, up to the maximum', () => {
  RoleMgr.ins().setEquipmentCapacity(RoleMgr.MAX_EQUIPMENT_CAPACITY - 3);
  openPanel<BagUI>(Panel.Panel_BagUI, { tabType: 6 }).capacityBtn.emit(Ev_Tap);
  const panel = UILayerMgr.ins().getUILayer(Panel.Panel_ExpandEquipCapUI) as ExpandEquipCapUI;
  const after = (button: 'addBtn' | 'delBtn'): string => {
    panel[button].emit(Ev_Tap);
    return panel.capacityLabel.text;
  };
  expect([after('addBtn'), after('delBtn')]).toEqual(['3', '5']);
  panel.confirmBtn.emit(Ev_Tap);
  expect(server.sent).toEqual([]);
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_ConfirmUI);
  RoleMgr.ins().setAttrs([{ ck: AttrType_Gold, cv: 10 }]);
  panel.confirmBtn.emit(Ev_Tap);
  server.last('ExpandEquipSizeReq').reply({ equipmentCapacity: RoleMgr.MAX_EQUIPMENT_CAPACITY });
  tips.length = 0;
  panel.confirmBtn.emit(Ev_Tap);
  expect([panel.goldLabel.text, server.sent.length]).toEqual(['0', 1]);
  (UILayerMgr.ins().getUILayer(Panel.Panel_BagUI) as BagUI).capacityBtn.emit(Ev_Tap);
  expect(tips).toEqual(['装备背包已达上限', '装备背包已达上限']);
});
