using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Plugin.House;

/// <summary>One native client of the house plug-in, with the units that it has been asked for.</summary>
internal sealed record HouseClient(HouseAdPlugin Plugin, Platform Network, ADStyle Style, IAdMappingCallback Callback)
{
    private readonly Dictionary<string, HouseUnit> _units = [];

    public HouseUnit Unit(string unitId) => _units[unitId] = _units.GetValueOrDefault(unitId) ?? new HouseUnit(this, unitId);
}
