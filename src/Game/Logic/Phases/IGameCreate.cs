namespace Vantrel.Game.Logic.Phases;

/// <summary>The board is loaded and filled, behind the scene's cover.</summary>
public interface IGameCreate : ILogic
{
    Task OnCreateAsync(CancellationToken cancellationToken);
}
