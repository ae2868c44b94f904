/*
 * Names the skin parts of a skill cell, which has no logic itself.
 */
import { Component, type Image, type Label } from '../../../platform/ui/controls';

/** A skill in its frame. */
export class HuyouSkillCell extends Component {
  declare iconImg: Image;
  declare bgImg: Image;
  declare typeImg: Image;
  declare lvImg: Image;
  declare lvLabel: Label;
}
