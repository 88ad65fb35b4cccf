export { ClickableRow, type ClickableRowOption } from './clickable-row';
