/**
 * A map of the sample game with who is on it: `?map=1112&players=100`. Every other player runs; `&dress=0` leaves out
 * mounts, wings, weapons and companions. `&wait=3000` lets some time go by first. The console has `layer`, `clock` and `screen`.
 */
import { SN } from '../../../src/boot/SN';
import * as Aux from '../../../src/ids/auxTypes';
import { EntityType_Collection, EntityType_Monster, EntityType_Npc } from '../../../src/ids/entityTypes';
import { Clock } from '../../../src/platform/Clock';
import { CityCfg } from '../../../src/world/map/CityCfg';
import { MapLayerImpl } from '../../../src/world/map/MapLayerImpl';
import { addMainPlayer, enterMap, type MapObj, mapObj } from '../../world';
import { runPage, startPage } from './startPage';

const query = new URLSearchParams(location.search);
const number = (name: string, none: number): number => Number(query.get(name) ?? none);
const mapId = number('map', 1112);
const dressed = number('dress', 1) > 0;

/**
 * Both answers are fixed here, whichever map the query names.
 */
class SampleMap extends MapLayerImpl {
  override isAoiMap(): boolean {
    return true;
  }
  override canAutoMove(): boolean {
    return false;
  }
}
const looks = [Aux.AuxType_mount, Aux.AuxType_wing, Aux.AuxType_shenbing, Aux.AuxType_tongling, Aux.AuxType_shouhun, Aux.AuxType_fazhen];
/**
 * A slot stays at 0 where `i + slot` is a multiple of 4, and all do with `dress=0`. Otherwise the
 * skin is one of 200001 to 200006: player 1 has 200004 in slot 2. Neighbours thus look different,
 * yet the same at each start.
 */
const skins = (i: number): MapObj['skins'] =>
  looks.map((ck, slot) => ({
    ck,
    cv: dressed && (i + slot) % 4 ? 200_001 + ((i + slot) % 6) : 0,
  }));

const screen = await startPage();
const layer = enterMap(new SampleMap(), mapId);
const fgParticle = CityCfg.ins().getFgParticle(mapId);
// A map without such a particle skips this. It becomes a sibling of the layer, not a part of it.
if (fgParticle) layer.parent!.addChild(SN.PSC(fgParticle)).zorder = 1;
const x = CityCfg.ins().getBornX(mapId);
const y = CityCfg.ins().getBornY(mapId);
addMainPlayer(layer, x, y, { [Aux.AuxType_mount]: 200_002, [Aux.AuxType_wing]: 200_005 }, 1);
/**
 * Places are given relative to the birth point, where the main player stands, so they hold for any
 * map.
 */
const at = (dx: number, dy: number): MapObj['pos'] => ({ x: x + dx, y: y + dy });
layer.addMapObjs([
  mapObj(901, { entityType: EntityType_Monster, cfgId: 101, pos: at(180, -200) }),
  mapObj(902, { entityType: EntityType_Collection, cfgId: 1018, pos: at(-190, 210) }),
  mapObj(903, { entityType: EntityType_Npc, pos: at(-200, -200) }),
]);
/**
 * For the first eight players only; those after them get 0.
 */
const states = [0, 0, 1, 0, 0, 2, 0, 3];
for (let i = 0; i < number('players', 8); i++) {
  const turn = i * 2.4;
  // A spiral: the angle grows by 2.4 radians, about 137 degrees, and the distance with the root of
  // `i`, which spreads a crowd evenly. Player 4 is 190 + 52 = 242 away, before the height is
  // stretched by 1.4.
  const far = 190 + 26 * Math.sqrt(i);
  const pos = at(Math.cos(turn) * far, Math.sin(turn) * far * 1.4);
  const companions = dressed ? { petId: 1, partnerId: 1 } : {};
  layer.createMapObj_Player(
    mapObj(100 + i, {
      name: `道友${i + 1}`,
      cfgId: 1 + (i % 4),
      pos,
      skins: skins(i),
      state: i < 8 ? states[i] : 0,
      stateEndTick: Date.now() / 1000 + 9,
      ...companions,
    }),
  );
}
// 901 is the monster added above, so this has to come after `addMapObjs`.
layer.selActorAndShowChallengeTopInfo(901);
let frame = 0;
Clock.ins().onFrame((dt) => {
  // Once in 100 frames the players with an odd id get a new goal. `frame` has already been counted
  // up when it is compared below: at the first frame it is 1 and they run 60 to the right, 100
  // frames later it is 101 and they run back.
  if (frame++ % 100 === 0)
    for (const player of layer.getAllPlayers().values())
      if (!player.mainPlayer && player.entityId % 2) player.moveTo(player.x + (frame % 200 < 100 ? 60 : -60), player.y);
  layer.update(dt);
});
Object.assign(window, { layer, screen, clock: Clock.ins() });
runPage(screen, number('wait', 4000));
