/*
 * Runs the fillers of `UIUtil` on real `ItemCell` objects, and on bare objects for prices and
 * cards, and compares the pictures, texts, visibility and positions that they leave. `cell()`
 * gives a fresh cell with its skin built, and `seen` flattens it into one array, so a whole look
 * is compared at once. Several tests fill one cell twice or more, because cells are used again and
 * a filler has to undo what the fill before it did. The tables with row 7 are registered anew
 * before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { sampleSkins } from '../../../testing/skins';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { TujianMgr } from '../../growth/magic/tujian/TujianMgr';
import { AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';
import { AuxType_mount } from '../../ids/auxTypes';
import { Group, Image, Label } from '../../platform/ui/controls';
import { Skins } from '../../platform/ui/skins';
import { withProps } from '../../platform/withProps';
import { SN } from '../../boot/SN';
import * as UIUtil from '../UIUtil';
import { ItemCell } from './ItemCell';

/**
 * The skin is built by hand, since no stage does it here; the tests read `iconImg`, `mcGrp` and
 * the labels right after.
 */
function cell(): ItemCell {
  const made = new ItemCell();
  made.buildSkin();
  return made;
}
/**
 * With no `mcGrp`, `drawQuality` keeps the frame picture instead of the animation.
 */
function withoutEffects(): ItemCell {
  return withProps(cell(), { mcGrp: undefined });
}
/** What the player sees of it. */
const seen = ({ iconImg, bgImg, baseImg, nameLabel, cntLabel }: ItemCell): unknown[] => [
  iconImg.source,
  bgImg.visible && bgImg.source,
  baseImg.source,
  nameLabel.text,
  cntLabel.text,
];
const ICON = (id: number): string => `resource/image/item/${id}.png`;

// Id 7 has another name and icon in each table: 107, 207, 307, 308 and 407. A filler that reads
// the wrong table therefore fails by its icon or name.
beforeEach(() =>
  IntfcProxy.getCnfMgr().registerTables({
    equipment: { 7: { name: '青锋剑', icon: 107, lv: 30 } },
    equipment_awake: { 7: { name: '觉醒剑', icon: 207 } },
    mingge: { 7: { name: '破军', icon: 307, quality: 2 } },
    mingge_golden: { 7: { name: '金破军', icon: 308, quality: 5 } },
    xiantong_books: { 7: { name: '剑诀', icon: 407, quality: 3 } },
  }),
);

test('an item shows its icon, frame, name and, when there are several, its count', () => {
  const one = cell();
  UIUtil.initRewardItem1(one, 1001, 5);
  expect(seen(one)).toEqual([ICON(1001), '65lvkuang', '65lvdi', '培元丹', '5']);
  // The second fill has to write an empty text. `draw` skips a count that is not given, so the "5"
  // of the first fill would otherwise stay.
  UIUtil.initRewardItem1(one, 1001, 1);
  expect(one.cntLabel.text).toBe('');
});

test('the many-coloured quality has an animation where there is room, and leaves nothing behind', () => {
  const one = cell();
  UIUtil.initBagItem2ById(one, 1008);
  expect([one.bgImg.visible, one.mcGrp.children.length]).toEqual([false, 1]);
  // The same cell goes from the many-coloured item to a plain one: the frame has to come back and
  // the animation has to leave `mcGrp`.
  UIUtil.initBagItem2ById(one, 1001);
  expect([one.bgImg.visible, one.mcGrp.children.length]).toEqual([true, 0]);
  // This cell has no group for the animation, so the quality picture itself is expected in the
  // frame.
  const plain = Object.assign(withoutEffects(), { data: { itemId: 1008 } });
  UIUtil.initBagItem1(plain, UIUtil.COMMON_COLOUR_QUALITY);
  expect(plain.bgImg.source).toBe(UIUtil.getQualityImg(UIUtil.COMMON_COLOUR_QUALITY));
});

