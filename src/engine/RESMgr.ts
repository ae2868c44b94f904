/** pending: release of unused textures */
export class RESMgr {
  setAutoRecycleInterval(_ms: number): void {}
}
