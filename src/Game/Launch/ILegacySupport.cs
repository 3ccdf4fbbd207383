using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Launch;

/// <summary>Adds the registrations that the flows of the home screen need from the game's older screens.</summary>
public interface ILegacySupport
{
    void Support(IDependencyCollection collection);
}
