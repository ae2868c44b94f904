import { vi } from 'vitest';
import { NetTimer } from '../src/app/NetTimer';
import { sceneMaps } from '../src/app/sceneMaps';
import { UILayerMgr } from '../src/app/UILayerMgr';
import type { BattleRecorder_Result } from '../src/battle/battleRecord';
import { LocalMsgDispatcher } from '../src/boot/LocalMsgDispatcher';
import { SN } from '../src/boot/SN';
import type { ConfirmUI } from '../src/common/tip/ConfirmUI';
import { AttrType_Gold, AttrType_GoldBind } from '../src/ids/attrTypes';
import { LocalMsg_Battle_Start } from '../src/ids/localMessages';
import { Panel_ConfirmUI } from '../src/ids/panels';
import { Scene_Guild } from '../src/ids/scenes';
import { DisplayEvent, Ev_Tap } from '../src/platform/events';
import type { SceneNode } from '../src/platform/SceneNode';
import { LayoutPass } from '../src/platform/ui/LayoutPass';
import { Skins } from '../src/platform/ui/skins';
import { RoleMgr } from '../src/role/RoleMgr';
import type { SpecialMapOverlay } from '../src/world/overlay/SpecialMapOverlay';
import { SpecialMapLayer } from '../src/world/scene/SpecialMapLayer';
import { specialMaps } from '../src/world/scene/specialMaps';
import { reachFault } from './coverOf';
import { server } from './server';
import { wearSampleSkins } from './skins';
import { tellEvent } from './specialMaps';
import { enterMap } from './world';

/** A role on an empty map, the sample game's skins, and a clock that stands still. */
export function prepareOverlays(): SpecialMapLayer {
  wearSampleSkins();
  NetTimer.ins().setServerTime(1_000_000);
  return enterMap(new SpecialMapLayer(), sceneMaps[Scene_Guild]);
}
/** The overlay of a scene over that map, after the server has told its sample of the event and `more` has changed it. */
export function openOverlay<Overlay extends SpecialMapOverlay<unknown>>(layer: SpecialMapLayer, scene: number, more?: () => void): Overlay {
  tellEvent(scene);
  more?.();
  const { overlay } = specialMaps.find((map) => map.scene === scene)!;
  return layer.parent!.addChild(overlay(layer)) as Overlay;
}

export function pass(overlay: SpecialMapOverlay<unknown>, seconds: number): void {
  NetTimer.ins().setServerTime(NetTimer.ins().getServerTime() + seconds);
  overlay.update_1s(seconds);
}
/** With the sample game's skins it fails where a finger would not reach the control. */
export function tap(control: SceneNode): void {
  if (control.shown && Skins.ins().find('btnGoldSkin')) {
    LayoutPass.ins().run();
    const fault = reachFault(control);
    if (fault) throw new Error(fault);
  }
  control.emit(new DisplayEvent(Ev_Tap, true));
}
export const texts = (...labels: { text: string }[]): string[] => labels.map(({ text }) => text);
export const shown = (...nodes: SceneNode[]): boolean[] => nodes.map(({ visible }) => visible);
export const sentNames = (): string[] => server.sent.map(({ name }) => name);
/** The question that is open. */
export const question = (): ConfirmUI => UILayerMgr.ins().getUILayer(Panel_ConfirmUI) as ConfirmUI;

export function setMoney(gold: number, bound = 0): void {
  const attrs = [
    { ck: AttrType_Gold, cv: gold },
    { ck: AttrType_GoldBind, cv: bound },
  ];
  server.push('RoleAttrChangedNty', { attrs });
}
export function startFight(fight_type: number, param1 = 0): void {
  SN.DLM(LocalMsg_Battle_Start, { fight_type, param1 } as BattleRecorder_Result); // overlays read no more of it
}
/** The role is in a team of two, of this kind of fight only. */
export function joinTeam(fightType: number, leads: boolean): void {
  const infos = [
    { id: RoleMgr.ins().getRoleId(), leader: leads },
    { id: 9, leader: !leads },
  ];
  server.push('TeamMemberInfoNty', { fightType, teamId: 5, infos });
}
/** The payloads of a local message from now on. */
export function hear(id: number): unknown[] {
  const heard: unknown[] = [];
  LocalMsgDispatcher.ins().addMsgListener(id, (payload) => heard.push(payload));
  return heard;
}
/** The panels that are asked for from now on, in place of opening them. */
export function watchPanels(): unknown[][] {
  return vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation(() => {}).mock.calls;
}
