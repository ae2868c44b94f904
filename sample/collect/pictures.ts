/*
 * Cuts a figure into the pieces of a picture puzzle. A single drawing serves for the board of 16,
 * the strip of 5 for signing in and the item icons; they differ in their Art, and in the number
 * that icons carry on top.
 */
import { puzzleImg } from '../../src/activity/misc/collect/puzzleImg';
import { at, box, colours, type Drawing, fade, fill, stroke, write } from '../../sandbox/pictures/draw';
import { figureOf, rest } from '../../sandbox/pictures/figures';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

interface Art {
  figure: string;
  columns: number;
  rows: number;
  size: [width: number, height: number];
}
/** A piece of a picture, counted from 0; an unlit one lies in the dark. */
const piece = ({ figure, columns, rows, size }: Art, place: number, lit = true): KitPart => ({
  size,
  draw(pen, w, h) {
    // Places run row by row: on the board, place 5 is column 1 of row 1.
    const column = place % columns;
    const row = Math.floor(place / columns);
    const ground = () => box(pen, 0, 0, w, h, 0);
    fill(ground(), fade(pen, [0, 0, w, h], '#3f7d86', '#214452'));
    // Each piece draws the whole figure, shifted so that its own part falls into the frame. For
    // place 5 of the board that is x = 92, y = 252 and a scale of 368 / 180, about 2.04.
    at(pen, (columns / 2 - column) * w, (rows - row) * h - 24, () => figureOf(figure)(pen, rest), 0, (rows * h) / 180);
    // The shade comes after the figure to darken it too, and before the border, which stays
    // bright.
    if (!lit) fill(ground(), 'rgba(20, 24, 30, 0.78)');
    stroke(ground(), colours.gold, 2);
  },
});
const board: Art = { figure: 'mount_2', columns: 4, rows: 4, size: [92, 92] };
const signIn: Art = { figure: 'mount_1', columns: 5, rows: 1, size: [108, 200] };
const places = Array.from({ length: 16 }, (_, place) => place);

/**
 * Picture names count from 1 and places from 0, hence the added one. The board has a lit and an
 * unlit picture for each place, the strip just lit ones.
 */
export const parts: Record<string, KitPart> = {
  ...Object.fromEntries(places.flatMap((place) => [true, false].map((lit) => [puzzleImg(place + 1, lit), piece(board, place, lit)] as const))),
  ...Object.fromEntries(places.slice(0, 5).map((place) => [`signin_piece${place + 1}`, piece(signIn, place)])),
};

const FIRST_PIECE = 26101;
/** The item that lights a piece: a part of the picture, and its number. */
const numbered =
  (place: number): Drawing =>
  (pen, width) => {
    piece({ ...board, size: [width, width] }, place).draw(pen, width, width);
    write(pen, String(place + 1), width / 2, width / 2, 34, '#ffe9b0', '#3d120c');
  };
/**
 * The pattern admits 26101 to 26116, which gives places 0 to 15; icon 26107 becomes place 6 and
 * bears the number 7.
 */
export const families: Family[] = [[/^image\/item\/261(0[1-9]|1[0-6])\b/, 76, 76, (icon) => numbered(Number(icon) - FIRST_PIECE)]];
