import { RemoteField, useSDKContext, type RemoteData } from '@zq/core';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { KeyboardKind } from '../keyboard/VirtualKeyboard';
import { buildGenCryptoService, type Keypad } from './genCrypto';

/** Returns `[keypad, reload]`. `reload` fetches a new keypad. The component must be an observer. */
export const useGenCryptoState = (
  kind: KeyboardKind = 'SAS',
  prefix?: string,
): [keypad: RemoteData<Keypad>, reload: () => void] => {
  const { serviceBuilder, oobServiceBuilder } = useSDKContext();
  const builder = kind === 'SAS' ? serviceBuilder : oobServiceBuilder;
  const genCrypto = useMemo(() => buildGenCryptoService(builder, prefix), [builder, prefix]);
  const [field] = useState(() => new RemoteField<Keypad>());

  const leaving = useRef<AbortController>(undefined);

  const reload = useCallback(
    () => void field.load(() => genCrypto(undefined, { signal: leaving.current?.signal })),
    [field, genCrypto],
  );
  useEffect(() => {
    const controller = new AbortController();
    leaving.current = controller;
    reload();
    return () => {
      // After the customer has left, a failure must show no message. They could take it for a failure
      // of the next operation.
      controller.abort();
      field.reset();
    };
  }, [field, reload]);

  return [field.data, reload];
};
