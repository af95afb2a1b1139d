import * as v from 'valibot';

/**
 * The data, if they have the shape. The error says what is missing where, but never what stood there instead: errors are
 * logged, and the data may be somebody's health or password.
 */
export function parse<Shape extends v.GenericSchema>(shape: Shape, data: unknown): v.InferOutput<Shape> {
  const { success, output, issues } = v.safeParse(shape, data);
  // To the validator a list is an object, too. Shapes that begin with anything at all have looked at it themselves.
  const isObject = typeof output === 'object' && !Array.isArray(output);
  if (success && !(isObject && Array.isArray(data) && shape.type !== 'unknown')) return output;
  const [issue] = issues ?? [];
  const place = issue && v.getDotPath(issue);
  const expected = issue ? (issue.expected ?? 'something else') : 'an object';
  throw new TypeError(`Expected ${expected}${place ? ` in ${place}` : ''}`);
}
