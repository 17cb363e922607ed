import {settings} from '@/core/settings';
import {t} from '@/i18n/translate';
import {Form} from '@/forms/Form';
import {FormFieldAccountPassword, type AccountPasswordEventEmitter} from './fields/FormFieldAccountPassword';
import {FormFieldPasteServerInfo, type PasteServerInfoEventEmitter} from './fields/FormFieldPasteServerInfo';

export type VerifyServerValues = {host: string; port: string; address?: string};

export const DEFAULT_PORT = '8888';

export class VerifyServerForm extends Form<VerifyServerValues> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor(
    private readonly pasteEvents: PasteServerInfoEventEmitter,
    private readonly hostEvents: AccountPasswordEventEmitter,
    initialValues: VerifyServerValues,
  ) {
    super(initialValues);
  }

  override getFields() {
    const port = new FormFieldAccountPassword({
      fieldName: 'port',
      contentType: 'port',
      title: t('screens:verify_server.port_field_title'),
      required: true,
      placeholder: DEFAULT_PORT,
    });
    const host = new FormFieldAccountPassword({
      fieldName: 'host',
      contentType: 'ip',
      title: t('screens:verify_server.host_field_title'),
      required: true,
      placeholder: settings.exampleHost,
      eventEmitter: this.hostEvents,
      nextField: port,
    });
    return [host, port, new FormFieldPasteServerInfo(this.pasteEvents, 'address')];
  }
}
