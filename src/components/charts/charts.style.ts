/*
 * Default sheets for the two charts: a row 260 high, in which the plot's column takes whatever
 * width the value labels leave.
 */
import { sheet } from "../theme/sheet";

export const defaultSkerlBarChartStyle = () =>
  sheet({
    barGradientEnd: { color: "#114181" },
    barGradientStart: { color: "#459dff" },
    chart: { flex: 1 },
    chartcontainer: { flex: 1, marginLeft: 5 },
    container: { alignSelf: "stretch", flexDirection: "row", height: 260, padding: 0 },
  });

export const defaultSkerlLineChartStyle = () =>
  sheet({
    container: { alignSelf: "stretch", flexDirection: "row", height: 260, padding: 0 },
    lineChart: { flex: 1 },
    lineChartContainer: { flex: 1, marginLeft: 5 },
  });
