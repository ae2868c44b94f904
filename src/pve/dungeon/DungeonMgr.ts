import { TakenList } from '../../common/claim/TakenList';
import type { Messages } from '../../ids/messages';
import { keepStaticsOfRole, singleState } from '../../platform/single';
import { withProps } from '../../platform/withProps';
import { EightyOneCfg } from '../tower/EightyOneCfg';
import { nextBox } from '../tower/nextBox';

const nothing = (): Messages['DungeonInfoNty'] => ({ curGuanqia: 1, allPass: false, rewardGuanqias: [], seekHelpCnt: 0, assistCnt: 0, guajiCnt: 0 });
const noLayers = () => ({
  temple: 0,
  /** Of the eighty-one trials: the next, the highest passed, the last of the simple mode. */
  trial: 0,
  trialPassed: 0,
  trialSimple: 0,
  happy: 0,
  challengeActivity: 0,
});

/** How far the role is in the dungeons. */
export class DungeonMgr {
  static ins = singleState(() => new DungeonMgr());
  /** The next stage is challenged by itself: the player and the end of a fight switch these. */
  static isEightyAutoChallenge = false;
  static isTempleAutoChallenge = false;
  private mainLine = nothing();
  private layers = noLayers();
  private readonly trialBoxes = new TakenList();
  private readonly bosses = new TakenList();
  private bossCount = 0;
  private materials = new Map<number, number>();
  private materialTotal = 0;

  clear(): void {
    this.mainLine = nothing();
    this.layers = noLayers();
    this.trialBoxes.clear();
    this.setPersonalBossInfo({ passIds: [], count: 0 });
    this.setMaterialDungeonInfo({ challenges: [], totalCount: 0 });
  }

  setDungeonInfo(info: Messages['DungeonInfoNty']): void {
    this.mainLine = info;
  }
  /** The stage of the main line that comes next. */
  getCurGuanQiaId(): number {
    return this.mainLine.curGuanqia;
  }
  isAllGuanQiaPass(): boolean {
    return this.mainLine.allPass;
  }
  /** Stages whose reward waits. */
  getRewardGuanqiaIds(): readonly number[] {
    return this.mainLine.rewardGuanqias;
  }
  removeGuanqiaReward(stageId: number): void {
    this.mainLine.rewardGuanqias = this.mainLine.rewardGuanqias.filter((id) => id !== stageId);
  }
  getSeekHelpCnt(): number {
    return this.mainLine.seekHelpCnt;
  }
  getAssistCnt(): number {
    return this.mainLine.assistCnt;
  }

  setTempleCurLayer(passed: number): void {
    this.layers.temple = passed;
  }
  /** Layers passed. */
  getTempleCurLayer(): number {
    return this.layers.temple;
  }

  setEightyOneInfo({ curLayer, passLayer, maxSimpleLayer, treasureChest }: Messages['EightyOneInfoNty']): void {
    withProps(this.layers, { trial: curLayer, trialPassed: passLayer, trialSimple: maxSimpleLayer });
    this.trialBoxes.init(treasureChest);
  }
  /** The trial to fight next. */
  getEightyOneCurLayer(): number {
    return this.layers.trial;
  }
  getEightyOnePassLayer(): number {
    return this.layers.trialPassed;
  }
  /** The last trial of the simple mode. */
  getEightyOneMaxSimpleGuanqia(): number {
    return this.layers.trialSimple;
  }
  isInBoxGotList(boxId: number): boolean {
    return this.trialBoxes.has(boxId);
  }
  setEightyOneAwardGotList(boxId: number): void {
    this.trialBoxes.add(boxId);
  }
  /** The next box to claim, by mode; past the last box of the simple mode when all of its boxes are claimed. */
  getSimpleEightyOneNextAward(): number {
    return this.nextTrialBox(1);
  }
  getDifficultEightyOneNextAward(): number {
    return this.nextTrialBox(EightyOneCfg.ins().getAwardIdByMaxGuanqia(this.layers.trialSimple) + 1);
  }
  private nextTrialBox(from: number): number {
    return nextBox((boxId) => this.trialBoxes.has(boxId), from);
  }

  setMaterialDungeonInfo({ challenges, totalCount }: Messages['MaterialDungeonInfoNty']): void {
    this.materials = new Map(challenges.map(({ ck, cv }) => [ck, cv]));
    this.materialTotal = totalCount;
  }
  /** How often the dungeon was entered today. */
  getMaterialFubenChallengeCnt(fubenId: number): number {
    return this.materials.get(fubenId) ?? 0;
  }
  getMaterialFubenTotalCnt(): number {
    return this.materialTotal;
  }

  setPersonalBossInfo({ passIds, count }: Messages['PersonalBossInfoNty']): void {
    this.bosses.init(passIds);
    this.bossCount = count;
  }
  getPersonalBossCount(): number {
    return this.bossCount;
  }
  isPersionalBossPass(bossId: number): boolean {
    return this.bosses.has(bossId);
  }

  setHappyChallengeCurLayer(layer: number): void {
    this.layers.happy = layer;
  }
  getHappyChallengeCurLayer(): number {
    return this.layers.happy;
  }
  setChallengeActivityCurLayer(layer: number): void {
    this.layers.challengeActivity = layer;
  }
  getChallengeActivityCurLayer(): number {
    return this.layers.challengeActivity;
  }
}
keepStaticsOfRole(DungeonMgr);
