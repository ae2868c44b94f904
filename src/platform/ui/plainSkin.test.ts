import { beforeEach, expect, test } from 'vitest';
import { Clock } from '../Clock';
import type { Rect } from '../SceneNode';
import { Stage } from '../Stage';
import { withProps } from '../withProps';
import {
  ArrayCollection,
  type Button,
  type CheckBox,
  Component,
  type Group,
  Image,
  ItemRenderer,
  type Label,
  List,
  type ProgressBar,
  type Scroller,
  type TextInput,
  type Widget,
} from './controls';
import { HorizontalLayout } from './layouts';
import { plainSkin } from './plainSkin';

class Row extends ItemRenderer<string> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare buyBtn: Button;
  override dataChanged(): void {
    this.nameLabel.text = this.data;
  }
}
class Window extends Component {
  override get plainForm(): 'window' | 'overlay' {
    return 'window';
  }
  declare closeBtn: Button;
  declare titleLabel: Label;
  declare nameLabel: Label;
  declare levelLabel: Label;
  declare descLabel: Label;
  declare hpBar: ProgressBar;
  declare autoCheck: CheckBox;
  declare nameInput: TextInput;
  declare mcGrp: Group;
  declare goodsScroller: Scroller;
  declare rewardList: List;
  declare upgradeBtn: Button;
  declare onekeyUpgradeBtn: Button;
  declare buyBtn?: Button;
  protected override onUIComplete(): void {
    this.descLabel.text = '说明很长，'.repeat(40);
    this.nameLabel.text = this.levelLabel.text = '12345';
    const goods = withProps(new List(), { ir: Row, dp: new ArrayCollection(['剑', '刀', '枪', '戟', '斧', '钺', '钩', '叉']) });
    this.goodsScroller.viewport = goods;
    withProps(this.rewardList, { ir: Row, dp: goods.dp, layout: new HorizontalLayout() });
  }
}
class Page extends Window {
  override get plainForm(): 'window' | 'overlay' {
    return 'overlay';
  }
}
beforeEach(() => {
  Component.skins = (owner) => plainSkin(owner);
});

const show = <T extends Window>(panel: T): T => {
  Stage.ins().addChild(panel);
  Clock.ins().step(20);
  return panel;
};
const parts = (panel: Window): [string, Widget][] =>
  Object.entries(panel).filter((entry): entry is [string, Widget] => entry[1]?.name === entry[0] && entry[1].shown && entry[1].width > 0);
const place = (node: Widget): Rect => {
  const from = node.localToGlobal(0, 0);
  const to = node.localToGlobal(node.width, node.height);
  return { ...from, width: to.x - from.x, height: to.y - from.y };
};
const meet = (a: Rect, b: Rect): boolean => a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

function crossing(...panels: Window[]): string[] {
  const all = panels.flatMap(parts).map(([name, part]) => ({ name, part, at: place(part) }));
  return all.flatMap((a, i) => all.slice(i + 1).flatMap((b) => (meet(a.at, b.at) && !a.part.contains(b.part) ? [`${a.name}-${b.name}`] : [])));
}

test('the parts of a window lie side by side on the screen, whatever they show', () => {
  const panel = show(withProps(new Window(), { skinName: 'petShopUISkin' }));
  expect([parts(panel).length, panel.titleLabel.text]).toEqual([14, '宠物商店']);
  expect(crossing(panel)).toEqual([]);
  for (const [name, part] of parts(panel)) expect([name, place(part).x >= 0 && place(part).x + place(part).width <= 640]).toEqual([name, true]);
  panel.descLabel.text = '短';
  panel.upgradeBtn.visible = false;
  Clock.ins().step(20);
  expect(crossing(panel)).toEqual([]);
});

test('buttons say what they do, and optional parts may be missing', () => {
  Component.skins = (owner) => plainSkin(owner, false);
  const panel = show(new Window());
  expect([panel.closeBtn.label, panel.upgradeBtn.label, panel.onekeyUpgradeBtn.label, panel.buyBtn]).toEqual(['关闭', '升级', '一键升级', undefined]);
});

test('a page of a hub stands below the hub’s own parts', () => {
  const hub = show(new Window());
  const page = new Page();
  hub.addChild(page);
  Clock.ins().step(20);
  expect(place(page.nameLabel).y).toBeGreaterThan(place(hub.closeBtn).y + 100);
  expect(page.closeBtn.shown).toBe(true);
});

test('a badge beside a button moves with it', () => {
  const panel = show(new Window());
  const { buyBtn } = panel;
  const badge = withProps(new Image(), { x: buyBtn!.x + 50, y: buyBtn!.y - 4 });
  buyBtn!.parent!.addChild(badge);
  panel.upgradeBtn.visible = false;
  Clock.ins().step(20);
  expect([badge.x - buyBtn!.x, badge.y - buyBtn!.y]).toEqual([50, -4]);
});
