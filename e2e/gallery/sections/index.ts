import type { ComponentType } from 'react';
import * as basics from './basics';
import * as buttons from './buttons';
import * as cards from './cards';
import * as choices from './choices';
import * as frames from './frames';
import * as inputs from './inputs';
import * as material from './material';
import * as materialControls from './material-controls';
import * as messages from './messages';
import * as moving from './moving';
import * as older from './older';
import * as olderControls from './older-controls';
import * as pieces from './pieces';

/** Every component that one of these files exports is a section of the page. */
export const sections: Record<string, ComponentType> = {
  ...basics,
  ...buttons,
  ...choices,
  ...inputs,
  ...messages,
  ...cards,
  ...frames,
  ...material,
  ...materialControls,
  ...moving,
  ...pieces,
  ...older,
  ...olderControls,
};
