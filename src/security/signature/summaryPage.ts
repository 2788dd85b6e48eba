/** Returns a page that only names the operation, for those without a description of their own. */
export const buildSummaryPage = (titre: string): string => {
  const title = escapeHtml(titre);
  return `<!DOCTYPE html>
<html lang="fr">
  <head>
    <meta charset="utf-8">
    <title>Validation</title>
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
    <meta name="format-detection" content="telephone=no">
    <style>
      * { -webkit-tap-highlight-color: transparent; }
      body {
        width: 100%;
        height: 100%;
        margin: 0;
        color: #000;
        font-family: 'Source Sans Pro', Arial, Helvetica, sans-serif;
      }
    </style>
  </head>
  <body>
    <div id="natif-settings" data-natif-hasBack="true" data-natif-title="${title}"></div>
    <p>Action: ${title}</p>
  </body>
</html>`;
};

const REFERENCES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** Escapes a text for HTML, even for an attribute. */
const escapeHtml = (text: string): string => text.replace(/[&<>"']/g, (character) => REFERENCES[character]);
