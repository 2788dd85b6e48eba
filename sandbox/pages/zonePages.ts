import { html } from 'hono/html';
import { page } from './template';

/** Pages to which the bank holds a customer in a security zone; each ends the zone by a call to the application. */
export const zonePages: Record<string, ReturnType<typeof page> | undefined> = {
  // For a zone that the customer sees.
  '/swm/zone-securite.html': page(
    'Vérification de sécurité',
    html`<h1>Vérification de sécurité</h1>
      <p>Nous avons remarqué une connexion inhabituelle à votre espace client. Est-ce bien vous ?</p>
      <button onclick="native_interaction_method('rejeuParcours', '{}')">C’est bien moi</button>`,
  ),
  // For one whose page closes itself, and leads nowhere.
  '/swm/zone-fermante.html': page(
    'Vérification de sécurité',
    html`<h1>Vérification de sécurité</h1>
      <p>Nous avons remarqué une connexion inhabituelle à votre espace client. Est-ce bien vous ?</p>
      <button
        onclick="native_interaction_method('sortieZS', '{}'); native_interaction_method('endWebview', '{}')"
      >
        C’est bien moi
      </button>
      <button onclick="native_interaction_method('endWebview', '{}')">Fermer</button>`,
  ),
  // For a hidden one, which ends by itself.
  '/swm/zone-masquee.html': page(
    'Vérification',
    html`<script>
      function setNativeInteractionMethod(callApplication) {
        callApplication('sortieZS', '{}');
      }
    </script>`,
  ),
};
