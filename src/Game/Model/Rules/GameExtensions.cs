using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Rules;

/// <summary>Helpers that need only the interfaces of a game, and so serve every mode.</summary>
public static class GameExtensions
{
    /// <summary>Whether the play stands still: paused, lost or won.</summary>
    public static bool IsHalted(this IGame game) => game.IsPaused || game.IsFailed || game.IsVictory;

    /// <summary>The items that still lie in the box, in the order of the game's table.</summary>
    public static ICollectable[] Collectables(this IGame game) =>
        [.. game.Entities.Values.OfType<ICollectable>().Where(item => item.IsCollectable)];

    public static IRemovable[] Removables(this IGame game) => [.. game.Entities.Values.OfType<IRemovable>()];

    /// <summary>Binds a component to the game and registers it.</summary>
    public static T Attach<T>(this IGame game, T component) where T : IGameComponent
    {
        component.Bind(game);
        game.AddComponent(component);
        return component;
    }
}
