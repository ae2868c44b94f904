/*
 * Builds examples of the controls of the UI kit, each entry filling the box it is given. Loading
 * the module already sets up what they share: an asset source that knows two drawn pictures, and
 * the skins. The entries rely on that when they name `face` or `framedButtonSkin`. Most nodes go
 * through `add`, and what depends on a finished control, such as a scroll position, is set after
 * it.
 */
import type { SceneNode } from '../../../../src/platform/SceneNode';
import { assets } from '../../../../src/platform/res/assets';
import type { Texture } from '../../../../src/platform/res/Texture';
import * as Kit from '../../../../src/platform/ui/controls';
import type { Image, Label } from '../../../../src/platform/ui/controls';
import { HorizontalLayout, TileLayout } from '../../../../src/platform/ui/layouts';
import { plainSkin } from '../../../../src/platform/ui/plainSkin';
import { Skins } from '../../../../src/platform/ui/skins';
import { withProps } from '../../../../src/platform/withProps';
import type { Examples } from '../kit';
import { face, frame, picture } from './pictures';

const pictures: Record<string, Texture> = { face: face(), frame: frame() };
// Answers at once, within the call, and from the table alone; any other name gets undefined as its
// picture.
assets.source = { getAsset: (source, done) => done(pictures[source], source) };
Kit.Component.skins = (owner) => plainSkin(owner);
Skins.ins().define('*', '');
// The grid fits the 40 pixels of the frame picture: 12 of border, 16 in the middle and 12 of
// border. An attribute with a dot holds only in the state named after the dot, so `down` tints the
// frame, and `disabled` fades it and greys the label.
Skins.ins().define(
  'framedButtonSkin',
  `<Skin>
    <Image source="frame" scale9Grid="12,12,16,16" left="0" right="0" top="0" bottom="0" alpha.disabled="0.4" tint.down="#ffb070"/>
    <Label id="labelDisplay" left="16" right="16" top="14" bottom="14" size="20" textAlign="center" textColor="#ffffff" textColor.disabled="#8899aa"/>
  </Skin>`,
);

/** Adds a control with its settings to the box. */
function add<Node extends SceneNode>(box: SceneNode, node: Node, set: Partial<Node> = {}): Node {
  // The settings are made before the node is added, so it enters the box complete. The node comes
  // back with its own type for further changes.
  return box.addChild(withProps(node, set));
}

/**
 * Shows one string of the list, with the same picture in each cell. `declare` only tells the types
 * of the two parts; fields defined here could hide what has been set under these names before.
 */
class Cell extends Kit.ItemRenderer<string> {
  declare iconImg: Image;
  declare nameLabel: Label;
  override dataChanged(): void {
    this.iconImg.source = 'face';
    this.nameLabel.text = this.data;
  }
}
const names = ['一', '二', '三', '四', '五', '六', '七', '八', '九'];

/** Smiles, blinks and is gone, eight steps a second. */
function registerFaces(): void {
  Kit.Label.regFaceTexture('face', face());
  // Each step is a disc with a quarter missing, and the gap moves on by 90 degrees: step 0 covers
  // 0 to 270, step 1 covers 90 to 360. The names run from `turning_0` to `turning_3` and have to
  // match the name and the count given to `regFaceAnim`.
  for (let step = 0; step < 4; step++) {
    Kit.Label.regFaceTexture(
      `turning_${step}`,
      picture(48, 48, (pen) => {
        pen.fillStyle = '#7fd4a8';
        pen.beginPath();
        pen.moveTo(24, 24);
        pen.arc(24, 24, 23, (step * Math.PI) / 2, ((step + 3) * Math.PI) / 2);
        pen.fill();
      }),
    );
  }
  Kit.Label.regFaceAnim('turning', 4);
}

