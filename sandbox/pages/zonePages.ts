import { html } from 'hono/html';
import { page } from './template';

/** Pages that hold a customer in a security zone. Each ends the zone with a call to the application. */
export const zonePages: Record<string, ReturnType<typeof page> | undefined> = {
  // For a visible zone.
  '/swm/zone-securite.html': page(
    'Vérification de sécurité',
    html`<h1>Vérification de sécurité</h1>
      <p>Nous avons remarqué une connexion inhabituelle à votre espace client. Est-ce bien vous ?</p>
      <button onclick="native_interaction_method('rejeuParcours', '{}')">C’est bien moi</button>`,
  ),
  // For a visible zone whose page closes itself and doesn't lead anywhere.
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
  // For a hidden zone, which ends by itself.
  '/swm/zone-masquee.html': page(
    'Vérification',
    html`<script>
      function setNativeInteractionMethod(callApplication) {
        callApplication('sortieZS', '{}');
      }
    </script>`,
  ),
};
