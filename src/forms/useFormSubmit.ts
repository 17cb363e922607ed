import {createContext, useContext} from 'react';

export const FormSubmitContext = createContext(() => {});

/** Does what the form's submit button does, for the "done" key of the last text box. */
export function useFormSubmit() {
  return useContext(FormSubmitContext);
}
