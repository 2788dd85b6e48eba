import { useMemo, type ComponentProps } from 'react';
import { HeaderRight } from '@/accounts/menu/HeaderRight';
import { WebViewScreen } from '@/web/webview/WebViewScreen';

type PageProps = ComponentProps<typeof WebViewScreen>;
type Props = Omit<PageProps, 'route'> & {
  route: PageProps['route'] & { params?: { idTechnique?: string } };
};

/** Page of the bank about one of the customer's products, with the account menu in its header. */
export const ProductPage = (props: Props) => {
  const { idTechnique } = props.route.params ?? {};
  const menu = useMemo(() => <HeaderRight idTechnique={idTechnique} />, [idTechnique]);
  return <WebViewScreen {...props} headerRight={menu} />;
};
