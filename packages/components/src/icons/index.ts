export { Icon, type IconProps, type IconSource } from './Icon';
export { type IconName } from './icons';
