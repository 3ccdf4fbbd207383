/*
 * Registers one list of forty distinct names under the path that Faker defines, so the key here
 * always matches that constant. The list is created by the registered function, and new names can
 * simply be added to it.
 */
using Vantrel.Game.Model.Profile;

namespace Vantrel.Content.Tables;

/// <summary>The names of new players and of the robots in the race.</summary>
public static class BotNames
{
    public static void Register() => Assets.Register(Faker.BotNamesPath, () => new FakeSourceAsset
    {
        SourceList =
        [
            "Acorn", "Biscuit", "Bramble", "Button", "Clover", "Comet", "Cricket", "Dimple", "Doodle", "Ember",
            "Fennel", "Fizz", "Gumdrop", "Hazel", "Jellybean", "Juniper", "Kiwi", "Lemon", "Mango", "Maple",
            "Marble", "Mitten", "Muffin", "Noodle", "Nutmeg", "Olive", "Pebble", "Pepper", "Pickle", "Poppy",
            "Puddle", "Quill", "Radish", "Sprout", "Tango", "Toffee", "Truffle", "Waffle", "Willow", "Zigzag",
        ],
    });
}
