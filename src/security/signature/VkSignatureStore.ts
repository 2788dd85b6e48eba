/*
 * Holds what the secret code panel shows and what the customer enters there. `showModal` prepares
 * the page, `handleVkSignUserInputs` keeps the input, and `vkSignParams` derives the signing
 * parameters from it. Hiding leaves the input in place, and only `resetVk` clears it.
 */
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import type { VkSignedParams } from './signing';
import { buildSummaryPage } from './summaryPage';

type Summary = { titre?: string; texte?: string; sasServicePrefix?: string };

/** State of the panel that asks for the secret code. */
export class VkSignatureStore {
  isVKVisible = false;
  showing = 0;
  /** HTML page above the keys. It describes the operation. */
  htmlContent: string | undefined = undefined;
  vkCryptocvcs: string | null = null;
  vkCodsec: readonly string[] | null = null;
  vkSasServicePrefix: string | undefined = undefined;

  constructor() {
    makeObservable(this, {
      isVKVisible: observable,
      showing: observable,
      htmlContent: observable,
      vkCryptocvcs: observable,
      vkCodsec: observableRef,
      vkSasServicePrefix: observable,
      vkSignParams: computed,
      showModal: action,
      hideModal: action,
      resetVk: action,
      handleVkSignUserInputs: action,
    });
  }

  /**
   * Undefined until both inputs are there. An empty `vkCryptocvcs` counts as missing, but an empty
   * `vkCodsec` list doesn't.
   */
  get vkSignParams(): VkSignedParams | undefined {
    return this.vkCodsec && this.vkCryptocvcs
      ? { codsec: this.vkCodsec, cryptocvcs: this.vkCryptocvcs, vk_op: 'sign' }
      : undefined;
  }

  /**
   * Doesn't clear earlier input. `SignatureStore.begin` does so beforehand, through `resetVk`.
   */
  showModal = ({ titre, texte, sasServicePrefix }: Summary): void => {
    this.showing++;
    this.isVKVisible = true;
    this.htmlContent = this.computeHtmlContent(titre, texte);
    this.vkSasServicePrefix = sasServicePrefix;
  };

  hideModal = (): void => {
    this.isVKVisible = false;
  };

  resetVk = (): void => {
    this.vkCryptocvcs = null;
    this.vkCodsec = null;
    this.htmlContent = undefined;
    this.vkSasServicePrefix = undefined;
  };

  handleVkSignUserInputs = (vkCryptocvcs: string, vkCodsec: readonly string[]): void => {
    this.vkCryptocvcs = vkCryptocvcs;
    this.vkCodsec = vkCodsec;
  };

  /**
   * `texte` wins and is used unchanged as the page: with 'A' and '<p>B</p>', the result is
   * '<p>B</p>' and the title is ignored. A title alone gets a built page, and with neither the
   * result is undefined.
   */
  computeHtmlContent(titre = '', texte = ''): string | undefined {
    return texte || (titre ? buildSummaryPage(titre) : undefined);
  }
}
