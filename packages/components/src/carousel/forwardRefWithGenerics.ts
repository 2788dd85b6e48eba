import { forwardRef, type ReactNode, type Ref, type RefAttributes } from 'react';

/** `forwardRef` for components with a type parameter, such as a carousel of any items. */
export const forwardRefWithGenerics = forwardRef as <Handle, Props>(
  render: (props: Props, ref: Ref<Handle>) => ReactNode,
) => (props: Props & RefAttributes<Handle>) => ReactNode;
