/*
 * Holds the progress of the artifacts as the server last sent it, in five lists that are replaced
 * whole when a push arrives. The getters search these lists on each call and give a default for an
 * artifact that is not in them, so callers need no check of their own. The methods for item ids
 * read no progress: they look up the price of a sample step in the tables, or a global value.
 * Apart from `clear` and `set`, only `setYuanhunSkillLv` changes the state.
 */
import { GlobalUtil } from '../../../common/GlobalUtil';
import type { Place } from '../../../common/growth/nextStep';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { ShenqiAwakeCfg, ShenqiShenyuanCfg, ShenqiYuanhunCfg } from './layerCfgs';
import { ShenqiCfg } from './ShenqiCfg';

type Pairs = Messages['ShenQiInfoNty']['infos'];
type Yuanhun = Messages['ShenQiYuanHunInfoNty']['infos'][number];
type Shenyuan = Messages['ShenQiShenYuanInfoNty']['infos'][number];
type Awake = Messages['ShenQiAwakeInfoNty']['infos'][number];

const NOT_ACTIVE = -1;
/**
 * Builds new arrays on each call, so clearing leaves no entry of the former state behind. Its
 * return type also fixes which lists `set` accepts.
 */
const fresh = () => ({ stages: [] as Pairs, yuanhuns: [] as Yuanhun[], shenyuans: [] as Shenyuan[], awakes: [] as Awake[], jilings: [] as Pairs });
/**
 * Looks up a value in a list of key and value pairs. It gives undefined both for a missing list
 * and for a missing key, so that each caller can choose its own default.
 */
const valueOf = (pairs: Pairs | undefined, key: number): number | undefined => pairs?.find(({ ck }) => ck === key)?.cv;
const of = <Info extends { shenQiId: number }>(infos: readonly Info[], id: number): Info | undefined => infos.find(({ shenQiId }) => shenQiId === id);

/** How far the divine artifacts have come. */
export class ShenqiMgr {
  static ins = singleState(() => new ShenqiMgr());
  private fromServer = fresh();

  clear(): void {
    this.fromServer = fresh();
  }
  /** Stores some of the lists; each replaces the former one. */
  set(lists: Partial<ReturnType<typeof fresh>>): void {
    // Lists that are not passed keep their content, so each push can bring its own list without
    // touching the other four.
    this.fromServer = { ...this.fromServer, ...lists };
  }

  /** The stage of an artifact; below 0 while it is not active. */
  getShenqiStage(id: number): number {
    return valueOf(this.fromServer.stages, id) ?? NOT_ACTIVE;
  }
  getShenqiTotalStage(): number {
    // Negative stages count as 0, so an artifact that is not active cannot lower the sum: stages
    // 3, -1 and 2 give 5, not 4.
    return this.fromServer.stages.reduce((sum, { cv }) => sum + Math.max(cv, 0), 0);
  }
  getYuanhunOverlay(id: number): number {
    return of(this.fromServer.yuanhuns, id)?.overlay ?? 0;
  }
  getYuanhunLv(id: number): number {
    return of(this.fromServer.yuanhuns, id)?.lv ?? 0;
  }
  /** The artifact's unlocked skills with their levels. */
  getYuanhunSkillInfo(id: number): Pairs {
    return of(this.fromServer.yuanhuns, id)?.skills ?? [];
  }
  getYuanhunSkillLv(id: number, skillId: number): number {
    return valueOf(this.getYuanhunSkillInfo(id), skillId) ?? 0;
  }
  setYuanhunSkillLv(id: number, skillId: number, lv: number): void {
    // Changes the stored pair in place, so the next read sees the new level. A skill that is not
    // in the list is left out, not added; it appears once a push brings it.
    const skill = this.getYuanhunSkillInfo(id).find(({ ck }) => ck === skillId);
    if (skill) skill.cv = lv;
  }
  getShenyuanStage(id: number): number {
    return of(this.fromServer.shenyuans, id)?.stage ?? 0;
  }
  getShenyuanLv(id: number): number {
    return of(this.fromServer.shenyuans, id)?.lv ?? 0;
  }
  getLianshenVal(id: number, lianshenId: number): number {
    return valueOf(of(this.fromServer.shenyuans, id)?.lianshen, lianshenId) ?? 0;
  }
  isLianshenMaxVal(id: number): boolean {
    const cfg = ShenqiShenyuanCfg.ins();
    // Each value must reach its own maximum; a single one below it makes the result false. Values
    // not yet in the list count as 0.
    return cfg.getLianshenIds().every((one) => this.getLianshenVal(id, one) >= cfg.getLianshenMaxAttrVal(one));
  }
  getAwakeOverlay(id: number): number {
    // The default is 1, unlike the 0 of the other layers, because awakening counts its overlays
    // from 1. `ShenqiUtil.calcAwakeFc` relies on the same start when it treats overlay 1 at level
    // 0 as nothing gained.
    return of(this.fromServer.awakes, id)?.overlay ?? 1;
  }
  getAwakeLv(id: number): number {
    return of(this.fromServer.awakes, id)?.lv ?? 0;
  }
  getJilingLv(id: number): number {
    return valueOf(this.fromServer.jilings, id) ?? 0;
  }

  /* The items that steps take, as the tables charge them: one for levels, one for breaking through to the next overlay or stage. */

  getShenqiUpgradeItenId(): number {
    return ShenqiCfg.ins().getUpItem(anyShenqi(), 1)[0];
  }
  getAwakeUpgradeItenId(): number {
    return ShenqiAwakeCfg.ins().getUpItem([1, 1])[0];
  }
  getAwakeBreakItenId(): number {
    return ShenqiAwakeCfg.ins().getUpItem([2, 0])[0];
  }
  getShenyuanUpgradeItenId(): number {
    return ShenqiShenyuanCfg.ins().getUpItem(FIRST_LEVEL)[0];
  }
  getShenyuanBreakItenId(): number {
    return ShenqiShenyuanCfg.ins().getUpItem(FIRST_BREAK)[0];
  }
  getYuanhunUpgradeItemId(): number {
    return ShenqiYuanhunCfg.ins().getConsume(anyShenqi(), FIRST_LEVEL)[0];
  }
  getYuanhunBreakItemId(): number {
    return ShenqiYuanhunCfg.ins().getConsume(anyShenqi(), FIRST_BREAK)[0];
  }
  getYuanhunSkillItemId(): number {
    return ShenqiYuanhunCfg.ins().getSkillUpConsume(ShenqiYuanhunCfg.ins().getSkillIds()[0], 1)[0];
  }
  getLianshenItemId(): number {
    return GlobalUtil.ins().getValue('shenqi_lianshen_item');
  }
  getLianshenBestItemId(): number {
    return GlobalUtil.ins().getValue('shenqi_lianshen_best_item');
  }
}

/**
 * A place is the overlay or stage first, then the level within it. So [0, 1] is reached by a plain
 * level step, and [1, 0] by breaking through, which is how the two item ids of a layer are told
 * apart.
 */
const FIRST_LEVEL: Place = [0, 1];
const FIRST_BREAK: Place = [1, 0];
/** All artifacts are paid alike, so any of them tells the price. */
const anyShenqi = (): number => ShenqiCfg.ins().getShenqiIds()[0];
