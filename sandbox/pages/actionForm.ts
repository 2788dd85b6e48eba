/*
 * Builds a form together with the script that sends it. The settings travel as `data-` attributes,
 * which the script reads back, so the script itself is the same for each form. On submit, it joins
 * the values from the page's address with the fields and posts them to the service. If the answer
 * asks for a sign-in and the application is there, the form is sent again once that succeeds.
 * Otherwise the page shows the refusal, or reports success and calls the application if a method
 * is set.
 */
import { html, raw } from 'hono/html';
import type { Content } from './template';

/**
 * The defaults give a form with just a button, which tells the application nothing.
 */
type Settings = {
  /**
   * A field replaces a value of the same name from the page's address, because the script sets the
   * fields last.
   */
  fields?: Content | '';
  /** Text that the page shows if the bank refuses. */
  refusal?: string;
  /** Method of the application that the page calls once the bank has accepted. */
  call?: string;
  /**
   * Reaches the application as JSON text, and only if `call` is set, too.
   */
  parameters?: Record<string, string>;
  /** Function of the page that the application calls as its answer. */
  callback?: string;
};

/** Form for a single action. The page's address names what it applies to, behind its "#". */
export const actionForm = (
  service: string,
  label: string,
  {
    fields = '',
    refusal = 'Votre demande n’a pas pu aboutir.',
    call = '',
    parameters = {},
    callback = '',
  }: Settings = {},
) =>
  html`<form
      data-service="${service}"
      data-refusal="${refusal}"
      data-call="${call}"
      data-parameters="${JSON.stringify(parameters)}"
      data-callback="${callback}"
    >
      ${fields}
      <p role="status"></p>
      <button>${label}</button>
    </form>
    <script>
      ${raw(`{
        const form = document.currentScript.previousElementSibling;
        const button = form.querySelector('button');
        form.onsubmit = async (event) => {
          event.preventDefault();
          // A second press would send the form again.
          button.disabled = true;
          const [place, query] = location.hash.split('?');
          const body = new URLSearchParams(query);
          body.set('place', place.split('/').at(-1));
          new FormData(form).forEach((value, name) => body.set(name, value));
          const { commun, chgtnivauth } = await fetch(form.dataset.service, { method: 'POST', body })
            .then((answer) => answer.json())
            .catch(() => ({}));
          const { refusal, call, parameters, callback } = form.dataset;
          const say = (text) => {
            form.querySelector('[role=status]').textContent = text;
          };
          const refuse = () => {
            say(refusal);
            button.disabled = false;
          };
          const finish = () => say('C’est fait. Vous pouvez revenir à l’application.');
          if (chgtnivauth && window.native_interaction_method) {
            window.authentificationReussie = () => form.requestSubmit();
            window.authentificationEchec = refuse;
            window.native_interaction_method('authentification', JSON.stringify({ chgtnivauth }));
            return;
          }
          if (commun?.statut !== 'OK') {
            refuse();
            return;
          }
          const tellApplication = call ? window.native_interaction_method : undefined;
          if (tellApplication && callback) {
            window[callback] = finish;
          } else {
            finish();
          }
          tellApplication?.(call, parameters);
        };
      }`)};
    </script>`;
