import {
  AttrType_AffectionPoints,
  AttrType_ArenaPoints,
  AttrType_BuddyPoints,
  AttrType_Coin,
  AttrType_DemonPoints,
  AttrType_Exp,
  AttrType_FaxiangPoints,
  AttrType_FlyPoints,
  AttrType_Gold,
  AttrType_GoldBind,
  AttrType_GuildContribute,
  AttrType_HaoliPoints,
  AttrType_HappyConsumePoints,
  AttrType_HeavenPoints,
  AttrType_Intimacy,
  AttrType_JiuzhouPoints,
  AttrType_LuckyBoxPoints,
  AttrType_MysteryShopPoints,
  AttrType_OverLordPoints,
  AttrType_RelicExplorPoints,
  AttrType_ShenyinDialPoints,
  AttrType_StrongestTeamPoints,
  AttrType_TeacherPoints,
  AttrType_TianxianPoints,
  AttrType_TreasurePoints,
  AttrType_XiantongPoints,
  AttrType_XianYu,
  AttrType_XingjunPoints,
  AttrType_XiuluoPoints,
  AttrType_YaoshenPoints,
  AttrType_YuanzhengPoints,
} from '../ids/attrTypes';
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
  /** Exp, golds, coin and points, by attribute type. */
  amounts: {} as Record<number, number>,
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
export type RoleRecord = ReturnType<typeof nothing>;

/** The player's own role, as the server told it. */
export class RoleMgr {
  static ins = singleState(() => new RoleMgr());
  /** What the first profession change adds to the profession, and what the second one does. */
  static readonly NEW_PROFESSION_NUM = 100;
  static readonly FM_PROFESSION_NUM = 200;
  static readonly MAX_EQUIPMENT_CAPACITY = 300;
  /** Gold for one more slot. */
  static readonly EXPAND_EQUIPMENT_CAPACITY_COST = 2;
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  /** Takes over what the record holds; the rest stays. */
  update(record: Partial<RoleRecord>): void {
    Object.assign(this.fromServer, record);
  }

  /** Past 2^53 it is a text of digits: compare it with `sameId`. */
  getRoleId = (): number => this.fromServer.roleId;
  getName = (): string => this.fromServer.name;
  setName = (name: string): void => void (this.fromServer.name = name);
  getCreateTime = (): number => this.fromServer.createTime;
  getLastLogoutTime = (): number => this.fromServer.lastLogoutTime;
  getRoleReNameCount = (): number => this.fromServer.renames;
  getChatServerInfo = (): ChatServerInfo | null => this.fromServer.chat;

  getProfession = (): number => this.fromServer.profession;
  setProfession = (career: number): void => void (this.fromServer.profession = career);
  /** The base profession, 1 to 4. */
  getOldProfession = (): number => RoleUtil.calcOldProfession(this.fromServer.profession);
  getRace = (): number => RoleUtil.profession2Race(this.fromServer.profession);
  hasChangeProfession = (): boolean => RoleUtil.hasChangeProfession(this.fromServer.profession);
  hasFMChangeProfession = (): boolean => RoleUtil.hasChangeFMProfession(this.fromServer.profession);

  getLv = (): number => this.fromServer.lv;
  setLv = (lv: number): void => void (this.fromServer.lv = lv);
  getLvLast = (): number => this.fromServer.lvLast;
  setLvLast = (lv: number): void => void (this.fromServer.lvLast = lv);
  getExp = (): number => this.getAmount(AttrType_Exp);
  getExpUp = (): number => this.getExpUpByLv(this.fromServer.lv);
  getExpUpByLv = (lv: number): number => RoleLvCfg.ins().getExp(lv);
  getVip = (): number => this.fromServer.vip;
  setVip = (vip: number): void => void (this.fromServer.vip = vip);
  getVipLast = (): number => this.fromServer.vipLast;
  setVipLast = (vip: number): void => void (this.fromServer.vipLast = vip);

