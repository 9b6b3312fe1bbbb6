/** The icon names that the back end gives out, by the colour they are drawn in. */
type Palette = Record<string, string>;

const byIcon = (palette: Palette) =>
  Object.fromEntries(
    Object.entries(palette).flatMap(([color, icons]) =>
      icons.split(" ").map((icon) => [icon, { color }] as const),
    ),
  );

/** Icons of approval applications. */
export const auditApplicationLogo = byIcon({
  "#35B2FF":
    "icon-shenpi_list1 icon-shenpi_list10 icon-shenpi_list11 icon-shenpi_list16 icon-shenpi_list18 icon-shenpi_list21 icon-shenpi_list24 icon-waichu-F- icon-l_patch",
  "#1DC68C":
    "icon-shenpi_list2 icon-shenpi_list7 icon-shenpi_list13 icon-shenpi_list15 icon-shenpi_list20",
  "#FF8E34": "icon-shenpi_list3 icon-shenpi_list14 icon-shenpi_list22 icon-s_shenpi4",
  "#F96452":
    "icon-shenpi_list4 icon-shenpi_list5 icon-shenpi_list6 icon-shenpi_list8 icon-shenpi_list19 icon-s_shenpi6 icon-yinzhangshenqing-dahong-",
  "#FFB00C": "icon-shenpi_list9 icon-shenpi_list12 icon-shenpi_list23 icon-s_yingyongtubiao5",
  "#099AFF": "icon-shenpi_list17 icon-shuju-zise-",
});

/** Icons of work-report templates. */
export const reportApplicationLogo = byIcon({
  "#1DC68C": "icon-huibao2 icon-huibao4 icon-huibao15 icon-huibao16 icon-huibao18 icon-huibao22",
  "#35B2FF":
    "icon-huibao3 icon-huibao6 icon-huibao7 icon-huibao10 icon-huibao17 icon-huibao19 icon-huibao20 icon-huibao21 icon-huibao23",
  "#FFB00C":
    "icon-huibao1 icon-huibao5 icon-huibao8 icon-huibao9 icon-huibao11 icon-huibao12 icon-huibao24",
  "#F96452": "icon-huibao13 icon-huibao14",
});
