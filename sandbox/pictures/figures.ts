/*
 * Turns a key such as "pet_1a" into a drawing of a person, beast, spirit or thing that can be
 * painted in any pose. The part of the key before the first underscore selects a factory from a
 * table, and the factory usually settles colours and build from rolls on the whole key before it
 * returns the drawing. The drawing then reads only the pose, so one figure serves all frames of a
 * movement. Within a drawing, what is painted later covers what came before, and many steps stand
 * where they do for that reason alone.
 */
import { at, colours, dice, disc, fade, fill, glow, hsl, type Pen, pick, shape, stroke } from './draw';
import { chest, gridiron, herb, ribbon, town, vessel } from './objects';
import { ogre, ogres } from './ogre';
import { angler, chariot, steed } from './vehicles';
import { whale } from './whale';

/** How a body stands in one frame; all from -1 to 1 or 0 to 1, 0 at rest. */
export interface Pose {
  /** Breath, up and down. */
  bob: number;
  /** Legs and sleeves swing. */
  step: number;
  /** The whole body tips forward. */
  lean: number;
  /** The front arm is raised and thrust. */
  strike: number;
  /** Lies down and fades. */
  fall: number;
  /** On a mount: no legs. */
  seated: boolean;
  /** Seen from behind. */
  back: boolean;
}
export const rest: Pose = { bob: 0, step: 0, lean: 0, strike: 0, fall: 0, seated: false, back: false };
/** Drawn with the feet at (0, 0), looking to the right. */
export type Figure = (pen: Pen, pose: Pose) => void;

const line = 'rgba(30, 18, 14, 0.75)';

interface PersonLook {
  /**
   * A hue in degrees. Sums made from it may pass 360: a robe of 335 gives a trim of 365.
   */
  robe: number;
  hair: string;
  woman: boolean;
}
const hairs = ['#2a2030', '#1f1c1a', '#4a3524', '#d8d2e0', '#5b3a66', '#7a2e28'];

function personLook(key: string): PersonLook {
  const roll = dice(key);
  // Any key but "player_" and digits gives NaN, which finds no known hue and counts as false
  // below, so everything is rolled.
  const id = Number(/^player_(\d+)$/.exec(key)?.[1]);
  const known = { 1: 205, 2: 335, 3: 160, 4: 275 }[id];
  // The rolls are taken in the order robe, hair, woman, and another order would give other looks.
  // Players 1 to 4 need none: player_2 gets robe 335, the first hair and a woman's shape. A
  // player_7 has robe and hair rolled, but is a man because 7 is odd.
  return { robe: known ?? roll() * 360, hair: known ? hairs[id % 2]! : pick(roll, hairs), woman: id ? id % 2 === 0 : roll() < 0.5 };
}

/** A robed wanderer, some 112 pixels tall. */
export function person(key: string): Figure {
  const look = personLook(key);
  return (pen, pose) => {
    const lift = pose.bob * 1.5;
    // The legs swing against each other, since each side multiplies the step by its own sign. They
    // stand outside the lifted part, so breathing moves the body while the feet keep to the
    // ground.
    if (!pose.seated) for (const side of [-1, 1]) leg(pen, side * 6, side * pose.step);
    at(pen, 0, -26 - lift, () => upperBody(pen, look, pose), pose.lean * 0.3);
  };
}

function leg(pen: Pen, x: number, step: number): void {
  pen.lineCap = 'round';
  // Only a foot that swings forward leaves the ground: a step of 1 puts it 13 ahead and at -8, a
  // step of -1 puts it 13 behind and still at -3.
  const foot: [number, number] = [x + step * 13, -3 - Math.max(0, step) * 5];
  stroke(shape(pen, [x, -30], [x + step * 8, -16, ...foot]), '#e9e0d2', 9);
  fill(disc(pen, foot[0] + 3, foot[1], 7, 4), '#2b2420');
}

/**
 * Coordinates count from the hips, where the caller places and tilts the whole part. The far arm
 * is painted before the robe and the near arm after the head, which gives the body its depth.
 */
