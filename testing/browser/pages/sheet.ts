/** Pictures of many panels side by side, with all their tabs: `?wanted=pet,growth/aux1,442,ConfirmUI`. See `look.mjs` for one alone. */
import { wearEverything } from '../../../sample/role/panels';
import type { AnyPanel } from '../../../src/app/PanelUILayer';
import type { Feature } from '../../../src/app/Feature';
import { UILayerMgr } from '../../../src/app/UILayerMgr';
import { ItemCell } from '../../../src/common/item/ItemCell';
import { RewardItemUtil } from '../../../src/common/item/RewardItemUtil';
import { Clock } from '../../../src/platform/Clock';
import { outside, setOutside } from '../../../src/platform/outside';
import { Stage } from '../../../src/platform/Stage';
import type { SceneNode } from '../../../src/platform/SceneNode';
import { ArrayCollection, Component, Label, List, RectShape, Scroller } from '../../../src/platform/ui/controls';
import { TileLayout } from '../../../src/platform/ui/layouts';
import { Skins } from '../../../src/platform/ui/skins';
import { withProps } from '../../../src/platform/withProps';
import { enterTestScene, openPanel } from '../../client';
import { hubTabs } from '../../hubTabs';
import { samples } from '../../samples';
import { startPage } from './startPage';

const features = import.meta.glob<Record<string, Feature>>(['../../../src/**/feature.ts', '../../../src/app/shell.ts'], { eager: true });
const COLUMNS = 3;
const ROWS = 2;
const CAPTION = 22;
/** How much of a panel's time goes by before it is looked at, and what a frame takes, in ms. */
const OPENING = 1000;
const FRAME = 50;

const SOME_ITEM = [1002, 5];
/** What a tab's page lies on. */
const PAGE = '<Skin><Image source="window" x="8" y="44" width="624" height="1072"/></Skin>';

const sheets: HTMLCanvasElement[] = [];
let shown = 0;
let loading = 0;
const counted =
  <Args extends unknown[], T>(load: (...args: Args) => Promise<T>) =>
  (...args: Args): Promise<T> => {
    loading++;
    return load(...args).finally(() => loading--);
  };
const rest = (): Promise<void> => new Promise((done) => setTimeout(done, 5));

/** By number, name of the class, or folder of the feature. */
function find(wanted: string): number[] {
  const { classes } = UILayerMgr.ins();
  if (/^\d+$/.test(wanted)) return [Number(wanted)];
  const named = [...classes].filter(([, { name }]) => name === wanted).map(([id]) => id);
  if (named.length) return named;
  const all = Object.entries(features);
  const below = all.filter(([file]) => file.startsWith(`../../../src/${wanted}/`));
  const inFolder = below.length ? below : all.filter(([file]) => file.endsWith(`/${wanted}/feature.ts`));
  return inFolder.flatMap(([, exports]) => Object.values(exports).flatMap(({ panels }) => Object.keys(panels ?? {}).map(Number)));
}

async function settle(): Promise<void> {
  for (let time = 0, quiet = 0; time < OPENING || quiet < 2; time += FRAME) {
    Clock.ins().step(FRAME);
    quiet = loading ? 0 : quiet + 1; // what has come last is placed by the frame after it
    if (loading || time % 200 === 0) await rest();
  }
}
function newSheet(): CanvasRenderingContext2D {
  const sheet = withProps(document.createElement('canvas'), { width: COLUMNS * innerWidth, height: ROWS * (innerHeight + CAPTION) });
  sheets.push(sheet);
  return withProps(sheet.getContext('2d', { alpha: false })!, { font: '15px sans-serif', fillStyle: '#fff' });
}
function cutToOneRow(sheet: HTMLCanvasElement): void {
  const pen = sheet.getContext('2d')!;
  const row = pen.getImageData(0, 0, sheet.width, innerHeight + CAPTION);
  sheet.height = row.height;
  pen.putImageData(row, 0, 0);
}
async function picture(caption: string): Promise<void> {
  await settle();
  screen.render();
  const place = shown++ % (COLUMNS * ROWS);
  const pen = place ? sheets.at(-1)!.getContext('2d')! : newSheet();
  const x = (place % COLUMNS) * innerWidth;
  const y = Math.floor(place / COLUMNS) * (innerHeight + CAPTION);
  pen.drawImage(document.querySelector('canvas')!, x, y + CAPTION, innerWidth - 4, innerHeight);
  pen.fillText(caption, x + 4, y + 16, innerWidth - 8);
}
/** A hub's tabs one after the other, and the tabs of their pages. */
async function pictures(panel: AnyPanel, caption: string): Promise<void> {
  let isHub = false;
  for (const tab of hubTabs(panel)) {
    isHub = true;
    const page = panel._subLayers.get(tab);
    const name = `${caption} › ${tab} ${page?.constructor.name ?? ''}`;
    await (page ? pictures(page, name) : picture(name));
  }
  if (!isHub) await picture(caption);
}
/** A skin alone, in its lists six rows of another: `rankListUISkin:rankRowSkin`. Labels without a text show their names. */
async function lookAtSkin(wanted: string): Promise<void> {
  const [skinName, row] = wanted.split(':');
  const page = scene.addChild(withProps(new Component(), { skinName: PAGE }));
  const alone = scene.addChild(withProps(new Component(), { skinName }));
  withProps(alone, { x: (Stage.ins().width - alone.width) / 2, y: (Stage.ins().height - alone.height) / 2 });
  const fill = (node: SceneNode): void => {
    if (node instanceof ItemCell) return RewardItemUtil.initRewardItem([SOME_ITEM], [node]);
    if (node instanceof Label) node.text ||= node.name.replace(/Label$/, '');
    if (node instanceof Scroller && row) node.viewport ??= new List();
    if (node instanceof List && row)
      withProps(node, { layout: new TileLayout(), itemRendererSkinName: row, dp: new ArrayCollection([1, 2, 3, 4, 5, 6]) });
    node.children.forEach(fill);
  };
  fill(alone);
  await settle();
  fill(alone); // the rows are there now
  await picture(wanted);
  page.removeSelf();
  alone.removeSelf();
}
async function look(id: number): Promise<void> {
  const { data, prepare } = samples[id] ?? {};
  try {
    wearEverything();
    prepare?.();
    const panel = openPanel(id, data);
    await pictures(panel, `${id} ${panel.constructor.name}`);
  } catch (error) {
    console.error(`panel ${id}: ${(error as Error).stack}`);
  }
  UILayerMgr.ins().releaseAllUILayers();
}

const screen = await startPage();
withProps(Stage.ins(), { width: 640, height: 1136 }); // the page is smaller, so each picture is drawn as small as it is shown
screen.fit();
setOutside({ load: counted(outside.load), loadFile: counted(outside.loadFile), decodeImage: counted(outside.decodeImage) });
const ground = withProps(new RectShape(), { width: 640, height: 1136, fillColor: 0x5d7a62 }); // as light as a map, or windows would be judged on black
Stage.ins().addChild(ground);
const scene = enterTestScene();
Clock.ins().onFrame((dt) => scene.update(dt));
const wanted = new URLSearchParams(location.search).get('wanted')!.split(',');
for (const one of wanted) {
  if (Skins.ins().find(one.split(':')[0])) await lookAtSkin(one);
  else for (const id of find(one)) await look(id);
}
const last = shown % (COLUMNS * ROWS);
if (last && last <= COLUMNS) cutToOneRow(sheets.at(-1)!);
Object.assign(window, { sheets: sheets.map((sheet) => sheet.toDataURL('image/png')) });
document.title = 'ready';
