/** Draws small scenes and reads back a point of each: `window.wrong` names those whose colour is not the one that it should be. */
import { Clock } from '../../../src/platform/Clock';
import { Bitmap } from '../../../src/platform/display/Bitmap';
import { RectShape } from '../../../src/platform/display/RectShape';
import { BitmapNode, GroupNode, NodeDrawing } from '../../../src/platform/display/renderNodes';
import { ColorEnhanceFilter, GreyFilter } from '../../../src/platform/filters';
import { Matrix2D } from '../../../src/platform/Matrix2D';
import { BitmapData, Texture } from '../../../src/platform/res/Texture';
import { SceneNode } from '../../../src/platform/SceneNode';
import { Stage } from '../../../src/platform/Stage';
import { Screen } from '../../../src/platform/page/Screen';
import { Label } from '../../../src/platform/ui/Label';
import { withProps } from '../../../src/platform/withProps';
import { checkChanges } from './changes';
import { picture } from './kit/pictures';

type Colour = readonly [red: number, green: number, blue: number];
interface Case {
  show(root: SceneNode): void;
  /** Middle of the stage when missing. */
  at?: readonly [x: number, y: number];
  colour: Colour;
}
const SIZE = 40;

/** A square of one colour, by default over the whole stage. */
const square = (root: SceneNode, fillColor: number, look: Partial<RectShape> = {}): RectShape =>
  root.addChild(withProps(new RectShape(), { width: SIZE, height: SIZE, fillColor, ...look }));
/** Red on the left, green on the right, with a middle column of blue. */
const flag = (): Texture =>
  picture(9, 9, (pen) => {
    ['#f00', '#00f', '#0f0'].forEach((colour, i) => {
      pen.fillStyle = colour;
      pen.fillRect([0, 4, 5][i], 0, 5, 9);
    });
  });
/** Red above, half-transparent green below, and larger than the glass that shows it. */
const tall = await createImageBitmap(
  picture(301, 600, (pen) => {
    pen.fillStyle = '#f00';
    pen.fillRect(0, 0, 301, 570);
    pen.fillStyle = '#00ff0080';
    pen.fillRect(0, 570, 301, 30);
  }).bitmapData.source!,
);
const showTall = (root: SceneNode): Bitmap =>
  root.addChild(withProps(new Bitmap(new Texture(new BitmapData(tall, 301, 600))), { width: SIZE, height: SIZE }));

const cases: Record<string, Case> = {
  'a large picture arrives whole': {
    show: showTall,
    at: [20, 39],
    colour: [0, 128, 0],
  },
  'a tint multiplies, on a parent too': {
    show: (root) => {
      root.tint = 0x80ffff;
      square(root, 0xffff00, { tint: 0xff80ff });
    },
    colour: [128, 128, 0],
  },
  'alpha lets through what lies beneath': {
    show: (root) => {
      square(root, 0x0000ff);
      square(root, 0xff0000, { alpha: 0.5 });
    },
    colour: [128, 0, 128],
  },
  add: {
    show: (root) => {
      square(root, 0x400040);
      square(root, 0x404000, { blendMode: 'add' });
    },
    colour: [128, 64, 64],
  },
  'erase leaves the page': {
    show: (root) => {
      square(root, 0xffffff);
      square(root, 0xffffff, { blendMode: 'erase' });
    },
    colour: [0, 0, 0],
  },
  'lighter-in draws over what lies beneath': {
    show: (root) => {
      square(root, 0xffffff);
      square(root, 0x000000, { blendMode: 'lighter-in', alpha: 0.5 });
    },
    colour: [128, 128, 128],
  },
  'grey holds for all below': {
    show: (root) => {
      root.filters = [new GreyFilter()];
      square(root, 0x00ff00);
    },
    colour: [150, 150, 150],
  },
  'a glow adds its colour': {
    show: (root) => {
      square(root, 0x808080);
      square(root, 0x404040, { filters: [new ColorEnhanceFilter(0)] });
    },
    colour: [192, 192, 192],
  },
  'half a glow covers by half': {
    show: (root) => {
      square(root, 0x808080);
      square(root, 0x404040, { filters: [new ColorEnhanceFilter(0.5)] });
    },
    colour: [128, 128, 128],
  },
  'clips inside each other cut both': {
    show: (root) => {
      root.clip = { x: 0, y: 0, width: 30, height: 40 };
      const inner = root.addChild(withProps(new SceneNode(), { x: 10, clip: { x: 0, y: 0, width: 40, height: 40 } }));
      square(inner, 0xffffff, { x: -10, width: 80 });
    },
    at: [33, 20],
    colour: [0, 0, 0],
  },
  'a picture that is cut keeps its place and size': {
    show: (root) => root.addChild(withProps(new Bitmap(flag()), { width: SIZE, height: SIZE, clip: { x: 0, y: 0, width: 30, height: SIZE } })),
    at: [28, 20],
    colour: [0, 255, 0],
  },
  'a stretched picture ends where it is cut': {
    show: (root) => {
      const bar = { width: SIZE, height: SIZE, scale9Grid: { x: 4, y: 4, width: 1, height: 1 }, clip: { x: 10, y: 0, width: 10, height: SIZE } };
      root.addChild(withProps(new Bitmap(flag()), bar));
    },
    at: [21, 20],
    colour: [0, 0, 0],
  },
  'a mask has the form of its picture': {
    show: (root) => {
      const holed = picture(SIZE, SIZE, (pen) => pen.fillRect(0, 0, 20, SIZE));
      square(root, 0xffffff).mask = root.addChild(new Bitmap(holed));
    },
    at: [30, 20],
    colour: [0, 0, 0],
  },
  'a middle of one pixel stretches without its neighbours': {
    show: (root) => root.addChild(withProps(new Bitmap(flag()), { width: SIZE, height: SIZE, scale9Grid: { x: 4, y: 4, width: 1, height: 1 } })),
    at: [6, 20],
    colour: [0, 0, 255],
  },
  'a repeated picture begins again': {
    show: (root) => root.addChild(withProps(new Bitmap(flag()), { width: SIZE, height: SIZE, fillMode: 'repeat' })),
    at: [19, 20],
    colour: [255, 0, 0],
  },
  'the higher order is drawn over the lower one': {
    show: (root) => {
      root.$sortChildren = true;
      square(root, 0xff0000, { zorder: 2 });
      square(root, 0x00ff00, { zorder: 1 });
    },
    colour: [255, 0, 0],
  },
  'a cached group shows what changes in it': {
    show: (root) => {
      const group = root.addChild(withProps(new SceneNode(), { cacheAsBitmap: true, y: 5 }));
      const box = square(group, 0x00ff00, { x: 50 });
      square(group, 0xff0000, { x: 5 });
      render();
      render();
      box.x = 0;
      render();
      box.fillColor = 0x0000ff;
    },
    at: [2, 20],
    colour: [0, 0, 255],
  },
  'a sign that comes later is drawn like those before it': {
    show: (root) => {
      root.addChild(withProps(new Label(), { text: '█', size: 20, textColor: 0xff0000 }));
      render();
      root.addChild(withProps(new Label(), { text: '█', size: 36, textColor: 0x00ff00 }));
    },
    colour: [0, 255, 0],
  },
  'a picture that is gone is not drawn': {
    show: (root) => {
      const { bitmapData } = root.addChild(new Bitmap(flag())).texture!;
      render();
      BitmapData.dispose(bitmapData);
    },
    at: [1, 1],
    colour: [0, 0, 0],
  },
  'a render node has its own place, tint and blending': {
    show: (root) => {
      square(root, 0x000080);
      const group = new GroupNode();
      const node = group.addNode(new BitmapNode());
      withProps(node, { image: flag(), red: 1, green: 1, blue: 1, alpha: 0.5, blendMode: 1, matrix: new Matrix2D(0, 4, -4, 0, SIZE, 0) });
      node.drawImage(0, 0, 9, 9, 0, 0, 9, 9);
      root.addChild(
        new (class extends NodeDrawing {
          override getRenderNode = (): GroupNode => group;
        })(),
      );
    },
    at: [20, 4],
    colour: [128, 0, 128],
  },
};

