import { html, raw } from 'hono/html';

/**
 * Form that changes the tags of an operation, and then returns to the application. The page's address names
 * the operation behind its "#".
 */
export const tagForm = html`<form id="tags">
    <ul></ul>
    <p>
      <label>Nouvelle étiquette <input name="tag" autocomplete="off" /></label>
    </p>
    <p><button>Enregistrer</button></p>
    <p><button type="button">Signaler un échec</button></p>
  </form>
  <script>
    ${raw(`
      const form = document.getElementById('tags');
      const operation = new URLSearchParams(location.hash.split('?')[1]);
      const SERVICE = '/icd/cbo/data/tags-operation-authsec.json';

      const offer = (label, checked) => {
        const box = Object.assign(document.createElement('input'), { type: 'checkbox', name: 'tag', value: label, checked });
        const line = document.createElement('label');
        line.append(box, ' ' + label);
        const item = document.createElement('li');
        item.append(line);
        form.querySelector('ul').append(item);
      };
      const ask = async (address, options) => {
        const { commun, donnees } = await fetch(address, options)
          .then((answer) => answer.json())
          .catch(() => ({}));
        return commun?.statut === 'OK' ? donnees : null;
      };
      const goBack = (tagsAdded) =>
        window.native_interaction_method?.('debranchement', JSON.stringify({
          DEB_idview: 'DOP',
          DEB_viewParams: {
            idOpe: encodeURIComponent(operation.get('b64e200_operationIdTechnique')),
            idPrestaTech: operation.get('b64e200_prestationIdTechnique'),
            notificationType: tagsAdded ? 'success' : 'failure',
            tagsAdded: tagsAdded ?? undefined,
          },
        }));

      if (operation.has('b64e200_operationIdTechnique')) {
        ask(SERVICE + '?' + operation).then((tags) => {
          const labels = (tags ?? []).map(({ label }) => label);
          new Set([...labels, 'Vacances', 'Travaux', 'À rembourser']).forEach((label) => offer(label, labels.includes(label)));
        });
      }
      form.onsubmit = async (event) => {
        event.preventDefault();
        form.querySelector('button').disabled = true;
        const body = new URLSearchParams(operation);
        new FormData(form).getAll('tag').filter((label) => label.trim()).forEach((label) => body.append('tag', label.trim()));
        goBack(await ask(SERVICE, { method: 'POST', body }));
      };
      form.querySelector('button[type=button]').onclick = () => goBack(null);
    `)};
  </script>`;
