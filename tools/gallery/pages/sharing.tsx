/*
 * Brings together a capturable card with share buttons, a web view that sizes its own box, a time
 * picker and a modal for choosing where to share. One ref to the card is handed to both the share
 * buttons and the modal, so both work on the same view. The callbacks write into Page's state, and
 * two lines of text show the results.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { PickerHost } from '@/components/pickers/PickerHost';
import { useMinutesSecondsPicker } from '@/components/pickers/useMinutesSecondsPicker';
import { ShareButtons } from '@/components/sharing/ShareButtons';
import type { ShareType } from '@/components/sharing/ShareType';
import { GenericWebView } from '@/components/small/GenericWebView';
import { PosterTitle } from '@/components/small/PosterTitle';
import { Button } from '@/design/buttons';
import { AppText, FONT_SIZE } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { ViewCapture } from '@/platform/ViewCapture';
import type { ViewCaptureHandle } from '@/platform/ViewCaptureHandle';
import { SharePlatformModal } from '@/programs/completion/SharePlatformModal';

/**
 * The line break inside the template is plain white space in HTML. Heading, bold text and two
 * links with different schemes give the web view several kinds of content.
 */
const html = `<h2>Ten days of core</h2><p>Every day a <b>little longer</b>. Read
<a href="https://example.com/rules">the rules</a> first, or <a href="javascript:alert(1)">do not</a>.</p>`;

export function Page() {
  // Null until ViewCapture has mounted, so read it when a share starts, not while rendering.
  const view = useRef<ViewCaptureHandle>(null);
  // Owned by Page but set by ShareButtons, which gets both value and setter; null means that no
  // share image is being made.
  const [creating, setCreating] = useState<ShareType | null>(null);
  const [isAsking, setAsking] = useState(false);
  const [shared, setShared] = useState('');
  const [time, setTime] = useState(125);
  // The web view reports its height through setHeight, and the box around it is redrawn at that
  // size. It is 50 high until the first report.
  const [height, setHeight] = useState(50);
  // Starting from 125 seconds, or 2 minutes and 5 seconds, the picker writes the confirmed time
  // straight into the state that the text below shows.
  const { onEditTime } = useMinutesSecondsPicker(20, time, setTime, 'Gallery Picker');

  return (
    <View style={styles.page}>
      <ViewCapture ref={view} style={styles.card}>
        <PosterTitle
          zaravovadiText="CHALLENGE DONE"
          betterTimesText="Ten days"
          zaravovadiSize={FONT_SIZE.Mh2}
        />
        <AdvancedImage
          forcedLoad
          url="http://localhost:4000/media/covers/square/flame/trophy.png"
          width={160}
          height={160}
          style={styles.picture}
        />
        <ShareButtons
          creatingShareImage={creating}
          setCreatingShareImage={setCreating}
          viewShotRef={view}
          shareTitle="Core"
          onShareComplete={({ platform }) => setShared(`Shared: ${platform}`)}
        />
      </ViewCapture>
      <AppText text={shared} testID="shared" />
      <View style={{ height }}>
        <GenericWebView html={html} setWebViewHeight={setHeight} />
      </View>
      <AppText text={`${height} high, ${time} seconds`} testID="values" />
      <Button label="Time" onPress={onEditTime} />
      <Button label="Ask" onPress={() => setAsking(true)} />
      <SharePlatformModal
        show={isAsking}
        hide={() => setAsking(false)}
        shareTitle="Share your result"
        shareSubtitle="Let your friends know"
        viewShotRef={view}
      />
      <PickerHost />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: SPACING.Xs, gap: SPACING.Xs },
  card: {
    alignItems: 'center',
    padding: SPACING.M,
    gap: SPACING.Xs,
    backgroundColor: PrimaryColour.WarmYellow,
  },
  picture: { width: 160, height: 160, borderRadius: 15 },
});
