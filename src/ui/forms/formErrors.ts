import type { FieldErrors } from 'react-hook-form';
import { isObject } from '@/app/helpers/values';
import { isString } from '@/app/text/isString';

/** What is wrong with a form: the text to show, by the name of the field. */
export type FormErrors = Readonly<Record<string, string>>;

/** Fields inside others are named by their path, such as `address.street`. */
export function listFormErrors(errors: FieldErrors | undefined, parent = ''): FormErrors {
  const fields = Object.entries(errors ?? {}).map(([name, error]) => {
    if (!isObject(error)) return {};
    const path = parent + name;
    return isString(error.message)
      ? { [path]: error.message }
      : listFormErrors(error as FieldErrors, `${path}.`);
  });
  return Object.assign({}, ...fields);
}
