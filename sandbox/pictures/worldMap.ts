/*
 * Paints a panorama 3200 wide, of which each drawing shows 640: `panorama` shifts the pen and then
 * paints the whole scene again. Neighbouring pictures meet at their edges because each makes the
 * same rolls in the same order, first in `land` and then in `wilds`. `stations` settles both the
 * bends of the road and the places of the landmarks, so the two move together. The rod stands
 * apart and shares nothing but the drawing helpers.
 */
import { house } from './buildings';
import { at, box, colours, dice, disc, type Drawing, fade, fill, glow, hsl, type Pen, shape, stroke } from './draw';
import { tree } from './plants';
import { pavilion, pine } from './scenery';

/** The panorama is five pictures side by side; the road passes the places at which the panel puts its maps. */
const PICTURE = 640;
const WIDTH = 5 * PICTURE;
const HEIGHT = 820;
const HORIZON = 210;
/**
 * The first lies at x = -50 and the last at 3200, so the road runs on past the left edge and
 * reaches the right one.
 */
const stations = Array.from({ length: 14 }, (_, i): [number, number] => [i * 250 - 50, [400, 600, 410, 640, 440, 620][i % 6]!]);

/** The part of it that the file's number says. */
export const panorama =
  (name: string): Drawing =>
  (pen) => {
    const roll = dice('panorama');
    // The last two characters have to be a number from 1: a name ending in 03 shifts by -2
    // pictures, or -1280.
    pen.translate((1 - Number(name.slice(-2))) * PICTURE, 0);
    land(pen, roll);
    road(pen);
    // The first station is off the picture and gets no landmark. The others stand 26 above their
    // point, so the road passes in front of them.
    const things = [...wilds(roll), ...stations.slice(1).map(([x, y], i): Thing => [x, y - 26, landmarks[i % landmarks.length]!])];
    for (const [x, y, draw] of things.sort((a, b) => a[1] - b[1])) at(pen, x, y, () => draw(pen));
  };

function land(pen: Pen, roll: () => number): void {
  fill(box(pen, 0, 0, WIDTH, HORIZON), fade(pen, [0, 0, 0, HORIZON], '#8fc3c4', '#f6ecd0'));
  fill(disc(pen, 480, 84, 110), glow(pen, 480, 84, 110, '#fffbe6', 'rgba(255, 246, 215, 0.6)', 'rgba(255, 240, 200, 0)'));
  for (const light of [70, 58, 46])
    for (let x = roll() * -80; x < WIDTH + 100; x += 110 + roll() * 110)
      at(pen, x, HORIZON + 10, () => mountain(pen, 40 + light * (0.5 + roll() * 1.4), hsl(172, 24, light)));
  fill(box(pen, 0, HORIZON, WIDTH, HEIGHT), fade(pen, [0, HORIZON, 0, HEIGHT], '#c5d3a0', '#8db56c', '#6c9c58'));
  for (let i = 0; i < 260; i++)
    fill(disc(pen, roll() * WIDTH, HORIZON + 50 + roll() * HEIGHT, 50 + roll() * 90, 16 + roll() * 24), hsl(70 + roll() * 50, 38, 50, 0.14));
}
function mountain(pen: Pen, height: number, colour: string): void {
  const reach = height * 0.85;
  shape(
    pen,
    [-reach, 0],
    [-reach * 0.4, -height * 0.3, -reach * 0.3, -height, 0, -height],
    [reach * 0.3, -height, reach * 0.4, -height * 0.3, reach, 0],
  );
  fill(pen, fade(pen, [0, -height, 0, 0], colour, colour, '#b9c9a0'));
}
function road(pen: Pen): void {
  // After the `slice`, `stations[i]` is the station before this one. Both control points lie
  // halfway, at the old and the new height, so the road leaves and arrives level: (-50, 400) to
  // (200, 600) goes by (75, 400) and (75, 600).
  const bends = stations.slice(1).map(([x, y], i) => [x - 125, stations[i]![1], x - 125, y, x, y]);
  stroke(shape(pen, stations[0]!, ...bends), 'rgba(74, 60, 34, 0.3)', 34);
  stroke(pen, '#e3cf9f', 26);
  pen.setLineDash([10, 12]);
  stroke(pen, colours.red, 3);
  // Without this, outlines drawn later would be dashed as well.
  pen.setLineDash([]);
}

type Thing = [x: number, y: number, draw: (pen: Pen) => void];
/** Trees, off the road and clear of the names. */
function* wilds(roll: () => number): Generator<Thing> {
  for (let i = 0; i < 420; i++) {
    const x = roll() * WIDTH;
    const y = HORIZON + 30 + roll() * (HEIGHT - HORIZON);
    const hue = roll() * 56;
    const size = 0.3 + (y / HEIGHT) * 0.4;
    // Comes after the three rolls, so another band would leave the remaining trees where they are.
    if (y > 290 && y < 750) continue;
    yield [x, y, (pen) => (hue < 24 ? pine(pen, 0, 0, size * 1.3, 135) : at(pen, 0, 0, () => tree(pen, hue), 0, size))];
  }
}
function lake(pen: Pen): void {
  fill(disc(pen, 0, -36, 104, 46), '#d8c294');
  fill(disc(pen, 0, -35, 96, 39), fade(pen, [0, -74, 0, 4], '#2f6f96', '#8ecbd4'));
  // The remainder keeps the sign of x and so scatters the glints: -9, 4 and 7 put them at y -49,
  // -36 and -33.
  for (const x of [-48, 4, 46]) fill(disc(pen, x, -40 + (x % 13), 12), glow(pen, x, -40 + (x % 13), 12, '#ffffff', 'rgba(255, 250, 200, 0)'));
}
const peaks = (colour: string, top: string) => (pen: Pen) => {
  // The highest peak comes last and stands before the other two.
  for (const [x, height] of [
    [-46, 84],
    [50, 96],
    [0, 138],
  ] as const) {
    fill(
      shape(pen, [x - height * 0.52, 0], [x - 9, -height], [x + 9, -height], [x + height * 0.52, 0]),
      fade(pen, [0, -height, 0, 0], top, colour, colour),
    );
    stroke(pen, 'rgba(40, 30, 30, 0.45)', 1.5);
  }
};
const landmarks: ((pen: Pen) => void)[] = [
  (pen) => house(205, 60, 2).draw(pen, 1),
  (pen) => pavilion(pen, 0, -16, 0.85, 160),
  (pen) => [-56, 50, -18, 20].forEach((x, i) => pine(pen, x, i * 5 - 16, 1.35, 170)),
  lake,
  peaks('#7a4034', '#ff9a3c'),
  peaks('#7f93ab', '#ffffff'),
];

/** The rod on which the panorama is rolled. */
export const rod: Drawing = (pen, width, height) => {
  fill(box(pen, 0, 6, width, height - 12, 12), fade(pen, [0, 6, 0, height - 6], '#5a2a1a', '#b0603a', '#3d1a10'));
  for (const x of [0, width - 46]) {
    fill(box(pen, x, 1, 46, height - 2, 9), fade(pen, [0, 0, 0, height], colours.goldDeep, colours.goldLight, colours.gold, colours.goldDeep));
    stroke(pen, colours.ink, 1.5);
  }
};
