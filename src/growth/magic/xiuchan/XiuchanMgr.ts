/*
 * Keeps the last cultivation data received and answers questions about it. The setters put each
 * message's content into the single fromServer object, and the getters read from there, giving 0
 * where nothing is known about a track, line, method or energy. Sums over lines, methods and
 * energies are worked out afresh on each call, with the help of XiuchanCfg, so they cannot lag
 * behind the stored data.
 */
import { type AttrPair, sumAttrs } from '../../../common/growth/fcSums';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { withProps } from '../../../platform/withProps';
import { FuzhouState } from '../fuzhou/FuzhouState';
import { FoqiTypeList } from './lists';
import { XiuchanCfg } from './XiuchanCfg';

type Track = Messages['XiuchanXiuxingNty'];
type FoqiInfo = Messages['Xiuchan30617Nty'];
type Line = FoqiInfo['lines'][number];
type LingnengInfo = Messages['XiuchanLingnengNty'];
type Lingneng = LingnengInfo['infos'][number];
type Levels = ReadonlyMap<number, number>;

/**
 * Makes a lookup from key to value: the pair ck 3, cv 2 gives level 2 for id 3. If a key comes
 * twice, the later pair wins.
 */
const levels = (pairs: readonly { ck: number; cv: number }[]): Levels => new Map(pairs.map(({ ck, cv }) => [ck, cv]));
/**
 * A function and not a constant, because setXXHSInfo changes the map inside it. A shared object
 * would carry old tracks past clear.
 */
const nothing = () => ({
  daoHengInfo: 0,
  xXHSInfo: new Map<number, Track>(),
  tizhiInfos: levels([]),
  lingnengInfos: [] as readonly Lingneng[],
  fuguiTotalCnt: 0,
  foqiInfos: [] as readonly Line[],
  foqiRemnantCount: 0,
  foqiEifficiencite: 0,
  foqiXianfaInfos: levels([]),
  foqiXianzhenLv: 0,
});

/** The player's cultivation, as the server last told it. */
export class XiuchanMgr extends FuzhouState {
  static ins = singleState(() => new XiuchanMgr());
  private fromServer = nothing();

  /**
   * Replaces the whole object, so a field added to nothing is reset along with the others.
   */
  override clear(): void {
    super.clear();
    this.fromServer = nothing();
  }
  setDaoHengInfo(daoheng: number): void {
    this.fromServer.daoHengInfo = daoheng;
  }
  /**
   * Each call replaces one track and leaves the other as it was.
   */
  setXXHSInfo(track: number, info: Track): void {
    this.fromServer.xXHSInfo.set(track, info);
  }
  setTizhiInfos(infos: readonly { ck: number; cv: number }[]): void {
    this.fromServer.tizhiInfos = levels(infos);
  }
  /**
   * Leaves the levels of the methods alone; those come through setXianfaInfo.
   */
  setFoqiInfo({ count, efficiency, lines, xianzhenLv }: FoqiInfo): void {
    withProps(this.fromServer, { foqiRemnantCount: count, foqiEifficiencite: efficiency, foqiInfos: lines, foqiXianzhenLv: xianzhenLv });
  }
  /**
   * Writes the same foqiRemnantCount as setFoqiInfo, so the count is that of whichever message
   * came last.
   */
  setXianfaInfo({ count, xianfa }: Messages['Xiuchan30618Nty']): void {
    withProps(this.fromServer, { foqiRemnantCount: count, foqiXianfaInfos: levels(xianfa) });
  }
  setLingnengInfo({ infos, fuguiTotal }: LingnengInfo): void {
    withProps(this.fromServer, { lingnengInfos: infos, fuguiTotalCnt: fuguiTotal });
  }

  getTotalDaoHeng(): number {
    return this.fromServer.daoHengInfo;
  }
  /**
   * 0 also stands for a track the server has not yet reported.
   */
  getStage(track: number): number {
    return this.fromServer.xXHSInfo.get(track)?.stage ?? 0;
  }
  getLevel(track: number): number {
    return this.fromServer.xXHSInfo.get(track)?.lv ?? 0;
  }
  /** The chance that the next raise succeeds, in per cent. */
  getCurRate(track: number): number {
    return this.fromServer.xXHSInfo.get(track)?.rate ?? 0;
  }
  /** The level of each physique. */
  getActiveTiZhiInfo(): Levels {
    return this.fromServer.tizhiInfos;
  }

  getFoqiRemnantCount(): number {
    return this.fromServer.foqiRemnantCount;
  }
  /** The points that one gathering brings. */
  getFoqiEifficiencite(): number {
    return this.fromServer.foqiEifficiencite;
  }
  getFoqiStarByLine(line: number): number {
    return this.line(line)?.star ?? 0;
  }
  /**
   * The level counts only within its star: for a line at star 3, level 4, asking for star 3 gives
   * 4 and asking for star 4 gives 0.
   */
  getFoqiLvByLine(line: number, star: number): number {
    const at = this.line(line);
    return at?.star === star ? at.lv : 0;
  }
  private line(line: number): Line | undefined {
    return this.fromServer.foqiInfos.find((one) => one.line === line);
  }
  getFoqiXianzhenLv(): number {
    return this.fromServer.foqiXianzhenLv;
  }
  /**
   * Lines the server has not named still take part, with star 0 and level 0, and get whatever the
   * table holds for that.
   */
  getXianqiFiveLineAttrs(): AttrPair[] {
    return sumAttrs(
      FoqiTypeList.flatMap((line) => {
        const star = this.getFoqiStarByLine(line);
        return XiuchanCfg.ins().getFoqiUpgradeAttrs(line, star, this.getFoqiLvByLine(line, star));
      }),
    );
  }
  getXianfaLvByType(type: number): number {
    return this.fromServer.foqiXianfaInfos.get(type) ?? 0;
  }
  /** Daoheng that all methods add to each period. */
  getXianfaAllXiuxianXiaolv(): number {
    // Runs over the methods the server has named, each at its own level; with none the sum is 0.
    // Rates of 10 and 25 give 35.
    return [...this.fromServer.foqiXianfaInfos].reduce((sum, [type, lv]) => sum + XiuchanCfg.ins().getXianfaDHRate(type, lv), 0);
  }

  getLingnengLv(id: number): number {
    return this.lingneng(id)?.lv ?? 0;
  }
  getLingnengTotalVal(id: number): number {
    return this.lingneng(id)?.count ?? 0;
  }
  getLingnengCurSpeed(id: number): number {
    return this.lingneng(id)?.speed ?? 0;
  }
  getLingnengFuguiCnt(id: number): number {
    return this.lingneng(id)?.fugui ?? 0;
  }
  /**
   * Undefined for an unknown id, which the getters above turn into 0.
   */
  private lingneng(id: number): Lingneng | undefined {
    return this.fromServer.lingnengInfos.find((one) => one.id === id);
  }
  getFuguiTotalCnt(): number {
    return this.fromServer.fuguiTotalCnt;
  }
  /**
   * Counted from the energies themselves and not from the total: 2, 0 and 3 assigned points give
   * 5.
   */
  getFuguiUseCnt(): number {
    return this.fromServer.lingnengInfos.reduce((sum, { fugui }) => sum + fugui, 0);
  }
}
