import { html, raw } from 'hono/html';

/**
 * A list that the page's own script fills. `address` and `act` are parts of that script: where the service stands, and
 * what is done with its `rows`, with `list` and `add(text, address)` at hand.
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