const canvas = document.querySelector('canvas')!;
const screen = new Screen();
withProps(Stage.ins(), { width: SIZE, height: SIZE });
await screen.start(canvas);
function render(): void {
  Clock.ins().step(20);
  screen.render();
}

/** At once after drawing: later the canvas is empty again. */
function read([x, y]: readonly [number, number]): number[] {
  const gl = canvas.getContext('webgl2')!;
  const scale = canvas.width / SIZE;
  const pixel = new Uint8Array(4);
  gl.readPixels((x + 0.5) * scale, canvas.height - (y + 0.5) * scale, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
  return Array.from(pixel.subarray(0, 3));
}
function drawAll(): Uint8Array {
  render();
  const gl = canvas.getContext('webgl2')!;
  const pixels = new Uint8Array(canvas.width * canvas.height * 4);
  gl.readPixels(0, 0, canvas.width, canvas.height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
  return pixels;
}
function check([name, { show, at, colour }]: [string, Case]): string[] {
  const root = Stage.ins().addChild(new SceneNode());
  show(root);
  render();
  const found = read(at ?? [20, 20]);
  root.removeSelf();
  return found.every((part, i) => Math.abs(part - colour[i]) <= 2) ? [] : [`${name}: ${found.join()} and not ${colour.join()}`];
}
const checkAll = (): string[] => Object.entries(cases).flatMap(check);

/** As phones do with pages in the background. */
async function loseContext(): Promise<void> {
  const loss = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
  const happened = (type: string): Promise<unknown> => new Promise((done) => canvas.addEventListener(type, () => setTimeout(done), { once: true }));
  const lost = happened('webglcontextlost');
  loss.loseContext();
  await lost;
  render();
  const restored = happened('webglcontextrestored');
  loss.restoreContext();
  await restored;
}
const wrong = [...checkAll(), ...checkChanges(drawAll)];

/** So many pictures that the card can't have all of them at hand at the same time. */
const many = Stage.ins().addChild(new SceneNode());
for (let i = 0; i < 25; i++) {
  const colour = picture(8, 8, (pen) => {
    pen.fillStyle = `rgb(255, ${i * 10}, ${255 - i * 10})`;
    pen.fillRect(0, 0, 8, 8);
  });
  withProps(many.addChild(new Bitmap(colour)), { x: (i % 5) * 8, y: Math.floor(i / 5) * 8 });
}
showTall(many).width = 10;
many.addChild(withProps(new Label(), { text: '国█', size: 20, textColor: 0xffffff }));
const before = drawAll();
for (let loss = 1; loss <= 3; loss++) {
  await loseContext();
  const after = drawAll();
  if (before.some((part, i) => part !== after[i])) wrong.push(`pictures are lost with the graphics card the ${loss}. time`);
}
many.removeSelf();
Object.assign(window, { wrong: [...wrong, ...checkAll()] });
document.title = 'ready';
