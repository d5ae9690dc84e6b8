/*
 * Renders texts and headings on top of BaseText in the older styles. Content comes from the
 * children or from `text`, and without content nothing is rendered, so no empty line takes up
 * room.
 */
import { Styles } from '@/design/styles';
import { BaseText, type BaseTextProps } from '@/design/text';
import { FONT_SIZES, type Size } from './Size';

export type TextRProps = BaseTextProps & {
  /** What is shown, if it does not stand between the tags. */
  text?: string | number;
  bold?: boolean;
  semiBold?: boolean;
  xtraBold?: boolean;
};
export type AppTextProps = TextRProps & {
  thin?: boolean;
  centered?: boolean;
  /** The base size when absent. */
  size?: Size;
};

/**
 * The default applies only to undefined: children of null hide the text even when `text` is given.
 * In the style array later entries win, so `size` beats the flags and `style` beats everything.
 */
export function AppText({
  text,
  children = text,
  thin,
  bold,
  semiBold,
  xtraBold,
  centered,
  size,
  style,
  ...props
}: AppTextProps) {
  if (isEmpty(children)) return null;
  return (
    <BaseText
      {...props}
      style={[
        Styles.text,
        Styles.textNavy,
        thin && Styles.thin,
        bold && Styles.bold,
        semiBold && Styles.semiBold,
        xtraBold && Styles.extraBold,
        centered && Styles.textCenter,
        size && { fontSize: FONT_SIZES[size] },
        style,
      ]}
    >
      {children}
    </BaseText>
  );
}

export const TextR = (props: TextRProps) => <AppText {...props} />;

export function H3({ text, children = text, style, ...props }: BaseTextProps & { text?: string }) {
  if (isEmpty(children)) return null;
  return (
    <BaseText role="heading" {...props} style={[Styles.h3, Styles.textNavy, style]}>
      {children}
    </BaseText>
  );
}

/**
 * Zero is content, so a count of 0 is shown, while '', null and false are not.
 */
const isEmpty = (content: React.ReactNode) => !content && content !== 0;
