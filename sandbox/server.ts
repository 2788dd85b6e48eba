/*
 * Starts the sandbox bank from the command line and prints its address, followed by the demo
 * customers unless the gallery was asked for.
 */
import { parseArgs } from 'node:util';
import { serveBank } from './serveBank';

const USUAL_PORT = 4000;

const { values } = parseArgs({
  options: { port: { type: 'string' }, web: { type: 'string' }, gallery: { type: 'boolean' } },
});

const open = async () => {
  // An empty variable becomes undefined too, so that the default address of `serveBank` applies.
  const settings = { web: values.web, address: process.env.BANK_ADDRESS || undefined };
  // A port given by the user is binding, and a failure to open it ends the start. Only the usual
  // port falls back to any free one.
  const { bank, url } = await (values.port
    ? serveBank({ ...settings, port: Number(values.port) })
    : serveBank({ ...settings, port: USUAL_PORT }).catch(() => serveBank(settings)));

  if (values.gallery) {
    console.log(`\nLa galerie des composants est ouverte : ${url}\nCtrl+C la ferme.`);
    return;
  }
  console.log(`\nLa banque est ouverte : ${url}\n`);
  console.log('Clients de démonstration (numéro client, code secret) :');
  for (const { number, secretCode, name, about } of bank.world.customers) {
    console.log(`  ${number}  ${secretCode}  ${name}, ${about}`);
  }
  console.log(`\nLes SMS que la banque envoie : ${url}/sandbox/messages`);
  console.log('Trois codes faux de suite bloquent un client. Ctrl+C ferme la banque.');
};

open().catch((error: unknown) => {
  console.error(error);
  // Reports the failure to the shell, but lets the process end by itself.
  process.exitCode = 1;
});
