/*
 * Keeps the name and the `seaId` of this device in React state and copies them to the enrollment
 * store. `readTerminal` fills both after mounting. Later, `update` and `pushName` send a new name
 * to the SDK and call `keepName` only after an OK, so a failed call leaves the former name in both
 * places.
 */
import { OobSDKWrapper, OobSdkReturnCode } from '@zq/oob-sdk';
import { useCallback, useEffect, useState } from 'react';
import { useStores } from '@/shared/store/access';
import { answerOf } from './useSdkAnswer';

type Terminal = { name?: string; seaId?: string };

/**
 * Returns `[name, seaId, update, pushName]` for this device. `update` renames a registered device. `pushName`
 * names it during its activation.
 */
export const useTerminalName = () => {
  const { oobEnrollment } = useStores();
  const [{ name, seaId }, setTerminal] = useState<Terminal>({});

  const keepName = useCallback(
    (newName: string) => {
      oobEnrollment.setTerminalName(newName);
      setTerminal((terminal) => ({ ...terminal, name: newName }));
    },
    [oobEnrollment],
  );

  useEffect(() => {
    // Drops an answer that arrives after the screen has gone.
    let isWanted = true;
    void readTerminal().then((terminal) => {
      if (!isWanted || !terminal) {
        return;
      }
      oobEnrollment.setTerminalName(terminal.name);
      // Without a `seaId`, the store keeps the one it has, while the state below takes undefined.
      if (terminal.seaId) {
        oobEnrollment.setSeaId(terminal.seaId);
      }
      setTerminal(terminal);
    });
    return () => {
      isWanted = false;
    };
  }, [oobEnrollment]);

  const update = useCallback(
    async (newName: string, onDone: (isDone: boolean) => void): Promise<void> => {
      // Without a `seaId`, nothing is sent and `onDone` gets false.
      const answer = seaId ? await answerOf(OobSDKWrapper.updateSSEInfo(newName, seaId)) : undefined;
      const isDone = answer?.sdkReturnCode === OobSdkReturnCode.OK;
      if (isDone) {
        keepName(newName);
      }
      onDone(isDone);
    },
    [keepName, seaId],
  );

  const pushName = useCallback(
    async (newName: string, onDone: (sdkReturnCode: string) => void): Promise<void> => {
      const { sdkReturnCode } = await answerOf(OobSDKWrapper.pushTerminalNameActivationData(newName));
      if (sdkReturnCode === OobSdkReturnCode.OK) {
        keepName(newName);
      }
      onDone(sdkReturnCode);
    },
    [keepName],
  );

  return [name, seaId, update, pushName] as const;
};

const readTerminal = async () => {
  const answer = await answerOf(OobSDKWrapper.retrieveSSEInfo(['terminalName', 'seaId']));
  const defaultName = await OobSDKWrapper.getNomTerminal();
  if (answer.sdkReturnCode !== OobSdkReturnCode.OK) {
    return undefined;
  }
  // Values are read by position, in the order they were asked for, and each key is checked. A
  // first entry of 'terminalName' with 'Unknown' gives the default name.
  const [first, second] = answer.sdkDataResponseList ?? [];
  const isNamed = first?.key === 'terminalName' && first.value !== 'Unknown';
  return {
    name: isNamed ? first.value : defaultName,
    seaId: second?.key === 'seaId' ? second.value : undefined,
  };
};
