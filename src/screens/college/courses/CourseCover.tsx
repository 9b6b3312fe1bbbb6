import { Image, type ImageStyle, type StyleProp } from "react-native";
import { cropImage } from "@/core/utils/files";

interface Props {
  uri?: string | null;
  /** Pixels; enough for the sharpest screens. */
  size: number;
  style: StyleProp<ImageStyle>;
}

/** A course's own picture, or the one that stands for all without. */
export const CourseCover = ({ uri, size, style }: Props) => (
  <Image
    source={
      uri
        ? { uri: cropImage({ u: uri, s: size }) }
        : require("@/assets/brl/images/college/self_course.png")
    }
    resizeMode="cover"
    style={style}
  />
);
