/*
 * Checks the UI helpers by what they leave behind on nodes: positions, scales, children and texts.
 * Small builders give labels a fixed text width and rows a parent of known width, so expected
 * positions can be worked out by hand. Tests of motion advance the clock themselves and look at
 * the nodes at chosen moments. Where leaving or entering the stage matters, the test puts its
 * nodes on the stage first.
 */
import { expect, test } from 'vitest';
import { AttrType_DmgAdd, AttrType_Hp, AttrType_PveDel } from '../ids/attrTypes';
import { Clock } from '../platform/Clock';
import { Ev_ReleaseOutside, Ev_TouchBegin, Ev_TouchCancel, Ev_TouchEnd } from '../platform/events';
import { SceneNode } from '../platform/SceneNode';
import { Stage } from '../platform/Stage';
import { Tween } from '../platform/Tween';
import { Group, Image, Label } from '../platform/ui/controls';
import { withProps } from '../platform/withProps';
import { McCompGrp } from './McCompGrp';
import * as UIUtil from './UIUtil';

/** `text` is as wide as it is long, in tens of pixels. */
const label = (width: number): Label => {
  const made = new Label();
  // An own property on this one label, so layout code reads the given width whatever the text or
  // font.
  Object.defineProperty(made, 'textWidth', { value: width });
  return made;
};
const sized = <T extends SceneNode>(node: T, width: number, height = 20): T => Object.assign(node, { width, height });
/**
 * The parent is needed because centring reads its width from the first node's parent.
 */
const row = (width: number, ...nodes: SceneNode[]): SceneNode[] => {
  const parent = sized(new Group(), width);
  for (const node of nodes) parent.addChild(node);
  return nodes;
};

// With gap 10 the row takes 40 + 10 + 20 + 10 = 80 of 200, so it starts at 60 and the picture at
// 60 + 40 + 10 = 110.
test.each([
  [10, 60, 110],
  [0, 70, 110],
])('a row with gap %i is centred, the gap behind its last node included', (gap, x1, x2) => {
  const nodes = row(200, label(40), sized(new Image(), 20));
  UIUtil.centerHorzImgAndLabels(nodes, 0, gap);
  expect(nodes.map(({ x }) => x)).toEqual([x1, x2]);
});

// The group's own width of 50 is ignored: 0 + 10 + 20 + 10 = 40, so the row starts at (100 - 40) /
// 2 + 5 = 35 and the label follows 10 later.
test('what is neither label nor picture takes only its gap', () => {
  const nodes = row(100, sized(new Group(), 50), label(20));
  UIUtil.centerHorzImgAndLabels(nodes, 5, 10);
  expect(nodes.map(({ x }) => x)).toEqual([35, 45]);
});

test('a node follows the text of a label, not its box', () => {
  const first = withProps(label(40), { x: 100 });
  const next = new Group();
  UIUtil.followLabel(first, next, -5);
  expect(next.x).toBe(135);
});

// The second binding asks for 0.8, yet the press must still give 0.5: the first binding wins.
test.each([Ev_TouchEnd, Ev_TouchCancel, Ev_ReleaseOutside])('a bound node is small while it is pressed, until %s, and bound once', (end) => {
  const node = new SceneNode();
  UIUtil.bindTouchScaleAction(node, 0.5);
  UIUtil.bindTouchScaleAction(node, 0.8);
  node.emit(Ev_TouchBegin);
  expect([node.scaleX, node.scaleY]).toEqual([0.5, 0.5]);
  node.emit(end);
  expect([node.scaleX, node.scaleY]).toEqual([1, 1]);
});

test('a clip takes the place of the one with its name, unless it shall stay', () => {
  const group = sized(new Group(), 100, 60);
  const first = UIUtil.addMcToGrp(group, 'UI_117', null, 5, 'UI_117');
  // A null offset counts as 0, so x is 100 / 2 and y is 60 / 2 + 5.
  expect([first.x, first.y, first.touchEnabled]).toEqual([50, 35, false]);
  expect(UIUtil.addMcToGrp(group, 'UI_117', 0, 0, 'UI_117', -1, false)).toBe(first);
  const second = UIUtil.addMcToGrp(group, 'UI_117', 0, 0, 'UI_117');
  expect(group.children).toEqual([second]);
  // Clips added without a name replace nothing, so both stay beside the named one.
  UIUtil.addMcToGrp(group, 'UI_117');
  UIUtil.addMcToGrp(group, 'UI_117');
  expect(group.children.length).toBe(3);
  UIUtil.removeMcFromGrp(group, 'UI_118');
  UIUtil.removeMcFromGrp(group, 'UI_117');
  expect(group.children.length).toBe(2);
});

// The first step shows at once, 1000 - 100 * 4 / 5 = 920; then each 60 ms, a fifth of 300, adds
// 20.
test('a number counts up in five steps', () => {
  const shown = new Label();
  UIUtil.numAddEffect(shown, 1000, 100, 300);
  const texts = [0, 60, 60, 60, 60].map((ms) => {
    Clock.ins().advance(ms);
    return shown.text;
  });
  expect(texts).toEqual(['920', '940', '960', '980', '1000']);
});

// The label starts 40 before the bar's right end, 100 + 300 - 40 = 360. Its motion lasts 100 + 100
// + 300 = 500 ms, so it is still there at 480 and removed by 520.
test('the exp gain rises from the bar, fades and goes', () => {
  const [bar] = row(400, withProps(sized(new Group(), 300), { x: 100, y: 200 }));
  UIUtil.playupgradeExpEff(bar);
  const gain = bar.parent!.children[1];
  expect([gain.x, gain.y]).toEqual([360, 200]);
  Clock.ins().advance(480);
  expect([gain.parent, gain.y < 160, gain.alpha < 0.2]).toEqual([bar.parent, true, true]);
  Clock.ins().advance(40);
  expect([gain.parent, gain.y, gain.alpha]).toEqual([null, 150, 0]);
});

