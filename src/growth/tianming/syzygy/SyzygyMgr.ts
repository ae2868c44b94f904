import { gameObjectType2AuxType } from '../../../common/gameObjects';
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { sumLevels } from '../../../common/growth/levelSums';
import { UPGRADE_EXP } from '../../../common/growth/values';
import { sortBy } from '../../../common/lists/sortBy';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import { type AttrVal, sumByType, toAttrPairs, toAttrVals } from '../../aux2/attrVals';
import { Quality_Orange, Quality_Purple, Quality_Red, SyzygyCfg } from './SyzygyCfg';
import { SyzygyUtil } from './SyzygyUtil';
import { POINTS_PER_LV, READY_FIRST } from './values';

type Beasts = Messages['HetiNty'];
type Supporter = Beasts['assists'][number]['assists'][number];
export type PlateSkill = Beasts['hetiSkillPlate'][number];
type Hufu = Messages['HufuNty']['hufuInfos'][number];
export type HufuSlot = Hufu['slots'][number];
type Fabao = Messages['FaobaoNty']['fabaoInfos'][number];

const WHOLE = 10_000;
const cfg = (): SyzygyCfg => SyzygyCfg.ins();
const nothing = () => ({
  activeBeastIds: [] as readonly number[],
  awakeBeastIds: [] as readonly number[],
  /** The skin that is worn; 0 for none. */
  huanhuaId: 0,
  activeSkinIds: [] as readonly number[],
  /** By beast: a record for each site, without an id where nobody is. */
  beastZzInfo: new Map<number, readonly Supporter[]>(),
  skillList: [] as readonly PlateSkill[],
});

/** The player's fusion beasts with their supporters, amulets and fabaos, as the server last told them. */
export class SyzygyMgr {
  static ins = singleState(() => new SyzygyMgr());
  /** The exp of one step of a fabao. */
  readonly _addOneExp = UPGRADE_EXP;
  private fromServer = nothing();
  private hufus = new Map<number, Hufu>();
  private fabaos = new Map<number, Fabao>();

  clear(): void {
    this.fromServer = nothing();
    this.hufus = new Map();
    this.fabaos = new Map();
  }
  setBeastInfo({ haveActivateId, haveAwakeId, skinId, skinIds, assists, hetiSkillPlate }: Partial<Beasts>): void {
    this.fromServer = {
      activeBeastIds: [...(haveActivateId ?? [])],
      awakeBeastIds: [...(haveAwakeId ?? [])],
      huanhuaId: skinId ?? 0,
      activeSkinIds: [...(skinIds ?? [])],
      beastZzInfo: new Map(assists?.map((one) => [one.hetiId, one.assists])),
      skillList: [...(hetiSkillPlate ?? [])],
    };
  }
  setHufuInfo(hufuInfos: readonly Hufu[] = []): void {
    this.hufus = new Map(hufuInfos.map((one) => [one.hetiId, one]));
  }
  setFabaoInfo(fabaoInfos: readonly Fabao[] = []): void {
    this.fabaos = new Map(fabaoInfos.map((one) => [one.hetiId, one]));
  }

  isBeastActiveById(id: number): boolean {
    return this.fromServer.activeBeastIds.includes(id);
  }
  isBeastAwakeById(id: number): boolean {
    return this.fromServer.awakeBeastIds.includes(id);
  }
  getActiveBeastIds(): readonly number[] {
    return this.fromServer.activeBeastIds;
  }
  getAwakeBeastIds(): readonly number[] {
    return this.fromServer.awakeBeastIds;
  }
  isSkinActiveBySkinId(skinId: number): boolean {
    return this.fromServer.activeSkinIds.includes(skinId);
  }
  isHuanhuaBySkinId(skinId: number): boolean {
    return skinId > 0 && this.fromServer.huanhuaId === skinId;
  }
  getActiveSkinIds(): readonly number[] {
    return this.fromServer.activeSkinIds;
  }
  getSkillListInfo(): readonly PlateSkill[] {
    return this.fromServer.skillList;
  }

