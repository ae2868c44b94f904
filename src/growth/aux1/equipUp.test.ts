/*
 * Tests raising a worn piece of equipment and composing from chips, through the real panels and a
 * test server. Pushes fill the bag and say what is worn, taps send requests, and the test decides
 * when answers and further pushes arrive. That order matters: a raised piece may come before or
 * after the answer to its request.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import { SN } from '../../boot/SN';
import { AuxType_mount, AuxType_pet } from '../../ids/auxTypes';
import { LocalMsg_AUXEQUIP_OneKeyAdd } from '../../ids/localMessages';
import { Panel_AuxComposeUI, Panel_AuxEquipUpUI, Panel_ChooseAuxEquipUI } from '../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../platform/events';
import { UILayerMgr } from '../../app/UILayerMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import type { AuxComposeUI } from './AuxComposeUI';
import type { AuxEquipUpUI } from './AuxEquipUpUI';
import type { ChooseAuxEquipUI } from './ChooseAuxEquipUI';
import { ChooseAuxEquipItem_IR } from './ChooseAuxEquipItem_IR';
import { composeItem_IR } from './composeItem_IR';

const WORN = 1;
/** Item 11 is for part 1, 21 too, 12 for part 2. */
const piece = (id: number, more: object = {}): object => ({
  id,
  itemId: 11,
  quality: 6,
  stage: 1,
  lv: 0,
  equipSrc: AuxType_mount,
  advAttrs: [],
  ...more,
});
/**
 * A piece with an empty `advAttrs` has not been raised; a `cv` of 2 is what the first rise gives.
 */
const raised = (cv: number): object => ({ advAttrs: [{ ck: 1004, cv }] });

test('a worn piece is raised with two others of its kind, which are then used up', () => {
  enterTestScene();
  // Pieces 2, 3 and 4 will do, even with another stage or item id. The rest fail by one thing
  // each: 5 by quality, 6 by being raised already, 7 by its part, 8 by its line.
  const others = [
    piece(2),
    piece(3, { stage: 2, itemId: 21 }),
    piece(4),
    piece(5, { quality: 5 }),
    piece(6, raised(2)),
    piece(7, { itemId: 12 }),
    piece(8, { equipSrc: 3 }),
  ];
  server.push('EquipmentBagNty', { equipments: [piece(WORN), ...others] });
  // Part 1 wears the piece with id 1, which keeps it out of the choice although it is in the bag.
  server.push('AuxInfoNty', { auxType: AuxType_mount, info: { lv: 1, equips: [{ ck: 1, cv: WORN }] } });
  const panel = openPanel<AuxEquipUpUI>(Panel_AuxEquipUpUI, { auxType: AuxType_mount, part: 1 });
  panel.upBtn.emit(Ev_Tap);
  expect([server.sent.length, tips]).toEqual([0, ['需要两件同部位的凡品装备']]);

  panel.chooseBtn.emit(Ev_Tap);
  const chooser = UILayerMgr.ins().getUILayer(Panel_ChooseAuxEquipUI) as unknown as ChooseAuxEquipUI;
  const rows = rowsOf(chooser.equipScroller, ChooseAuxEquipItem_IR);
  // The lower stage comes first, so 3 with its stage 2 is last.
  expect(rows.map(({ data }) => data.id)).toEqual([4, 2, 3]);
  for (const { selCheck } of rows) {
    selCheck.selected = true;
    selCheck.emit(Ev_Change);
  }
  // Two are enough: the third tick is taken back.
  expect(rows.map(({ selCheck }) => selCheck.selected)).toEqual([true, true, false]);
  chooser.oneKeyBtn.emit(Ev_Tap);
  panel.upBtn.emit(Ev_Tap);
  // The second tap comes while the first is unanswered and must not send another request.
  panel.upBtn.emit(Ev_Tap);
  expect(server.sent.map(({ message }) => message)).toMatchObject([{ auxType: AuxType_mount, idx: 1, ids: [4, 2] }]);
  server.push('EquipmentDeleteNty', { ids: [4, 2] });
  // The worn piece comes again under its old id and takes the place of the former one.
  server.push('EquipmentCreateNty', { equipments: [piece(WORN, raised(2))] });
  server.last('AuxEquipShengpinReq').reply();
  expect([tips.at(-1), panel.curLabel.text, panel.rateLabel.text]).toEqual(['升品成功', '灵品', '40%']);
});

test('whether a piece has risen is told when it comes, be that after the answer', () => {
  enterTestScene();
  server.push('EquipmentBagNty', { equipments: [piece(WORN), piece(2), piece(3), piece(4)] });
  server.push('AuxInfoNty', { auxType: AuxType_mount, info: { lv: 1, equips: [{ ck: 1, cv: WORN }] } });
  const panel = openPanel<AuxEquipUpUI>(Panel_AuxEquipUpUI, { auxType: AuxType_mount, part: 1 });
  // Stands in for the chooser, which hands its ids over by this message.
  const choose = (...ids: number[]): void => SN.DLM(LocalMsg_AUXEQUIP_OneKeyAdd, { ids });
  choose(2, 3);
  server.push('EquipmentDeleteNty', { ids: [3] }); // smelted
  panel.upBtn.emit(Ev_Tap);
  // One of the two chosen pieces has left the bag, so the choice is no longer complete.
  expect(server.sent).toEqual([]);
  choose(2, 4);
  panel.upBtn.emit(Ev_Tap);
  server.last('AuxEquipShengpinReq').reply();
  const before = tips.length;
  server.push('EquipmentCreateNty', { equipments: [piece(WORN, raised(2))] });
  // The answer alone brings no word of success; that follows once the raised piece is there.
  expect([before, tips.slice(before)]).toEqual([1, ['升品成功']]);
});

test('what there are enough chips for comes first and can be composed', () => {
  enterTestScene();
  const rows = { 1013: { chip_id: 1007, chip_num: 5, src: 6 }, 21014: { chip_id: 1008, chip_num: 5 } };
  IntfcProxy.getCnfMgr().registerTables({ pet_compound: rows });
  server.push('BagItemChangeNty', { id: 8, itemId: 1008, count: 5 });
  const panel = openPanel<AuxComposeUI>(Panel_AuxComposeUI, { auxType: AuxType_pet });
  // Reads the rows anew at each call, since a change in the bag reorders them.
  const shown = (): unknown[] => rowsOf(panel.composeScroller, composeItem_IR).map(({ data, composeBtn }) => [data.id, composeBtn.visible]);
  expect(shown()).toEqual([
    [21014, true],
    [1013, false],
  ]);
  rowsOf(panel.composeScroller, composeItem_IR)[0].composeBtn.emit(Ev_Tap);
  expect(server.last('Aux2CompoundReq').message).toMatchObject({ auxType: AuxType_pet, itemId: 21014 });
  server.push('BagItemChangeNty', { id: 8, itemId: 1008, count: 0 });
  // Without chips both get 1,000,000 added to their weight: 1001013 comes before 1021014. Before,
  // 21014 had no such addition and led.
  expect(shown()).toEqual([
    [1013, false],
    [21014, false],
  ]);
});
