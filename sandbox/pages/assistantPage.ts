import { html, raw } from 'hono/html';
import { page } from './template';

/** Answers of the assistant, by a word in the question. */
const ANSWERS = {
  plafond: 'Le plafond de votre carte se change dans l’espace Cartes.',
  rib: 'Votre RIB se trouve dans le détail de votre compte.',
  opposition: 'En cas de perte ou de vol, faites opposition sans attendre.',
};

/** Page of the assistant. Its field appears a moment later than the page, as on pages that a script draws. */
export const assistantPage = page(
  'Kwibo',
  html`<style>
      html,
      body {
        height: 100%;
        padding: 0;
        background: #fff;
      }
      main {
        height: 100%;
        overflow: auto;
        border-radius: 0;
        box-shadow: none;
      }
      input {
        width: 100%;
        padding: 12px;
        border: 1px solid #747374;
        border-radius: 4px;
        font: inherit;
      }
      button {
        margin-top: 12px;
      }
    </style>
    <h1>Kwibo</h1>
    <p>Bonjour, je suis Kwibo, votre assistant. Quelle est votre question ?</p>
    <form></form>
    <ul role="log" aria-label="Réponses"></ul>
    <button data-call="SHOW_BADGE">Me prévenir d’une réponse</button>
    <button data-call="HIDE_BADGE">J’ai lu la réponse</button>
    <button data-end>Fermer l’assistant</button>
    <script>
      ${raw(`
        const answers = ${JSON.stringify(ANSWERS)};
        const form = document.querySelector('form');
        const add = (content) => {
          const line = document.createElement('li');
          line.append(content);
          document.querySelector('ul').append(line);
        };
        form.onsubmit = (event) => {
          event.preventDefault();
          const question = form.elements.question.value.toLowerCase();
          const word = Object.keys(answers).find((one) => question.includes(one));
          add(word ? answers[word] : 'Je n’ai pas de réponse. Vous la trouverez peut-être ici :');
          if (!word) {
            add(Object.assign(document.createElement('a'), { href: '/icd/pch/faq', textContent: 'Aide et contact' }));
          }
          form.reset();
        };
        setTimeout(() => {
          form.innerHTML = '<input class="stl_kwibo__input" name="question" aria-label="Votre question" autocomplete="off">';
        }, 300);
        for (const button of document.querySelectorAll('[data-call]')) {
          button.onclick = () => native_interaction_method('kwiboAction', JSON.stringify({ type: button.dataset.call }));
        }
        document.querySelector('[data-end]').onclick = () => native_interaction_method('endWebview', '{}');
      `)};
    </script>`,
);
