import { html } from 'hono/html';

/** Stands for a page that the sandbox does not have: shows the address and the fields that it was given. */
export const stubPage = (path: string, fields: Record<string, string>) => {
  const rows = Object.entries(fields).map(
    ([name, value]) =>
      html`<div>
        <dt>${name}</dt>
        <dd>${value}</dd>
      </div>`,
  );
  return html`<!doctype html>
    <html lang="fr">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>Espace client</title>
        ${STYLE}
      </head>
      <body>
        <main>
          <span class="mark" aria-hidden="true">ZQ</span>
          <h1>Espace client</h1>
          <p>Cette page n'existe pas dans la banque de démonstration. L'application l'a demandée ainsi :</p>
          <dl>
            <div>
              <dt>Adresse</dt>
              <dd>${path}<span id="place"></span></dd>
            </div>
            ${rows}
          </dl>
        </main>
        <script>
          document.getElementById('place').textContent = location.hash;
        </script>
      </body>
    </html>`;
};

const STYLE = html`<style>
  * {
    box-sizing: border-box;
  }
  body {
    margin: 0;
    padding: 24px 16px;
    background: #fbfbfb;
    color: #010035;
    font:
      16px/1.5 'Source Sans 3',
      'Source Sans Pro',
      system-ui,
      sans-serif;
  }
  main {
    max-width: 560px;
    margin: auto;
    padding: 24px;
    border-radius: 8px;
    background: #fff;
    box-shadow: 0 1px 6px rgba(1, 0, 53, 0.12);
  }
  .mark {
    display: inline-block;
    padding: 4px 8px;
    background: #e9041e;
    color: #fff;
    font-weight: 700;
  }
  h1 {
    margin: 16px 0 8px;
    font-size: 22px;
    line-height: 1.25;
  }
  p {
    margin: 0 0 16px;
    color: #545454;
  }
  dl {
    margin: 0;
  }
  dl > div {
    padding: 10px 0;
    border-top: 1px solid #efefef;
  }
  dt {
    color: #747374;
    font-size: 13px;
  }
  dd {
    margin: 0;
    overflow-wrap: anywhere;
  }
</style>`;
