/**
 * The world with its HUD: `?view=38` is the town, `&panel=23` opens a panel over it, `&lv=30` is the role's level.
 * `&activities=1008,1175` run; with `&busy` a good deal of everything does. The console has `scene`.
 */
import { KaifuActivityMgr } from '../../../src/activity/base/KaifuActivityMgr';
import { NetTimer } from '../../../src/app/NetTimer';
import { UILayerMgr } from '../../../src/app/UILayerMgr';
import { SceneMgr } from '../../../src/boot/SceneMgr';
import { setLogicalScreen } from '../../../src/boot/screen';
import { SN } from '../../../src/boot/SN';
import * as Attr from '../../../src/ids/attrTypes';
import { LocalMsg_MainUI_Switch } from '../../../src/ids/localMessages';
import { Scene_Main } from '../../../src/ids/scenes';
import { Clock } from '../../../src/platform/Clock';
import { SceneNode } from '../../../src/platform/SceneNode';
import { Stage } from '../../../src/platform/Stage';
import { withProps } from '../../../src/platform/withProps';
import { makeBusy } from '../../hud';
import { samples } from '../../samples';
import { server } from '../../server';
import { runPage, startPage } from './startPage';

const query = new URLSearchParams(location.search);
/**
 * A missing parameter gives 0 unless told otherwise, so `number('view')` and `number('panel')`
 * also serve as the test whether there is one to open.
 */
const number = (name: string, none = 0): number => Number(query.get(name) ?? none);

const screen = await startPage();
setLogicalScreen(innerWidth, innerHeight);
const money = { [Attr.AttrType_Exp]: 120, [Attr.AttrType_Coin]: 88_000, [Attr.AttrType_Gold]: 1_200, [Attr.AttrType_GoldBind]: 600 };
/**
 * `Object.entries` gives the keys as strings, so they are turned back into numbers.
 */
const attrs = Object.entries(money).map(([ck, cv]) => ({ ck: Number(ck), cv }));
server.push('RoleInfoNty', { id: 1, name: '云中君', career: 2, lv: number('lv', 30), vip: 3, mapId: 1, fighting: 123_456, attrs });
const BUSY = '1006,1007,1008,1044,1047,1049,1052,1054,1065,1066,1085,1102,1131,1142,1175,1181';
/**
 * A list in the query goes before `busy`, which brings in the list above only when there is none.
 */
const activities = (query.get('activities') ?? (query.has('busy') ? BUSY : '')).split(',').map(Number);
// Replaces two methods on the one shared instance, so the list alone decides what is open. Times
// are in seconds: 1008 ends 99,792 seconds from now, a good 27 hours. As it is worked out anew at
// each call, the time left doesn't shrink.
withProps(KaifuActivityMgr.ins(), {
  isActivityOpen: (id: number) => activities.includes(id),
  getActivityEndTime: (id: number) => Date.now() / 1000 + id * 99,
});
server.push('CreateRoleGiftNty', { rcvd: true });
NetTimer.ins().setServerTime(Date.now() / 1000);
if (query.has('busy')) makeBusy();
const scenes = SceneMgr.ins();
scenes.initRoot(Stage.ins().addChild(new SceneNode()));
// Comes after the role, the money and the activities have been set, so the scene starts with them
// in place.
scenes._switchScene(Scene_Main, null);
Clock.ins().onFrame((dt) => scenes.update(dt));
// The clock counts in ms and `update_1s` is given seconds, hence 1000 here and 1 there.
Clock.ins().every(1000, () => scenes.update_1s(1));
if (number('view')) SN.DLM(LocalMsg_MainUI_Switch, { id: number('view') });
if (number('panel')) {
  // A panel without a sample opens with undefined data. Where there is a `prepare`, it runs before
  // the panel is loaded.
  const { data, prepare } = samples[number('panel')] ?? {};
  prepare?.();
  UILayerMgr.ins().loadUILayer(number('panel'), data);
}
Object.assign(window, { scene: scenes.getRunningScene(), UILayerMgr });
runPage(screen, number('wait', 4000));
