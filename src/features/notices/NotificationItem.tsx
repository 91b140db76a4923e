/*
 * Draws one row of the notice list: picture, title, age and text, with a delete button beside
 * them. `useRow` supplies the animated values, the pan handlers and the removal. In return the row
 * gives it callbacks that tell the list when to stop scrolling and which id to drop.
 */
import { memo, useState } from 'react';
import { Animated, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import type { Notice } from '../../api/records';
import { DateHelper } from '../../helpers/DateHelper';
import { translate } from '../../i18n';
import { date } from '../../platform/dates';
import { AppColors, Responsive, TrivonaView } from '../../ui';
import { NotificationCardParts } from '../../widgets/notices';
import { NoticePicture } from './NoticePicture';
import { leadsSomewhere, textOf } from './notice';
import { useRow } from './useRow';

const { Row, CardContainer, DeleteBtn, TextContent } = NotificationCardParts;
const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  // In browsers, only vertical movements scroll the list. Horizontal ones move the row.
  row: { touchAction: 'pan-y' } as ViewStyle,
  press: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rh(80),
    gap: rw(12),
    paddingHorizontal: rw(16),
    paddingVertical: rh(12),
  },
  // As wide as the widest picture, so that the texts are aligned.
  picture: { width: rw(54), alignItems: 'center' },
  texts: { flex: 1 },
  firstLine: { flexDirection: 'row', alignItems: 'baseline', gap: rw(8) },
  title: { flex: 1 },
  age: { color: AppColors.pumpkinOrange },
});

interface NotificationItemProps {
  data?: Notice;
  animationDelay?: number;
  filterOnDelete: (id: Notice['id']) => void;
  setScrollEnabledState: (isEnabled: boolean) => void;
  onPress: (notice: Notice) => void;
}

function Item({ data, ...props }: NotificationItemProps & { data: Notice }) {
  // Worked out once, when the row mounts, so the age doesn't advance while the row stays mounted.
  const [age] = useState(() => DateHelper.getDuration(data.createdAt, date()));
  const row = useRow({
    delay: props.animationDelay,
    // The flag is turned round: a drag that begins switches the list's scrolling off, and one that
    // ends switches it on again.
    onDrag: (isDragged) => props.setScrollEnabledState(!isDragged),
    // Hands over the id alone, so the list drops every notice that shares it, not just this row.
    onDeleted: () => props.filterOnDelete(data.id),
  });
  // The entrance moves the row vertically and the drag moves it horizontally. As separate
  // transforms they can run at the same time without overwriting each other.
  const moving = { opacity: row.fadeIn, transform: [{ translateY: row.slideInUp }, { translateX: row.pan }] };
  return (
    <Animated.View {...row.panHandlers} style={[styles.row, moving]}>
      <Row>
        <CardContainer>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityActions={[{ name: 'delete', label: translate('NotificationCenter.delete') }]}
            onAccessibilityAction={row.remove}
            activeOpacity={0.7}
            disabled={!leadsSomewhere(data)}
            style={styles.press}
            onPress={() => props.onPress(data)}
          >
            <TrivonaView style={styles.picture}>
              <NoticePicture notice={data} />
            </TrivonaView>
            <TrivonaView style={styles.texts}>
              <TrivonaView style={styles.firstLine}>
                <TextContent type="title" style={styles.title}>
                  {data.title}
                </TextContent>
                <TextContent type="time" style={styles.age}>
                  {age}
                </TextContent>
              </TrivonaView>
              <TextContent type="subTitle" numberOfLines={2}>
                {textOf(data)}
              </TextContent>
            </TrivonaView>
          </TouchableOpacity>
        </CardContainer>
        <DeleteBtn
          animatedStyle={{ width: row.scaleFullWidth, opacity: row.btnFadeIn }}
          onPress={row.remove}
        />
      </Row>
    </Animated.View>
  );
}

/**
 * The check for `data` sits out here because `Item` reads `data.createdAt` in its first hook.
 * `memo` compares props shallowly, so the list must pass callbacks that keep their identity, or
 * the rows render again with it.
 */
export const NotificationItem = memo(({ data, ...props }: NotificationItemProps) =>
  data ? <Item data={data} {...props} /> : null,
);
