import { SN } from '../../boot/SN';
import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { singlePerLogin } from '../../platform/single';
import { withProps } from '../../platform/withProps';

type Fisher = Messages['FishingScoreNty']['ranks'][number];
/** What a change tells of the roles in it: who fishes now; otherwise their scores, of newcomers too. */
const FISHING = 1;

/** The cross-server fishery, as the server last told it. pending: rooms, logs and the ranks of the fish king */
export class KuafuFisheryMgr {
  static ins = singlePerLogin(() => new KuafuFisheryMgr());
  private info = SN.PBMSG('FishingInfoNty');
  private fishers: Fisher[] = [];
  private fishKing = SN.PBMSG('FishKingInfoNty');
  private ended: Messages['FishingInfoEndNty'] | null = null;
  update_1s(_dt: number): void {}
  getSelfScore = (): number => 0;
  getSelfRank = (): number => 0;

  initKFFisheryInfo(info: Messages['FishingInfoNty']): void {
    this.info = info;
  }
  isOpen = (): boolean => this.info.isOpen;
  /** Server time. */
  getCloseTime = (): number => this.info.closeTime;
  getIsFishing = (): boolean => this.info.isFishing;
  /** Server time at which the role threw its line. */
  getStartTick = (): number => this.info.startTick;

  initKFFisheryScoreInfo(fishers: readonly Fisher[]): void {
    this.fishers = fishers.map((one) => ({ ...one }));
  }
  setKFFisheryScoreInfo({ type, ranks }: Messages['FishingScoreChangeNty']): void {
    for (const change of ranks) {
      const known = this.fishers.find((one) => sameId(one.roleId, change.roleId));
      if (known) withProps(known, type === FISHING ? { isFish: change.isFish } : change);
      else if (type !== FISHING) this.fishers.push({ ...change });
    }
  }
  /** Everybody in the room. */
  getKFFisheryScoreInfo = (): readonly Fisher[] => this.fishers;
  getOtherIsFishing = (roleId: number): boolean => this.fishers.some((one) => one.isFish && sameId(one.roleId, roleId));

  initFishKingInfo(fishKing: Messages['FishKingInfoNty']): void {
    this.fishKing = fishKing;
  }
  getBossId = (): number => this.fishKing.bossId;
  getBossHp = (): number => this.fishKing.hp;

  /** How many roles are in each of its rooms. */
  initMapLayerInfo(_infos: readonly { layer: number; curCount: number }[]): void {}

  initKuafuFisheryEndNty(ended: Messages['FishingInfoEndNty']): void {
    this.ended = ended;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getKuafuFisheryEndNty = (): Messages['FishingInfoEndNty'] | null => this.ended;
  clearKuafuFisheryEndNty(): void {
    this.ended = null;
  }
}
