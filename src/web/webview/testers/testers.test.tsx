import { runInNewContext } from 'node:vm';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { bridgeTemplates } from './bridgeTemplates';
import { BridgeTester } from './BridgeTester';

/**
 * Opens a page as a web view would, fills in its fields and submits it. Returns the pause and the call that
 * follows.
 */
const submit = (name: keyof typeof bridgeTemplates, values: Record<string, string>): unknown[] => {
  const calls: unknown[][] = [];
  // The selector is ignored, so the keys must be the field names of the page, in their order
  // there.
  const fields = Object.entries(values).map(([field, value]) => ({ name: field, value }));
  const page = {
    document: { body: { querySelectorAll: () => fields } },
    // `push` returns the new length, which is at least 1, so the callback runs at once, after its
    // pause was noted.
    setTimeout: (act: () => void, ms: number) => calls.push([ms]) && act(),
  };
  const [, script] = /<script>(.*?)<\/script>/s.exec(bridgeTemplates[name]) ?? [];
  // With `window` as the global object, functions set on it can be called by their bare names. The
  // application's function must be handed over before the submit, which calls it.
  runInNewContext(`var window = globalThis; ${script}; setNativeInteractionMethod(call); submit();`, {
    ...page,
    call: (...call: unknown[]) => calls.push(call),
  });
  return calls.flat();
};

test.each<[keyof typeof bridgeTemplates, Record<string, string>, string, string]>([
  ['getSasObject', {}, 'GETSASObject', '{}'],
  [
    'menuContextuel',
    { rubriques: ' ["Aide"] ', titre: 'Mes documents' },
    'menuContextuel',
    '{"rubriques":["Aide"],"titre":"Mes documents"}',
  ],
  ['selectionnerImage', { Array: '["camera"]' }, 'selectionnerImage', '["camera"]'],
  ['partnerTrackClick', { JSON: ' {"partner":"a"} ' }, 'partnerTrackClick', '{"partner":"a"}'],
])('%s sends the fields %j', (name, values, method, parameters) =>
  expect(submit(name, values)).toEqual([500, method, parameters]),
);

// The count includes the pages that the list leaves out.
test('a developer finds the page of a method by a part of its name', () => {
  const navigate = jest.fn();
  render(themeWrapper(<BridgeTester navigation={{ navigate } as never} />));
  expect(Object.keys(bridgeTemplates)).toHaveLength(61);
  fireEvent.changeText(screen.getByLabelText('Recherche :'), 'SIGNATUREo');
  fireEvent.press(screen.getByText('oob-signatureOOBV'));
  expect(navigate).toHaveBeenCalledWith('BridgeTesterWebView', {
    html: bridgeTemplates.signatureOOBV,
    label: 'oob-signatureOOBV',
  });
  expect(screen.queryByText('signature')).toBeNull();
});
