/*
 * Tests the special map layers one scene at a time, without a real server or real panels. Each
 * test enters a scene by name, acts through taps, local messages or pushes from the fake server,
 * and lets time pass with play. The outcome is then read from the recorded requests, the panels
 * that were opened, the tips and a few private fields of the actors. The current layer and the two
 * spies are shared variables that are set anew along the way, so enter has to come before anything
 * that touches the layer.
 */
import { beforeEach, describe, expect, type MockInstance, test, vi } from 'vitest';
import { tips } from '../../../testing/client';
import { server } from '../../../testing/server';
import { addMainPlayer, enterMap, type MapObj, mapObj, openField, OWN_ID } from '../../../testing/world';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BattlePlayer } from '../../battle/BattlePlayer';
import { BaseParam } from '../../boot/BaseParam';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SceneMgr } from '../../boot/SceneMgr';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { GuildBarbecueMgr } from '../../guild/barbecue/GuildBarbecueMgr';
import { GuildEliteMgr } from '../../guild/elite/GuildEliteMgr';
import { MapTask_Collect } from '../../guild/activity/GuildMapTaskCfg';
import { GuildMapTaskMgr } from '../../guild/activity/GuildMapTaskMgr';
import { GuildMgr } from '../../guild/GuildMgr';
import { GuildWarMgr } from '../../guild/war/GuildWarMgr';
import { AoiState_Dead, AoiState_Fighting, AoiState_Normal } from '../../ids/aoiStates';
import { AuxType_change } from '../../ids/auxTypes';
import * as Entity from '../../ids/entityTypes';
import { FightType_JindiBoss46 } from '../../ids/fightTypes';
import * as Local from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import * as PlayerState from '../../ids/playerMapStates';
import * as Scenes from '../../ids/scenes';
import { Clock } from '../../platform/Clock';
import { DisplayEvent, Ev_Tap } from '../../platform/events';
import { outside } from '../../platform/outside';
import type { Untyped } from '../../platform/untyped';
import { withProps } from '../../platform/withProps';
import { JindiBossMgr } from '../../pve/mapBoss/JindiBossMgr';
import { KuafuBossMgr } from '../../pve/mapBoss/KuafuBossMgr';
import { KuafuFisheryMgr } from '../../pve/fishery/KuafuFisheryMgr';
import { KuafuFightMgr } from '../../pvp/arena/hegemony/KuafuFightMgr';
import { StrongestTeamMgr } from '../../pvp/arena/strongestTeam/StrongestTeamMgr';
import { CQZDCfg } from '../../pvp/crossserver/cqzd/CQZDCfg';
import { HJXBMgr } from '../../pvp/crossserver/hjxb/HJXBMgr';
import { XLSLCfg } from '../../pvp/crossserver/xlsl/XLSLCfg';
import { XLSLMgr } from '../../pvp/crossserver/xlsl/XLSLMgr';
import { EquipUtil } from '../../role/equip/EquipUtil';
import { RoleMgr } from '../../role/RoleMgr';
import { ActorImpl } from '../actor/ActorImpl';
import { Player } from '../actor/Player';
import { TopInfo_UniversalKey } from '../actor/topInfoKinds';
import type { SpecialMapLayer } from './SpecialMapLayer';
import { specialMaps } from './specialMaps';

const OWN_GUILD = 3;
const FRIEND = 51;
const FOE = 52;
const MONSTER = 60;
const CHEST = 70;
const GUIDE = 80;
/** Of every revival and every chest. */
const PRICE = 20;
const SECONDS = 20;

let layer: SpecialMapLayer;
let requests: MockInstance;
let panels: MockInstance;
beforeEach(() => {
  Object.assign(outside, { random: () => 0.5, deviceTime: () => 1e12 }); // nobody is scattered, and no second goes by
  BaseParam.ENTER_MAIN_SCENE = true;
  Clock.ins().step(60_000); // nothing is throttled yet
  openField();
  vi.spyOn(EquipUtil, 'checkEquipmentBagEnougth').mockReturnValue(true);
  requests = vi.spyOn(NetMsgHdlr.ins(), 'requestMsg').mockImplementation(() => {});
  panels = vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation(() => {});
  // A key with "pos" in it gets 900 and all others get 20, so a price and a duration that are both
  // read through getValue come out as the same number.
  vi.spyOn(GlobalUtil.ins(), 'getValue').mockImplementation((key) => (/pos/.test(key) ? 900 : PRICE));
  vi.spyOn(GuildMgr.ins(), 'getGuildId').mockReturnValue(OWN_GUILD);
  // The hegemony map compares guild ids with the camp. With the camp equal to the own guild,
  // FRIEND is a friend there too, and FOE with guild 2 is not.
  vi.spyOn(KuafuFightMgr.ins(), 'getCamp').mockReturnValue(OWN_GUILD);
});

