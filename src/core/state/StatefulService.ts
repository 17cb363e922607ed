import {EventEmitter} from '../util/EventEmitter';

/**
 * The base of the process-wide services that hold something which screens follow. A new state takes the place
 * of the old one whole, and "changed" follows, also when both are equal.
 */
export abstract class StatefulService<State> extends EventEmitter {
  private latest = 0;

  protected constructor(private held: State) {
    super();
  }

  protected get state(): State {
    return this.held;
  }

  protected set state(next: State) {
    this.latest++;
    this.held = next;
    this.emit('changed');
  }

  /** Holds what `load` gives, unless another load or a change has started since: the latest one wins. */
  protected async become(load: () => Promise<State>) {
    const turn = ++this.latest;
    const next = await load();
    if (turn === this.latest) this.state = next;
  }
}
