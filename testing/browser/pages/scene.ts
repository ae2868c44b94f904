/**
 * A special map with its overlay as the player sees it: `?scene=6`, by the scene's number. What the server has told
 * stands in `testing/specialMaps.ts`. `&size=...` is the window's; `&wait=3000` lets some time go by first,
 * `&story=1` plays a story there.
 */
import { BaseParam } from '../../../src/boot/BaseParam';
import { SceneMgr } from '../../../src/boot/SceneMgr';
import { setLogicalScreen } from '../../../src/boot/screen';
import { sceneMaps } from '../../../src/app/sceneMaps';
import { UILayerMgr } from '../../../src/app/UILayerMgr';
import { EntityType_Collection, EntityType_Monster, EntityType_Npc } from '../../../src/ids/entityTypes';
import type { Messages } from '../../../src/ids/messages';
import { Clock } from '../../../src/platform/Clock';
import { Stage } from '../../../src/platform/Stage';
import { RoleMgr } from '../../../src/role/RoleMgr';
import { StoryMgr } from '../../../src/task/story/StoryMgr';
import { CityCfg } from '../../../src/world/map/CityCfg';
import { MapObjInfoMgr } from '../../../src/world/map/MapObjInfoMgr';
import { server } from '../../server';
import { tellEvent } from '../../specialMaps';
import { OWN_ID } from '../../world';
import { runPage, startPage } from './startPage';

const query = new URLSearchParams(location.search);
const scene = Number(query.get('scene') ?? 6);
const mapId = sceneMaps[scene]!;

const screen = await startPage();
setLogicalScreen(innerWidth, innerHeight);
BaseParam.ENTER_MAIN_SCENE = true;
BaseParam.NEW_REGISTER = false; // the gifts of a new role would lie over the map
server.push('RoleInfoNty', { id: OWN_ID, name: '云中君', career: 1, lv: 1 });
const x = CityCfg.ins().getBornX(mapId);
const y = CityCfg.ins().getBornY(mapId);
const thing = (id: number, dx: number, dy: number, fields: Partial<Messages['MapObjInfo']>): Messages['MapObjInfo'] =>
  ({ id, cfgId: 1, skins: [], teamMemberIds: [], name: `道友${id}`, pos: { x: x + dx, y: y + dy }, ...fields }) as Messages['MapObjInfo'];
RoleMgr.ins().setAoiPos(x, y);
const others = [1, 2, 3, 4].map((i) => thing(100 + i, -200 + 90 * i, 60 * (i % 3), { cfgId: i }));
const things = [
  thing(901, 180, -200, { entityType: EntityType_Monster, cfgId: 101 }),
  thing(902, -190, 210, { entityType: EntityType_Collection, cfgId: 1018 }),
  thing(903, -200, -200, { entityType: EntityType_Npc }),
];
for (const info of [...things, ...others]) MapObjInfoMgr.ins().addMapObjInfo(info);
tellEvent(scene);
SceneMgr.ins().initRoot(Stage.ins());
SceneMgr.ins()._switchScene(scene, null);
Clock.ins().onFrame((dt) => SceneMgr.ins().update(dt));
Clock.ins().every(1000, () => SceneMgr.ins().update_1s(1));
const story = query.get('story');
if (story) {
  Clock.ins().onFrame((dt) => StoryMgr.ins().update(dt));
  Clock.ins().after(2000, () => {
    UILayerMgr.ins().releaseAllUILayers();
    StoryMgr.ins().playStory(Number(story));
  });
}
Object.assign(window, { screen });
runPage(screen, Number(query.get('wait') ?? 4000));
