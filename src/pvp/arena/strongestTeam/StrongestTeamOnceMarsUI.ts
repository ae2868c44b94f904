/*
 * Lists the champion teams that StrongestTeamMgr holds, one row for each win, with its date,
 * score, grade and faces. The list is read in initCommon, so the panel shows what the winner push
 * had stored by then.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { dateWords } from '../../../common/dateTexts';
import { sortBy } from '../../../common/lists/sortBy';
import { getShortFcValueStr } from '../../../common/uiFormat';
import { ArrayCollection, ItemRenderer, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { StrongestTeamCfg } from './StrongestTeamCfg';
import { StrongestTeamMgr, type StrongestTeamWinnerRecord } from './StrongestTeamMgr';
import type { TeamFaceCell } from './TeamFaceCell';

/** The champions of former seasons. */
export class StrongestTeamOnceMarsUI extends PanelUILayer {
  readonly pskinName = 'strongestTeamOnceMarsUISkin';
  declare bgComp: BgComp;
  declare winnerScroller: Scroller;
  declare emptyLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // The negated time puts the latest win first: wins at 100 and 200 get the keys -100 and -200,
    // and 200 comes out on top.
    const dp = new ArrayCollection(sortBy(StrongestTeamMgr.ins().getOnceMarsInfo(), ({ winTick }) => -winTick));
    const layout = new VerticalLayout({ gap: 6 });
    this.bindList(this.winnerScroller, { dp, ir: StrongestTeamOnceMarsItem_IR, irsn: 'strongestTeamOnceMars_item', layout });
    // Without a champion the list is empty and this label takes its place.
    this.emptyLabel.visible = !dp.length;
  }
}

export class StrongestTeamOnceMarsItem_IR extends ItemRenderer<StrongestTeamWinnerRecord> {
  declare dateLabel: Label;
  declare teamNameLabel: Label;
  declare scoreLabel: Label;
  declare danLabel: Label;
  declare fcLabel: Label;
  declare memberCompList: Parts<TeamFaceCell>;

  override dataChanged(): void {
    const { winTick, teamName, score, fc, members } = this.data;
    this.dateLabel.text = dateWords(winTick);
    this.teamNameLabel.text = teamName;
    this.scoreLabel.text = String(score);
    // The grade is worked out from the score of that win.
    this.danLabel.text = StrongestTeamCfg.ins().getDanDesc(score);
    this.fcLabel.text = getShortFcValueStr(fc);
    // The loop runs over the faces of the skin, not over the members. In a team of two, the third
    // face gets undefined, and members beyond the last face are not shown.
    this.memberCompList.forEach((face, i) => face.show(members[i]));
  }
}
