import {
  type FieldNode,
  GraphQLError,
  Kind,
  type SelectionSetNode,
  type ValidationRule,
} from 'graphql';

/** The most root fields of an operation; the app's largest has a fraction of that. */
const MOST = 20;

/**
 * Refuses operations with too many root fields. With aliases one operation could request the same
 * field thousands of times, and block the server.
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
