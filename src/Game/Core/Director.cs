/*
 * Keeps the player's profile in one JSON storage, reached through Director.Instance.Store, and
 * saves it when CommitPlayer is called. The factory given to that storage adds a main game level
 * to a new player.
 */
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Storage;

namespace Vantrel.Game.Core;

// INTERIM
public sealed class Director
{
    private static readonly HostLocal<Director> _instance = new(() => new Director());

    public static Director Instance => _instance.Value;

    public Store Store { get; } = new();
}

public sealed class Store
{
    private readonly JsonStorage<Player> _player = new("Storage_Player", () =>
    {
        var player = new Player();
        player.AddMainGameLevel();
        return player;
    });

    public Player Player => _player.Data;

    public void CommitPlayer() => _player.Save();
}
