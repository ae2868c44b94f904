import { RoleCfg } from '../../../boot/RoleCfg';
import { bindTap } from '../../../boot/touch';
import { serverName } from '../../../common/rank/person';
import { Component, type Image, type Label, type Parts } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { type CupGames, isDecided } from './CupGames';
import { BLANK, Mark_None, Mark_Waiting, marks } from './cupMarks';
import { FINAL_RESULTIDX, TxdyResultIdx2NodeIdxs, TxdyResultIdxList } from './cupMatches';

/** Ends the picture name of a line along which a winner has come. */
const LIT = '_on';

export interface Bracket {
  /** The panel that it stands in, for the log. */
  owner: string;
  /** Asked anew each time: the panel can outlive a lost connection. */
  games: () => CupGames;
  /** The mark over a match: one of `Mark_...`. */
  mark: (resultIdx: number) => number;
  /** Opens the bet panel of a match. */
  open: (resultIdx: number) => void;
}

/** Sixteen seats, the way of each winner, and a mark over each match. */
export class CupBracketCell extends Component {
  declare seatLabelList: Parts<Label>;
  declare headImg21: Image;
  declare lineImg1: Image;
  declare lineImg81: Image;
  declare lineImg41: Image;
  declare lineImg21: Image;
  declare matchImg81: Image;
  declare matchImg41: Image;
  declare matchImg21: Image;
  declare matchImg101: Image;
  private bracket!: Bracket;
  /** The line at each node, with its picture's name. */
  private readonly xianImgSet = new Map<number, { image: Image; source: string }>();
  /** The mark over each match. */
  private readonly resultImgSet = new Map<number, { image: Image; state: number }>();

  start(bracket: Bracket): void {
    this.bracket = bracket;
    const lines = [1, 81, 41, 21].flatMap((from) => this.numberedFrom(`lineImg${from}`, from));
    for (const [node, image] of lines) this.xianImgSet.set(node, { image, source: String(image.source ?? '') });
    const matches = [81, 41, 21, FINAL_RESULTIDX].flatMap((from) => this.numberedFrom(`matchImg${from}`, from));
    for (const [resultIdx, image] of matches) {
      this.resultImgSet.set(resultIdx, { image, state: Mark_None });
      bindTap(image, () => this.onResultImgTab(resultIdx));
    }
    this.refresh();
  }
  private numberedFrom(name: string, from: number): [number, Image][] {
    return this.numbered<Image>(name).map((image, i) => [from + i, image]);
  }
  private onResultImgTab(resultIdx: number): void {
    const { state } = this.resultImgSet.get(resultIdx)!;
    if (state !== Mark_None && state !== Mark_Waiting) this.bracket.open(resultIdx);
  }

  refresh(): void {
    this.refreshEliminationMembers();
    this.refreshEliminationXianImgs();
    this.refreshEliminationResultImgs();
    this.refreshChampionRoleItem();
  }
  private refreshEliminationMembers(): void {
    const games = this.bracket.games();
    this.seatLabelList.forEach((label, i) => {
      const member = games.member(games.occupant(i + 1));
      label.text = member ? serverName(member.name, member.id) : '';
    });
  }
  private refreshChampionRoleItem(): void {
    const games = this.bracket.games();
    this.numbered<Image>('headImg21').forEach((image, i) => {
      const finalist = games.member(games.occupant(21 + i));
      image.source = finalist ? RoleCfg.ins().getHeadUrlByProfession(finalist.career) : '';
    });
  }

  /** Lights the lines from the winners' nodes towards the next match. */
  private refreshEliminationXianImgs(): void {
    const games = this.bracket.games();
    for (const node of this.xianImgSet.keys()) this.setXianImgState(node, false);
    for (const resultIdx of TxdyResultIdxList) {
      const match = games.match(resultIdx);
      const winner = isDecided(match) ? games.pair(resultIdx).findIndex((roleId) => String(roleId) === String(match.winRoleId)) : -1;
      if (winner >= 0) this.setXianImgState(TxdyResultIdx2NodeIdxs[resultIdx]![winner]!, true);
    }
  }
  private setXianImgState(node: number, lit: boolean): void {
    const line = this.xianImgSet.get(node);
    if (line) line.image.source = line.source + (lit ? LIT : '');
  }

  private refreshEliminationResultImgs(): void {
    const games = this.bracket.games();
    const { mark } = this.bracket;
    for (const resultIdx of TxdyResultIdxList) {
      const isKnown = games.pair(resultIdx).every(Number);
      this.setResultImgState(resultIdx, !games.match(resultIdx) ? Mark_None : isKnown ? mark(resultIdx) : Mark_Waiting);
    }
  }
  private setResultImgState(resultIdx: number, state: number): void {
    const shown = this.resultImgSet.get(resultIdx);
    if (!shown) return console.warn(`${this.bracket.owner}.setResultImgState resultImg invalid`);
    const [source, size] = marks[state] ?? BLANK;
    shown.state = state;
    withProps(shown.image, { source, width: size, height: size, anchorOffsetX: size / 2, anchorOffsetY: size / 2 });
  }
}
