import { html, raw } from 'hono/html';

/**
 * List that the page's own script fills. Both parameters are parts of this script. `address` is the address
 * of the service. `act` handles the `rows` of its answer, and can use `list` and `add(text, address)`. If the
 * session has ended, the page asks the application for a sign-in as it opens.
 */
export const filledList = (address: string, act: string) =>
  html`<ul></ul>
    <script>
      ${raw(`{
      const list = document.currentScript.previousElementSibling;
      const add = (text, address) => {
        const row = list.appendChild(document.createElement('li'));
        (address ? row.appendChild(document.createElement('a')) : row).textContent = text;
        if (address) row.firstChild.href = address;
      };
      const fail = () => add('Cette liste est momentanément indisponible.');
      const load = () => fetch(${address})
        .then((answer) => answer.json())
        .then(({ donnees, chgtnivauth }) => {
          if (chgtnivauth && window.native_interaction_method) {
            // The places of a page can have a list each. All of them wait for the same answer.
            const waiting = (window.waitingLists ??= []);
            waiting.push({ load, fail });
            window.authentificationReussie = () => waiting.splice(0).forEach(({ load }) => load());
            window.authentificationEchec = () => waiting.splice(0).forEach(({ fail }) => fail());
            window.native_interaction_method('authentification', JSON.stringify({ chgtnivauth }));
            return;
          }
          const rows = Array.isArray(donnees) ? donnees : [];
          ${act}
        })
        .catch(fail);
      load();
    }`)};
    </script>`;
