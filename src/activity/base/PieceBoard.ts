import type { SceneNode } from '../../platform/SceneNode';
import type { Image } from '../../platform/ui/controls';

interface Board {
  /** The pieces, row by row. */
  pieces: readonly Image[];
  columns: number;
  /** The width and height of a piece. */
  cell: number;
  /** Draws a piece. */
  draw: (piece: Image, index: number, isLit: boolean) => void;
  /** Marks that lie on the next piece while it can be lit. */
  next: readonly SceneNode[];
}

/** A picture that is lit piece by piece. */
export class PieceBoard {
  constructor(private readonly board: Board) {}

  show(lit: number, canLight: boolean): void {
    const { pieces, columns, cell, draw, next } = this.board;
    pieces.forEach((piece, i) => draw(piece, i, i < lit));
    for (const node of next) {
      node.visible = canLight && lit < pieces.length;
      node.x = cell * (lit % columns);
      node.y = cell * Math.floor(lit / columns);
    }
  }
}
