/*
 * Backgrounds, outer paddings and dimmed states of a whole page, each a separate style that a
 * screen combines as it needs.
 */
import { statusBarHeight } from '@/platform/statusBarHeight';
import { pallette } from '../pallette';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * The top padding of appBody is the same sum as the height of workoutOverviewNavStyle, so change
 * them together. With flexGrow, contentScrollable fills a tall screen yet still grows with long
 * content. A hidden view keeps its place in the layout.
 */
export const page = {
  body: { flex: 1, backgroundColor: pallette.bodyBackground },
  appContainer: { flex: 1, backgroundColor: pallette.appBackground },
  appContainerBlue: { flex: 1, backgroundColor: pallette.brandBlue },
  appBody: { paddingTop: styleVariables.baseNavHeight + statusBarHeight },
  navAdjustment: { paddingTop: 85 },
  markupPageContainer: { marginBottom: 100 },
  contentContainer: { paddingTop: 10, paddingHorizontal: 20 },
  contentScrollable: { flexGrow: 1 },
  scrollviewSpacer: { paddingBottom: 120 },
  nestedScrollview: { marginTop: 80, marginBottom: 40 },
  sectionHeading: { marginTop: 20, marginBottom: 10 },
  divider: {
    height: styleVariables.borderBottomWidth,
    alignSelf: 'stretch',
    borderColor: pallette.divider,
  },

  hidden: { opacity: 0 },
  inactive: { opacity: 0.5 },
  inactiveX: { opacity: 0.3 },
  androidInactive: { backgroundColor: '#f0f0f0', elevation: 1 },
} satisfies StyleFragment;
