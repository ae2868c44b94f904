import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { McCompGrp } from '../../common/McCompGrp';
import { userInfo2RoleSkinDatas } from '../../common/roleLooks';
import { fillRole, serverName } from '../../common/rank/person';
import { LocalMsg_Battle_End } from '../../ids/localMessages';
import type { Button, Group, Label } from '../../platform/ui/controls';
import { selfUserInfo, type UserInfo } from '../../role/UserInfo';
import { KingFightUtil } from './kingfight/KingFightUtil';

const FIGURE_SCALE = 0.95;

export interface MatchContest {
  /** The request for an opponent. Its handler raises the battle flag, and lowers it on a refusal. */
  match: number;
  /** The push with the state of the contest. */
  info: number;
  fightType: number;
  /** Challenges that are left. */
  left: () => number;
  /** The key of what the player hears without any. */
  none: string;
  /** From the search for an opponent to the end of the fight against him. */
  isFighting: () => boolean;
  opponent: () => UserInfo | undefined;
}

/**
 * A contest in which the server finds the opponent: he is shown for some seconds, then the fight starts by itself. `onEnter` of its fight type
 * leads there, since the player may have left the panel by then.
 */
export abstract class MatchContestUI extends PanelUILayer {
  declare selfGrp: Group;
  declare selfNameLabel: Label;
  declare selfFcLabel: Label;
  declare opponentGrp: Group;
  declare opponentInfoGrp: Group;
  declare opponentNameLabel: Label;
  declare opponentFcLabel: Label;
  /** In place of an opponent who is not found yet. */
  declare unknownLabel: Label;
  declare cntLabel: Label;
  declare addBtn: Button;
  declare matchBtn: Button;
  private readonly self = new McCompGrp();
  private readonly opponent = new McCompGrp();
  /** As the panel shows it. */
  private isFighting = false;

  protected abstract readonly contest: MatchContest;
  /** Offers one more challenge. */
  protected abstract buy(): void;

  protected override initCommon(): void {
    this.self.standIn(this.selfGrp, FIGURE_SCALE);
    this.opponent.standIn(this.opponentGrp, FIGURE_SCALE);
    this.bindTap(this.matchBtn, () => this.match());
    this.bindTap(this.addBtn, () => this.buy());
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(this.contest.info, () => this.refresh());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_End, () => this.refresh());
  }
  /** The search can come to nothing, and the result lies above the panel. */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (this.isFighting !== this.contest.isFighting()) this.refresh();
  }
  protected override refresh(): void {
    const { left, isFighting, opponent } = this.contest;
    this.isFighting = isFighting();
    const found = isFighting() ? opponent() : undefined;
    showFighter(this.self, { nameLabel: this.selfNameLabel, fcLabel: this.selfFcLabel }, selfUserInfo());
    showFighter(this.opponent, { nameLabel: this.opponentNameLabel, fcLabel: this.opponentFcLabel }, found);
    this.opponentGrp.visible = this.opponentInfoGrp.visible = !!found;
    this.unknownLabel.visible = !found;
    this.cntLabel.text = String(left());
    this.matchBtn.enabled = !isFighting();
  }

  private match(): void {
    const { match, fightType, left, none, isFighting } = this.contest;
    if (isFighting() || !KingFightUtil.checkCanBattle(fightType)) return;
    if (left() <= 0) return SN.AMTK(none);
    const redraw = (): void => this.refresh();
    this.requestMsg(match, undefined, redraw, redraw);
    this.refresh();
  }
}

function showFighter(figure: McCompGrp, parts: { nameLabel: Label; fcLabel: Label }, info: UserInfo | undefined): void {
  if (!info) return;
  const { name, id, career, fighting } = info;
  fillRole(parts, { name: serverName(name, id), fc: fighting });
  figure.setProfession(career);
  figure.refresh(userInfo2RoleSkinDatas(info));
}
