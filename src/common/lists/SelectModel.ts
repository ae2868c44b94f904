/** Which of some tabs is selected. */
export class SelectModel {
  /** -1: none. */
  private selectId = -1;

  /** `uptFunc` hears of each tab whose state changes. */
  constructor(
    private readonly ids: readonly number[],
    private readonly uptFunc?: (index: number, selected: boolean) => void,
  ) {}

  id2index(id: number): number {
    return this.ids.indexOf(id);
  }
  index2id(index: number): number {
    return this.ids[index] ?? -1;
  }
  getSelectId(): number {
    return this.selectId;
  }
  getSelectIndex(): number {
    return this.id2index(this.selectId);
  }
  /** Without calling `uptFunc`. */
  setSelectId(id: number): void {
    this.selectId = id;
  }
  selectTab(index: number): void {
    const before = this.getSelectIndex();
    if (before === index) return;
    if (before >= 0) this.updateStatus(before, false);
    this.selectId = this.index2id(index);
    this.updateStatus(index, true);
  }
  updateStatus(index: number, selected: boolean): void {
    this.uptFunc?.(index, selected);
  }
}
