import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { hexToRGB } from '../../helpers/numbers';
import { FontFamilies, getIndianNumber } from '../../i18n';
import { AppColors, LeftToRight, TrivonaText, TrivonaView } from '../../ui';
import { Canvas, type Shape } from '../../ui/assets/icons/Canvas';
import { type Area, gridPath, heightAt, linePath, middleOf, pitchOf } from './geometry';

const GRID = '#f3f3f3';
const GAP = 6;
const LINE_HEIGHT = 1.9;
/** The average width of a letter, as a share of the font size. */
const LETTER = 0.6;
/** The distance between turned labels, as a share of the font size. */
const TURNED_ROOM = 2.2;

const styles = StyleSheet.create({
  root: { backgroundColor: '#fff' },
  label: { position: 'absolute', color: AppColors.dimGray, fontFamily: FontFamilies.CairoRegular },
  centred: { textAlign: 'center' },
  latest: { fontFamily: FontFamilies.CairoBold },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  turned: { transform: [{ rotate: '90deg' }] },
});

export interface PlotLook {
  width: number;
  height: number;
  rotation: 0 | 90;
  font: number;
}

const widthOf = (text: string, font: number) => Math.ceil(text.length * font * LETTER);
const longest = (texts: string[], font: number) => Math.max(0, ...texts.map((text) => widthOf(text, font)));

/** The area that the labels on both axes leave for the values. */
export function areaOf(look: PlotLook, labels: string[], levels: string[], top = 16): Area {
  const { width, height, rotation, font } = look;
  const below = rotation ? Math.min(longest(labels, font) + 2 * GAP, height / 3) : font * LINE_HEIGHT + GAP;
  return { left: longest(levels, font) + 3 * GAP, top, right: width - 2 * GAP, bottom: height - below - GAP };
}

interface PlotProps extends PlotLook {
  area: Area;
  /** How many values share the lower axis. */
  count: number;
  labels: string[];
  /** The index of the newest value, which has the bold label. */
  latest?: number;
  /** The texts at the grid lines, from the bottom up. */
  levels: string[];
  themeColor: string;
  shapes: Shape[];
  /** What the values are, for screen readers. */
  label?: string;
  /**
   * What screen readers say instead of the drawing. Empty for a chart without values, which they don't treat as a
   * picture.
   */
  description: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Grid, axes and labels around a drawing. Charts run from left to right in every language. */
export function Plot(props: PlotProps) {
  const { area, count, labels, levels, width, height, rotation, font, themeColor } = props;
  /** The label that is never left out. */
  const anchor = props.latest ?? labels.length - 1;
  const size = { width, height };
  const text = { fontSize: font, lineHeight: Math.ceil(font * LINE_HEIGHT) };
  const pitch = pitchOf(area, count);
  /** Only one label in this many is shown, or they would overlap. Turned ones need more space to be readable. */
  const every = Math.max(1, Math.ceil((rotation ? font * TURNED_ROOM : longest(labels, font)) / pitch));
  const room = pitch * every + 4;
  const space = height - area.bottom - GAP;

  const placeOf = (index: number) => {
    const x = middleOf(area, count, index);
    if (!rotation) return { top: area.bottom + GAP / 2, left: x - room / 2, width: room };
    return { top: area.bottom + GAP + (space - text.lineHeight) / 2, left: x - space / 2, width: space };
  };
  const axes = linePath([
    { x: area.left, y: area.top },
    { x: area.left, y: area.bottom },
    { x: area.right, y: area.bottom },
  ]);
  return (
    <TrivonaView
      {...(props.description && {
        accessible: true,
        accessibilityRole: 'image',
        accessibilityLabel: [props.label, props.description].filter(Boolean).join(': '),
      })}
      style={[styles.root, size, props.style]}
    >
      <LeftToRight style={size}>
        <Canvas
          {...size}
          viewBox={`0 0 ${width} ${height}`}
          shapes={[
            { d: gridPath(area, levels.length), fill: 'none', stroke: GRID, strokeWidth: 1 },
            { d: axes, fill: 'none', stroke: hexToRGB(themeColor, 0.2), strokeWidth: 1 },
            ...props.shapes.filter(({ d }) => d),
          ]}
        />
        {levels.map((level, index) => (
          <TrivonaText
            // biome-ignore lint/suspicious/noArrayIndexKey: several levels may have an empty text
            key={index}
            style={[
              styles.label,
              styles.right,
              text,
              { left: 0, width: area.left - GAP },
              { top: heightAt(area, index / (levels.length - 1)) - text.lineHeight / 2 },
            ]}
          >
            {getIndianNumber(level)}
          </TrivonaText>
        ))}
        {labels.map(
          (label, index) =>
            (anchor - index) % every === 0 && (
              <TrivonaText
                // biome-ignore lint/suspicious/noArrayIndexKey: two values may have the same label
                key={index}
                numberOfLines={1}
                style={[
                  styles.label,
                  text,
                  index === props.latest && styles.latest,
                  rotation ? [styles.left, styles.turned] : styles.centred,
                  placeOf(index),
                ]}
              >
                {getIndianNumber(label)}
              </TrivonaText>
            ),
        )}
        {props.children}
      </LeftToRight>
    </TrivonaView>
  );
}
