/** Skins of the controls themselves, by class name, and of the grounds of plain skins. A theme that has skins of these names comes first. */
const box = 'left="0" right="0" top="0" bottom="0" ellipseWidth="8"';
const button = `<Skin>
  <RectShape ${box} fillColor="#4a6b8a" fillColor.down="#35506a" fillColor.disabled="#59626c"
    fillColor.upAndSelected="#b07c34" fillColor.downAndSelected="#8f6528"/>
  <Label id="labelDisplay" left="14" right="14" top="8" bottom="8" size="20" textAlign="center" verticalAlign="middle"
    textColor="#ffffff" textColor.disabled="#a9b1ba"/>
</Skin>`;
const mark = (round: number): string => `<Skin>
  <RectShape x="0" verticalCenter="0" width="26" height="26" ellipseWidth="${round}" fillColor="#ffffff" fillColor.disabled="#8a939c"/>
  <RectShape x="3" verticalCenter="0" width="20" height="20" ellipseWidth="${round}" fillColor="#2b3440"/>
  <RectShape x="7" verticalCenter="0" width="12" height="12" ellipseWidth="${round}" fillColor="#e0a94f" visible="false"
    visible.upAndSelected="true" visible.downAndSelected="true" visible.disabledAndSelected="true"/>
  <Label id="labelDisplay" left="34" top="4" bottom="4" size="20" verticalAlign="middle" textColor="#ffffff" textColor.disabled="#a9b1ba"/>
</Skin>`;

const ground = (color: string): string => `<Skin><RectShape ${box} fillColor="${color}"/></Skin>`;

export const plainControls: Record<string, string> = {
  plainWindow: ground('#2b3440'),
  plainRow: ground('#3d4957'),
  plainTile: ground('#1d242c'),
  plainInput: ground('#1d242c'),
  plainClose: button,
  plainBack: button,
  plainHelp: button,
  Button: button,
  ToggleButton: button,
  CheckBox: mark(4),
  RadioButton: mark(26),
  ProgressBar: `<Skin width="260" height="20">
    <RectShape ${box} fillColor="#1d242c"/>
    <RectShape id="thumb" ${box} fillColor="#5d9a5b"/>
    <Label id="labelDisplay" horizontalCenter="0" verticalCenter="0" size="14"/>
  </Skin>`,
  HSlider: `<Skin width="260" height="28">
    <RectShape left="0" right="0" verticalCenter="0" height="8" ellipseWidth="8" fillColor="#1d242c"/>
    <RectShape id="thumb" verticalCenter="0" width="28" height="28" ellipseWidth="28" fillColor="#e0a94f"/>
  </Skin>`,
  ItemRenderer: `<Skin>
    <RectShape ${box} fillColor="#3d4957" fillColor.down="#2f3944" fillColor.upAndSelected="#7a5a2c"/>
    <Label id="labelDisplay" left="12" right="12" top="8" bottom="8" size="20"/>
  </Skin>`,
};
