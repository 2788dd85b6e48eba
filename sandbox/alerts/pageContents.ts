/*
 * Builds the contents of the two alert pages, which both load the same list and differ only in
 * what they do with its rows.
 */
import { filledList } from '../pages/filledList';

const withAlerts = (act: string) => filledList(`'/icd/alerting/data/fil-alertes-authsec.json'`, act);

/** List of the alerts. Each leads to a page of its own. */
export const alertList = withAlerts(
  `rows.forEach(({ idAlerte, descriptifCourtAlerte }) =>
    add(descriptifCourtAlerte, '#fil-alertes/detail/' + idAlerte));`,
);

/**
 * Shows the alert whose id ends the hash. The slash in the comparison keeps alert 7 from matching
 * "/17".
 */
export const alertDetail = withAlerts(
  `const show = () => {
    const alert = rows.find(({ idAlerte }) => location.hash.endsWith('/' + idAlerte));
    list.replaceChildren();
    [alert?.libellePrestation, alert?.descriptifCourtAlerte, alert?.libelleCategTypeAlerte]
      .filter(Boolean).forEach((text) => add(text));
  };
  show();
  addEventListener('hashchange', show);`,
);
