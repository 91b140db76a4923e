import Svg, { Path, type SvgProps } from 'react-native-svg';

/** One outline with the attributes that SVG itself has. */
export interface Shape {
  d: string;
  fill: string;
  fillRule?: 'evenodd';
  stroke?: string;
  strokeWidth?: number | string;
  strokeLinecap?: 'round';
  strokeLinejoin?: 'round';
  opacity?: number;
}

export type CanvasProps = Omit<SvgProps, 'fill' | 'stroke' | 'strokeWidth' | 'children'> & {
  shapes: Shape[];
};

export const Canvas = ({ shapes, ...others }: CanvasProps) => (
  <Svg {...others}>
    {shapes.map((shape) => (
      <Path key={shape.d} {...shape} />
    ))}
  </Svg>
);
