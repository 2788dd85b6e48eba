import { formSchema } from '@zq/components';

const LONGEST_NAME = 100;

/** Rules for the name that a customer gives their device. The form has no other field. */
export const validationShape = formSchema({
  name: (name = '') => {
    const text = name.trim();
    if (text.length > LONGEST_NAME) {
      return 'Le nombre de caractères saisis est incorrect.';
    }
    if (text.includes('$')) {
      return 'Le nom du terminal est incorrect.';
    }
    return text ? undefined : 'Le nom du terminal est obligatoire.';
  },
});
