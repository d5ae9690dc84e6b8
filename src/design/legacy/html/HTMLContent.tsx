/*
 * Turns HTML into native views. `readHtml` splits the content into blocks; rules and images are
 * drawn directly, while a text block becomes a Paragraph around its runs. Runs with a tag go to
 * OwnTagText and the others to MarkedText. Paragraph and OwnTagText share one flattened base
 * style, from which they take their sizes.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { pallette, Styles } from '@/design/styles';
import { AppText, type FONT_SIZE, WEIGHT } from '@/design/text';
import { BaseText } from '@/design/text/BaseText';
import { PrimaryColour, SecondaryColour } from '@/design/theme';
import { unbroken } from '@/helpers/texts';
import { openExternal } from '@/platform/openExternal';
import { AuthorStar } from '../AuthorStar';
import { HtmlImage } from './HtmlImage';
import { type Run, readHtml, type TextBlock } from './readHtml';

type HTMLContentProps = {
  content?: string | null;
  /** Called by the "Read More" and "Read Less" at the end of a text. */
  onMoreText?: () => void;
  moreTextColor?: string;
  displayStar?: boolean;
  /** The size of mentions, authors and "Read More"; without it they are as large as the text around them. */
  fontSize?: FONT_SIZE;
  baseFontStyle?: StyleProp<TextStyle>;
  linkColor?: string;
};

/** Draws HTML from the content service and the forum as native text. */
export function HTMLContent({ content, baseFontStyle, linkColor, ...own }: HTMLContentProps) {
  if (!content) return null;

  // Flattened into one object because `fontSize` and `textAlign` are read from it further down.
  // The caller's style is last and wins.
  const base = StyleSheet.flatten([styles.text, Styles.cmsBaseFontStyle, baseFontStyle]);
  return (
    <View style={styles.blocks}>
      {readHtml(content).map((block) => {
        if (block.kind === 'rule') return <View key={block.at} style={styles.rule} />;
        if (block.kind === 'image') return <HtmlImage key={block.at} {...block} />;
        return (
          <Paragraph key={block.at} block={block} base={base}>
            {block.runs.map((run) =>
              run.tag ? (
                <OwnTagText key={run.at} run={run} base={base} {...own} />
              ) : (
                <MarkedText key={run.at} run={run} linkColor={linkColor} />
              ),
            )}
          </Paragraph>
        );
      })}
    </View>
  );
}

/**
 * Factors for the text size, looked up by `heading`, where 0 is ordinary text. On a base size of
 * 12, level 1 gives 24 and level 2 gives 19.2.
 */
const headingSizes = [1, 2, 1.6, 1.35, 1.15, 1, 1];

type ParagraphProps = { block: TextBlock; base: TextStyle; children: React.ReactNode };

function Paragraph({ block, base, children }: ParagraphProps) {
  const { heading = 0, marker, depth, isQuote, align } = block;
  const fontSize = (base.fontSize ?? 12) * (headingSizes[heading] ?? 1);
  // The order counts. The computed line height comes before the base, so a line height in the base
  // wins; size and alignment come after it and replace its own. On a base size of 16, ordinary
  // text gets a line height of 24, and a level 2 heading a size of 25.6 and a line height of 32.
  const style = [
    { lineHeight: Math.round(fontSize * (heading ? 1.25 : 1.5)) },
    base,
    { fontSize, textAlign: align ?? base.textAlign },
    heading > 0 && Styles.bold,
  ];
  // Marker and text are separate boxes in a row, so wrapped lines stay clear of the marker. Each
  // level of `depth` indents by 8.
  return (
    <View style={[styles.paragraph, { marginLeft: depth * 8 }, isQuote && styles.quote]}>
      {marker && <BaseText style={[style, styles.marker]}>{marker}</BaseText>}
      <BaseText role={heading ? 'heading' : undefined} style={[style, styles.grow]}>
        {children}
      </BaseText>
    </View>
  );
}

type MarkedTextProps = Pick<HTMLContentProps, 'linkColor'> & { run: Run };

function MarkedText({ run, linkColor = SecondaryColour.DarkBlue }: MarkedTextProps) {
  const { text, bold, italic, underlined, struck, color, link } = run;
  // A later `textDecorationLine` replaces an earlier one instead of adding to it. A run that is
  // both underlined and struck therefore needs a style with both lines, and a link counts as
  // underlined.
  const isUnderlined = underlined || link;
  // The run's own colour stands after the link colour, so a coloured link keeps its colour.
  return (
    <BaseText
      role={link ? 'link' : undefined}
      onPress={link ? () => openExternal(link) : undefined}
      style={[
        bold && Styles.bold,
        italic && styles.italic,
        isUnderlined && styles.underlined,
        struck && (isUnderlined ? styles.underlinedAndStruck : styles.struck),
        link && { color: linkColor },
        color !== undefined && { color },
      ]}
    >
      {text}
    </BaseText>
  );
}

/**
 * Leaves out the props that HTMLContent takes for itself; the rest arrive here through `own`.
 */
type OwnTagTextProps = Omit<HTMLContentProps, 'content' | 'baseFontStyle' | 'linkColor'> & {
  run: Run;
  base: TextStyle;
};

function OwnTagText({
  run: { tag, text },
  base,
  onMoreText,
  moreTextColor = PrimaryColour.ActiveBlue,
  displayStar,
  fontSize,
}: OwnTagTextProps) {
  // The base size steps in only when no `fontSize` is given; otherwise `style` is false, which
  // React Native ignores.
  const size = { fontSize, style: !fontSize && { fontSize: base.fontSize } };

  if (tag === 'taguser') {
    return <AppText {...size} color={PrimaryColour.ActiveBlue} text={`@${text}`} />;
  }
  if (tag === 'moretext') {
    return <AppText {...size} color={moreTextColor} onPress={onMoreText} text={unbroken(text)} />;
  }
  // Any other tag ends up here, as bold text with a star behind it if `displayStar` is set.
  return (
    <AppText {...size} weight={WEIGHT.Bold}>
      {text} {displayStar && <AuthorStar style={styles.star} />}
    </AppText>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 8 },
  paragraph: { flexDirection: 'row' },
  text: { color: pallette.text },
  // Without a least width a browser breaks long words too.
  grow: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  marker: { minWidth: 18 },
  quote: { borderLeftWidth: 3, borderLeftColor: PrimaryColour.IceBlue, paddingLeft: 12 },
  rule: { height: StyleSheet.hairlineWidth, backgroundColor: pallette.divider },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
  underlinedAndStruck: { textDecorationLine: 'underline line-through' },
  star: { marginRight: 4, transform: [{ translateY: 3 }] },
});
