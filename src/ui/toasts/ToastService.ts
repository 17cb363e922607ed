import {createServiceHook} from '@/core/state/createServiceHook';
import {StatefulService} from '@/core/state/StatefulService';
import {StringUtils} from '@/core/util/StringUtils';

export type ToastType = 'success' | 'danger' | 'warning' | 'normal';
export type ToastRequest = {
  message: string;
  type: ToastType;
  /** In milliseconds. */
  duration: number;
  placement: 'top' | 'bottom';
};
export type Toast = ToastRequest & {id: number};

type State = {toasts: readonly Toast[]; hosts: readonly string[]};

/** Holds the toasts on display, and the hosts that can draw them. */
class Toasts extends StatefulService<State> {
  private count = 0;

  constructor() {
    super({toasts: [], hosts: []});
  }

  get current() {
    return this.state;
  }

  /** The same message again takes the place of the first, so that repeated taps don't pile up. */
  show(request: ToastRequest) {
    const toast = {...request, id: ++this.count};
    this.keep(({message}) => message !== toast.message);
    this.state = {...this.state, toasts: [...this.state.toasts, toast]};
    setTimeout(() => this.keep(({id}) => id !== toast.id), toast.duration);
  }

  /** Takes whatever was caught, or a text. */
  showError(error?: unknown) {
    const message = StringUtils.errorToErrorMessage(error);
    this.show({message, type: 'danger', duration: 3000, placement: 'top'});
  }

  hideAll() {
    this.keep(() => false);
  }

  addHost(host: string) {
    this.state = {...this.state, hosts: [...this.state.hosts, host]};
    return () => {
      const hosts = this.state.hosts.filter((other) => other !== host);
      this.state = {hosts, toasts: hosts.length ? this.state.toasts : []};
    };
  }

  private keep(isKept: (toast: Toast) => boolean) {
    const toasts = this.state.toasts.filter(isKept);
    if (toasts.length < this.state.toasts.length) this.state = {...this.state, toasts};
  }
}

export const ToastService = new Toasts();
export const useToasts = createServiceHook(ToastService, 'changed', () => ToastService.current);
