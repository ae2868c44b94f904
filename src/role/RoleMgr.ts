import * as Attr from '../ids/attrTypes';
import type { Messages } from '../ids/messages';
import { singleState } from '../platform/single';
import { RoleLvCfg } from './RoleLvCfg';
import { RoleUtil } from './RoleUtil';
import { selfUserInfo, type UserInfo } from './UserInfo';

export interface ChatServerInfo {
  key: string;
  token: string;
}

const nothing = () => ({
  roleId: 0,
  name: '',
  /** The full profession number: 1 to 4, 101 to 104 or 201 to 204. */
  profession: 0,
  /** Server seconds, as the last log-out. */
  createTime: 0,
  lastLogoutTime: 0,
  lv: 0,
  lvLast: 0,
  vip: 0,
  vipLast: 0,
  /** Attributes, exp, golds, coin and points by attribute type. */
  attrs: {} as Record<number, number>,
  /** The values of the attribute list, where they differ from `attrs`. */
  displayAttrs: {} as Record<number, number>,
  finalFc: 0,
  mapId: 0,
  /** The special map where the role stands, all 0 outside of one. */
  aoi: { mapId: 0, layer: 0, line: 0, pos: [0, 0] as [x: number, y: number] },
  equipmentCapacity: 0,
  renames: 0,
  chat: null as ChatServerInfo | null,
});
type Pair = Messages['CommonKV1'];

/** The player's own role, as the server told it. */
export class RoleMgr {
  static ins = singleState(() => new RoleMgr());
  /** What the first profession change adds to the profession, and what the second one does. */
  static readonly NEW_PROFESSION_NUM = 100;
  static readonly FM_PROFESSION_NUM = 200;
  static readonly MAX_EQUIPMENT_CAPACITY = 500;
  /** The price of one more slot, in gold. */
  static readonly EXPAND_EQUIPMENT_CAPACITY_COST = 2;
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  initData(info: Messages['RoleInfoNty']): void {
    this.fromServer = {
      ...nothing(),
      roleId: info.id,
      name: info.name,
      profession: info.career,
      createTime: info.createTime,
      lastLogoutTime: info.lastLogoutTime,
      lv: info.lv,
      lvLast: info.lv,
      vip: info.vip,
      vipLast: info.vip,
      finalFc: info.fighting,
      mapId: info.mapId,
      equipmentCapacity: info.equipmentCapacity,
      renames: info.renameCount,
      chat: this.fromServer.chat,
    };
    this.setAttrs(info.attrs, info.displayAttrs);
  }
  setAttrs(attrs: readonly Pair[], displayAttrs: readonly Pair[] = []): void {
    for (const { ck, cv } of attrs) this.fromServer.attrs[ck] = cv;
    for (const { ck, cv } of displayAttrs) this.fromServer.displayAttrs[ck] = cv;
  }

  /** Past 2^53 it is a text of digits: compare it with `sameId`. */
  getRoleId = (): number => this.fromServer.roleId;
  getName = (): string => this.fromServer.name;
  setName(name: string): void {
    this.fromServer.name = name;
  }
  getCreateTime = (): number => this.fromServer.createTime;
  getLastLogoutTime = (): number => this.fromServer.lastLogoutTime;
  getRoleReNameCount = (): number => this.fromServer.renames;
  setRoleReNameCount(count: number): void {
    this.fromServer.renames = count;
  }
  getChatServerInfo = (): ChatServerInfo | null => this.fromServer.chat;
  setChatServerInfo(info: ChatServerInfo): void {
    this.fromServer.chat = info;
  }

  getProfession = (): number => this.fromServer.profession;
  setProfession(career: number): void {
    this.fromServer.profession = career;
  }
  /** The base profession, 1 to 4. */
  getOldProfession = (): number => RoleUtil.calcOldProfession(this.fromServer.profession);
  getRace = (): number => RoleUtil.profession2Race(this.fromServer.profession);
  hasChangeProfession = (): boolean => RoleUtil.hasChangeProfession(this.fromServer.profession);
  hasFMChangeProfession = (): boolean => RoleUtil.hasChangeFMProfession(this.fromServer.profession);

  getLv = (): number => this.fromServer.lv;
  setLv(lv: number): void {
    this.fromServer.lv = lv;
  }
  getLvLast = (): number => this.fromServer.lvLast;
  setLvLast(lv: number): void {
    this.fromServer.lvLast = lv;
  }
  getExp = (): number => this.getAttrVal(Attr.AttrType_Exp);
  getExpUp = (): number => this.getExpUpByLv(this.fromServer.lv);
  getExpUpByLv = (lv: number): number => RoleLvCfg.ins().getExp(lv);
  getVip = (): number => this.fromServer.vip;
  setVip(vip: number): void {
    this.fromServer.vip = vip;
  }
  getVipLast = (): number => this.fromServer.vipLast;
  setVipLast(vip: number): void {
    this.fromServer.vipLast = vip;
  }

