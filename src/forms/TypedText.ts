/** So long a text box may take to tell that it has lost the keyboard. Some never do. */
const LONGEST_WAIT = 1000;

/**
 * Some rows hand their text over only when the user leaves them. This lets a submit wait for it: the keyboard is
 * hidden, the row hands over, and then the form is sent with what was typed.
 */
export class TypedText {
  private rowWithKeyboard?: string;
  private handOver?: () => void;
  private waiting?: () => void;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly hideKeyboard: () => void) {}

  focus(row: string, handOver?: () => void) {
    this.rowWithKeyboard = row;
    this.handOver = handOver;
  }

  blur(row: string) {
    if (this.rowWithKeyboard === row) this.rowWithKeyboard = undefined; // else the next row was quicker
  }

  /** Runs `action` at once, or when the text being typed has reached the form. */
  afterHandOver(action: () => void) {
    this.waiting = undefined;
    if (this.rowWithKeyboard === undefined) return action();
    this.waiting = action;
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.stopWaiting(), LONGEST_WAIT);
    this.hideKeyboard();
  }

  /** The form must know now what is being typed: a press on another row leaves a phone's keyboard where it is. */
  takeOver() {
    if (this.rowWithKeyboard === undefined) return;
    this.handOver?.();
    this.hideKeyboard();
  }

  handedOver() {
    const action = this.waiting;
    if (!action || this.rowWithKeyboard !== undefined) return;
    this.waiting = undefined;
    clearTimeout(this.timer);
    action();
  }

  private stopWaiting() {
    this.handOver?.();
    this.rowWithKeyboard = undefined;
    this.handedOver();
  }
}
