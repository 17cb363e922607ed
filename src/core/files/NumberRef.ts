/** Holds one number that another function fills in, such as the id of a download that can then be stopped. */
export class NumberRef {
  constructor(public value: number) {}

  getValue() {
    return this.value;
  }

  setValue(value: number) {
    this.value = value;
  }
}
