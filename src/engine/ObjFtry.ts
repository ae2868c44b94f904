/** pending: pools */
export abstract class ObjFtry<T> {
  abstract create(key: string): T;
  setAutoRecycleInterval(_ms: number): void {}
  setAutoReleaseInterval(_ms: number): void {}
}