test('grey comes and goes without touching other filters', () => {
  const node = new SceneNode();
  const glow = { type: 'colorEnhance' };
  node.filters = [glow];
  UIUtil.setGrey(node, true);
  UIUtil.setGrey(node, true);
  expect(node.filters.map(({ type }) => type)).toEqual(['colorEnhance', 'grey']);
  UIUtil.setGrey(node, false);
  expect(node.filters).toEqual([glow]);
});

test('no label ever shows NaN', () => {
  const shown = [
    UIUtil.getFcValueStr(NaN),
    UIUtil.getValueStr(NaN),
    UIUtil.percentStr(NaN),
    UIUtil.toAttrValStr(1, NaN),
    UIUtil.getShopDiscountStr(0, 5),
  ];
  // An old price of 0 gives the full ten tenths instead of a division by zero.
  expect(shown).toEqual(['0', '0', '0%', '0', '10']);
  // Values are cut, not rounded: 12.3456 becomes 12.34, and from 1000 units on no decimals remain.
  // Fighting capacity changes to units only at a million, so 123456 stays whole.
  expect([
    UIUtil.getValueStr(123456),
    UIUtil.getFcValueStr(123456),
    UIUtil.getValueStr(12345678),
    UIUtil.getValueStr(1.5e8),
    UIUtil.getShopDiscountStr(200, 90),
  ]).toEqual(['12.34万', '123456', '1234万', '1.5亿', '4.5']);
});

test('the place of an opponent stands between its two pictures', () => {
  const diImg = sized(new Image(), 18);
  const mingImg = sized(new Image(), 18);
  const rankLabel = new Label();
  row(100, diImg, rankLabel, mingImg);
  const info = { rank: 12, name: '云中君', fc: 5, career: 1, skins: [] };
  UIUtil.initCommonOpponentItem({ diImg, rankLabel, mingImg, nameLabel: new Label(), fcLabel: new Label() }, new McCompGrp(), info);
  // The size must equal the one the card measures with, or the expected places shift.
  const width = UIUtil.calcTextWidth('12', 15);
  expect([diImg.x, rankLabel.x, mingImg.x]).toEqual([(64 - width) / 2, (64 - width) / 2 + 18, (64 - width) / 2 + 18 + width]);
});

// Width 6 leaves 4 blanks for the single gap; a width below the word's length adds none, and
// without a width one blank goes between letters. A single letter has no gap to fill.
test.each([
  ['攻击', 6, '攻    击'],
  ['攻击', 0, '攻击'],
  ['确定', undefined, '确 定'],
  ['破', 4, '破'],
])('"%s" spread to %s signs', (text, width, spread) => {
  expect(UIUtil.addBlankSpaceToString(text, width)).toBe(spread);
});

test('a result grows about its middle and ends where its skin put it', () => {
  const [group] = row(640, withProps(sized(new Group(), 200, 100), { x: 50, y: 60 }));
  UIUtil.backOutAct(group, 320, 568, 100, 50, 0.3, 300);
  // At scale 0.3 the group moves to (120, 95), which keeps its middle at (120 + 30, 95 + 15), the
  // same point as at full size.
  expect([group.scaleX, group.localToParent(100, 50)]).toEqual([0.3, { x: 150, y: 110 }]);
  Clock.ins().advance(320);
  expect([group.x, group.y, group.scaleX]).toEqual([50, 60, 1]);
});

// Both tweens end with the panel's removal, but only the bobbing is registered to start again,
// from its first y of 100.
test('what bobs or counts in a panel stops when it is gone, and bobs again when it comes back', () => {
  const panel = new Group();
  const arrow = panel.addChild(withProps(new Group(), { y: 100 }));
  const power = panel.addChild(new Label());
  Stage.ins().addChild(panel);
  UIUtil.playFloatUpOrDownEff(arrow, 10, 400);
  UIUtil.numAddEffect(power, 1000, 100, 300);
  Clock.ins().advance(200);
  expect(arrow.y).toBe(95);
  panel.removeSelf();
  expect(Clock.ins().load).toBe(0);
  Stage.ins().addChild(panel);
  Clock.ins().advance(400);
  expect(arrow.y).toBe(90);
});

test('a bobbing that its owner has ended does not start again', () => {
  const arrow = Stage.ins().addChild(new Group());
  UIUtil.playFloatUpOrDownEff(arrow, 10, 400);
  // Must come before the removal: a node that leaves the stage without tweens loses its restart
  // entry, so coming back finds nothing to run.
  Tween.removeTweens(arrow);
  arrow.removeSelf();
  Stage.ins().addChild(arrow);
  expect(Tween.isTweening(arrow)).toBe(false);
});

// 1.15 * 100 falls just below 115 in floating point, so plain rounding down would show 1.14%.
test('percentages and shortened values have no floating-point errors', () => {
  const share = UIUtil.ATTRTYPE_BASE_TO_PROP + 1;
  expect([UIUtil.toAttrValStr(share, 115), UIUtil.toAttrValStr(share, 29), UIUtil.getValueStr(1.13e8)]).toEqual(['1.15%', '0.29%', '1.13亿']);
});

test.each([
  [AttrType_Hp, '250'],
  [AttrType_DmgAdd, '2.5%'],
  [AttrType_PveDel, '2.5%'],
])('250 of attribute %i reads %s', (attrType, text) => {
  expect(UIUtil.toAttrValStr(attrType, 250)).toBe(text);
});
