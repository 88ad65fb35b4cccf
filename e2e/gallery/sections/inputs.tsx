/*
 * Shows the kit's text fields in a handful of fixed states, with one live field among them.
 */
import { useState } from 'react';
import { Input, TextArea } from '@/design-system/kit';
import { noop } from './shared';

/**
 * Only the title lives in state, so typed text comes back to it through setTitle; the other fields
 * get the same constant value at each render.
 */
export function Inputs() {
  const [title, setTitle] = useState('Ten thousand steps');
  return (
    <>
      <Input
        label="Title"
        value={title}
        onChangeText={setTitle}
        maxLength={80}
        cleanable
        helper="Everybody who joins sees it."
      />
      <Input label="Name" placeholder="What shall we call you?" value="" helper=" " />
      <Input label="Email" value="ana@" onChangeText={noop} error="That is not a whole address." />
      <Input.Number label="Daily goal" value="10000" onChangeText={noop} />
      <Input label="Company" value="Aurora Foods" readOnly />
      <TextArea
        label="Description"
        value=""
        placeholder="Say what it is about"
        maxLength={500}
        hideMaxLength
      />
    </>
  );
}