function upperBody(pen: Pen, look: PersonLook, pose: Pose): void {
  const { robe, hair, woman } = look;
  const light = hsl(robe, 42, 62);
  const dark = hsl(robe, 48, 36);
  const trim = hsl(robe + 30, 60, 82);
  const sway = pose.step * 5;
  // Seen from the front, the long hair must go under the robe; seen from behind, it is painted
  // later, over robe and belt.
  if (!pose.back) fill(shape(pen, [-9, -60], [-26 - sway, -40, -16 - sway, woman ? 2 : -22], [0, -30, 2, -58]), hair);
  arm(pen, -10, -44, 0.5 + pose.step * 0.7, dark);
  const hem = pose.seated ? 6 : 14;
  shape(pen, [-11, -50], [-15, -20, -22 - sway, hem], [-4, hem + 5, 21 - sway, hem], [16, -20, 11, -50], [0, -56, -11, -50]).closePath();
  fill(pen, fade(pen, [0, -52, 0, hem], light, dark));
  stroke(pen, line, 1.5);
  if (!pose.back) {
    stroke(shape(pen, [-7, -52], [0, -34], [7, -52]), trim, 4);
    stroke(shape(pen, [0, -34], [2 - sway / 2, hem + 1]), trim, 3);
  }
  stroke(shape(pen, [-13, -27], [0, -24, 13, -27]), colours.gold, 5);
  if (pose.back) fill(shape(pen, [-13, -64], [-20 - sway, -30, -9 - sway, 2], [0, 8, 9 - sway, 2], [18, -30, 13, -64]), hair);
  head(pen, look, pose.back);
  // The near arm swings against the far one. A full strike at rest turns it by -0.35 - 1.5 =
  // -1.85, a little above level, which brings the hand to about (38, -53), inside the glow painted
  // next.
  arm(pen, 10, -45, -0.35 - pose.step * 0.7 - pose.strike * 1.5, light);
  if (pose.strike > 0.5) fill(disc(pen, 38, -46, 16), glow(pen, 38, -46, 16, '#fffbe0', hsl(robe, 90, 75, 0.7), hsl(robe, 90, 70, 0)));
}

/**
 * Drawn hanging from the shoulder at (0, 0), so a negative turn lifts it forward. The hand goes
 * first and the sleeve covers its upper part.
 */
function arm(pen: Pen, x: number, y: number, turn: number, colour: string): void {
  at(
    pen,
    x,
    y,
    () => {
      fill(disc(pen, 0, 29, 4.5), '#f6d9bd');
      shape(pen, [-5, -2], [-9, 14, -9, 27], [0, 31, 9, 26], [7, 12, 5, -2]).closePath();
      fill(pen, colour);
      stroke(pen, line, 1.2);
    },
    turn,
  );
}

function head(pen: Pen, { hair, woman, robe }: PersonLook, back: boolean): void {
  fill(disc(pen, 1, -66, 15, 16), '#f9e0c8');
  stroke(pen, line, 1.2);
  if (back) fill(disc(pen, 0, -67, 16.5, 17), hair);
  else {
    // Eyes and cheeks are centred on 2.5, not on the middle of the head, so that the face looks to
    // the right.
    for (const x of [-3, 8]) {
      fill(disc(pen, x, -64, 2.2, 3.4), '#2c1c1c');
      fill(disc(pen, x + 0.7, -65.2, 0.9), '#fff');
    }
    for (const x of [-6, 11]) fill(disc(pen, x, -59, 3, 1.8), 'rgba(240, 130, 120, 0.45)');
    stroke(shape(pen, [1, -57], [3, -55.5, 5, -57]), '#a8473c', 1.4);
    shape(pen, [-16, -62], [-18, -86, 1, -85], [20, -86, 18, -64], [14, -74, 8, -75], [0, -70, -8, -75], [-13, -72, -16, -62]).closePath();
    fill(pen, hair);
  }
  // The knot and its pin are seen from both sides, so they stand outside the choice above.
  fill(disc(pen, -2, -86, woman ? 8 : 6, 6), hair);
  if (woman) fill(disc(pen, -10, -80, 4), hsl(robe + 180, 70, 75));
  stroke(shape(pen, [-10, -85], [8, -88]), colours.gold, 3);
}

interface Breed {
  hue: number;
  /** Sizes; a beast of no known breed has 22 and 12. */
  mane?: number;
  tail?: number;
  horned?: boolean;
  shell?: boolean;
  winged?: boolean;
}
/** The pets that players know by name: the fox, the qilin, the lion, the tortoise and the great bird. */
const breeds: Record<string, Breed> = {
  pet_1: { hue: 22, mane: 13, tail: 26 },
  pet_2: { hue: 150, horned: true },
  pet_3: { hue: 195, mane: 31 },
  pet_5: { hue: 95, mane: 0, tail: 6, shell: true },
  pet_6: { hue: 42, mane: 17, tail: 18, winged: true },
};
/** "pet_1a" and "pet_1l" are clips of the same pet. */
const breedOf = (key: string): Breed | undefined => breeds[key.replace(/[al]$/, '')];

