import {
  type FieldNode,
  GraphQLError,
  Kind,
  type SelectionSetNode,
  type ValidationRule,
} from 'graphql';

/** Several times what the app asks for at once. */
const MOST = 20;

/**
 * Under another name each time, one operation could ask for the same thing thousands of times, and
 * keep everybody else waiting.
 */
export const limitRootFields: ValidationRule = (context) => ({
  OperationDefinition({ selectionSet }) {
    const spread = new Set<string>();
    const fieldsIn = (set?: SelectionSetNode): FieldNode[] =>
      (set?.selections ?? []).flatMap((selection) => {
        if (selection.kind === Kind.FIELD) return selection;
        if (selection.kind === Kind.INLINE_FRAGMENT) return fieldsIn(selection.selectionSet);
        const name = selection.name.value;
        if (spread.has(name)) return [];
        spread.add(name);
        return fieldsIn(context.getFragment(name)?.selectionSet);
      });
    const { length } = fieldsIn(selectionSet);
    if (length <= MOST) return;
    const message = `An operation asks for at most ${MOST} things at once, and this one for ${length}.`;
    context.reportError(new GraphQLError(message));
  },
});
