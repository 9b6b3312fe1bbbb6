import { Image, type ImageStyle, type StyleProp } from "react-native";

interface Props {
  uri?: string | null;
  style: StyleProp<ImageStyle>;
}

/** A course's own picture, or the one that stands for all without. */
export const CourseCover = ({ uri, style }: Props) => (
  <Image
    source={uri ? { uri } : require("@/assets/brl/images/college/self_course.png")}
    resizeMode="cover"
    style={style}
  />
);
