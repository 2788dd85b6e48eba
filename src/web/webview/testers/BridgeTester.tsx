/*
 * Lists the HTML pages of `bridgeTemplates` and opens the chosen one in the web view screen, with
 * its page and label as route parameters. The rows are built once, when the module loads.
 */
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { BridgeList } from './BridgeList';
import { bridgeTemplates } from './bridgeTemplates';

/** List of the developers' test pages for the methods that web pages can call. */
export const BridgeTester = ({ navigation }: { navigation: Navigation }) => (
  <BridgeList
    bridges={bridges}
    onNavigation={(html, label) => navigation.navigate(Routes.BridgeTesterWebView, { html, label })}
  />
);

type TemplateName = keyof typeof bridgeTemplates;

/**
 * Changes only the label: the page is still found by its key, and the page of `activerVigilo`
 * still calls activerVigilo, without the prefix.
 */
const OTHER_LABELS: Partial<Record<TemplateName, string>> = {
  activerVigilo: 'oob-activerVigilo',
  estEnrole: 'oob-estEnrole',
  getSasObject: 'GETSASObject',
  rotationPleinEcranTpl: 'rotationPleinEcran',
  signatureOOBV: 'oob-signatureOOBV',
};

/** Test pages for methods that the application no longer has. */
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

/**
 * Compares in lower case, because capitals would otherwise put GETSASObject before all other
 * labels. Here it falls between getProfilTiers and getTrackingContextData.
 */
const bridges = (Object.keys(bridgeTemplates) as TemplateName[])
  .filter((name) => !NOT_LISTED.has(name))
  .map((name) => ({ label: OTHER_LABELS[name] ?? name, html: bridgeTemplates[name] }))
  .toSorted((one, other) => (one.label.toLowerCase() < other.label.toLowerCase() ? -1 : 1));
