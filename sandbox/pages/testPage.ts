import { html, raw } from 'hono/html';
import { page } from './template';

/** Functions of a page that the application calls to answer it. */
const CALLBACKS = [
  'authentificationReussie',
  'authentificationEchec',
  'closeLoaderSuccess',
  'callback_demarrerDiscusion_Echec',
  'disponibiliteAgentNon',
  'callback_getDroits',
  'callback_getProfilTiers',
  'callback_getDeviceInfo',
  'callback_getDeviceInfoError',
  'callbackSetEpiEnrolledOnDevice',
  'callbackSetWeroEnrolledOnDevice',
  'callback_getPendingApplePassesInfoSuccess',
  'callback_getPendingApplePassesInfoError',
  'getTrackingContextDataSuccess',
  'getTrackingContextDataError',
  'callback_menuContextuelRubriqueCliquee',
  'clicPopinBouton1',
  'clicPopinBouton2',
  'callback_ouvrirPopinV2',
  'callbackPartagerVirementSuccess',
  'callbackPartagerVirementError',
  'callback_prendreSelfie_Echec',
  'priseDeVueSuccess',
  'priseDeVueEchec',
  'recupererImageSuccess',
  'recupererImageEchec',
  'closePleinEcranSucces',
  'callback_showDatePicker',
  'signatureReussie',
  'signatureEchec',
  'signatureCvReussie',
  'signatureCvEchec',
  'signatureOOBVReussie',
  'signatureOOBVEchec',
  'estEnroleReussie',
  'callback_activerVigiloSuccess',
  'callback_activerVigiloEchec',
];

/** Page that calls any method of the application, and shows each answer unchanged. */
export const testPage = page(
  'Page de test',
  html`<style>
      label {
        display: block;
        margin-top: 16px;
      }
      input,
      textarea {
        width: 100%;
        padding: 12px;
        border: 1px solid #747374;
        border-radius: 4px;
        font: inherit;
      }
      button {
        margin-top: 16px;
      }
      li {
        max-height: 200px;
        overflow: auto;
        overflow-wrap: anywhere;
      }
    </style>
    <h1>Page de test</h1>
    <label for="method">Méthode</label>
    <input id="method" list="methods" autocapitalize="off" autocomplete="off" spellcheck="false" />
    <datalist id="methods"></datalist>
    <label for="parameters">Paramètres (JSON)</label>
    <textarea id="parameters" rows="4" autocapitalize="off" spellcheck="false">{}</textarea>
    <button id="call">Appeler</button>
    <h2 id="answers-title">Réponses</h2>
    <ul id="answers" role="log" aria-labelledby="answers-title"></ul>
    <button id="data">Demander mes données</button>
    <form action="/sbm-mob/mob/sbm-test-reponse.html" method="post" target="_blank">
      <label for="motif">Motif</label>
      <input id="motif" name="motif" />
      <button>Envoyer dans une nouvelle fenêtre</button>
    </form>
    <label for="photo">Prendre une photo</label>
    <input id="photo" type="file" accept="image/*" capture />
    <label for="film">Filmer</label>
    <input id="film" type="file" accept="video/*" capture />
    <h2 id="names-title">Méthodes disponibles</h2>
    <ul id="names" aria-labelledby="names-title"></ul>
    <script>
      ${raw(`
        const element = (id) => document.getElementById(id);
        const addLine = (list, text) => list.append(Object.assign(document.createElement('li'), { textContent: text }));
        const print = (...words) => addLine(element('answers'), words.join(' '));

        for (const name of window.availableNativeMethods ?? []) {
          addLine(element('names'), name);
          element('methods').append(new Option(name));
        }
        for (const name of ${JSON.stringify(CALLBACKS)}) {
          window[name] = (...values) => {
            print(name, ...values.map((value) => JSON.stringify(value)));
            following[name]?.(...values);
          };
        }
        element('call').onclick = () =>
          native_interaction_method(element('method').value, element('parameters').value);

        const ask = async (service, fields) => {
          const answer = await fetch(service, fields && { method: 'POST', body: new URLSearchParams(fields) });
          const { commun, donnees, chgtnivauth } = await answer.json();
          if (chgtnivauth) {
            native_interaction_method('authentification', JSON.stringify({ chgtnivauth }));
          } else {
            print(commun.statut === 'OK' ? 'Accepté : ' + donnees.titulaire + ', ' + donnees.solde : 'Refusé : ' + commun.raison);
          }
        };
        const askForData = () => ask('/sbm-mob/mob/sbm-test-authsec.json');
        element('data').onclick = askForData;

        // Functions that run after some of the answers.
        const following = {
          authentificationReussie: askForData,
          signatureCvReussie: (codsec, cryptocvcs) => ask('/sbm-mob/mob/sbm-test-versement-authsec.json', { codsec, cryptocvcs }),
        };
      `)};
    </script>`,
);
