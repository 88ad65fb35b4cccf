/*
 * Attaches the specialised fields to the plain one, as in Input.Password.
 */
import { Input as Field } from './Input';
import { Password } from './Password';
import { Email, InputNumber, Tel } from './variants';

export const Input = Object.assign(Field, { Password, Email, Number: InputNumber, Tel });

export default Input;
