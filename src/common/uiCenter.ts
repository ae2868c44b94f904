import type { SceneNode } from '../platform/SceneNode';
import { BitmapLabel, Image, Label } from '../platform/ui/controls';
import { shownWidth } from './uiLayout';

const widthOf = (node: SceneNode): number => {
  if (node instanceof Label || node instanceof BitmapLabel) return shownWidth(node);
  return node instanceof Image ? node.width : 0;
};

/** One row in the middle of the first node's parent. The gap behind the last node counts too. */
export function centerHorzImgAndLabels(nodes: readonly SceneNode[], offsetX = 0, gap = 0): void {
  placeRow(nodes, nodes.map(widthOf), offsetX, gap);
}
export const centerHorzLabelList: (labels: readonly Label[], offsetX?: number, gap?: number) => void = centerHorzImgAndLabels;
/** Hidden labels leave no hole. */
export function centerHorzLabelList2(labels: readonly Label[], gap = 0): void {
  const shown = labels.filter(({ visible }) => visible);
  centerHorzImgAndLabels(shown, 0, gap);
}
export const centerHorzLabelListTextFlow = centerHorzLabelList2;

/** The first `count` cells of a row, by their own widths. */
export function centerCompList(components: readonly SceneNode[], count: number, offsetX = 0, gap = 0): void {
  const shown = components.slice(0, count);
  const widths = shown.map(({ width }) => width);
  placeRow(shown, widths, offsetX, gap);
}

/** A number label and a picture or text side by side; the caller has measured the text of the label. */
export function centerBitmapLabelAndImg(label: SceneNode, image: SceneNode, labelWidth: number, gap = 0, dx = 0): void {
  placeRow([label, image], [labelWidth + gap, image.width], dx, 0);
}
export function centerImgAndBitmapLabel(image: SceneNode, label: SceneNode, labelWidth: number, gap = 0, dx = 0): void {
  placeRow([image, label], [image.width + gap, labelWidth], dx, 0);
}
export function centerBitmapLabelAndLabel(first: SceneNode, second: Label, firstWidth: number, gap = 0, dx = 0): void {
  placeRow([first, second], [firstWidth + gap, second.textWidth], dx, 0);
}

function placeRow(nodes: readonly SceneNode[], widths: readonly number[], offsetX: number, gap: number): void {
  const total = widths.reduce((sum, width) => sum + width + gap, 0);
  let x = ((nodes[0]?.parent?.width ?? 0) - total) / 2 + offsetX;
  nodes.forEach((node, i) => {
    node.x = x;
    x += widths[i] + gap;
  });
}
