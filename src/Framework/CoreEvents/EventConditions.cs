using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.CoreEvents;

/// <summary>The counts of a group at one firing.</summary>
internal sealed class EventConditions : StoredList<EventCondition>;
