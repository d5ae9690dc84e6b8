/*
 * Frames one step of a method, with a number or label on the left and the caller's content filling
 * the rest. While the step is being written, the round badge gives way to a text and a full border
 * appears.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

/**
 * With `order` 0 the badge shows 1, and an active step reads "Step 1:". A `label` replaces either
 * of them.
 */
type MethodStepFrameProps = {
  /** From 0. */
  order: number;
  /** In place of the number. */
  label?: string;
  /** She is writing it. */
  isActive?: boolean;
  children: ReactNode;
};

/** A step of a recipe's method with its number. */
export const MethodStepFrame = ({ order, label, isActive, children }: MethodStepFrameProps) => (
  <View style={[styles.step, isActive ? styles.active : styles.line]}>
    {label || isActive ? (
      <AppText text={label ?? `Step ${order + 1}:`} weight={WEIGHT.SemiBold} />
    ) : (
      <View style={styles.badge}>
        <AppText text={order + 1} fontSize={FONT_SIZE.Xs} weight={WEIGHT.Bold} />
      </View>
    )}
    <View style={styles.text}>{children}</View>
  </View>
);

/**
 * Each step has a border of 1 on all sides, transparent at first. The two variants change only its
 * colour and corners, so the content does not move when a step becomes active.
 */
const styles = StyleSheet.create({
  step: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: SPACING.Xxs,
    paddingHorizontal: SPACING.Xxxs,
    paddingVertical: SPACING.Xxs,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  line: { borderBottomColor: GraysColour.LighterGray },
  active: { borderRadius: 5, borderColor: PrimaryColour.ActiveBlue },
  badge: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: GraysColour.BleakGray,
  },
  text: { flex: 1 },
});
