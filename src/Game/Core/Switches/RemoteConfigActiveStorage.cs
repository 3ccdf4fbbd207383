/*
 * Ties the generic storage to the switch record and forwards ClearStorage to Clear.
 */
using Vantrel.Game.Core.Records;

namespace Vantrel.Game.Core.Switches;

public sealed class RemoteConfigActiveStorage : ScriptableStorage<RemoteConfigActiveData>
{
    public void ClearStorage() => Clear();
}
