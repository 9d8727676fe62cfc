interface Fields {
  accessibilityLabel?: string;
  body?: string;
  durationMS?: number;
  showUntilTime?: number;
  title: string;
}

/** One showing of a banner. Its time runs from when it is made; with `Infinity` it stays until it is touched. */
export class BannerAlertMessage {
  static readonly defaultDurationMS = 3000;

  readonly accessibilityLabel?: string;
  readonly body?: string;
  readonly showUntilTime: number;
  readonly title: string;

  constructor({ accessibilityLabel, body, durationMS, showUntilTime, title }: Fields) {
    this.accessibilityLabel = accessibilityLabel;
    this.body = body;
    this.showUntilTime = showUntilTime ?? Date.now() + (durationMS ?? BannerAlertMessage.defaultDurationMS);
    this.title = title;
  }
}
