import { ENV } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { Platform } from 'react-native';

/**
 * Removes accents and all characters outside ASCII. Android doesn't send a request with such a header, and
 * some phones are called "Néo".
 */
const toHeaderText = (text: string): string => text.normalize('NFD').replaceAll(/[^ -~]/g, '');

const { APP_BUILD_VERSION, APP_VERSION, DEVICE_MODEL, OS_NAME, OS_VERSION, DEVICE_LOCALE } = ZQDeviceInfo;
const version = Platform.OS === 'ios' ? APP_BUILD_VERSION : APP_VERSION;
const product = `${ENV.userAgentPrefix}/${version}`;
const device = toHeaderText(`${DEVICE_MODEL}; ${OS_NAME} ${OS_VERSION}; ${DEVICE_LOCALE}`);

export const userAgent = `${product} (${device})`;
export const webviewUserAgent = `${product} (${device}; webkit)`;
