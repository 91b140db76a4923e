import { createElement, memo } from 'react';
import { type IconKey, iconKeys } from './icons/drawings';
import { Icon, type IconComponent, type IconProps } from './icons/Icon';

export type { IconKey } from './icons/drawings';
export type { IconComponent, IconProps } from './icons/Icon';

export const SVG = Object.fromEntries(
  iconKeys.map((icon): [IconKey, IconComponent] => [
    icon,
    memo((props: IconProps) => createElement(Icon, { ...props, icon })),
  ]),
) as Record<IconKey, IconComponent>;
