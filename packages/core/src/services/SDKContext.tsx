/*
 * Gives the screens below a provider the configuration and two service builders made from it.
 * `SDKProvider` keeps one base address as state, so `setZqSiteBaseUrl` leads to a new builder and
 * a new context value, which `useSDKContext` hands to the screens.
 */
import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';
import type { AppType } from '../utils/device';
import { ServiceBuilder } from './ServiceBuilder';

export type SDKConfiguration = {
  oobSiteBaseUrl: string;
  oobCertSnLastChar: string;
  zqSiteBaseUrl: string;
  zqWebsiteBaseUrl: string;
  userAgent: string;
  webviewUserAgent: string;
  acceptLanguage: string;
  appType: AppType;
};

type SDKContextValue = SDKConfiguration & {
  serviceBuilder: ServiceBuilder;
  oobServiceBuilder: ServiceBuilder;
  setZqSiteBaseUrl: (baseUrl: string) => void;
};

export const SDKContext = createContext<SDKContextValue | null>(null);

/** Provider of the bank's addresses and service builders for the screens of the packages. */
export const SDKProvider = ({ config, children }: { config: SDKConfiguration; children: ReactNode }) => {
  // `config` supplies only the first address. If a later `config` has another one, the state keeps
  // the old address.
  const [zqSiteBaseUrl, setZqSiteBaseUrl] = useState(config.zqSiteBaseUrl);
  // Keeps the same builders between renders. A `config` object written inline would be new on each
  // render and rebuild both.
  const value = useMemo(
    () => ({
      ...config,
      zqSiteBaseUrl,
      setZqSiteBaseUrl,
      serviceBuilder: new ServiceBuilder(zqSiteBaseUrl),
      oobServiceBuilder: new ServiceBuilder(config.oobSiteBaseUrl),
    }),
    [config, zqSiteBaseUrl],
  );
  return <SDKContext.Provider value={value}>{children}</SDKContext.Provider>;
};

export const useSDKContext = (): SDKContextValue => {
  const value = useContext(SDKContext);
  if (!value) {
    throw new Error('useSDKContext needs an SDKProvider above it');
  }
  return value;
};