/**
 * All monsters stand at the height of the role, so their distance from it is simply the difference
 * in x: one at 900 is 400 away from the role at 500. Values in more win over the defaults.
 */
const monster = (id: number, x: number, more: Partial<MapObj> = {}): MapObj =>
  mapObj(id, { entityType: Entity.EntityType_Monster, cfgId: 101, pos: { x, y: 500 }, ...more });
const chest = (cfgId: number): MapObj => mapObj(CHEST, { entityType: Entity.EntityType_Collection, cfgId, pos: { x: 900, y: 500 } });
const everybody = (): MapObj[] => [mapObj(FRIEND, { guildId: OWN_GUILD }), mapObj(FOE, { guildId: 2 }), monster(MONSTER, 900)];

/** The layer of a scene, with the role at (500, 500). */
function enter(name: string, objs = everybody()): void {
  // A name without a matching scene constant finds no map, and the call to layer() below then
  // throws instead of testing the wrong scene.
  const scene = (Scenes as Readonly<Record<string, number>>)[`Scene_${name}`]!;
  layer = enterMap(specialMaps.find((map) => map.scene === scene)!.layer());
  vi.spyOn(SceneMgr.ins(), 'getRunningSceneType').mockReturnValue(scene);
  addMainPlayer(layer, 500, 500);
  layer.addMapObjs(objs);
  layer.update(0.05);
}
/**
 * Clock and layer advance together in steps of a tenth of a second, with the one-second tick on
 * each tenth frame: play(6) makes 60 updates and 6 ticks. Server time is not touched here; tests
 * that need it to pass set it themselves.
 */
function play(seconds: number): void {
  for (let frame = 1; frame <= seconds * 10; frame++) {
    Clock.ins().step(100);
    layer.update(0.1);
    if (frame % 10 === 0) layer.update_1s(1);
  }
}
const tap = (id: number): void => layer.getMapObjById(id)!.onTouchTab(new DisplayEvent(Ev_Tap));
/** Taps somebody, and confirms if it is asked. */
function challenge(id: number): void {
  tap(id);
  // The zero-length frame lets the layer react to the tap before it is asked whether a
  // confirmation is open. Where none is, the tap alone has to be enough.
  layer.update(0);
  if (layer.getATUIChallengeActor()) layer.initATIUI_Challenge().confirmBtn.emit(new DisplayEvent(Ev_Tap));
}
/**
 * Gives the payloads of the requests with this id, in the order they were sent. An empty list
 * means that nothing was asked.
 */
const asked = (id: number): unknown[] => requests.mock.calls.filter((call) => call[0] === id).map((call) => call[1]);
const fights = (): unknown[] => asked(Net.NetMsg_DUNGEON_DungeonChallenge);
const opened = (): number[] => panels.mock.calls.map(([id]) => id);
/**
 * The list is returned empty and fills as messages come in, so call this before the step that
 * should send them.
 */
function heard(id: number): unknown[] {
  const all: unknown[] = [];
  LocalMsgDispatcher.ins().addMsgListener(id, (data) => all.push(data));
  return all;
}
const setGold = (gold: number): unknown => vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(gold);
const setState = (state: number): void => server.push('MapObjectStateChangeNty', { roleId: OWN_ID, state });
/**
 * Reads a private field by its name. The compiler does not check the name, and a player who is not
 * on the map makes this throw.
 */
const part = (id: number, name: string): Untyped => (layer.getPlayer(id) as Untyped)[name];

