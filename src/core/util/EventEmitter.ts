type Listener<Payload> = (payload: Payload) => void;

/**
 * The base of every service that announces something. `Events` names the events and what each carries;
 * most services have the one event "changed", which carries nothing: listeners read the service again.
 */
export class EventEmitter<Events extends object = {changed: void}> {
  private readonly listeners = new Map<keyof Events, Listener<never>[]>();

  addListener<Name extends keyof Events>(event: Name, listener: Listener<Events[Name]>) {
    this.listeners.set(event, [...(this.listeners.get(event) ?? []), listener]);
  }

  removeListener<Name extends keyof Events>(event: Name, listener: Listener<Events[Name]>) {
    this.listeners.set(
      event,
      (this.listeners.get(event) ?? []).filter((other) => other !== listener),
    );
  }

  emit<Name extends keyof Events>(event: Name, ...payload: Events[Name] extends void ? [] : [Events[Name]]) {
    const listeners = (this.listeners.get(event) ?? []) as unknown as Listener<Events[Name] | undefined>[];
    for (const listener of listeners) listener(payload[0]);
  }
}
