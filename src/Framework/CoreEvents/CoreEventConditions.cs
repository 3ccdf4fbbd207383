/*
 * Gives the stored list of core event conditions its own type.
 */
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.CoreEvents;

internal sealed class CoreEventConditions : StoredList<CoreEventCondition>;