describe('challenges', () => {
  test('a stranger before the boss lets taps through where nobody challenges players', () => {
    const touchable = ['KuafuBoss', 'XLSL2'].map((scene) => {
      enter(scene);
      return layer.getPlayer(FOE)!.isTouchable;
    });
    expect(touchable).toEqual([false, true]);
  });
  // A fight type of 0 means that no request may go out. The trial is the place where a guild mate
  // can be fought too, while the guild war and the hegemony map spare FRIEND.
  test.each([
    ['KuafuBoss', MONSTER, 19],
    ['KuafuBoss', FOE, 0],
    ['GuildBoss', MONSTER, 20],
    ['GuildWar2', MONSTER, 23],
    ['GuildWar3', FOE, 25],
    ['GuildWar3', FRIEND, 0],
    ['GuildWar3', MONSTER, 0],
    ['KuafuFight', FOE, 32],
    ['KuafuFight', FRIEND, 0],
    ['XLSL2', FRIEND, 33],
    ['XLSL2', MONSTER, 33],
    ['XLSL2', OWN_ID, 0],
    ['HJXB1', MONSTER, 40],
    ['LingjieBoss', MONSTER, 42],
    ['JindiBoss', MONSTER, 46],
    ['JindiBoss', FOE, 0],
    ['TTBZ', FOE, 0],
    ['KuafuMarry1', MONSTER, 67],
    ['KuafuMarry1', FOE, 0],
    ['GuildBarbecue', FOE, 0],
  ])('in %s, challenging %i asks for the fight %i', (scene, id, fightType) => {
    enter(scene);
    // No time is played after the tap, so the rows with a fight also show that the request goes
    // out at once, without a walk first.
    challenge(id);
    expect(fights()).toEqual(fightType ? [{ fightType, param1: id }] : []);
  });

  // FRIEND is of the own guild in both rows. Floor 9 answers with a tip and leaves the name as it
  // is; floor 10 makes even a guild mate an opponent, with a red name and fight 41.
  test.each([
    [9, [], ['此层不可切磋'], false],
    [10, [{ fightType: 41, param1: FRIEND }], [], true],
  ])('on floor %i of the treasure hunt, challenging a player asks for %j', (floor, wanted, said, red) => {
    HJXBMgr.ins().setCurLayer(floor);
    enter('HJXB1');
    challenge(FRIEND);
    expect([fights(), tips, part(FRIEND, '_nameLabel').textColor === ActorImpl.NAME_LABEL_COL_RED]).toEqual([wanted, said, red]);
  });

  test('only the leader starts a fight of its team', () => {
    enter('GuildWar3');
    // The leader is the first id of the list, so with FRIEND in front the role is an ordinary
    // member.
    vi.spyOn(layer, 'getCurTeamMemberIds').mockReturnValue([FRIEND, OWN_ID]);
    challenge(FOE);
    layer.onGotoTarEntity(Entity.EntityType_Player, FOE); // it walks there with its leader
    // Two tries, by tap and by arrival, leave no request and a single tip between them.
    expect([fights(), tips]).toEqual([[], ['只有队长可以进行此操作']]);
  });

  test('after a fight at a wedding, the next monster has to wait', () => {
    enter('KuafuMarry2');
    // The value pushed is a moment on the server's clock, not a length of time. Now plus 3 leaves
    // 3 seconds to wait; pushing the present moment leaves none, and the same tap goes through.
    server.push('CrossMarryCDNty', { cd: NetTimer.ins().getServerTime() + 3 });
    challenge(MONSTER);
    expect([tips, fights()]).toEqual([['3秒后可再次挑战'], []]);
    server.push('CrossMarryCDNty', { cd: NetTimer.ins().getServerTime() });
    challenge(MONSTER);
    expect(fights()).toEqual([{ fightType: 67, param1: MONSTER }]);
  });

  test('in the trial, monsters have to wait for the cooldown and players do not', () => {
    enter('XLSL2');
    // The wait is rounded up for the tip: 4.2 seconds are shown as 5. Only the monster is held
    // back by it, since the challenge to FOE right afterwards is sent.
    vi.spyOn(XLSLMgr.ins(), 'getChallengeTime').mockReturnValue(NetTimer.ins().getServerTime() + 4.2);
    challenge(MONSTER);
    challenge(FOE);
    expect([tips, fights()]).toEqual([['5秒后可再次挑战'], [{ fightType: 33, param1: FOE }]]);
  });

  test('the owner of a boss is followed wherever it goes, and challenged once', () => {
    vi.spyOn(JindiBossMgr.ins(), 'getOwnerRoleId').mockReturnValue(FOE);
    enter('JindiBoss', [mapObj(FOE, { pos: { x: 900, y: 500 } })]);
    SN.DLM(Local.LocalMsg_JINDIBOSS_ChallengeOwner, { entity_id: FOE });
    // The owner walks off after the chase has begun, so a role that kept to the old spot at 900
    // would not meet it.
    server.push('MapObjectMoveNty', { objId: FOE, toPos: { x: 1500, y: 900 } });
    play(20);
    // A cooldown measured on the server's clock would be over after these 60 seconds, so a layer
    // that tried again would now send a second request.
    NetTimer.ins().setServerTime(NetTimer.ins().getServerTime() + 60);
    play(2); // no battle has come of it
    expect(fights()).toEqual([{ fightType: 47, param1: FOE }]);
  });

  test('the leader of a team may challenge the owner of a boss, but not itself', () => {
    server.push('TeamMemberInfoNty', { fightType: FightType_JindiBoss46, teamId: 5, infos: [{ id: OWN_ID, leader: true }] });
    enter('JindiBoss', [mapObj(FOE, { pos: { x: 520, y: 500 } })]);
    // The role itself comes first and gets its own 4 seconds; a request for it would stand in
    // front of the one for FOE and fail the comparison.
    for (const entity_id of [OWN_ID, FOE]) {
      SN.DLM(Local.LocalMsg_JINDIBOSS_ChallengeOwner, { entity_id });
      play(4);
    }
    expect(fights()).toEqual([{ fightType: 47, param1: FOE }]);
  });

  // Distances count from x = 500. The boss at 1500 wins over a monster 200 away; 63 is 400 away
  // and 62 is 500; and 800 and 200 are both 300 away, where 61 is chosen although 62 is listed
  // first. The last row has a wait of 99 seconds.
  test.each([
    ['the boss, however far', [monster(61, 700), monster(62, 1500, { cfgId: 201 })], 62],
    ['the nearest that is not fighting', [monster(61, 700, { state: AoiState_Fighting }), monster(62, 1000), monster(63, 900)], 63],
    ['of two equally near the first', [monster(62, 800), monster(61, 200)], 61],
    ['nobody when all fight', [monster(61, 700, { state: AoiState_Fighting })], 0],
    ['nobody while it has to wait', [monster(61, 700)], 0, 99],
  ])('by itself the role challenges %s', (_whom, monsters, id, wait = 0) => {
    vi.spyOn(XLSLMgr.ins(), 'getChallengeTime').mockReturnValue(NetTimer.ins().getServerTime() + wait);
    vi.spyOn(XLSLCfg.ins(), 'isBoss').mockImplementation((row) => row === 201);
    enter('XLSL2', monsters);
    play(1);
    // With auto challenge still off, a second of play must not pick a target. This shows that the
    // setting below is what starts the search.
    expect(layer.tar_entity_id).toBe(0);
    XLSLMgr.ins().setAutoChallenge(true);
    play(6);
    // Only the first request is compared, since it shows whom the role chose. Without a request
    // the entry is undefined.
    expect(fights()[0]).toEqual(id ? { fightType: 33, param1: id } : undefined);
  });
});

