/*
 * Draws one picture as a grid of pieces, with the lit ones in colour and the others grey, and a
 * finger on the piece that can be lit next. PieceBoard does the placing from the counts in
 * JigsawMgr. A tap sends a request and changes nothing here.
 */
import { PanelRow } from '../../../app/PanelRow';
import { BaseCnst } from '../../../boot/BaseCnst';
import { addMcToGrp } from '../../../common/uiEffect';
import { setGrey } from '../../../common/uiTouch';
import { NetMsg_JIGSAW_ActiveLianChongPuzzle } from '../../../ids/netMessages';
import type { Group, Image, Parts } from '../../../platform/ui/controls';
import { PieceBoard } from '../../base/PieceBoard';
import { JigsawCfg } from './JigsawCfg';
import { JigsawMgr } from './JigsawMgr';
import { getPicUrls } from './jigsawTabs';

const COLUMNS = 2;
const CELL = 135;

/** A picture; a tap on its next piece lights that. */
export class JigsawPicItem_IR extends PanelRow<{ cfgId: number }> {
  declare picImgList: Parts<Image, 4>;
  declare fingerGrp: Group;

  /**
   * The server knows the puzzle by this number, while the row's data holds the table id.
   */
  private get puzzleId(): number {
    return JigsawCfg.ins().getPuzzleId(this.data.cfgId);
  }
  protected override onUIComplete(): void {
    addMcToGrp(this.fingerGrp, BaseCnst.FINGER_CLICK_RESKEY);
    this.bindTap(this.fingerGrp, () => this.light());
  }
  override dataChanged(): void {
    const { cfgId } = this.data;
    const all = this.picImgList;
    // The skin has four images; a picture with three pieces uses the first three, and the fourth
    // is hidden below.
    const pieces = all.slice(0, JigsawCfg.ins().getDebrisIds(cfgId).length);
    const urls = getPicUrls(cfgId);
    all.forEach((image) => (image.visible = pieces.includes(image)));
    const draw = (piece: Image, i: number, isLit: boolean): void => {
      piece.source = urls[i] ?? '';
      setGrey(piece, !isLit);
    };
    const board = new PieceBoard({ pieces, columns: COLUMNS, cell: CELL, draw, next: [this.fingerGrp] });
    // The lit count is asked by table id, the possible activations by puzzle id; mixing them up
    // would read another puzzle.
    board.show(JigsawMgr.ins().getLightPuzzleNum(cfgId), JigsawMgr.ins().getCanActivationCount2(this.puzzleId) > 0);
  }
  private light(): void {
    const { puzzleId } = this;
    // Checked again at the tap, since the count may have dropped since the row was drawn.
    if (JigsawMgr.ins().getCanActivationCount2(puzzleId) > 0) this.requestOnce(NetMsg_JIGSAW_ActiveLianChongPuzzle, { puzzleId });
  }
}