  /** What the role holds of a currency, 0 of one that it never had. */
  getAmount = (attrType: number): number => this.fromServer.amounts[attrType] ?? 0;
  setAmount = (attrType: number, amount: number): void => void (this.fromServer.amounts[attrType] = amount);
  getGold = (): number => this.getAmount(AttrType_Gold);
  getGoldbind = (): number => this.getAmount(AttrType_GoldBind);
  getCoin = (): number => this.getAmount(AttrType_Coin);
  getGuildContribute = (): number => this.getAmount(AttrType_GuildContribute);
  getXianyu = (): number => this.getAmount(AttrType_XianYu);
  getArenaPoints = (): number => this.getAmount(AttrType_ArenaPoints);
  getBuddyPoints = (): number => this.getAmount(AttrType_BuddyPoints);
  getTeacherPoints = (): number => this.getAmount(AttrType_TeacherPoints);
  getHeavenPoints = (): number => this.getAmount(AttrType_HeavenPoints);
  getDemonPoints = (): number => this.getAmount(AttrType_DemonPoints);
  getMysteryShopPoints = (): number => this.getAmount(AttrType_MysteryShopPoints);
  getTreasurePoints = (): number => this.getAmount(AttrType_TreasurePoints);
  getXiuluoPoints = (): number => this.getAmount(AttrType_XiuluoPoints);
  getShenyinDialPoints = (): number => this.getAmount(AttrType_ShenyinDialPoints);
  getYuanzhengPoints = (): number => this.getAmount(AttrType_YuanzhengPoints);
  getFlyPoints = (): number => this.getAmount(AttrType_FlyPoints);
  getHappyConsumePoints = (): number => this.getAmount(AttrType_HappyConsumePoints);
  getStrongestTeamPoints = (): number => this.getAmount(AttrType_StrongestTeamPoints);
  getYaoshenPoints = (): number => this.getAmount(AttrType_YaoshenPoints);
  getOverLordPoints = (): number => this.getAmount(AttrType_OverLordPoints);
  getFaxiangPoints = (): number => this.getAmount(AttrType_FaxiangPoints);
  getXingjunPoints = (): number => this.getAmount(AttrType_XingjunPoints);
  getXiantongPoints = (): number => this.getAmount(AttrType_XiantongPoints);
  getTianxianPoints = (): number => this.getAmount(AttrType_TianxianPoints);
  getHaoliPoints = (): number => this.getAmount(AttrType_HaoliPoints);
  getJiuzhouPoints = (): number => this.getAmount(AttrType_JiuzhouPoints);
  getRelicExplorPoints = (): number => this.getAmount(AttrType_RelicExplorPoints);
  getAffectionPoints = (): number => this.getAmount(AttrType_AffectionPoints);
  getLuckBoxPoints = (): number => this.getAmount(AttrType_LuckyBoxPoints);
  getIntimacy = (): number => this.getAmount(AttrType_Intimacy);

  getAttrVal = (attrType: number): number => this.fromServer.attrs[attrType] ?? 0;
  getDisplayAttrVal = (attrType: number): number => this.fromServer.displayAttrs[attrType] ?? this.getAttrVal(attrType);
  getFinalFC = (): number => this.fromServer.finalFc;
  setFinalFc = (fc: number): void => void (this.fromServer.finalFc = fc);
  /** The server sends the new capacity by itself. */
  onActSkillLvChange = (): void => {};

  getMapId = (): number => this.fromServer.mapId;
  setMapId = (id: number): void => void (this.fromServer.mapId = id);
  getAoiMapId = (): number => this.fromServer.aoi.mapId;
  setAoiMapId = (id: number): void => void (this.fromServer.aoi.mapId = id);
  getAoiLayer = (): number => this.fromServer.aoi.layer;
  setAoiLayer = (layer: number): void => void (this.fromServer.aoi.layer = layer);
  getAoiLine = (): number => this.fromServer.aoi.line;
  setAoiLine = (line: number): void => void (this.fromServer.aoi.line = line);
  getAoiPos = (): [x: number, y: number] => this.fromServer.aoi.pos;
  setAoiPos = (x: number, y: number): void => void (this.fromServer.aoi.pos = [x, y]);

  getEquipmentCapacity = (): number => this.fromServer.equipmentCapacity;
  setEquipmentCapacity = (slots: number): void => void (this.fromServer.equipmentCapacity = slots);

  getSelfUserInfo = (): UserInfo => selfUserInfo();
}
