import { html, raw } from 'hono/html';

const withAlerts = (act: string) =>
  html`<ul></ul>
    <script>
      ${raw(`{
      const list = document.currentScript.previousElementSibling;
      const add = (text, address) => {
        const row = list.appendChild(document.createElement('li'));
        (address ? row.appendChild(document.createElement('a')) : row).textContent = text;
        if (address) row.firstChild.href = address;
      };
      fetch('/icd/alerting/data/fil-alertes-authsec.json')
        .then((answer) => answer.json())
        .then(({ donnees }) => { const alerts = donnees ?? []; ${act} });
    }`)};
    </script>`;

/** Each alert leads to its own page. */
export const alertList = withAlerts(
  `alerts.forEach(({ idAlerte, descriptifCourtAlerte }) =>
    add(descriptifCourtAlerte, '#fil-alertes/detail/' + idAlerte));`,
);

export const alertDetail = withAlerts(
  `const show = () => {
    const alert = alerts.find(({ idAlerte }) => location.hash.endsWith('/' + idAlerte));
    list.replaceChildren();
    [alert?.libellePrestation, alert?.descriptifCourtAlerte, alert?.libelleCategTypeAlerte]
      .filter(Boolean).forEach((text) => add(text));
  };
  show();
  addEventListener('hashchange', show);`,
);
