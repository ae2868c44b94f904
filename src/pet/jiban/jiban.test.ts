/*
 * Tests the order and secrecy of the bond lists, the request for a bond and the way from a tip to
 * the pet. The first two tests register small tables, push state and ask the list helpers
 * directly. The other two open panels in a test scene and emit taps on their controls.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { Dot_jiban_active } from '../../dot/rules/jiban';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AuxType_partner, AuxType_pet } from '../../ids/auxTypes';
import * as Panel from '../../ids/panels';
import { DisplayEvent, Ev_Tap } from '../../platform/events';
import type { PetUI } from '../PetUI';
import { listedBonds, partnerBonds, petBonds } from './families';
import type { JibanUI } from './JibanUI';
import type { PetJibanTipUI } from './PetJibanTipUI';
import { PetJibanGroup_IR } from './PetJibanGroup_IR';
import type { PetJibanUI } from './PetJibanUI';

/**
 * Pushing the same id again with another level replaces the old level, which the first test relies
 * on.
 */
const own = (auxType: number, typeId: number, lv = 1): void => server.push('Aux2InstanceInfoNty', { auxType, info: { typeId, lv } });
const FOX = 1;
const LION = 3;
const FIRE = 4;

test('bonds that are ready come first, active ones last; a member below the level of the bond holds it up', () => {
  const bond = (order: number, member: number, lv = 0): object => ({ order, pet_ids: [member], lv });
  IntfcProxy.getCnfMgr().registerTables({ pet_jiban: { 1: bond(7, FOX), 2: bond(5, FOX), 3: bond(6, LION), 4: bond(4, FIRE, 9) } });
  own(AuxType_pet, FOX);
  own(AuxType_pet, FIRE, 8);
  server.push('petJibanNty', { jibanIds: [2] });
  // Bond 1 is ready and sorts by 7 - 10,000,000. Bond 4 waits for a level (8 of 9) and keeps its
  // order 4, bond 3 lacks its pet and keeps 6, and bond 2 is active with 5 + 1,000,000.
  expect(listedBonds(petBonds)).toEqual([1, 4, 3, 2]);
  own(AuxType_pet, FIRE, 9);
  // At level 9 bond 4 is ready too, and 4 - 10,000,000 comes before 7 - 10,000,000.
  expect(listedBonds(petBonds)).toEqual([4, 1, 3, 2]);
  const isLit = (): boolean => new Dot_jiban_active(1, AuxType_pet).checkActive();
  const before = isLit();
  // With 1, 2 and 4 active and the pet of bond 3 not owned, nothing is left to activate, so the
  // dot goes out.
  server.push('petJibanNty', { jibanIds: [1, 2, 4] });
  expect([before, isLit()]).toEqual([true, false]);
});
test('some bonds of partners are secret', () => {
  const bond = (order: number, invisible = true): object => ({ order, partner_ids: [1], lv: 99, invisible });
  IntfcProxy.getCnfMgr().registerTables({ partner_jiban_ex: { 1: bond(1), 2: bond(2), 3: bond(3), 5: bond(5, false) } });
  // Bond 5 drops out because its `invisible` is false; bonds 1 and 2 wait for partners 2018 and
  // 2005.
  expect(listedBonds(partnerBonds)).toEqual([3]);
  own(AuxType_partner, 2018);
  expect(listedBonds(partnerBonds)).toEqual([1, 3]);
  own(AuxType_partner, 1); // ready, whatever its level
  server.push('PartnerJibanNty', { jibanIds: [1] });
  expect(listedBonds(partnerBonds)).toEqual([3, 1]);
});

test('a bond is asked for once, and changes with the push', () => {
  own(AuxType_pet, FOX);
  own(AuxType_pet, LION);
  enterTestScene();
  const tab = openPanel<JibanUI>(Panel.Panel_JibanUI)._subLayers.get(624) as PetJibanUI;
  const rows = (): PetJibanGroup_IR[] => rowsOf(tab.totalScroller, PetJibanGroup_IR);
  const [row] = rows();
  row.activeBtn.emit(Ev_Tap);
  row.activeBtn.emit(Ev_Tap);
  // Two taps before any answer must leave a single message.
  expect([server.sent.length, server.last('activityPetJibanReq').message]).toEqual([1, { jibanId: 1 }]);
  server.push('petJibanNty', { jibanIds: [1] });
  // Active bonds sort last, so the row without a button is the third.
  expect([tab.fcComp.fcLabel.text, rows().map(({ activeBtn }) => activeBtn.visible)]).toEqual(['3200', [true, true, false]]);
});

test('the tip of a pet leads to it, past the bonds that lie over its panel', () => {
  own(AuxType_pet, FOX, 5);
  own(AuxType_pet, FIRE);
  enterTestScene();
  const pets = openPanel<PetUI>(Panel.Panel_PetUI, { tabType: 21 });
  openPanel(Panel.Panel_JibanUI);
  openPanel<PetJibanTipUI>(Panel.Panel_PetJibanTipUI, { jibanId: 2, auxId: FIRE }).srcLabel.emit(new DisplayEvent(Ev_Tap, true));
  expect([Panel.Panel_PetJibanTipUI, Panel.Panel_JibanUI].map((id) => UILayerMgr.ins().hasUILayer(id))).toEqual([false, false]);
  // The panel was opened on tab 21, so the tip has to change the tab as well as the selected pet.
  // The brackets reach a member that isn't public.
  expect([pets.tabType, pets['auxIdSel']]).toEqual([20, FIRE]);
});
