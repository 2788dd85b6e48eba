/*
 * Checks the phone's `Camera` with a plain element in place of the native view, so that the tests
 * can fire its events by hand.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Camera } from './Camera';

jest.mock('expo-camera', () => ({ CameraView: 'CameraView' }));

const picture = () => screen.UNSAFE_getByType('CameraView' as never);

// An iPhone's event has no `raw`, so `data` must take its place.
test.each([
  // Android's `data` is a readable form of the code, without its marks.
  ['Android', { data: '//wero.test/p/1', raw: 'MEBKM:TITLE:Wero;URL://wero.test/p/1;;' }],
  ['an iPhone', { data: 'MEBKM:TITLE:Wero;URL://wero.test/p/1;;' }],
])('reads the whole text of a code on %s', (_, code) => {
  const onRead = jest.fn();
  render(<Camera isTorchOn={false} onRead={onRead} />);
  fireEvent(picture(), 'barcodeScanned', code);
  expect(onRead).toHaveBeenCalledWith('MEBKM:TITLE:Wero;URL://wero.test/p/1;;');
});

// An error from the view must not remove it, or the customer would lose a working picture.
test('stays open after a fault that the phone has already mended', () => {
  render(<Camera isTorchOn={false} />);
  fireEvent(picture(), 'mountError', { message: 'Camera session was reset' });
  expect(picture()).toBeTruthy();
});
