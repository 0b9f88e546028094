/** How a screen of a stack comes in. */
export enum AnimateType {
  SlideFromBottom = 'slide_from_bottom',
  SlideFromRight = 'slide_from_right',
  SlideFromLeft = 'slide_from_left',
  SlideFromTop = 'slide_from_top',
  Fade = 'fade',
}
