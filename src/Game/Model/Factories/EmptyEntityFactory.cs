/*
 * Fulfils the factory contract without making anything: both methods ignore their arguments, and
 * the asynchronous one returns an already completed task.
 */
using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Factories;

/// <summary>For a game whose items come from elsewhere.</summary>
public sealed class EmptyEntityFactory : IEntityFactory
{
    public Task<Entity?[]> CreateAsync(Node objectContainer, int count, int repeat, CancellationToken cancellationToken) =>
        Task.FromResult<Entity?[]>([]);

    public Entity[] Create(Node objectContainer, int count, int repeat) => [];
}
