/*
 * Draws the row that the membership screens share, and picks the picture for a company. Title and
 * notes pass straight through to PictureRow, while the picture and the tag are wrapped in elements
 * first.
 */
import { Image, type ImageSourcePropType, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import { PictureRow } from "@/components/list";
import { getPixel } from "@/core/utils/metrics";

/**
 * A missing or empty logo gives the bundled picture. Both results can go straight into an Image's
 * `source`.
 */
export const companyPicture = (logo: string | null | undefined) =>
  logo ? { uri: logo } : require("@/assets/images/company.png");

interface Props {
  picture: ImageSourcePropType;
  title?: string | null;
  /**
   * Lines of text under the title, in the order given.
   */
  notes: readonly string[];
  /** Follows the name. */
  tag?: { label: string; color: string };
  /**
   * Also decides on the arrow at the end of the row: without a handler there is none.
   */
  onPress?: () => void;
}

/** A company or project with what is worth knowing of it. */
export const MembershipRow = ({ picture, tag, onPress, ...texts }: Props) => (
  <PictureRow
    {...texts}
    picture={<Image source={picture} style={styles.picture} />}
    beside={
      tag && (
        <CustomText selectable={false} style={{ fontSize: getPixel(13), color: tag.color }}>
          {tag.label}
        </CustomText>
      )
    }
    isWhole
    end={onPress && <RowArrow />}
    onPress={onPress}
  />
);

/**
 * The radius is half of the side, 22 of 44, which makes the picture round.
 */
const styles = StyleSheet.create({
  picture: { width: getPixel(44), height: getPixel(44), borderRadius: getPixel(22) },
});
