/*
 * Holds the list from which Faker.RandomName picks, empty by default.
 */
namespace Vantrel.Game.Model.Profile;

public sealed class FakeSourceAsset : SettingsAsset
{
    public IReadOnlyList<string> SourceList { get; init; } = [];
}
