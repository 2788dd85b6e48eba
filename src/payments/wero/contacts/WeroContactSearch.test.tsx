/*
 * Checks that Arabic digits reach both callbacks as Latin ones. `WeroContactSearch` passes on the
 * text it receives, so the conversion is expected from `SearchInput`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { WeroContactSearch } from './WeroContactSearch';

test('looks for a phone number that is typed with Arabic digits', () => {
  const onSearch = jest.fn();
  const onSearchEPI = jest.fn();
  const search = { onSearch, onSearchEPI, onPressQRCode: jest.fn(), isSearchEPIOffered: true };
  render(themeWrapper(<WeroContactSearch {...search} />));
  fireEvent.changeText(screen.getByLabelText('Nom, n° de tel ou email'), '٠٦ ١٢ ٣٤ ٥٦ ٧٨');
  fireEvent.press(screen.getByRole('button', { name: 'Rechercher dans Wero' }));
  expect(onSearch).toHaveBeenLastCalledWith('06 12 34 56 78');
  // Nothing is awaited after the press, so submitting must validate and call back synchronously.
  expect(onSearchEPI).toHaveBeenCalledWith('06 12 34 56 78');
});
