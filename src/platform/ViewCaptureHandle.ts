import type { Ref } from 'react';
import type { ViewProps } from 'react-native';

export type ViewCaptureHandle = {
  /** Makes a JPEG of the view and gives its address. */
  capture: () => Promise<string>;
};

export type ViewCaptureProps = ViewProps & { ref?: Ref<ViewCaptureHandle> };
