export { type Bar, BarChart, ChartLabel, ChartLine, type ChartScale } from './bar-chart';
