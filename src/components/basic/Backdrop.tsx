import { ImageBackground, type ImageBackgroundProps, StyleSheet } from "react-native";

/** A picture behind other content; a browser, unlike phones, has to be told to fill the whole view. */
export const Backdrop = (props: ImageBackgroundProps) => (
  <ImageBackground {...props} imageStyle={[styles.picture, props.imageStyle]} />
);

const styles = StyleSheet.create({ picture: { width: "100%", height: "100%" } });
