import { Accuracy, getCurrentPositionAsync } from "expo-location";

/** A browser would answer with the first position that it ever found. */
const options = { accuracy: Accuracy.High, maximumAge: 0 };

export const findPosition = async (_timeOut: number) =>
  (await getCurrentPositionAsync(options)).coords;
