/** The ends of the boxes' picture names, from the poorest box to the richest. */
const BOXES = ['_4', '_3', '_2', '_1', ''];
const boxOf = (degree: number): string => BOXES[Math.max(0, Math.min(BOXES.length, degree) - 1)]!;

/** The pictures of boxes by the degree of what they hold, from 1. */
export class QixiBigGiftUtil {
  static getBoxUrl = (degree: number): string => `271baoxiang${boxOf(degree)}`;
  static getBigBoxUrl = (degree: number): string => `271baoxiang1${boxOf(degree)}`;
}
