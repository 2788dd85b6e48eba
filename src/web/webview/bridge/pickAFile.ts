import { isIOS } from '@zq/core';
import { showSystemAlert } from '@zq/platform';
import { openCamera, openDocument, openImageLibrary, type PickedFile } from './fileSources';

/**
 * Lets the customer choose a file from the sources that a page names. Several words can mean the same source.
 */
export const pickAFile = async (
  sources?: readonly string[],
  cancellable = false,
): Promise<PickedFile | undefined> => actions[choseWitchAction(sources)](cancellable);

export const PICKER_ACTION = {
  openLibrary: 'openLibrary',
  openCamera: 'openCamera',
  openDocument: 'openDocument',
  imagePickerTwoChoices: 'imagePickerTwoChoices',
  libraryOrDocument: 'libraryOrDocument',
  cameraOrDocument: 'cameraOrDocument',
  threeChoices: 'threeChoices',
} as const;
type PickerAction = keyof typeof PICKER_ACTION;

export const choseWitchAction = (sources: readonly string[] = []): PickerAction => {
  const words = new Set(sources.map((word) => word.toLowerCase()));
  const code = SOURCE_WORDS.map((known) => (known.some((word) => words.has(word)) ? 1 : 0)).join('');
  return actionCodes[code] ?? 'threeChoices';
};

/** Words for the library, the camera and the documents. The digits in `actionCodes` have this order. */
const SOURCE_WORDS = [['cameraroll', 'camerarollwithcaptiva'], ['camera', 'camerawithcaptiva'], ['document']];

const actionCodes: Partial<Record<string, PickerAction>> = {
  '100': 'openLibrary',
  '010': 'openCamera',
  '001': 'openDocument',
  '110': 'imagePickerTwoChoices',
  '101': 'libraryOrDocument',
  '011': 'cameraOrDocument',
  '111': 'threeChoices',
};

/** Lets the customer choose among the sources whose flags are set. */
export const openAlerteThreeChoice = async (
  library: boolean,
  camera: boolean,
  document: boolean,
  cancelable = false,
): Promise<PickedFile | undefined> => {
  const choices: [isOffered: boolean, text: string, open: () => Promise<PickedFile | undefined>][] = [
    [camera, 'Ouvrir appareil photo', openCamera],
    [document, 'Ouvrir un document', openDocument],
    [library, 'Ouvrir la galerie', openImageLibrary],
  ];
  const answer = await showSystemAlert({
    title: 'Choisissez une option',
    isCancelable: cancelable,
    buttons: [
      ...choices.flatMap(([isOffered, text]) => (isOffered ? [{ text }] : [])),
      // An Android phone closes the dialog after a press beside it, so only an iPhone needs this button.
      ...(isIOS && cancelable ? [{ text: 'Annuler', isCancel: true }] : []),
    ],
  });
  return choices.find(([, text]) => text === answer)?.[2]();
};

const actions: Record<PickerAction, (cancellable: boolean) => Promise<PickedFile | undefined>> = {
  openLibrary: openImageLibrary,
  openCamera,
  openDocument,
  imagePickerTwoChoices: (cancellable) => openAlerteThreeChoice(true, true, false, cancellable),
  libraryOrDocument: (cancellable) => openAlerteThreeChoice(true, false, true, cancellable),
  cameraOrDocument: (cancellable) => openAlerteThreeChoice(false, true, true, cancellable),
  threeChoices: (cancellable) => openAlerteThreeChoice(true, true, true, cancellable),
};
