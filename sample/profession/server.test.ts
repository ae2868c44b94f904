/*
 * Plays a change of profession through the real client panels while the sandbox handlers answer as
 * the server. A tap makes the client send a request, answer runs the handler for it, and the
 * client managers are then checked. The steps build on one another: the change allows the pieces
 * to be worn, and a worn piece is what gets traded.
 */
import { playInSandbox } from '../../testing/sandboxRole';
import { expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../testing/client';
import { server } from '../../testing/server';
import { Panel_AwakeGoldEquipDetailedTipUI, Panel_ChangeProfessionSelUI, Panel_ChangeProfessionUI } from '../../src/ids/panels';
import { Ev_Tap } from '../../src/platform/events';
import type { AwakeGoldEquipDetailedTipUI } from '../../src/role/profession/AwakeGoldEquipDetailedTipUI';
import { AwakeGoldEquipMgr } from '../../src/role/profession/AwakeGoldEquipMgr';
import type { ChangeProfessionSelUI } from '../../src/role/profession/ChangeProfessionSelUI';
import type { ChangeProfessionUI } from '../../src/role/profession/ChangeProfessionUI';
import type { SubChangeProfessionUI } from '../../src/role/profession/SubChangeProfessionUI';
import { EquipMgr } from '../../src/role/equip/EquipMgr';
import { RoleMgr } from '../../src/role/RoleMgr';
import * as common from '../common/server';
import * as profession from './server';
import * as role from '../role/server/role';
import type { Handlers, RequestName } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import * as shop from '../shop/server/shop';

/**
 * The trade starts with a purchase, so the shop's handlers are needed too. On a shared name the
 * profession's handler would win, as it is spread last.
 */
const handlers: Handlers = { ...shop.handlers, ...profession.handlers };
/** The pushes come before the reply. */
function answer(player: Player, name: RequestName): void {
  const { message, reply } = server.last(name);
  // The handler runs while the argument is being built, so what it pushes goes out ahead of the
  // reply. Handlers that return nothing are answered with an empty object.
  reply(handlers[name]!(message as never, player) ?? {});
}

test('a role changes its profession, puts on what waited for that, and trades a piece for a better one', () => {
  enterTestScene();
  const player = playInSandbox([common, role, profession], 32);
  // Taken before the change, as the later comparison needs the old power.
  const before = RoleMgr.ins().getFinalFC();
  openPanel<ChangeProfessionSelUI>(Panel_ChangeProfessionSelUI).changeBtn.emit(Ev_Tap);
  answer(player, 'RoleTransferReq');
  const page = openPanel<ChangeProfessionUI>(Panel_ChangeProfessionUI)._subLayers.get(499) as SubChangeProfessionUI;
  page.equipAllBtn.emit(Ev_Tap);
  answer(player, 'ChangeProfessionEquipAllReq');
  // 101 is the old career plus 100, and 6 matches the pieces that wait in the closet of a new
  // role.
  expect([RoleMgr.ins().getProfession(), AwakeGoldEquipMgr.ins().getAwakeGoldEquipedCount(), page.equipAllBtn.visible]).toEqual([101, 6, false]);
  expect(RoleMgr.ins().getFinalFC()).toBeGreaterThan(before);

  // Fetched before the trade, because afterwards slot 1 holds the new piece and the old id could
  // not be found through it.
  const old = AwakeGoldEquipMgr.ins().getEquipedByType(1)!;
  const tip = openPanel<AwakeGoldEquipDetailedTipUI>(Panel_AwakeGoldEquipDetailedTipUI, { itemId: old.itemId });
  tip.exchangeBtn.emit(Ev_Tap);
  answer(player, 'ShopBuyingReq');
  // Has to follow the purchase: a worn piece is refused for decomposing, and buying puts the new
  // one into its slot.
  answer(player, 'AwakeGodEquipDecomposeReq');
  expect([page.equipCompList[0].lvLabel.text, EquipMgr.ins().getEquipmentById(old.id)]).toEqual(['Lv.20', null]);
});
