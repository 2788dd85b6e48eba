/*
 * Lets the registered application itself release the held request: the bank's log must stay empty
 * until the component is rendered, and then show the request without a session.
 */
import { render, waitFor } from '@testing-library/react-native';
import { ENV, Fetcher } from '@zq/core';
import { AppRegistry } from 'react-native';
import { connectToBank } from '../../sandbox/testing';

test('a request of the start itself waits until the window has removed the cookies of an earlier run', async () => {
  const bank = connectToBank();
  bank.signIn('10000001');
  // The spy has to precede `./start`, because the component is taken from the recorded call.
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  require('./start');
  void Fetcher.fetch(`${ENV.zqSiteBaseUrl}/sec/log.json`);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(bank.log()).toEqual([]);

  const Application = register.mock.calls[0][1]();
  render(<Application />);
  await waitFor(() => expect(bank.log()).toMatchObject([{ path: '/sec/log.json', session: null }]));
});
