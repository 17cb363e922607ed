import type {TextKey} from '@/i18n/TextKey';

/** A module that the app knows. Each has a name in both languages: for a new one the compiler asks for it. */
export type ModuleCode = {
  [Key in TextKey]: Key extends `system:module_name.${infer Code}` ? Code : never;
}[TextKey];
