import { createBank } from '../bank';

const SITE = 'https://bank.test';

test('fails at a path only as often as requested, and masks secrets in the log', async () => {
  const bank = createBank();
  await bank.fetch(`${SITE}/sandbox/fail`, {
    method: 'POST',
    body: JSON.stringify(['authent.json', { status: 503, times: 1 }]),
  });
  const signIn = () =>
    bank.fetch(`${SITE}/sec/jeton/authent.json`, { method: 'POST', body: 'cible=300&jeton=5e55' });

  expect((await signIn()).status).toBe(503);
  expect((await (await signIn()).json()).commun.raison).toBe('jeton_expire');
  expect(await (await bank.fetch(`${SITE}/sandbox/log`)).json()).toEqual(
    [503, 200].map((status) =>
      expect.objectContaining({
        status,
        parameters: { cible: '300', jeton: '***' },
        path: '/sec/jeton/authent.json',
      }),
    ),
  );
});

test('shows the fields of an unknown page as text, never as markup', async () => {
  const page = await createBank().fetch(
    `${SITE}/icd/pch/inconnue?question=${encodeURIComponent('<img src=x>')}`,
  );
  expect(await page.text()).toContain('<dd>&lt;img src=x&gt;</dd>');
});

test('changes fields of an answer, once or until the repair', async () => {
  const { fetch, switches } = createBank();
  const readStatus = async () =>
    (await (await fetch(`${SITE}/sec/jeton/authent.json`, { method: 'POST', body: 'cible=300' })).json())
      .commun;

  switches.changeAnswer('authent.json', { 'commun.statut': 'OK', 'commun.rows': [{ a: 1 }, { a: 1, b: 1 }] });
  switches.changeAnswer(
    'authent.json',
    { 'commun.rows.0': null, 'commun.rows.a': 2, 'commun.rows.b': null, 'commun.rows.c': null },
    { times: 1 },
  );
  expect(await readStatus()).toMatchObject({ statut: 'OK', rows: [null, { a: 2, b: null }] });
  expect(await readStatus()).toMatchObject({ statut: 'OK', rows: [{ a: 1 }, { a: 1, b: 1 }] });
  switches.repair();
  expect((await readStatus()).statut).toBe('NOK');
});

test('changes only answers in JSON, not pictures', async () => {
  const { fetch, switches } = createBank();
  switches.changeAnswer('', { 'commun.statut': 'OK' });
  const picture = await fetch(`${SITE}/sec/spacer.png`);
  expect([picture.status, picture.headers.get('content-type')]).toEqual([200, 'image/png']);
});