  getZhuzhanInfoBySite(id: number, site: number): Supporter | undefined {
    const supporter = this.fromServer.beastZzInfo.get(id)?.[site - 1];
    return supporter?.idx ? supporter : undefined;
  }
  /** In the order of the sites, 0 for an empty one. */
  getZhuzhanIdsById(id: number): number[] {
    return (this.fromServer.beastZzInfo.get(id) ?? []).map(({ idx }) => idx);
  }
  getAllZhuzhanIds(): number[] {
    return [...this.fromServer.beastZzInfo.values()].flatMap((sites) => sites.flatMap(({ idx }) => idx || []));
  }
  /** Companions that may support the beast there, the strongest first. */
  getIdsByGameObjectType(type: number, site: number, id: number): number[] {
    const mgr = Aux2Mgr.ins().getMgr(gameObjectType2AuxType(type));
    const ready = this.candidates(type, site, id).filter((typeId) => mgr.getLv(typeId) >= minLv(id, site));
    return sortBy(ready, (typeId) => -mgr.getFc(typeId));
  }
  /** With those whose level is still too low, mostly behind the others. */
  getIdsNoLvByGameObjectType(type: number, site: number, id: number): number[] {
    const mgr = Aux2Mgr.ins().getMgr(gameObjectType2AuxType(type));
    const order = (typeId: number): number => typeId + mgr.getFc(typeId) + (mgr.getLv(typeId) >= minLv(id, site) ? READY_FIRST : 0);
    return sortBy(this.candidates(type, site, id), (typeId) => -order(typeId));
  }
  private candidates(type: number, site: number, id: number): number[] {
    if (!type) return [];
    const auxType = gameObjectType2AuxType(type);
    const minQuality = cfg().getBeastZhuzhanObjectQualityById(id)[site - 1] ?? 0;
    const line = Aux2Mgr.ins().getCfg(auxType);
    const mgr = Aux2Mgr.ins().getMgr(auxType);
    const taken = this.getAllZhuzhanIds();
    return line.getAllBaseCnfIds().filter((typeId) => mgr.isActive(typeId) && line.getQuality(typeId) >= minQuality && !taken.includes(typeId));
  }

  /** On the scale of the beasts; nothing for an empty site. */
  getZhuzhanQuality(id: number, site: number): number | undefined {
    const supporter = this.getZhuzhanInfoBySite(id, site);
    const type = cfg().getBeastZhuzhanObjectById(id)[site - 1] ?? 0;
    return supporter && cfg().getRealQualityByAny(type, Aux2Mgr.ins().getCfg(gameObjectType2AuxType(type)).getQuality(supporter.idx));
  }
  /** Of the weakest supporter; 0 while a site is empty. */
  getLowestQuality(id: number): number {
    const qualities = cfg()
      .getBeastZhuzhanObjectById(id)
      .map((_type, i) => this.getZhuzhanQuality(id, i + 1) ?? 0);
    return qualities.length ? Math.min(...qualities) : 0;
  }
  /** Purple, orange, red, or 0 for less. */
  getBeastQualityById(id: number): number {
    const lowest = this.getLowestQuality(id);
    return [Quality_Red, Quality_Orange, Quality_Purple].find((quality) => lowest >= quality) ?? 0;
  }

  getBaseAttrsById(id: number, quality: number): AttrVal[] {
    return toAttrVals(cfg().getBeastAttrsByQuality(id, quality));
  }
  /** What the beast has of its supporters' attributes. */
  getJichenAttrsByQuality(id: number, quality: number): AttrVal[] {
    if (quality < Quality_Purple) return [];
    const percent = cfg().getBeastJichengPerByQuality(id, quality);
    const types = cfg().getBeastZhuzhanObjectById(id);
    const shares = this.getZhuzhanIdsById(id).flatMap((typeId, i) => {
      const attrs = typeId && types[i] ? SyzygyUtil.getAttrsByGameObjectType(id, types[i], typeId) : [];
      return Array.from(attrs, ([attrType, value]) => ({ attrType, attrVal: Math.floor((value * percent) / 100) }));
    });
    return sorted(sumByType(shares));
  }
  /** Of all its skins that are active. */
  getSkinAttrsById(id: number): AttrVal[] {
    const worn = cfg()
      .getBeastSkinIdsById(id)
      .filter((skinId) => this.isSkinActiveBySkinId(skinId));
    return sumByType(toAttrVals(worn.flatMap((skinId) => cfg().getSkinAttrsBySkinId(skinId))));
  }
  /** Of its level, and of those slots that count for the role. */
  getHufuAttrsById(id: number): AttrVal[] {
    const slots = this.getHufuDetailById(id).flatMap((slot) => hufuAttr(slot) ?? []);
    return sumByType(toAttrVals([...cfg().getHufuAttrsByLv(this.getHufuLvById(id)), ...slots]));
  }
  /** `next`: after one more step; `preview`: also of a beast that is not active yet. */
  getFabaoAttrs(id: number, next = false, preview = false): AttrVal[] {
    const from = cfg().getFabaoMinLvById(id);
    if (!this.isBeastActiveById(id)) {
      if (!preview) return [];
      return toAttrVals(next ? cfg().getFabaoLvUpAttrsById(id, from) : cfg().getFabaoAttrsById(id));
    }
    const { level, exp } = this.fabaoPlace(id, next);
    const run = { from, level, exp, need: (lv: number) => cfg().getFabaoLvUpNeedExpById(id, lv), step: this._addOneExp, steps: 'share' } as const;
    const reached = (lv: number): readonly AttrPair[] => (lv > from ? cfg().getFabaoTupoAttrsById(id, lv - 1) : cfg().getFabaoAttrsById(id));
    const sums = sumLevels(run, (lv) => cfg().getFabaoLvUpAttrsById(id, lv), reached);
    const factor = WHOLE + cfg().getFabaoTupoAddPerentById(id, level);
    return sorted(toAttrVals(sums.map(([type, value]) => [type, Math.floor((value * factor) / WHOLE)])));
  }
  /** A full level goes over into the next one; at the top no exp counts. */
  private fabaoPlace(id: number, next: boolean): { level: number; exp?: number } {
    const level = this.getFabaoLvById(id);
    if (level >= cfg().getFabaoMaxLvById(id)) return { level };
    const exp = this.getFabaoExpById(id) + (next ? this._addOneExp : 0);
    return next && exp >= cfg().getFabaoLvUpNeedExpById(id, level) ? { level: level + 1, exp: 0 } : { level, exp };
  }

