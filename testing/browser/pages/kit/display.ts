/*
 * Builds examples of what the nodes of the display list can do, from tint and blending to masks,
 * clips and render nodes. Each entry adds its nodes to the box it is given and keeps nothing. The
 * pictures are drawn on the spot, so no file has to load first. `row` is shared by the entries
 * that need several faces next to each other.
 */
import { Bitmap } from '../../../../src/platform/display/Bitmap';
import { ClipDataFactory } from '../../../../src/platform/display/ClipData';
import { MovieClip } from '../../../../src/platform/display/MovieClip';
import { BitmapNode, GroupNode, NodeDrawing } from '../../../../src/platform/display/renderNodes';
import { RectShape } from '../../../../src/platform/display/RectShape';
import { ColorEnhanceFilter, GreyFilter } from '../../../../src/platform/filters';
import { Matrix2D } from '../../../../src/platform/Matrix2D';
import { SceneNode } from '../../../../src/platform/SceneNode';
import { Label } from '../../../../src/platform/ui/Label';
import { withProps } from '../../../../src/platform/withProps';
import type { Examples } from '../kit';
import { face, frame } from './pictures';

/**
 * The bitmaps share one texture and stand 56 apart, which leaves 8 between faces of 48. `change`
 * runs after `x` is set, so it may move a bitmap elsewhere.
 */
function row(box: SceneNode, count: number, change: (bitmap: Bitmap, i: number) => void): void {
  const texture = face();
  for (let i = 0; i < count; i++) {
    const bitmap = box.addChild(new Bitmap(texture));
    bitmap.x = i * 56;
    change(bitmap, i);
  }
}

/** The display list itself. */
export const display: Examples = {
  'tint, alpha, grey, turned': (box) =>
    row(box, 5, (bitmap, i) => {
      if (i === 1) bitmap.tint = 0x80ff80;
      if (i === 2) bitmap.alpha = 0.4;
      if (i === 3) bitmap.filters = [new GreyFilter()];
      if (i === 4) {
        // The anchor in the middle of the 48 pixels makes the face turn about its centre. The
        // position has to make up for it: the place of index 4 is 4 * 56 = 224, and 24 more gives
        // 248.
        bitmap.anchorOffsetX = 24;
        bitmap.anchorOffsetY = 24;
        bitmap.x = 248;
        bitmap.y = 24;
        bitmap.rotation = 45;
      }
    }),
  'blend modes 0 to 3, glow': (box) => {
    // Added before the faces, so the blend modes have a colour beneath them to work on.
    const ground = box.addChild(new RectShape());
    ground.width = 290;
    ground.height = 60;
    ground.fillColor = 0x405070;
    row(box, 5, (bitmap, i) => {
      bitmap.y = 6;
      bitmap.blendMode = ['normal', 'add', 'erase', 'lighter-in', 'normal'][i];
      if (i === 4) bitmap.filters = [new ColorEnhanceFilter(0)];
    });
  },
  'nine parts, repeated, clipped fill': (box) => {
    (['scale', 'repeat', 'clip'] as const).forEach((mode, i) => {
      const bitmap = box.addChild(new Bitmap(frame()));
      bitmap.x = i * 98;
      bitmap.width = 90;
      bitmap.height = 70;
      bitmap.fillMode = mode;
      // A frame of 40 by 40 fills 90 by 70 in three ways. Only `scale` gets the grid, which keeps
      // the 12 pixels of border at their size and stretches the 16 in between.
      if (mode === 'scale') bitmap.scale9Grid = { x: 12, y: 12, width: 16, height: 16 };
    });
  },
  'clip, mask': (box) => {
    const cut = box.addChild(new SceneNode());
    row(cut, 3, () => {});
    // Counts in the node's own coordinates. The three faces reach to x 160 and y 48, and what
    // stays is x 20 to 120 and y 10 to 35.
    cut.clip = { x: 20, y: 10, width: 100, height: 25 };
    const ground = box.addChild(new Bitmap(frame()));
    ground.x = 180;
    ground.width = 90;
    ground.height = 60;
    // The mask is a child of the same box and is placed there like any node. At x 200 it lies
    // within the ground, which reaches from 180 to 270.
    ground.mask = box.addChild(new Bitmap(face()));
    ground.mask.x = 200;
    ground.mask.y = 4;
  },
  'movie clip': (box) => {
    const factory = new ClipDataFactory();
    factory.set = {
      frames: [{ res: 'a' }, { res: 'b', y: 10 }, { res: 'c', y: 20 }],
      res: { a: { x: 0, y: 0, w: 20, h: 20 }, b: { x: 10, y: 10, w: 20, h: 20 }, c: { x: 20, y: 20, w: 20, h: 20 } },
    };
    for (let i = 0; i < 3; i++) {
      const clip = box.addChild(new MovieClip());
      clip.x = i * 40;
      clip.clipData = factory.build();
      // Frames count from 1, so the three clips begin at the first, second and third.
      clip.gotoAndPlay(i + 1);
    }
    // Given only after the clips have been built and started, as when a picture arrives late.
    factory.texture = frame();
  },
  'render nodes': (box) => {
    const group = new GroupNode();
    const image = face();
    for (let i = 0; i < 12; i++) {
      const node = group.addNode(new BitmapNode());
      // Each node is turned 30 degrees further and drawn at half size. For `i` = 3 the turn is 90
      // degrees, so `a` is 0 and `b` 0.5, and it stands at x 20 + 66 = 86. Red grows along the
      // row, and the blend mode changes between 0 and 1.
      const turn = (i * Math.PI) / 6;
      const a = Math.cos(turn) / 2;
      const b = Math.sin(turn) / 2;
      withProps(node, {
        image,
        red: i / 12,
        green: 1,
        blue: 0.5,
        alpha: 0.7,
        blendMode: i % 2,
        matrix: new Matrix2D(a, b, -b, a, 20 + i * 22, 30),
      });
      // Reaches from -24 to 24, so the matrix turns the picture about its middle.
      node.drawImage(0, 0, 48, 48, -24, -24, 48, 48);
    }
    // Declared in here because it hands out the group just built.
    class Drawing extends NodeDrawing {
      override getRenderNode(): GroupNode {
        return group;
      }
    }
    box.addChild(new Drawing());
  },
  'rectangles, round, with edges': (box) =>
    [
      {},
      { ellipseWidth: 20 },
      { ellipseWidth: 60, strokeWeight: 4, strokeColor: 0xffffff },
      { strokeWeight: 2, strokeColor: 0xff8080, fillAlpha: 0.3 },
      { ellipseWidth: 30, strokeWeight: 3, fillAlpha: 0, strokeColor: 0x80ff80, height: 30 },
    ].forEach((look, i) => box.addChild(withProps(new RectShape(), { x: i * 58, width: 50, height: 60, fillColor: 0x4080c0, ...look }))),
  中文: (box) => {
    const label = box.addChild(new Label());
    label.text = '天下第一,谁与争锋?';
    label.size = 28;
    label.textColor = 0xffe060;
  },
};