/** The controls of the UI kit. */
export const controls: Examples = {
  'rich text with faces': (box) => {
    // Comes first, so that both faces are known when the text below names them.
    registerFaces();
    const label = add(box, new Kit.Label(), { width: 290, size: 20, lineSpacing: 4 });
    // Mixes attributes with and without quotation marks, and nests a font and an underline in a
    // link, so that the parser meets all of these forms at once.
    label.htmlText =
      '<font color="#9fb0c0">[世界]</font> <a href="event:role"><font color=#f0c040><u>云中君</u></font></a>：快来<font color="#e060ff" size=26 stroke=2 strokecolor=#000000>天门</font>！' +
      '<face facesrc="face" size="25"/>还差<b>三</b>人 <face facesrc=turning size=40/> Lv.60+';
    label.setIsPlayFaceAnim(true);
  },
  'text in its place': (box) => {
    (['left', 'center', 'right'] as const).forEach((textAlign, i) => {
      // The same index picks both alignments, so the text goes from top left through the centre to
      // bottom right, while the stroke grows from 0 to 2. The shape is added before the label and
      // so lies behind it.
      const verticalAlign = (['top', 'middle', 'bottom'] as const)[i];
      add(box, new Kit.RectShape(), { x: i * 98, width: 92, height: 80, fillColor: 0x3d4957 });
      add(box, new Kit.Label(), { x: i * 98, width: 92, height: 80, size: 18, text: '天下第一，谁与争锋', textAlign, verticalAlign, stroke: i });
    });
  },
  'a framed button in its states': (box) => {
    ['up', 'down', 'disabled'].forEach((state, i) => {
      const button = add(box, new Kit.Button(), { x: i * 98, width: 90, skinName: 'framedButtonSkin', label: '升级' });
      // Nobody touches the buttons here, so `up` and `down` are set by hand as states, while the
      // disabled one goes through `enabled` as it would in use.
      if (state === 'disabled') button.enabled = false;
      else button.currentState = state;
    });
  },
  'plain buttons': (box) => {
    add(box, new Kit.Button(), { label: '领取' });
    add(box, new Kit.Button(), { x: 90, label: '领取', enabled: false });
    add(box, new Kit.ToggleButton(), { x: 180, label: '选中', selected: true });
    add(box, new Kit.CheckBox(), { y: 50, label: '自动', selected: true });
    add(box, new Kit.CheckBox(), { x: 90, y: 50, label: '隐藏' });
    add(box, new Kit.RadioButton(), { x: 180, y: 50, label: '男', value: 1, selected: true });
    add(box, new Kit.RadioButton(), { x: 240, y: 50, label: '女', value: 2 });
  },
  'a list that scrolls': (box) => {
    // The list goes to the scroller as its viewport and isn't added to the box itself.
    const list = withProps(new Kit.List<string>(), { ir: Cell, layout: new HorizontalLayout({ gap: 6 }), dp: new Kit.ArrayCollection(names) });
    add(box, new Kit.Scroller(), { width: 290, height: 104, viewport: list });
    // Set once the scroller has the list and its width, so there is something to scroll within.
    list.scrollH = 40;
  },
  'tiles, scrolled down': (box) => {
    // Nine names in three columns make three rows. Index 4 below is therefore the tile in the
    // middle, `第五项`, and the 20 pixels of scrolling cut into the first row.
    const layout = new TileLayout({ requestedColumnCount: 3, horizontalGap: 4, verticalGap: 4 });
    const list = withProps(new Kit.List<string>(), { layout, dp: new Kit.ArrayCollection(names.map((name) => `第${name}项`)) });
    add(box, new Kit.Scroller(), { width: 290, height: 90, viewport: list });
    list.scrollV = 20;
    list.selectedIndex = 4;
  },
  values: (box) => {
    // No range is given, so the values count within the limits the controls have by themselves.
    // The second bar fills from the right, and its function makes `70%` of 70.
    add(box, new Kit.ProgressBar(), { value: 30 });
    add(box, new Kit.ProgressBar(), { y: 30, direction: 'rtl', value: 70, labelFunction: (value) => `${value}%` });
    add(box, new Kit.HSlider(), { y: 60, value: 60 });
  },
  'input and tabs': (box) => {
    // A ground for both inputs: it is added first, so they are drawn over it, each 8 pixels from
    // the edge nearest to it.
    add(box, new Kit.RectShape(), { width: 290, height: 36, fillColor: 0x1d242c });
    add(box, new Kit.TextInput(), { x: 8, y: 8, width: 130, height: 24, prompt: '请输入名字' });
    add(box, new Kit.TextInput(), { x: 150, y: 8, width: 130, height: 24, text: 'secret', displayAsPassword: true });
    add(box, new Kit.TabBar(), { y: 50, dp: new Kit.ArrayCollection(['装备', '技能', '宠物']) });
  },
};
