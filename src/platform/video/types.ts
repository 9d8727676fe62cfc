export interface VideoProps {
  accessibilityLabel?: string;
  autoPlay?: boolean;
  /** Shows only the first frame, cropped to fill the space, and takes no touch. */
  isPoster?: boolean;
  /** The video can't be had or can't be played. */
  onError?: () => void;
  /** A web address or a `data:` address. */
  uri: string;
}
