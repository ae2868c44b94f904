import { SN } from '../../boot/SN';
import { ordinal, paintPlace, type PlaceColors } from '../../common/rank/place';
import { RankUtil } from '../../common/rank/RankUtil';
import { getShortFcValueStr } from '../../common/uiFormat';
import { KaifuRankTypeList } from '../../activity/kaifu/KaifuActivityUtil';
import * as Rank from '../../ids/rankTypes';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { RankMgr, type RankRow } from './RankMgr';

const COLORS: PlaceColors = [0xdb0101, 0xdb01ba, 0x00a0c8, 0x6a3705];
/** Gains of fighting capacity are written out up to here. */
const GAIN_IN_UNITS = 1_000_000;
/** The lowest awakening that is told. */
const FIRST_AWAKE_LV = 2;

/** A ranking to choose. */
export class RankTypeItem_IR extends ItemRenderer<{ rankType: number; sel: boolean }> {
  declare tabImg: Image;
  declare nameLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { rankType, sel } = this.data;
    this.nameLabel.text = RankUtil.rankType2Name(rankType);
    this.dotImg.visible = !RankMgr.ins().getIsWorship();
    this.tabImg.source = sel ? '72yeqian1' : '72yeqian2';
  }
}

type Columns = (row: RankRow, rankType: number) => [content: string, fc: string];
const fc = (value: number): string => `${SN.GS('fc')}:${getShortFcValueStr(value)}`;
const plain: Columns = ({ param1, param3 }, rankType) => [RankUtil.fmtContent1(rankType, param3), fc(param1)];
const gained: Columns = ({ param1, param3 }, rankType) => [
  RankUtil.fmtContent1(rankType, param3),
  `${SN.GS('upgrade_fc')}:${getShortFcValueStr(param1, GAIN_IN_UNITS)}`,
];
const columns: Readonly<Record<number, Columns | undefined>> = {
  [Rank.RankType_Lv]: ({ param1, param3 }, rankType) => [RankUtil.fmtContent1(rankType, param1), fc(param3)],
  [Rank.RankType_Names]: () => ['', ''],
  [Rank.RankType_TotalFc]: ({ param1 }) => ['', fc(param1)],
  ...Object.fromEntries(KaifuRankTypeList.map((rankType) => [rankType, gained])),
};

/** A place of the chosen ranking. */
export class RankItem_IR extends ItemRenderer<{ rankType: number; metadata: RankRow }> {
  declare bgImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  /** The level of the flight, or of the awakening. */
  declare lvLabel: Label;
  declare content1Label: Label;
  declare content2Label: Label;
  private ground: Image['source'] = '';

  protected override onUIComplete(): void {
    this.ground = this.bgImg.source;
  }
  override dataChanged(): void {
    const { rankType, metadata } = this.data;
    const { rank, name, param4 } = metadata;
    paintPlace({ rankLabel: this.rankLabel, nameLabel: this.nameLabel }, rank, { colors: COLORS, text: ordinal });
    this.bgImg.source = rank === 1 ? '72mingcidi1' : this.ground;
    this.nameLabel.text = name;
    this.lvLabel.text = lvText(rankType, param4);
    const [content, value] = (columns[rankType] ?? plain)(metadata, rankType);
    this.content1Label.text = content;
    this.content2Label.text = value;
    this.content2Label.visible = rankType !== Rank.RankType_Names;
  }
}
function lvText(rankType: number, lv: number): string {
  const isFly = rankType === Rank.RankType_Fc || rankType === Rank.RankType_Lv;
  if (lv < (isFly ? 1 : FIRST_AWAKE_LV)) return '';
  return SN.GS(isFly ? 'rank_fly_lv' : 'rank_awake_lv').replace('LV', String(lv));
}
