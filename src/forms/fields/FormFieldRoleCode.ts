import {TLRoleService} from '@/core/state/TLRoleService';
import {lookUpText, t} from '@/i18n/translate';
import {FormFieldSegmentedValues, type FormFieldSegmentedValuesProps} from './FormFieldSegmentedValues';

type FormFieldRoleCodeProps = Omit<FormFieldSegmentedValuesProps, 'values' | 'specialValue' | 'editable'> & {
  roleCodes: readonly string[];
};

/** Offers those of the given roles that the user has. */
export class FormFieldRoleCode extends FormFieldSegmentedValues {
  constructor({roleCodes, ...props}: FormFieldRoleCodeProps) {
    const unlimited = t('business:form.placeholder.unlimited');
    const held = roleCodes.filter(isHeld);
    super({
      ...props,
      specialValue: unlimited,
      values: [
        ...(props.required ? [] : [{label: unlimited}]),
        ...held.map((code) => ({label: lookUpText(`system:role_name.${code}`), value: code})),
      ],
    });
  }
}

/** The active role if it is among the given ones, else the first of them that the user has. */
export function pickRoleCode(codes: readonly string[]) {
  const active = TLRoleService.activeRole?.code;
  return codes.find((code) => code === active) ?? codes.find(isHeld);
}

const isHeld = (code: string) => TLRoleService.allRoles.some((role) => role.code === code);