describe('collecting', () => {
  // A stronger key also opens the lesser chests: the god key alone is enough for 1017 and 1018,
  // and the universal key for all four.
  test.each([
    [{}, []],
    [{ silverKey: 1 }, [1017]],
    [{ godKey: 1 }, [1017, 1018]],
    [{ universalKey: 1 }, [1017, 1018, 1019, 1020]],
  ])('with %j the role goes to the chests %j', (keys, kinds) => {
    server.push('KFBagInfoNty', keys);
    enter('HJXB1');
    const goes = [1017, 1018, 1019, 1020].filter((kind) => {
      // Each chest is added under the same id. Without this stop, the walk to the chest before it
      // would still count as going to the next one.
      layer.getPlayer(OWN_ID)!.stopMove();
      layer.addMapObjs([chest(kind)]);
      tap(CHEST);
      return layer.getPlayer(OWN_ID)!.isMoving();
    });
    // Each chest that is refused gives one tip: with the silver key one chest is walked to and
    // three tips appear.
    expect([goes, tips.length]).toEqual([kinds, 4 - kinds.length]);
    expect(part(OWN_ID, '_top_info_uis').size).toBe('universalKey' in keys ? 1 : 0);
    // A push without any key takes the key away again, and with it the mark above the role's head.
    server.push('KFBagInfoNty', {});
    expect(part(OWN_ID, '_top_info_uis').size).toBe(0);
  });

  test('the server hears when the role begins to open a chest, and when it is done', () => {
    const bars = heard(Local.LocalMsg_COLLECT_Start);
    enter('XLSL2', [chest(1018)]);
    tap(CHEST);
    // Five seconds are enough for the walk of 400 but not for the 20 seconds of opening. The test
    // therefore announces the completion itself.
    play(5);
    expect([bars, layer.player_state]).toEqual([[{ entity_id: CHEST, collect_time: SECONDS }], PlayerState.PlayerMapState_Collecting]);
    SN.DLM(Local.LocalMsg_COLLECT_Complete, { entity_id: CHEST });
    expect([asked(Net.NetMsg_DUNGEON_CollectStart), asked(Net.NetMsg_DUNGEON_CollectComplete)]).toEqual([[{ id: CHEST }], [{ id: CHEST }]]);
    expect(layer.player_state).toBe(PlayerState.PlayerMapState_Idle);
  });
  test('who can carry no more chests is told so once', () => {
    vi.spyOn(XLSLMgr.ins(), 'canGetMoreBox').mockReturnValue(false);
    enter('XLSL2', [chest(1018)]);
    tap(CHEST);
    play(5);
    expect([tips, asked(Net.NetMsg_DUNGEON_CollectStart)]).toEqual([['宝箱已满'], []]);
  });

  test("the guild's herb is picked by itself, and waits elsewhere afterwards; the monster stays", () => {
    enter('Guild', []);
    // Both are held by reference, because the picked herb must be dead afterwards even if its id
    // already belongs to another one.
    const herb = layer.getCollection(1);
    const little = layer.getMonster(2);
    GuildMapTaskMgr.ins().setAuto(MapTask_Collect, true);
    play(15);
    expect(layer.player_state).toBe(PlayerState.PlayerMapState_Collecting);
    SN.DLM(Local.LocalMsg_COLLECT_Complete, { entity_id: 1 });
    server.push('GuildMapTaskNty', { collectionCount: 1 });
    expect([asked(Net.NetMsg_GUILD_GetCollectionAward).length, herb!.isAlive, little!.isAlive]).toEqual([1, false, true]);
    // With a count this far along there is nothing left to pick, so no new herb is put out.
    server.push('GuildMapTaskNty', { collectionCount: 99 });
    expect(layer.getCollection(1)).toBeUndefined();
  });

  test('the gridiron shows the roast until the role has it, and opens its panel once', () => {
    // Looks the gridiron up on each call, so it sees the present roast and not one kept from
    // earlier.
    const roast = (): unknown => (layer.getCollection(1023) as Untyped).roast;
    vi.spyOn(GuildBarbecueMgr.ins(), 'getRoastItemId').mockReturnValue(1001);
    enter('GuildBarbecue');
    tap(1023);
    play(8);
    expect([opened(), !!roast()]).toEqual([[Panel.Panel_GuildBarbecueUI], true]);
    // The answer of the manager has to change before the message, which carries no data: the
    // gridiron can learn of the pickup only by asking the manager.
    vi.spyOn(GuildBarbecueMgr.ins(), 'isPickupRoast').mockReturnValue(true);
    NetMsgHdlr.ins().dispatchMsg(Net.NetMsg_GUILDBARBECUE_Pickup);
    expect(roast()).toBeNull();
  });
});

