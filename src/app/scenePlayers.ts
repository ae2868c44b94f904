import { BaseParam } from '../boot/BaseParam';
import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { PbUtil } from '../boot/PbUtil';
import { PlatformUtil } from '../boot/PlatformUtil';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import * as Aux from '../ids/auxTypes';
import type { Messages } from '../ids/messages';
import { NetMsg_USERINFO_SceneUserInfo } from '../ids/netMessages';
import { RoleMgr } from '../role/RoleMgr';
import type { PlayerAllData } from '../world/actor/records';
import { MapLayerImpl } from '../world/map/MapLayerImpl';
import { MapUtil } from '../world/map/MapUtil';
import { shownPetId } from '../world/map/ownLooks';
import { SceneUtil } from '../world/scene/SceneUtil';
import { FULL_LOOKS_LV, ROBOT_DELAY } from './values';

type Place = [x: number, y: number];
type ScenePlayer = Messages['SceneUserInfoRes']['infos'][number];

/** Looks that new players don't see on others: fashion, mount, wing, weapon and sprite. */
const rareLooks = [Aux.AuxType_fashion, Aux.AuxType_mount, Aux.AuxType_wing, Aux.AuxType_shenbing, Aux.AuxType_jingling];

/** The role itself, with the first pet and partner of its battle order. */
export function ownPlayer(map: MapLayerImpl, mapId: number, [x, y]: Place): PlayerAllData {
  const { id, name, career, lv, skins } = RoleMgr.ins().getSelfUserInfo();
  const partner = Aux2Mgr.ins().getMgr(Aux.AuxType_partner).getBattleId1st();
  const team = map.getCurTeamMemberIds();
  const guild = map.getCurPlayerGuildId();
  const teamId = map.getCurPlayerZQZDTeamId();
  const dan = map.getCurPlayerZQZDDanId();
  return MapLayerImpl.genPlayerAllData(
    id,
    name,
    career,
    lv,
    PbUtil.KvArray2Dict(skins),
    mapId,
    x,
    y,
    shownPetId(),
    partner,
    team,
    guild,
    teamId,
    dan,
  );
}
/** `map` answers nothing once the scene is left. */
export function requestScenePlayers(mapId: number, map: () => MapLayerImpl | null): void {
  if (!SceneUtil.isInMainScene() && !SceneUtil.isInGuildScene()) return;
  if (PlatformUtil.isShenhe() || PlatformUtil.isIosShenhe()) return;
  const isNew = RoleMgr.ins().getLv() < FULL_LOOKS_LV;
  const asked = map();
  NetMsgHdlr.ins().requestMsg(NetMsg_USERINFO_SceneUserInfo, { sceneId: mapId }, ({ infos }) => {
    if (asked && map() === asked) infos.forEach((info, i) => addPlayer(asked, mapId, info, isNew, ROBOT_DELAY * (i + 1)));
  });
}
function addPlayer(map: MapLayerImpl, mapId: number, { userInfo, petId, partnerId }: ScenePlayer, isNew: boolean, delay: number): void {
  if (!userInfo) return;
  const { id, name, career, lv, skins } = userInfo;
  const looks = PbUtil.KvArray2Dict(skins);
  if (isNew) for (const slot of rareLooks) looks[slot] = 0;
  const [x, y] = MapUtil.getRandBornPos(mapId);
  const all = MapLayerImpl.genPlayerAllData(id, name, career, lv, looks, mapId, x, y, petId, partnerId, [], -1, 0, 0);
  map.delayCreateRobotPlayer(id, all.playerData, all.petData, all.partnerData, delay);
}

/** Tells the channel, once a log-in, who plays. */
export function notifyRoleLogin(): void {
  if (BaseParam.NEED_NOTIFY_SDK_CREATE_ROLE) PlatformUtil.SDKUploadRoleInfo(PlatformUtil.RoleReport_NewRole);
  if (BaseParam.NEED_NOTIFY_SDK_LOGIN) PlatformUtil.SDKUploadRoleInfo(PlatformUtil.RoleReport_Login);
  BaseParam.NEED_NOTIFY_SDK_CREATE_ROLE = BaseParam.NEED_NOTIFY_SDK_LOGIN = false;
}