  getGold = (): number => this.getAttrVal(Attr.AttrType_Gold);
  getGoldbind = (): number => this.getAttrVal(Attr.AttrType_GoldBind);
  getCoin = (): number => this.getAttrVal(Attr.AttrType_Coin);
  getGuildContribute = (): number => this.getAttrVal(Attr.AttrType_GuildContribute);
  getXianyu = (): number => this.getAttrVal(Attr.AttrType_XianYu);
  getArenaPoints = (): number => this.getAttrVal(Attr.AttrType_ArenaPoints);
  getBuddyPoints = (): number => this.getAttrVal(Attr.AttrType_BuddyPoints);
  getTeacherPoints = (): number => this.getAttrVal(Attr.AttrType_TeacherPoints);
  getHeavenPoints = (): number => this.getAttrVal(Attr.AttrType_HeavenPoints);
  getDemonPoints = (): number => this.getAttrVal(Attr.AttrType_DemonPoints);
  getMysteryShopPoints = (): number => this.getAttrVal(Attr.AttrType_MysteryShopPoints);
  getTreasurePoints = (): number => this.getAttrVal(Attr.AttrType_TreasurePoints);
  getXiuluoPoints = (): number => this.getAttrVal(Attr.AttrType_XiuluoPoints);
  getShenyinDialPoints = (): number => this.getAttrVal(Attr.AttrType_ShenyinDialPoints);
  getYuanzhengPoints = (): number => this.getAttrVal(Attr.AttrType_YuanzhengPoints);
  getFlyPoints = (): number => this.getAttrVal(Attr.AttrType_FlyPoints);
  getHappyConsumePoints = (): number => this.getAttrVal(Attr.AttrType_HappyConsumePoints);
  getStrongestTeamPoints = (): number => this.getAttrVal(Attr.AttrType_StrongestTeamPoints);
  getYaoshenPoints = (): number => this.getAttrVal(Attr.AttrType_YaoshenPoints);
  getOverLordPoints = (): number => this.getAttrVal(Attr.AttrType_OverLordPoints);
  getFaxiangPoints = (): number => this.getAttrVal(Attr.AttrType_FaxiangPoints);
  getXingjunPoints = (): number => this.getAttrVal(Attr.AttrType_XingjunPoints);
  getXiantongPoints = (): number => this.getAttrVal(Attr.AttrType_XiantongPoints);
  getTianxianPoints = (): number => this.getAttrVal(Attr.AttrType_TianxianPoints);
  getHaoliPoints = (): number => this.getAttrVal(Attr.AttrType_HaoliPoints);
  getJiuzhouPoints = (): number => this.getAttrVal(Attr.AttrType_JiuzhouPoints);
  getRelicExplorPoints = (): number => this.getAttrVal(Attr.AttrType_AdventurePoints);
  getAffectionPoints = (): number => this.getAttrVal(Attr.AttrType_AffectionPoints);
  getLuckBoxPoints = (): number => this.getAttrVal(Attr.AttrType_LuckyBoxPoints);
  getIntimacy = (): number => this.getAttrVal(Attr.AttrType_Intimacy);

  /** How much of an attribute type the role has; 0 of what it never had. */
  getAttrVal = (attrType: number): number => this.fromServer.attrs[attrType] ?? 0;
  getDisplayAttrVal = (attrType: number): number => this.fromServer.displayAttrs[attrType] ?? this.getAttrVal(attrType);
  getFinalFC = (): number => this.fromServer.finalFc;
  setFinalFc(fc: number): void {
    this.fromServer.finalFc = fc;
  }
  /** The server sends the new capacity by itself. */
  onActSkillLvChange = (): void => {};

  getMapId = (): number => this.fromServer.mapId;
  setMapId(id: number): void {
    this.fromServer.mapId = id;
  }
  getAoiMapId = (): number => this.fromServer.aoi.mapId;
  setAoiMapId(id: number): void {
    this.fromServer.aoi.mapId = id;
  }
  getAoiLayer = (): number => this.fromServer.aoi.layer;
  setAoiLayer(layer: number): void {
    this.fromServer.aoi.layer = layer;
  }
  getAoiLine = (): number => this.fromServer.aoi.line;
  setAoiLine(line: number): void {
    this.fromServer.aoi.line = line;
  }
  getAoiPos = (): [x: number, y: number] => this.fromServer.aoi.pos;
  setAoiPos(x: number, y: number): void {
    this.fromServer.aoi.pos = [x, y];
  }

  getEquipmentCapacity = (): number => this.fromServer.equipmentCapacity;
  setEquipmentCapacity(slots: number): void {
    this.fromServer.equipmentCapacity = slots;
  }

  getSelfUserInfo = (): UserInfo => selfUserInfo();
}
