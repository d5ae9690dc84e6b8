/**
 * The app's mark: the R of the display face, with a leg that strides out. Measured as in the font, upwards from the
 * line; it reaches from 85 to 1000 and up to 688.
 */
export const MARK = {
  bowl: 'M85 0V688H657Q732 688 781 657Q830 626 855 576Q880 526 880 465Q880 400 849 347Q818 294 768 261Q718 228 650 229H288V0ZM288 379H590Q627 379 649 401Q671 423 671 460Q671 484 661 501Q651 518 633 528Q615 538 590 537H288Z',
  /** Begins behind the bowl, for a leg of another colour. */
  leg: 'M515 300L700 0H1000L768 300Z',
  /** Keeps its distance from the bowl, for a mark of one colour. */
  freeLeg: 'M595 189L712 0H1000L843 202Q790 189 700 189Z',
};
