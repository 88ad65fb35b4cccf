import { button, checkbox, checkboxSwitch, radioGroup, slider, stepper } from './controls';
import { autoComplete, dropdown, input } from './fields';
import { card, grid, list, progress, rating, tag, text } from './surfaces';

/** What stands after the "$" names the record in a theme's `components`. */
export const componentBuilders = {
  AutoComplete$AutoComplete: autoComplete,
  Button$Button: button,
  Card$Card: card,
  Checkbox$Checkbox: checkbox,
  Checkbox$CheckboxSwitch: checkboxSwitch,
  Dropdown$Dropdown: dropdown,
  Grid$Grid: grid,
  Input$Input: input,
  List$List: list,
  Progress$Progress: progress,
  RadioGroup$RadioGroup: radioGroup,
  Rating$Rating: rating,
  Slider$Slider: slider,
  Stepper$Stepper: stepper,
  Tag$Tag: tag,
  Text$Text: text,
  TextArea$TextArea: input,
};
