import type { Answer, Params } from '../../app/contracts';
import { PanelUILayer } from '../../app/PanelUILayer';
import type { MsgId } from '../../boot/Listeners';
import type { BgComp } from '../../boot/ui/BgComp';
import { ArrayCollection, type ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { placeText } from './place';

/** The rows of an answer, and the role's own place and value. */
interface Ranking<Ask extends number, From extends MsgId, Need extends object, Row extends Need> {
  ask: Ask;
  /** The push that brings the rows, where the reply does not. */
  push?: From;
  /** Of several rankings that share a push. */
  accepts?(answer: Answer<From>): boolean;
  rows(answer: Answer<From>): readonly Row[];
  own?(answer: Answer<From>): readonly [place: number | undefined, value?: number | string];
  /** How the own place is written, see `placeText`. */
  place: Parameters<typeof placeText>[1];
  ir: new () => ItemRenderer<Need>;
  irsn: string;
}
type Asked<Id> = object extends Params<Id> ? { params?: Params<Id> } : void extends Params<Id> ? { params?: undefined } : { params: Params<Id> };

/** A ranking with the own place below; `showRanking` in `initCommon` is all that most need. */
export abstract class RankListUI<Data = void> extends PanelUILayer<Data> {
  declare bgComp?: BgComp;
  declare rankScroller: Scroller;
  declare selfRankLabel?: Label;
  declare selfScoreLabel?: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
  }
  /** Asks once, and lists what comes. */
  protected showRanking<Ask extends number, Need extends object, Row extends Need, From extends MsgId = Ask>(
    ranking: Ranking<Ask, From, Need, Row> & Asked<Ask>,
  ): void {
    const { ask, params, push, accepts, rows, own, place, ir, irsn } = ranking;
    const dp = new ArrayCollection<Row>();
    this.bindList(this.rankScroller, { dp, ir, irsn });
    const show = (answer: Answer<From>): void => {
      if (accepts && !accepts(answer)) return;
      dp.replaceAll([...rows(answer)]);
      if (own) this.showOwn(placeText(own(answer)[0], place), own(answer)[1] ?? 0);
    };
    if (push) this.addNetMsgHdlr(push, show);
    this.requestMsg(ask, params as Params<Ask>, push ? undefined : (reply: unknown) => show(reply as Answer<From>));
  }
  protected showOwn(place: string, value: number | string): void {
    if (this.selfRankLabel) this.selfRankLabel.text = place;
    if (this.selfScoreLabel) this.selfScoreLabel.text = String(value);
  }
}

/** The rows with a vacant one for each place up to `to` that nobody has. */
export function withVacant<Row extends { rank: number }>(rows: readonly Row[], to: number, vacant: (rank: number) => Row): Row[] {
  const taken = new Set(rows.map(({ rank }) => rank));
  const free = Array.from({ length: to }, (_, i) => i + 1).filter((rank) => !taken.has(rank));
  return [...rows, ...free.map(vacant)].toSorted((a, b) => a.rank - b.rank);
}
