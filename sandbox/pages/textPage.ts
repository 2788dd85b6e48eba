import { html, raw } from 'hono/html';
import { page } from './template';
import { pageTexts, type PageText } from './texts';

/**
 * Returns a page from the table of texts, with all its places. Only the browser knows which place the address
 * names, so the page shows the right one by itself.
 */
export const textPage = (path: string) => {
  const places = Object.entries(pageTexts).filter(([address]) => address.split('#')[0] === path);
  return places.length > 0
    ? page(places[0][1].title, [
        ...places.map(([address, text]) => article(address.slice(path.length), text)),
        CHOOSE_PLACE,
      ])
    : undefined;
};

const article = (place: string, { title, text, points = [], links = {}, content }: PageText) =>
  html`<article data-place="${place}" hidden>
    <h1>${title}</h1>
    <p>${text}</p>
    <ul>
      ${points.map((point) => html`<li>${point}</li>`)}
      ${Object.entries(links).map(([label, address]) => html`<li><a href="${address}">${label}</a></li>`)}
    </ul>
    ${content ?? ''}
  </article>`;

const CHOOSE_PLACE = html`<script>
  ${raw(`
    const places = [...document.querySelectorAll('article')];
    const choose = () => {
      const chosen = places.find(({ dataset }) => location.hash.startsWith(dataset.place)) ?? places[0];
      places.forEach((place) => { place.hidden = place !== chosen; });
      document.title = chosen.querySelector('h1').textContent;
    };
    choose();
    addEventListener('hashchange', choose);
  `)};
</script>`;
