/*
 * Parses a paid report's JSON text once, then looks up its placement and serving network by member
 * name.
 */
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Records;

/// <summary>The extra parameters of a paid report.</summary>
public sealed class ExtraParams(string jsonExtraParams)
{
    private readonly JsonMembers _members = new(jsonExtraParams);

    public string? PlacementName() => _members.Text("placement_name");

    /// <summary>
    /// A missing or non-numeric id gives -1, matching the default in AdRevenuePaidInfo.
    /// </summary>
    public int NetworkId() => int.TryParse(_members.Text("network_id"), out var id) ? id : -1;

    public string? NetworkName() => _members.Text("network_name");

    public string? NetworkPlacement() => _members.Text("network_placement");
}
