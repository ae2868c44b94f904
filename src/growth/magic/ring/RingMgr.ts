/** What `MagicMgr` knows of the magic rings. pending: all of it */
export abstract class RingMgr {
  clear(): void {}
}