describe('death and revival', () => {
  test.each([
    ['KuafuBoss', Net.NetMsg_KUAFUBOSS_KFBossRevive, PRICE],
    ['GuildBoss', Net.NetMsg_GUILDBOSS_GuildBossRevive, PRICE],
    ['GuildWar3', Net.NetMsg_GUILDWAR_Revive, 40],
    ['KuafuFight', Net.NetMsg_KUAFUFIGHT_KFHegemonyRevive, PRICE],
    ['XLSL1', Net.NetMsg_XLSL_KFXiuluoRevive, PRICE],
    ['LingjieBoss', Net.NetMsg_LINGJIEBOSS_LingjieBossRevive, PRICE],
    ['JindiBoss', Net.NetMsg_JINDIBOSS_JindiBossRevive, PRICE],
    ['TTBZ', Net.NetMsg_TTBZ_TiantingRevive, PRICE],
    ['BLCX1', Net.NetMsg_BLCX_Revive, PRICE],
  ])('in %s the dead role comes back by request %i, for %i gold', (scene, request, price) => {
    vi.spyOn(GuildWarMgr.ins(), 'getReviveCount').mockReturnValue(9); // the price has reached its last step
    const deaths = heard(Local.LocalMsg_PlayerDie);
    const revivals = heard(Local.LocalMsg_PlayerRevive);
    enter(scene);
    setState(AoiState_Dead);
    // One gold short comes first: 19 opens the confirmation and sends 0 requests, 20 sends 1 and
    // opens no second panel. In the guild war the same steps run with 39 and 40.
    for (const gold of [price - 1, price]) {
      setGold(gold);
      SN.DLM(Local.LocalMsg_RequestRevive);
      expect([opened(), asked(request).length]).toEqual([[Panel.Panel_ConfirmUI], gold - price + 1]);
    }
    SN.DLM(Local.LocalMsg_RequestRevive);
    expect(asked(request)).toHaveLength(1); // a second tap pays nothing
    setState(0);
    expect([deaths.length, revivals.length]).toEqual([1, 1]);
    // With the real method back, the request goes as far as the fake server. An id in the table
    // without a handler would pass all checks above and fail only here.
    requests.mockRestore();
    NetMsgHdlr.ins().requestMsg(request, undefined);
    expect(server.sent.at(-1)?.name).toMatch(/ReviveReq$/); // the request has a handler
  });

  test('auto challenge leaves the player time to switch it off between two fights', () => {
    enter('KuafuBoss', [monster(MONSTER, 900)]);
    KuafuBossMgr.ins().setAutoChallenge(true);
    const fighting = vi.spyOn(BattlePlayer.ins(), 'isInBattle').mockReturnValue(true);
    play(1);
    fighting.mockReturnValue(false);
    // Seven seconds after the battle the role must still have no target; by the thirteenth second
    // it must have asked for a fight. The pause has to end in between.
    play(7);
    expect([layer.tar_entity_id, fights()]).toEqual([0, []]);
    play(6);
    expect(fights()).not.toEqual([]);
  });

  test('auto challenge goes on after a death on the way to the boss', () => {
    enter('KuafuBoss', [monster(MONSTER, 1500)]);
    KuafuBossMgr.ins().setAutoChallenge(true);
    // The boss is 1000 away, so after one second the role is still walking when it dies. Nobody
    // switches auto challenge on again after the revival.
    play(1);
    setState(AoiState_Dead);
    setState(0);
    play(5);
    expect(fights()).toHaveLength(1);
  });

  // With 20 gold the revival is paid and the panel stays away. With 19 nothing is asked, the death
  // is announced as usual and auto revival switches itself off.
  test.each([
    [PRICE, 1, 0, true],
    [PRICE - 1, 0, 1, false],
  ])('with %i gold, auto revival asks %i times and shows the panel %i times', (gold, paid, shown, staysOn) => {
    const deaths = heard(Local.LocalMsg_PlayerDie);
    enter('KuafuBoss');
    KuafuBossMgr.ins().setAutoRevive(true);
    setGold(gold);
    setState(AoiState_Dead);
    expect([asked(Net.NetMsg_KUAFUBOSS_KFBossRevive).length, deaths.length, KuafuBossMgr.ins().getAutoRevive()]).toEqual([paid, shown, staysOn]);
  });
  test('a countdown that comes after the death reaches the panel', () => {
    const deaths = heard(Local.LocalMsg_PlayerDie);
    enter('KuafuBoss');
    server.push('KFBossInfoNty', { reviveCountdown: 15 });
    expect(deaths).toEqual([]); // the role lives
    setState(AoiState_Dead);
    server.push('KFBossInfoNty', { reviveCountdown: 15 });
    // The death itself may already have announced a countdown, so the last message is the one that
    // counts.
    expect(deaths.at(-1)).toEqual({ revive_tick: 15 });
  });

  // This map has a panel of its own and must not send the ordinary death message in any row.
  // During a battle it neither pays nor opens the panel, even with auto revival on and enough
  // gold.
  test.each([
    [false, PRICE, false, 0, [Panel.Panel_XLSLReviveUI]],
    [true, PRICE - 1, false, 0, [Panel.Panel_XLSLReviveUI]],
    [true, PRICE, false, 1, []],
    [true, PRICE, true, 0, []],
  ])("on the trial's second map (auto: %s, gold: %i, in battle: %s) a death pays %i times and opens %j", (auto, gold, inBattle, paid, ids) => {
    const deaths = heard(Local.LocalMsg_PlayerDie);
    enter('XLSL2');
    XLSLMgr.ins().setAutoRevive(auto);
    setGold(gold);
    vi.spyOn(BattlePlayer.ins(), 'isInBattle').mockReturnValue(inBattle);
    setState(AoiState_Dead);
    // The countdown arrives after the death has been dealt with, and may cause neither a second
    // payment nor a second panel.
    server.push('KFXiuluoReviveInfoNty', { reviveCountdown: 5 });
    expect([asked(Net.NetMsg_XLSL_KFXiuluoRevive).length, opened(), deaths]).toEqual([paid, ids, []]);
  });

  test("who falls in a fight on the trial's second map is asked once the fight is over, unless it lives again", () => {
    enter('XLSL2');
    const isInBattle = vi.spyOn(BattlePlayer.ins(), 'isInBattle').mockReturnValue(true);
    setState(AoiState_Dead);
    play(1);
    expect(opened()).toEqual([]);
    isInBattle.mockReturnValue(false);
    play(1);
    expect(opened()).toEqual([Panel.Panel_XLSLReviveUI]);

    isInBattle.mockReturnValue(true);
    // A death during the battle followed by a return to life has to be forgotten; otherwise the
    // end of the battle would open the panel a second time.
    for (const state of [AoiState_Normal, AoiState_Dead, AoiState_Normal]) setState(state);
    isInBattle.mockReturnValue(false);
    play(1);
    expect(opened()).toHaveLength(1);
  });
  test('whoever lives again before it has chosen is not sent away', () => {
    enter('XLSL2');
    panels.mockRestore();
    const isAsked = [AoiState_Dead, AoiState_Normal].map((state) => {
      setState(state);
      return UILayerMgr.ins().hasUILayer(Panel.Panel_XLSLReviveUI);
    });
    expect(isAsked).toEqual([true, false]);
  });
});

