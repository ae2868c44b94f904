/*
 * Turns kinds, team numbers and units into names and powers for the panels. A table by kind holds
 * the text keys and the way to a unit's power; the sums for whole teams build on it, and the
 * digging power in turn decides which plans a mine can use.
 */
import { SN } from '../../../boot/SN';
import { gameObjectType2AuxType } from '../../../common/gameObjects';
import { Aux2Mgr } from '../../../growth/aux2/Aux2Mgr';
import { AuxType_tianxian, AuxType_xiantong, AuxType_xingjun } from '../../../ids/auxTypes';
import { MineFightCfg } from './MineFightCfg';
import { MineFightMgr, type MineUnit } from './MineFightMgr';
import { Mine_Tianxian, Mine_Xiantong, Mine_Xingjun, TEAM_SIZE } from './mineKinds';

interface MineKind {
  name: string;
  title: string;
  fc: (unitId: number) => number;
}
/**
 * The powers are functions, so the companion managers are asked at each call and not when the
 * module loads. A kind without an entry gives undefined names and a power of 0.
 */
const kinds: Readonly<Record<number, MineKind | undefined>> = {
  [Mine_Xiantong]: {
    name: 'minefight_xiantong_mine_key',
    title: 'kuangshanxiantong',
    fc: (id) => Aux2Mgr.ins().getMgr(AuxType_xiantong).getXiantongFc(id),
  },
  [Mine_Xingjun]: {
    name: 'minefight_xingjun_mine_key',
    title: 'kuangshanxingjun',
    fc: (id) => Aux2Mgr.ins().getMgr(AuxType_xingjun).getXingjunFc(id),
  },
  [Mine_Tianxian]: {
    name: 'minefight_tianxian_mine_key',
    title: 'kuangshantianxian',
    fc: (id) => Aux2Mgr.ins().getMgr(AuxType_tianxian).getTianxianFc(id),
  },
};
const diggers: readonly number[] = [AuxType_xiantong, AuxType_xingjun, AuxType_tianxian];

/** Names and powers in the mine fight. */
export class MineFightUtil {
  static getMineNameByType = (kind: number): string | undefined => kinds[kind] && SN.GS(kinds[kind].name);
  static getMineSkinTitleByType = (kind: number): string | undefined => kinds[kind]?.title;
  /**
   * Takes an aux type, unlike its neighbours, which take a kind; callers convert first.
   */
  static getMineTeamMaxCountByType = (auxType: number): number | undefined => (diggers.includes(auxType) ? TEAM_SIZE : undefined);

  /**
   * Indexes start at 0 and text keys at 1: index 0 reads minefight_team_key1.
   */
  static getTeamNameByIndex = (index: number): string => SN.GS(`minefight_team_key${index + 1}`);
  static getEnemyTeamNameByIndex = (index: number): string => SN.GS(`minefight_enemyteam_key${index + 1}`);
  static getDigCarNameByIndex = (index: number): string => SN.GS(`minefight_digteam_key${index + 1}`);

  /** Where a cart is that has nothing to draw; empty for one that is back with something. */
  static whereIs(kind: number, index: number): string {
    const mgr = MineFightMgr.ins();
    // The order decides: a waiting reward comes before all else, and a locked mine is told apart
    // before asking whether its cart is out.
    if (mgr.isThisMineHasReward(kind, index)) return '';
    if (!mgr.isUnlock(kind, index)) return SN.GS('minefight_cart_locked');
    return SN.GS(mgr.isThisMineDigging(kind, index) ? 'minefight_cart_out' : 'minefight_carback_key');
  }

  static getFcByGameObjectType = (kind: number, unitId: number): number => kinds[kind]?.fc(unitId) ?? 0;
  /**
   * Rounds down once, after the sum: 10.6 and 10.6 give 21, where rounding each would give 20.
   */
  static teamFc = (kind: number, team: readonly MineUnit[]): number =>
    Math.floor(team.reduce((sum, { id }) => sum + MineFightUtil.getFcByGameObjectType(kind, id), 0));
  /** The power with which a mine's team digs: a leader of high quality adds to it. */
  static MineTeamPower(kind: number, mine: number): number {
    const team = MineFightMgr.ins().getMineInTeamByType(kind, mine, true);
    // Without this, an empty team would have no first unit to take the quality from.
    if (!team.length) return 0;
    const quality = Aux2Mgr.ins().getCfg(gameObjectType2AuxType(kind)).getQuality(team[0].id);
    const power = team.reduce((sum, { id }) => sum + MineFightUtil.getFcByGameObjectType(kind, id), 0);
    // The addition is in percent: a power of 1050.5 with 10 added gives 1155.55, rounded down to
    // 1155. The sum is taken unrounded, so teamFc is not used for it.
    return Math.floor((power * (100 + MineFightCfg.ins().getSkillAddPowerByQuality(quality))) / 100);
  }
  /** The plans that the mine's team can dig by. */
  static plansOf = (kind: number, mine: number): number[] => MineFightCfg.ins().getDigPlanByType(kind, mine, MineFightUtil.MineTeamPower(kind, mine));
}
