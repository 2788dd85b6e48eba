/*
 * Shows a small page with one field, whose button posts the typed text as it stands, not as JSON.
 * `openTyped` takes this message, asks the system whether it can open the link, and then hands it
 * to `openLink`. A failure at either step ends in the same error dialog with its own text.
 */
import { Modal } from '@zq/components';
import { WebView, openLink } from '@zq/platform';
import { Linking } from 'react-native';

/** Page on which a developer types a link. It opens as if another application had sent it. */
export const AppLinkTester = () => (
  <WebView source={{ html: PAGE }} title="AppLinkTester" onMessage={(url) => void openTyped(url)} />
);

const openTyped = async (url: string) => {
  // A rejected check counts as a no, so a malformed link gets a message too, not an unhandled
  // rejection.
  if (!(await Linking.canOpenURL(url).catch(() => false))) {
    showError('Url non supportée');
    return;
  }
  await openLink(url).catch(() => showError('Url non valide'));
};

const showError = (message: string) =>
  Modal.show({
    uniqueID: 'SocleWebview_AppLinkTester',
    modalKind: 'error',
    modalProps: { isVisible: true },
    modalChildren: message,
    contentProps: { primaryButton: { text: 'Fermer' } },
  });

const PAGE = `<!doctype html>
<html lang="fr">
  <head>
    <meta charset="utf-8">
    <title>AppLinkTester</title>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>
      body { margin: 16px; font: 16px/1.5 'Source Sans 3', 'Source Sans Pro', system-ui, sans-serif; color: #010035; }
      input { box-sizing: border-box; width: 100%; min-height: 44px; padding: 8px; font: inherit; }
      button { display: block; margin: 24px auto; min-height: 44px; padding: 0 32px; font: inherit; }
    </style>
  </head>
  <body>
    <label for="url">Votre url :</label>
    <input id="url" autocapitalize="off" autocorrect="off" autocomplete="off">
    <button onclick="window.ReactNativeWebView.postMessage(document.getElementById('url').value)">Submit</button>
  </body>
</html>`;