describe('who is on the map', () => {
  test("the first of a ranking wears the event's title on its map, and only that one", () => {
    const crown = (roleId: number): void => server.push('CommonInfoNty', { kvs1: [{ ck: 1, cv: roleId }] });
    const title = CQZDCfg.ins().getCQZDTitleId();
    // FOE is first before the map is entered and gets the title on arrival. The spy is set only
    // after that, so just the changes are counted.
    crown(FOE);
    enter('CQZD', [mapObj(FRIEND), mapObj(FOE)]);
    const titles = vi.spyOn(Player.prototype, 'setTmpTitle');
    crown(FRIEND);
    // Role 99 is not on the map: FRIEND loses the title, and nobody here receives it.
    crown(99); // is elsewhere
    expect(title).toBeGreaterThan(0);
    expect(titles.mock.calls.map(([id], i) => [(titles.mock.contexts[i] as Player).entityId, id])).toEqual([
      [FOE, -1],
      [FRIEND, title],
      [FRIEND, -1],
    ]);
  });
  test("news of the role's own looks take away neither its angler nor its key", () => {
    enter('KuafuFishery');
    NetMsgHdlr.ins().dispatchMsg(Net.NetMsg_SKIN_onSkinInfoNty, { firstType: AuxType_change });
    expect(part(OWN_ID, '_spmodel')?.key).toBe('diaoyu_1906');
    // The first layer still holds the role, so it is removed before the next scene is entered.
    layer.removeSelf();
    vi.spyOn(HJXBMgr.ins(), 'getUniversalKey').mockReturnValue(1);
    enter('HJXB1');
    server.push('MapObjInfoChangeNty', { info: mapObj(OWN_ID) });
    expect([...part(OWN_ID, '_top_info_uis').keys()]).toEqual([TopInfo_UniversalKey]);
  });

  test.each([
    ['GuildWar1', true],
    ['GuildElite', false],
    ['ZQZD1', false],
  ])('in %s a member follows its leader: %s', (scene, follows) => {
    enter(scene, [mapObj(FRIEND, { teamMemberIds: [FRIEND, OWN_ID] })]);
    // The role starts at 500 and the leader goes to 1500, so an x above 1300 can only come from
    // walking along.
    server.push('MapObjectMoveNty', { objId: FRIEND, toPos: { x: 1500, y: 600 } });
    play(8);
    expect(layer.getPlayer(OWN_ID)!.x > 1300).toBe(follows);
  });

  test.each([
    ['ZQZD1', ActorImpl.NAME_LABEL_COL_RED],
    ['ZQZD2', undefined],
  ])('in %s the own team is green, and others %s', (scene, others) => {
    vi.spyOn(StrongestTeamMgr.ins(), 'getSTeamId').mockReturnValue(12);
    enter(scene, [mapObj(FRIEND, { teamId: 12 }), mapObj(FOE, { teamId: 13 })]);
    // On the second map FOE is not there at all. The check before part then yields undefined,
    // where part alone would throw.
    const colours = [OWN_ID, FRIEND, FOE].map((id) => layer.getPlayer(id) && part(id, '_nameLabel').textColor);
    expect(colours).toEqual([ActorImpl.NAME_LABEL_COL_GREEN, ActorImpl.NAME_LABEL_COL_GREEN, others]);
  });

  test("an appointment shows on the own guild's elites", () => {
    enter('GuildElite');
    vi.spyOn(GuildEliteMgr.ins(), 'getAppointType').mockReturnValue(3);
    NetMsgHdlr.ins().dispatchMsg(Net.NetMsg_GUILD_onGuildEliteLookBattleNty);
    expect([FRIEND, FOE].map((id) => !!part(id, '_guild_elite_img'))).toEqual([true, false]);
  });

  test('the boss and the others can be hidden, also those who come later', () => {
    enter('KuafuBoss');
    KuafuBossMgr.ins().setHideBoss(true);
    KuafuBossMgr.ins().setHidePlayer(true);
    SN.DLM(Local.LocalMsg_KUAFUBOSS_HideBossChange);
    SN.DLM(Local.LocalMsg_KUAFUBOSS_HidePlayerChange);
    // These two arrive after the switches were set, so hiding once what was already there would
    // not be enough.
    layer.addMapObjs([monster(61, 700), mapObj(53)]);
    play(1);
    expect([OWN_ID, FOE, 53, MONSTER, 61].filter((id) => layer.getMapObjById(id)!.visible)).toEqual([OWN_ID]);
  });

  test.each([
    [1, 4],
    [2, 6],
  ])('on floor 5 the guide %i leads to floor %i', (cfgId, floor) => {
    HJXBMgr.ins().setCurLayer(5);
    // Puts the floor into the map id, so the request shows both: from floor 5 guide 1 leads to map
    // 1114 on floor 4, guide 2 to map 1116 on floor 6.
    vi.spyOn(HJXBMgr.ins(), 'getSceneMapId').mockImplementation((to) => 1110 + to);
    enter('HJXB1', [mapObj(GUIDE, { entityType: Entity.EntityType_Npc, cfgId })]);
    tap(GUIDE);
    panels.mock.calls[0]![1].confirmFunc();
    expect(asked(Net.NetMsg_MAP_EnterScene)).toEqual([{ sceneId: 1110 + floor, layer: floor }]);
  });

  test('everybody is an angler in the fishery; who fishes stops, and the role cannot walk meanwhile', () => {
    enter('KuafuFishery');
    expect([OWN_ID, FOE].map((id) => part(id, '_spmodel').key)).toEqual(['diaoyu_1906', 'diaoyu_1906']);
    server.push('MapObjectMoveNty', { objId: FOE, toPos: { x: 1500, y: 600 } });
    // Type 2 must come first: it has to leave FOE walking, and once type 1 has stopped it there
    // would be no walk left to observe.
    for (const type of [2, 1]) {
      server.push('FishingScoreChangeNty', { type, ranks: [{ roleId: FOE, isFish: true } as never] });
      expect(layer.getPlayer(FOE)!.isMoving()).toBe(type !== 1);
    }
    vi.spyOn(KuafuFisheryMgr.ins(), 'getIsFishing').mockReturnValue(true);
    layer.onTouchTab(withProps(new DisplayEvent(Ev_Tap), { stageX: 100, stageY: 100 }));
    expect([tips, layer.getPlayer(OWN_ID)!.isMoving()]).toEqual([['垂钓中，无法移动'], false]);
    tap(FOE);
    // The third argument of a request is its callback. Running it by hand plays the server's
    // answer, and the panel may open only then.
    requests.mock.calls.at(-1)![2]();
    expect(panels.mock.calls).toEqual([[Panel.Panel_KuafuFisheryLook, { roleId: FOE, nameStr: `甲${FOE}` }]]);
  });
});