  /** Each attribute counts alone. */
  getFc(attrs: readonly AttrVal[]): number {
    return fcOfEach(toAttrPairs(attrs));
  }
  /** With all that belongs to it. */
  getBeastFcById(id: number): number {
    if (!this.isBeastActiveById(id)) return 0;
    return this.getBeastBaseFcById(id) + this.getFc(this.getSkinAttrsById(id)) + this.getFc(this.getHufuAttrsById(id)) + this.getFabaoFcById(id);
  }
  /** Its own and inherited attributes. */
  getBeastBaseFcById(id: number): number {
    const quality = this.getBeastQualityById(id);
    return this.getFc(this.getBaseAttrsById(id, quality)) + this.getFc(this.getJichenAttrsByQuality(id, quality));
  }
  /** Of the level alone: who shows the slots adds them. */
  getHufuFcById(id: number): number {
    return fcOfEach(cfg().getHufuAttrsByLv(this.getHufuLvById(id)));
  }
  getFabaoFcById(id: number): number {
    return this.getFc(this.getFabaoAttrs(id));
  }

  getHufuLvById(id: number): number {
    return this.hufus.get(id)?.lv ?? 0;
  }
  getHufuDetailById(id: number): readonly HufuSlot[] {
    return this.hufus.get(id)?.slots ?? [];
  }
  getFabaoLvById(id: number): number {
    return this.fabaos.get(id)?.lv || cfg().getFabaoMinLvById(id);
  }
  /** Inside the level. */
  getFabaoExpById(id: number): number {
    return this.fabaos.get(id)?.exp ?? 0;
  }

  /** Of the main skill, as it stands on the plate. */
  getSkillLvById(id: number): number {
    const skill = cfg().getBeastZhuSkillById(id);
    return this.fromServer.skillList.find(({ skillId }) => skillId === skill)?.lv ?? 0;
  }
  /** The passive skill wakes with orange and rises with red. */
  getBdSkillLvById(id: number): number {
    return Math.max(this.getBeastQualityById(id) - Quality_Purple, 0);
  }
  /** The score of its supporters, which raises the main skill. */
  getZhuzhanPingById(id: number): number {
    const types = cfg().getBeastZhuzhanObjectById(id);
    const score = (type: number, typeId: number): number =>
      POINTS_PER_LV * Aux2Mgr.ins().getMgr(gameObjectType2AuxType(type)).getLv(typeId) + SyzygyUtil.getGameObjectBeiDongSKillPing(type, typeId);
    return this.getZhuzhanIdsById(id).reduce((sum, typeId, i) => sum + (typeId && types[i] ? score(types[i], typeId) : 0), 0);
  }
  /** What the next level of the main skill takes; 0 at the top. */
  getZhuzhanNextPingById(id: number): number {
    return cfg().getZSkillLvScore(this.getSkillLvById(id) + 1) ?? 0;
  }
}

const minLv = (id: number, site: number): number => cfg().getBeastZhuzhanObjectLvById(id)[site - 1] ?? 0;
const sorted = (attrs: readonly AttrVal[]): AttrVal[] => sortBy(attrs, ({ attrType }) => attrType);

/** As panels show it: 1250 of a percentage is 12.5. */
export const hufuValue = ({ HufuAttrId, HufuAttrValue }: Pick<HufuSlot, 'HufuAttrId' | 'HufuAttrValue'>): number =>
  cfg().getAttrIsAbsTypeById(HufuAttrId) ? HufuAttrValue : HufuAttrValue / 100;
/** What a slot adds to the role; nothing if it is empty or helps only the beast. */
export const hufuAttr = (slot: HufuSlot): [AttrPair] | undefined =>
  slot.HufuAttrValue && cfg().getAttrIsAttrById(slot.HufuAttrId) ? [[cfg().getAttrTypeById(slot.HufuAttrId), hufuValue(slot)]] : undefined;
