/**
 * Some rows hand their text over only when the user leaves them. This lets a submit wait for it: the keyboard is
 * hidden, the row hands over, and then the form is sent with what was typed.
 */
export class TypedText {
  private rowWithKeyboard?: string;
  private waiting?: () => void;

  constructor(private readonly hideKeyboard: () => void) {}

  focus(row: string) {
    this.rowWithKeyboard = row;
  }

  blur(row: string) {
    if (this.rowWithKeyboard === row) this.rowWithKeyboard = undefined; // else the next row was quicker
  }

  /** Runs `action` at once, or when the text being typed has reached the form. */
  afterHandOver(action: () => void) {
    this.waiting = undefined;
    if (this.rowWithKeyboard === undefined) return action();
    this.waiting = action;
    this.hideKeyboard();
  }

  handedOver() {
    const action = this.waiting;
    if (!action || this.rowWithKeyboard !== undefined) return;
    this.waiting = undefined;
    action();
  }
}