test.each([
  ['an item', { equipSrc: 0, itemId: 1001 }, [ICON(1001), '65lvkuang', '65lvdi', '培元丹', '3']],
  ['role equipment', { equipSrc: 1, itemId: 7 }, [ICON(107), '65zikuang', '65zidi', 'Lv.30', '3']],
  ['a mingge', { equipSrc: 44, itemId: 7 }, [ICON(307), '65lankuang', '65landi', '破军', '3']],
  ['a strange fire', { equipSrc: 79, itemId: 1001 }, [ICON(1001), '65lvkuang', '65lvdi', '培元丹', '3']],
  ['something unknown', { equipSrc: 999, itemId: 1001 }, [ICON(1001), '65lvkuang', '65lvdi', '培元丹', '3']],
])('a record of %s is drawn from its own tables', (_what, record, drawn) => {
  const one = cell();
  // Quality 4 goes in with every record, but only the role equipment takes its frame from it. The
  // items stay green and the mingge has the frame for the 2 of its row, while the name colour
  // follows the 4 in every case, for source 44 through the mingge colours.
  UIUtil.initRewardItem1ByInfo(one, { ...record, quality: 4, count: 3 });
  expect(seen(one)).toEqual(drawn);
  expect(one.nameLabel.textColor).toBe(record.equipSrc === 44 ? UIUtil.getMinggeQualityColorLCBG(4) : UIUtil.getQualityColorLCBG(4));
});

test.each([
  ['an item', { itemId: 1001 }, 2],
  ['a piece', { itemId: 7, equipSrc: 1, quality: 4 }, 4],
])('the name of %s has its colour, whether the server tells a quality or not', (_what, record, quality) => {
  const one = cell();
  // The record is spread last, so its fields win over the defaults of the message. The item gives
  // no quality of its own and still has to get the colour of quality 2.
  UIUtil.initRewardItem1ByInfo(one, { ...SN.PBMSG('ItemRecord'), ...record });
  expect(one.nameLabel.textColor).toBe(UIUtil.getQualityColorLCBG(quality));
});

test('a won piece has its stage, whether the server tells it or not', () => {
  const one = cell();
  const data = { ...SN.PBMSG('ItemRecord'), itemId: 11, equipSrc: AuxType_mount };
  // Type 7 is a piece of a growth line. Without a stage in the message the label starts at stage
  // 1; the second call sends 3 and 2, and these have to win.
  UIUtil.initWinRewardItem1(one, { type: 7, data });
  expect(one.lvLabel2?.text).toBe('1阶+0');
  UIUtil.initWinRewardItem1(one, { type: 7, data: { ...data, stage: 3, lv: 2 } });
  expect(one.lvLabel2?.text).toBe('3阶+2');
});

test('a magic ring among rewards has the frame that it has elsewhere', () => {
  const ring = cell();
  const reward = cell();
  UIUtil.initBagItem2ById(ring, 13812);
  UIUtil.initRewardItem1ByInfo(reward, { itemId: 13812, quality: 4 });
  expect([reward.bgImg.source, reward.baseImg.source]).toEqual([ring.bgImg.source, ring.baseImg.source]);
  // Without this line the test would also pass if both cells had the ordinary frame of quality 4.
  expect(reward.bgImg.source).not.toBe(UIUtil.getQualityImg(4));
});
test('awakened gold has its own light name colour on any background', () => {
  const one = cell();
  // Quality 1 is there to be ignored: both the frame and the name colour have to be those of
  // awakened gold.
  UIUtil.initRewardItem1ByInfo(one, { equipSrc: 51, itemId: 7, quality: 1, count: 1 }, true);
  expect([one.nameLabel.textColor, one.bgImg.source]).toEqual([UIUtil.getAwakeQualityColorLCBG(), UIUtil.getAwakeQualityImg()]);
});

test.each([
  [0, ''],
  [1, ''],
  [3, '3'],
])('%i of a golden mingge are counted as "%s"', (count, text) => {
  // The name 金破军 stands only in `mingge_golden`, so the case also shows which table was read.
  const one = cell();
  UIUtil.initRewardMinggeItem(one, 7, count, true);
  expect([one.cntLabel.text, one.nameLabel.text, one.bgImg.visible]).toEqual([text, '金破军', false]);
});

test('a book shows its level from 1 on; a passive one leaves the label alone', () => {
  const one = cell();
  const level = (lv: number, passive = false): [string, boolean] => {
    UIUtil.initXiantongMijiItem(one, 7, lv, passive);
    return [one.lvLabel!.text, one.lvLabel!.visible];
  };
  // The calls run in this order on one cell. The last one passes level 0 but is passive, so the
  // label still has "+2" from the call before it and stays visible.
  expect([level(0), level(2), level(0, true)]).toEqual([
    ['+0', false],
    ['+2', true],
    ['+2', true],
  ]);
});

test('awakened god equipment has a base of its own, if the skin has one', () => {
  const plain = cell();
  UIUtil.initGodEquipItem(plain, 1, 1, 1);
  // Only this cell gets a `baseImg2`. The other has nothing to put in place of its frame, so its
  // frame has to stay visible.
  const awake = Object.assign(cell(), { baseImg2: new Image() });
  UIUtil.initGodEquipItem(awake, 1, 1, 1);
  expect([plain.bgImg.visible, awake.bgImg.visible, awake.baseImg2.visible]).toEqual([true, false, true]);
  // Leaving out the last argument draws the piece as not awakened, which has to swap both pictures
  // back.
  UIUtil.initGodEquipItem(awake, 1, 1);
  expect([awake.bgImg.visible, awake.baseImg2.visible]).toEqual([true, false]);
});

