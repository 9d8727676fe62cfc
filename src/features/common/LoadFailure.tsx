import { View } from "react-native";
import { BaseComponent } from "../../app/base/BaseComponent";
import { InlineAlert } from "../../ui";

interface Props {
  message: string;
  onPressRetry: () => void;
}

/** Stands in place of what a failed request would have shown, and offers to send it again. */
export class LoadFailure extends BaseComponent<Props> {
  render() {
    const { message, onPressRetry } = this.props;
    const { paddingHorizontal } = this.appContext.colorSchema.pages.layout;
    return (
      <View style={{ marginVertical: 20, paddingHorizontal }}>
        <InlineAlert alertType="error" linkCopy={this.labels.loadFailure.tryAgain} onLinkPress={onPressRetry}>
          {message}
        </InlineAlert>
      </View>
    );
  }
}
