export { decryptResponseWithCaract, decryptWithEncryptionKeyId } from './decrypt';
