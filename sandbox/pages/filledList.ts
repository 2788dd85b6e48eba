import { html, raw } from 'hono/html';

/**
 * List that the page's own script fills. Both parameters are parts of this script. `address` is the address
 * of the service. `act` handles the `rows` of its answer, and can use `list` and `add(text, address)`.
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
      fetch(${address})
        .then((answer) => answer.json())
        .then(({ donnees }) => { const rows = Array.isArray(donnees) ? donnees : []; ${act} })
        .catch(() => add('Cette liste est momentanément indisponible.'));
    }`)};
    </script>`;
