import { BUTTON_SIZE, Button } from '@/design/buttons';
import { Styles } from '@/design/styles';
import { PageFoot } from './PageFoot';

type PageButtonProps = { testID: string; label: string; onPress: () => void };

/** Leads on from a page, over whose foot it stands. */
export const PageButton = (button: PageButtonProps) => (
  <PageFoot>
    <Button {...button} size={BUTTON_SIZE.Large} style={Styles.flex} />
  </PageFoot>
);
