/** Maps (x, y) to (a·x + c·y + tx, b·x + d·y + ty). */
export class Matrix2D {
  // initialised with numbers: fields that start as undefined make the engine box every number written to them
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  tx = 0;
  ty = 0;

  constructor(a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0) {
    this.set(a, b, c, d, tx, ty);
  }

  set(a: number, b: number, c: number, d: number, tx: number, ty: number): this {
    this.a = a;
    this.b = b;
    this.c = c;
    this.d = d;
    this.tx = tx;
    this.ty = ty;
    return this;
  }

  /** First `inner`, then `outer`; field by field, since numbers passed as arguments would be boxed. */
  setProduct(outer: Matrix2D, inner: Matrix2D): this {
    const { a, b, c, d } = outer;
    this.a = a * inner.a + c * inner.b;
    this.b = b * inner.a + d * inner.b;
    this.c = a * inner.c + c * inner.d;
    this.d = b * inner.c + d * inner.d;
    this.tx = a * inner.tx + c * inner.ty + outer.tx;
    this.ty = b * inner.tx + d * inner.ty + outer.ty;
    return this;
  }
}
