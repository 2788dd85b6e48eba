export { decryptResponseWithCaract, decryptWithEncryptionKey, decryptWithEncryptionKeyId } from './decrypt';
