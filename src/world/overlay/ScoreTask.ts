import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import type { RewardList } from '../../common/item/records';
import * as UIUtil from '../../common/UIUtil';
import type { SceneNode } from '../../platform/SceneNode';
import { escapeText } from '../../platform/text/markup';
import type { Group, Image, Label } from '../../platform/ui/controls';
import type { SpecialMapOverlay } from './SpecialMapOverlay';

/** An overlay with the group's parts. */
interface Parts extends SpecialMapOverlay<any> {
  taskGrp: Group;
  taskRewardLabel: Label;
  taskStateLabel: Label;
  /** With them the reward is an icon and a count, else its name in its colour. */
  taskRewardImg?: Image;
  taskRewardCntLabel?: Label;
}
/** Rewards for a score that rises during an event, one after the other. */
export interface ScoreEvent {
  mgr: { getScore(): number; getCurAwardId(): number; hasAllRewardDraw(): boolean };
  cfg: { getScore(id: number): number; getScoreReward(id: number): RewardList; getMaxScoreRewardId(): number };
  /** Keys of what it says when all are taken, and of the word before the next one. */
  allTaken: string;
  reward: string;
  claim: (awardId: number) => void;
}

const READY = 'UI_118';
/** Around a group that can be tapped now. */
export function highlight(group: SceneNode | undefined, on: boolean): void {
  if (!group) return;
  if (!on) UIUtil.removeParticleFromGrp(group, READY);
  else if (!UIUtil.hasParticleInGrp(group, READY)) UIUtil.addParticleToGrp(group, READY, 0, 0, READY);
}

/** The group of an overlay with the next reward and how far it is. */
export class ScoreTask {
  constructor(
    private readonly parts: Parts,
    private readonly event: ScoreEvent,
  ) {
    parts.bindTap(parts.taskGrp, () => this.onTaskGrpTab(), false);
  }

  refreshTaskGrp(): void {
    const { mgr, cfg } = this.event;
    const { taskStateLabel, taskGrp } = this.parts;
    const [score, need] = [mgr.getScore(), cfg.getScore(this.nextId())];
    if (mgr.hasAllRewardDraw()) this.showReward(SN.GS(this.event.allTaken));
    else this.showReward(`${SN.GS(this.event.reward)}：`, cfg.getScoreReward(this.nextId())[0]);
    taskStateLabel.text = `${score}/${need}`;
    taskStateLabel.textColor = score >= need ? UIUtil.GREEN_COLOR2 : UIUtil.RED_COLOR2;
    highlight(taskGrp, !mgr.hasAllRewardDraw() && score >= need);
  }
  onTaskGrpTab(): void {
    const { mgr, cfg, claim } = this.event;
    if (mgr.hasAllRewardDraw()) return;
    if (cfg.getScore(this.nextId()) > mgr.getScore()) SN.AMTK('score_not_enough');
    else claim(this.nextId());
  }

  private nextId(): number {
    return Math.min(this.event.mgr.getCurAwardId() + 1, this.event.cfg.getMaxScoreRewardId());
  }
  private showReward(text: string, reward?: readonly number[]): void {
    const { taskRewardLabel, taskRewardImg, taskRewardCntLabel } = this.parts;
    const [itemId, count] = reward ?? [];
    const bag = BagCfg.ins();
    const withIcon = !!taskRewardImg;
    const name = itemId && !withIcon ? UIUtil.fontTag(bag.getItemQualityColorDCBGStr(itemId), `${escapeText(bag.getItemName(itemId))}X${count}`) : '';
    taskRewardLabel.htmlText = text + name;
    if (taskRewardImg) taskRewardImg.source = itemId ? bag.getItemIconUrl(itemId) : '';
    if (taskRewardCntLabel) taskRewardCntLabel.text = itemId ? String(count) : '';
  }
}
