/*
 * Sets the teams that guard one player's carts against the own robbing teams, and sends the
 * request to rob him. The player comes in with the panel's data and is drawn once, while the own
 * teams are read from MineFightMgr at each refresh. The panel closes when the robbery is answered,
 * or when a push shows that the player is no longer a target.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import * as UIUtil from '../../../common/UIUtil';
import { sameId } from '../../../engine/ids';
import { LocalMsg_MINEFIGHT_TeamChange } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, ItemRenderer, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import type { UnitCell } from '../../../pve/adventure/lineup/UnitCell';
import { showRankReward } from '../rewardRow';
import { MineFightMgr, type RobPerson } from './MineFightMgr';
import { MineFightUtil } from './MineFightUtil';
import { MineFightBattleType } from './mineKinds';
import { fillTeam } from './teamSlots';

type EnemyRow = Messages['MineFightEnemyTeam'] & { typeId: number; index: number };
interface OwnRow {
  typeId: number;
  isSelf: boolean;
  index: number;
  isDig: boolean;
}

/** The teams that guard a player's carts, against the own ones that rob. */
export class MineFightRobTargetUI extends PanelUILayer<{ type: number; data: RobPerson }> {
  readonly pskinName = 'mineFightRobTargetUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_MINEFIGHT_Nty30477];
  protected override readonly redrawsOnLocal = [LocalMsg_MINEFIGHT_TeamChange];
  declare bgComp: BgComp;
  declare nameLabel: Label;
  declare enemyScroller: Scroller;
  declare teamScroller: Scroller;
  declare robBtn: Button;
  private readonly teams = new ArrayCollection<OwnRow>();

  protected override initCommon(): void {
    const { type: typeId, data: person } = this.data;
    this.bindFrame(this.bgComp);
    this.nameLabel.text = `${person.name}.S${person.serverId}`;
    // Made once from the data the panel was opened with; refresh renews only the own teams. The
    // place in the list becomes the index, from which the row makes the team's name.
    const enemies = new ArrayCollection<EnemyRow>(person.teams.map((team, index) => ({ ...team, typeId, index })));
    this.bindList(this.enemyScroller, { dp: enemies, ir: MineFightEnemyTeamItem_IR, irsn: 'mineFightEnemyTeam_item' });
    this.bindList(this.teamScroller, { dp: this.teams, ir: MineFightRobTeamItem_IR, irsn: 'mineFightRobTeam_item' });
    this.bindTap(this.robBtn, () => this.rob());
  }
  /** The player has been robbed already, or others have taken his place. */
  protected override regNetMsgHdlrs(): void {
    const { type: shown, data: person } = this.data;
    this.addNetMsgHdlr(Net.NetMsg_MINEFIGHT_Nty30475, ({ type, persons }) => {
      // A push for another kind changes nothing. For the shown kind the panel stays only while the
      // player is listed and undefeated: if role 12 is shown and the push has 12 with defeat set,
      // or has no 12 at all, some() gives false and the panel closes. An empty list closes it too.
      if (type === shown && !persons.some(({ roleId, defeat }) => sameId(roleId, person.roleId) && !defeat)) this.close();
    });
  }
  protected override refresh(): void {
    // The positions in MineFightBattleType serve as team numbers. With isDig false the rows look
    // among the robbing teams.
    this.teams.source = MineFightBattleType.map((_kind, index) => ({ typeId: this.data.type, isSelf: true, index, isDig: false }));
  }
  /** Robs the cart; the fight starts by itself. */
  private rob(): void {
    const { type, data: person } = this.data;
    // One robbing team of this kind with somebody in it is enough: sizes of 0, 0 and 2 pass, while
    // 0, 0 and 0 bring the hint and send nothing.
    const hasTeam = MineFightBattleType.some((_kind, index) => MineFightMgr.ins().getMineInTeamByType(type, index, false).length > 0);
    if (!hasTeam) return SN.AMTK('minefight_please_setteam_frist_key');
    // Closes only in the callback, so the panel stays open until the request is answered.
    this.requestOnce(Net.NetMsg_MINEFIGHT_Rob, { type, roleId: person.roleId }, () => this.close());
  }
}

export class MineFightEnemyTeamItem_IR extends ItemRenderer<EnemyRow> {
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare unitCompList: Parts<UnitCell, 3>;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    const { typeId, index, team, fc, reward } = this.data;
    this.nameLabel.text = MineFightUtil.getEnemyTeamNameByIndex(index);
    // Takes the power from the player's own data. MineFightUtil.teamFc would not do here, as it
    // looks unit ids up among the own companions.
    this.fcLabel.text = SN.GS('minefight_zhanli_key') + fc;
    fillTeam(this.unitCompList, typeId, team, true);
    // Has to follow fillTeam, which fills the cells and with them the level.
    for (const { lvLabel } of this.unitCompList) lvLabel.text = ''; // it would be that of the player's own companion
    showRankReward(
      this.rewardScroller,
      reward.map(({ ck, cv }) => [ck, cv]),
    );
  }
}

export class MineFightRobTeamItem_IR extends ItemRenderer<OwnRow> {
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare unitCompList: Parts<UnitCell, 3>;

  override dataChanged(): void {
    const { typeId, index, isSelf, isDig } = this.data;
    const team = MineFightMgr.ins().getMineInTeamByType(typeId, index, isDig);
    this.nameLabel.text = MineFightUtil.getTeamNameByIndex(index);
    // Summed from the units' present powers, so it can change without the team being saved again.
    this.fcLabel.text = SN.GS('战力：') + UIUtil.getShortFcValueStr(MineFightUtil.teamFc(typeId, team));
    fillTeam(this.unitCompList, typeId, team, isSelf);
  }
}