/** A four-legged beast with a mane. */
function beast(key: string): Figure {
  // The rolls matter only for a beast without a breed; a known one has its hue and horns from the
  // table.
  const roll = dice(key);
  const breed = breedOf(key);
  const hue = breed?.hue ?? roll() * 360;
  const coat = hsl(hue, 38, 62);
  const shade = hsl(hue, 42, 40);
  const mane = hsl(hue + 40, 65, 70);
  const horned = breed ? !!breed.horned : roll() < 0.5;
  // These sizes also fill the gaps of known breeds: pet_3 has its own mane of 31 but a tail of 12.
  // The mane of 0 for pet_5 stays 0, because a default replaces only undefined.
  const { mane: maneSize = 22, tail = 12, shell, winged } = breed ?? {};
  return (pen, pose) => {
    // Painted before the body, which then covers the roots of the wings.
    if (winged) wings(key)(pen, pose);
    const lift = pose.bob * 1.5;
    pen.lineCap = 'round';
    // The sign sets both the swing and the colour, so the two darker legs move together against
    // the two lighter ones.
    for (const [x, side] of [
      [-28, 1],
      [-16, -1],
      [14, 1],
      [25, -1],
    ] as const)
      stroke(shape(pen, [x, -28], [x + side * pose.step * 12, -4]), side > 0 ? shade : coat, 10);
    at(pen, 0, -38 - lift, () => {
      stroke(shape(pen, [-32, -4], [-54, -10, -52 - pose.step * 4, -34]), mane, tail);
      fill(disc(pen, -2, 0, 37, 21), fade(pen, [0, -22, 0, 22], coat, shade));
      stroke(pen, line, 1.5);
      if (shell) armour(pen, hue);
      // A strike pushes the head 10 forward and 6 down. Leaning tilts the head alone, while the
      // trunk stays level.
      at(pen, 30 + pose.strike * 10, -20 + pose.strike * 6, () => beastHead(pen, coat, mane, horned, pose.back, maneSize), pose.lean * 0.3);
    });
  };
}
/** A tortoise's, with its plates. */
function armour(pen: Pen, hue: number): void {
  fill(disc(pen, -6, -8, 39, 27), fade(pen, [0, -36, 0, 18], hsl(hue + 60, 40, 52), hsl(hue + 60, 45, 22)));
  stroke(pen, colours.goldLight, 2.5);
  for (const x of [-26, -6, 14]) stroke(shape(pen, [x - 9, -6], [x, -20], [x + 9, -6], [x, 8], [x - 9, -6]), hsl(hue + 60, 45, 74), 2.5);
}
function beastHead(pen: Pen, coat: string, mane: string, horned: boolean, back: boolean, maneSize: number): void {
  if (maneSize) fill(disc(pen, -6, 2, maneSize, maneSize + 1), mane);
  // Ears and horns share one shape; only the colour tells them apart.
  for (const x of [-12, 8]) fill(shape(pen, [x - 6, -12], [x, -30], [x + 7, -12]), horned ? colours.goldLight : coat);
  fill(disc(pen, 0, 0, 17, 15), coat);
  stroke(pen, line, 1.2);
  // Mane, ears and skull show from behind as well; muzzle and eyes do not.
  if (back) return;
  fill(disc(pen, 13, 6, 8, 6), '#fff4e4');
  fill(disc(pen, 18, 3, 2.6, 2), '#2c1c1c');
  for (const x of [-2, 9]) fill(disc(pen, x, -3, 2.6, 3.6), '#2c1c1c');
}

/** A floating flame with a face. */
function spirit(key: string): Figure {
  const hue = dice(key)() * 360;
  return (pen, pose) => {
    // All heights hang on this one, so the whole flame floats with the breath: a bob of 1 lifts it
    // from -46 to -51.
    const y = -46 - pose.bob * 5;
    fill(disc(pen, 0, y, 46), glow(pen, 0, y, 46, hsl(hue, 90, 75, 0.6), hsl(hue, 90, 70, 0)));
    shape(
      pen,
      [0, y - 44],
      [8, y - 26, 30, y - 22, 27, y + 6],
      [24, y + 26 + pose.step * 4, 0, y + 30],
      [-24, y + 26 - pose.step * 4, -27, y + 4],
      [-30, y - 18, -8, y - 20, 0, y - 44],
    );
    fill(pen, fade(pen, [0, y - 44, 0, y + 30], hsl(hue + 40, 95, 82), hsl(hue, 75, 55)));
    stroke(pen, line, 1.4);
    if (pose.back) return;
    for (const x of [-7, 11]) fill(disc(pen, x + pose.strike * 4, y, 4, 6), '#2c1c1c');
    stroke(shape(pen, [-2, y + 12], [3, y + 16 + pose.strike * 8, 8, y + 12]), '#2c1c1c', 2.4);
  };
}

