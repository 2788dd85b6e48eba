/*
 * Finds the application that a refused customer should use instead, with its name, button text and
 * store pages. `EchecAuthentErrorModal` first asks `isPortalAction`, and only then does
 * `ErrorPortalComponent` read the details with `getPortal`. `getOwnName` names the application
 * that is running.
 */
import { entStorePages, priStorePages, proStorePages, type StorePages } from './settings';

type Portal = { destination: string; download: string; storePages: StorePages };

/**
 * Stands apart from the map because `getPortal` also falls back on it.
 */
const PORTAL_PRI: Portal = {
  destination: "Z'Idade ZQ (clients Particuliers)",
  download: "Télécharger Z'Idade ZQ",
  storePages: priStorePages,
};

/** The bank's applications, by the `action` of the refusal that sends a customer there. */
const portals = new Map<string | null | undefined, Portal>([
  ['PORTAL_PRI', PORTAL_PRI],
  [
    'PORTAL_PRO',
    {
      destination: "Z'Idade ZQ PRO (clients Professionnels)",
      download: "Télécharger Z'Idade ZQ PRO",
      storePages: proStorePages,
    },
  ],
  [
    'PORTAL_ENT',
    {
      destination: "Z'Idade Tresoral Net (clients Entreprises)",
      download: "Obtenir Z'Idade Tresoral Net",
      storePages: entStorePages,
    },
  ],
]);

/**
 * A missing action has no entry, so null and undefined give false.
 */
export const isPortalAction = (action?: string | null): boolean => portals.has(action);
export const getPortal = (action?: string | null): Portal => portals.get(action) ?? PORTAL_PRI;

/**
 * PRI is absent, since `getOwnName` falls back on the name for private customers.
 */
const ownNames: Record<string, string> = {
  PRO: "Z'Idade ZQ PRO",
  ENT: "Z'Idade Tresoral Net",
  SAE: "Z'Idade Gardiq Tresoral Net",
};

/** Returns the name of this application for the customer. */
export const getOwnName = (appType: string): string => ownNames[appType] ?? "Z'Idade dédiée aux Particuliers";
