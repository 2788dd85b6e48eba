import { Routes, type Navigation } from '@/shared/navigation/routes';
import { BridgeList } from './BridgeList';
import { bridgeTemplates } from './bridgeTemplates';

/** Leads developers to the pages that try the methods one by one. */
export const BridgeTester = ({ navigation }: { navigation: Navigation }) => (
  <BridgeList
    bridges={bridges}
    onNavigation={(html, label) => navigation.navigate(Routes.BridgeTesterWebView, { html, label })}
  />
);

type TemplateName = keyof typeof bridgeTemplates;

const OTHER_LABELS: Partial<Record<TemplateName, string>> = {
  activerVigilo: 'oob-activerVigilo',
  estEnrole: 'oob-estEnrole',
  getSasObject: 'GETSASObject',
  rotationPleinEcranTpl: 'rotationPleinEcran',
  signatureOOBV: 'oob-signatureOOBV',
};

/** The application has no method for them any more. */
const NOT_LISTED: ReadonlySet<TemplateName> = new Set<TemplateName>([
  'changementMotDePasse',
  'marquerClick',
  'marquerPage',
  'getAppHash',
  'startSmsRetriever',
  'annulerEnrolement',
  'getIdSSE',
  'getJetonActivation',
  'getNomTerminal',
  'getStatutActivation',
  'initEnrolement',
  'setCodeActivation',
  'setJetonActivation',
  'setNomTerminal',
]);

const bridges = (Object.keys(bridgeTemplates) as TemplateName[])
  .filter((name) => !NOT_LISTED.has(name))
  .map((name) => ({ label: OTHER_LABELS[name] ?? name, html: bridgeTemplates[name] }))
  .toSorted((one, other) => (one.label.toLowerCase() < other.label.toLowerCase() ? -1 : 1));
