/** Chance that falls the same way at every start: the same seed gives the same company. */
export class Chance {
  constructor(private state: number) {}

  /** At least 0, less than 1. */
  next() {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  whole(from: number, to: number) {
    return from + Math.floor(this.next() * (to - from + 1));
  }

  pick<T>(list: readonly T[]) {
    return list[this.whole(0, list.length - 1)] as T;
  }

  happens(share: number) {
    return this.next() < share;
  }

  flag(share: number) {
    return this.happens(share) ? 'Y' : 'N';
  }
}
