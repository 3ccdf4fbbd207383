/*
 * Lets a list of revenue conditions be stored as one record.
 */
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.UserValue;

internal sealed class UserValueConditions : StoredList<UserValueCondition>;