/** A blade that hangs beside its owner. */
function sword(key: string): Figure {
  // The hue is settled here, once for each figure. The blade turns about its grip, from 0.5 at
  // rest to 1.9 at a full strike, which brings the point forward and just below level.
  const hue = dice(key)() * 360;
  return (pen, pose) =>
    at(
      pen,
      22,
      -60 - pose.bob,
      () => {
        shape(pen, [-4, 0], [-5, -46], [0, -58], [5, -46], [4, 0]).closePath();
        fill(pen, fade(pen, [-5, 0, 5, 0], '#ffffff', hsl(hue, 70, 72), hsl(hue, 50, 45)));
        stroke(pen, line, 1);
        fill(shape(pen, [-13, 2], [0, -5, 13, 2], [0, 7, -13, 2]), colours.gold);
        stroke(shape(pen, [0, 4], [0, 20]), colours.goldDeep, 5);
      },
      0.5 + pose.strike * 1.4,
    );
}

/** Two wings that are worn on the back. */
function wings(key: string): Figure {
  const hue = dice(key)() * 360;
  return (pen, pose) => {
    // One wing is drawn to the right, and the scale of -1 across mirrors it for the left. The four
    // feathers fan out from one root, and the breath turns them all up a little.
    for (const side of [-1, 1]) {
      at(
        pen,
        side * 4,
        -58 - pose.bob * 2,
        () => {
          for (const [length, turn] of [
            [70, 0.35],
            [78, 0],
            [66, -0.4],
            [48, -0.8],
          ] as const)
            at(
              pen,
              0,
              0,
              () => {
                shape(pen, [0, 0], [length * 0.5, -13, length, 0], [length * 0.5, 9, 0, 4]).closePath();
                fill(pen, fade(pen, [0, 0, length, 0], hsl(hue, 70, 90), hsl(hue + 30, 75, 62)));
                stroke(pen, line, 1);
              },
              -turn - 0.15 - pose.bob * 0.06,
            );
        },
        0,
        side,
        1,
      );
    }
  };
}

/** A treasure on a small cloud. */
function treasure(key: string): Figure {
  const roll = dice(key);
  const hue = roll() * 360;
  return (pen, pose) => {
    // Only the treasure and its glow rise with the breath; the cloud beneath keeps its place.
    const y = -44 - pose.bob * 4;
    for (const [x, size] of [
      [-22, 12],
      [0, 16],
      [20, 12],
    ] as const)
      fill(disc(pen, x, -12, size * 1.3, size * 0.8), 'rgba(235, 245, 250, 0.9)');
    fill(disc(pen, 0, y, 44), glow(pen, 0, y, 44, hsl(hue, 95, 80, 0.7), hsl(hue, 95, 75, 0)));
    shape(pen, [0, y - 28], [24, y - 6], [14, y + 22], [-14, y + 22], [-24, y - 6]).closePath();
    fill(pen, fade(pen, [-20, y - 28, 20, y + 22], hsl(hue, 90, 88), hsl(hue, 75, 60), hsl(hue, 70, 38)));
    stroke(pen, colours.gold, 3);
  };
}

/** A person, and smaller. */
const child =
  (key: string): Figure =>
  (pen, pose) =>
    at(pen, 0, 0, () => person(key)(pen, pose), 0, 0.72, 0.72);

/**
 * Keyed by the part of a key before its first underscore. Each factory receives the whole key, so
 * two keys of one kind can still look different.
 */
const kinds: Record<string, (key: string) => Figure> = {
  player: person,
  partner: person,
  tiannv: person,
  tianxian: person,
  xingjun: person,
  xiantong: child,
  faxiang: ogre,
  huashen: ogre,
  yijieshenmo: ogre,
  npc: person,
  mount: steed,
  tank: chariot,
  biaoche: chariot,
  // An angler borrows the fixed look of a known player: the man's for keys that end in 6, the
  // woman's for the others.
  diaoyu: (key) => angler(person(key.endsWith('6') ? 'player_1' : 'player_2')),
  shenbing: sword,
  jingling: spirit,
  wing: wings,
  chest,
  gridiron,
  herb,
  title: ribbon,
  town,
  vessel,
  kun: whale,
  heti: beast,
  // The ogres' own table goes first, then the known breeds. Other pets become beasts on a roll
  // under 0.7 and spirits otherwise, but pet_4, pet_4a and pet_4l skip the roll and are spirits.
  pet: (key) => (key in ogres ? ogre : breedOf(key) || (dice(key)() < 0.7 && !/^pet_4[al]?$/.test(key)) ? beast : spirit)(key),
};
/**
 * A key without an underscore counts whole as its kind. A kind that the table lacks becomes a
 * treasure, so an unknown key still gets a picture.
 */
export const figureOf = (key: string): Figure => (kinds[key.split('_')[0]!] ?? treasure)(key);
