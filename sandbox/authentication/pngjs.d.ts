declare module 'pngjs' {
  export class PNG {
    constructor(size: { width: number; height: number });
    data: Buffer;
    static sync: { write: (png: PNG) => Buffer };
    static bitblt(
      from: PNG,
      to: PNG,
      fromX: number,
      fromY: number,
      width: number,
      height: number,
      toX: number,
      toY: number,
    ): void;
  }
}