/**
 * The width of 70 is the place where the second price belongs when both are shown.
 */
const price = () => ({
  visible: true,
  costGrp0: withProps(new Group(), { width: 70 }),
  costImg0: new Image(),
  costLab0: new Label(),
  costGrp1: new Group(),
  costImg1: new Image(),
  costLab1: new Label(),
});
// With 5 and 7 the second group moves to x 70, behind the first. With 0 and 20 the second price
// takes the first label and its own group is hidden. With two zeros the component is hidden and
// its groups stay as they were built. The first expected value serves for the return value and for
// `visible`.
test.each([
  [5, 7, [true, '5', true, 70]],
  [0, 20, [true, '20', false, 0]],
  [0, 0, [false, '', true, 0]],
])('the prices %i and %i', (value0, value1, shown) => {
  // Mutes `console.error` for the run; nothing is checked on it.
  vi.spyOn(console, 'error').mockReturnValue();
  const comp = price();
  expect(UIUtil.setCost2Currency(comp, AttrType_Gold, value0, AttrType_GoldBind, value1)).toBe(shown[0]);
  expect([comp.visible, comp.costLab0.text, comp.costGrp1.visible, comp.costGrp1.x]).toEqual(shown);
});

test('markup characters in a many-coloured name are escaped', () => {
  const label = new Label();
  label.text = '<b>&';
  UIUtil.initColourItemName(label, UIUtil.COMMON_COLOUR_QUALITY);
  // Four parts are one for each character of the text, so none of them was swallowed as markup.
  expect([label.text, label.textFlow.length]).toEqual(['<b>&', 4]);
});

// The second digit of "10" moves the star 18 further right than the "3" does.
test.each([
  [3, 23],
  [10, 41],
])('the star of a card stands behind its %i', (star, x) => {
  vi.spyOn(TujianMgr.ins(), 'getStar').mockReturnValue(star);
  const image = () => new Image();
  const label = () => new Label();
  const card = {
    bgImg: image(),
    iconImg: image(),
    titleImg: image(),
    typeImg: image(),
    starImg: image(),
    nameLabel: label(),
    fcLabel: label(),
    starLabel: label(),
  };
  UIUtil.initTujianCardItem1(1, card);
  expect([card.starLabel.text, card.starImg.x]).toEqual([String(star), x]);
});

test('nothing that lies over the icon takes its taps', () => {
  // The skin has to be defined before `cell()` builds from it.
  Skins.ins().define('itemCellSkin', sampleSkins.itemCellSkin);
  const one = cell();
  UIUtil.initRewardItem1(one, 1001, 99_999);
  // Later children lie above earlier ones, so everything after the icon could catch a tap meant
  // for it. The name label is left out of the check.
  const over = one.children.slice(one.children.indexOf(one.iconImg) + 1).filter((part) => part !== one.nameLabel);
  expect(over.filter(({ touchEnabled }) => touchEnabled).map(({ name }) => name)).toEqual([]);
});

test('a frame effect lies around the icon, also where a name makes the cell taller', () => {
  Skins.ins().define('itemCellSkin', sampleSkins.itemCellSkin);
  const one = withProps(cell(), { height: 114 });
  UIUtil.addFlyEquipMcToGrp(one);
  const { x, y } = one.children.at(-1)!;
  // The effect was added last, so it is the last child. The middle of the whole cell would be at y
  // 57, half of 114; 42 is the middle of the icon.
  expect([x, y]).toEqual([42, 42]);
});

test.each<[string, (cell: ItemCell) => void]>([
  ['a record', (it) => UIUtil.initRewardItem1ByInfo(it, { itemId: 7, equipSrc: 1, quality: 3 })],
  ['a typed reward', (it) => UIUtil.initWinRewardItem1(it, { type: 6, data: { itemId: 7, quality: 3 } })],
])('%s drawn after a many-coloured item has a plain frame again', (_what, fill) => {
  const reused = cell();
  // The quality is passed in, so the cell gets the animation whatever the table says of item 1001.
  UIUtil.initBagItem2(reused, 1001, UIUtil.COMMON_COLOUR_QUALITY);
  fill(reused);
  expect([reused.bgImg.visible, reused.mcGrp.children]).toEqual([true, []]);
});
