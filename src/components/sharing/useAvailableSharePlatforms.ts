import { useEffect, useState } from 'react';
import { canShareTo } from '@/platform/sharePicture';

/** Which of the two apps the phone has. Neither until it has answered. */
export function useAvailableSharePlatforms() {
  const [canShareToFacebook, setFacebook] = useState(false);
  const [canShareToInstagram, setInstagram] = useState(false);

  useEffect(() => {
    canShareTo('facebook').then(setFacebook);
    canShareTo('instagram').then(setInstagram);
  }, []);

  return { canShareToFacebook, canShareToInstagram };
}
