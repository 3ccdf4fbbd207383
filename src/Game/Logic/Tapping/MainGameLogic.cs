using System.Diagnostics.CodeAnalysis;
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Modes;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Tapping;

/// <summary>
/// The second half of a tap: hands the item that <see cref="InputLogic"/> has found to the rules, and answers with sound and vibration.
/// The rules are <see cref="BaseGame.Click"/>; they publish an <see cref="Insert"/>, upon which the slot bar flies the item in.
/// </summary>
public sealed class MainGameLogic(ObservableGameInteraction interaction, OneShotVibrationChannel mainVibration)
    : GameLogic, IGameCreate, IGameStart, IGameReset
{
    private const int TapMilliseconds = 5;
    private const int MergeMilliseconds = 40;

    protected override void Join(IGame game)
    {
        game.On(interaction.ObservePressGameObject(), OnPress);
        game.On(interaction.ObserveClickGameObject(), OnTap);
        game.On(Observable.EveryUpdate(Frames.AfterUpdate), _ => DropStaleSpotlight(game));
        game.On<Click>(OnTapAccepted);
        game.On<MergeEndMessage>(OnMergeEnd);
        game.On<Victory>(_ => OnVictory(game));
    }

    public async Task OnCreateAsync(CancellationToken cancellationToken)
    {
        if (Game is null)
            Logger.LogWarning("Game is Null!");
        else
            Logger.Log($"Game Created :{await Game.CreatAsync(cancellationToken)}");
    }

    public void OnStart() => Game?.Start();

    /// <summary>The item under the held pointer stands out; over anything else, none does.</summary>
    private void OnPress(Node? node)
    {
        if (IsInteractable(Game) && !InputUtility.IsSelectedUIObject())
            Game.Stage.Spotlight(Cast<IFocusable>(node));
    }

    /// <summary>
    /// Clears the highlight of a press that ends without a tap, as when a dialog opens or the press began on the interface.
    /// </summary>
    private static void DropStaleSpotlight(IGame game)
    {
        if (!InputUtility.IsPointerPressed() || !IsInteractable(game))
            game.Stage.Spotlight(null);
    }

    private void OnTap(Node? node)
    {
        if (!IsInteractable(Game) || Cast<IClickable>(node) is not { } item)
            return;
        Game.Stage.Spotlight(null);
        Game.Click(item);
    }

    private static bool IsInteractable([NotNullWhen(true)] IGame? game) => game is { IsPaused: false, IsFailed: false };

    /// <summary>The item that a node shows, in the given role; null for a wall, the floor or nothing.</summary>
    private T? Cast<T>(Node? node) where T : class => node is null ? null : Game?.Entities.GetValueOrDefault(node) as T;

    private void OnTapAccepted(Click click)
    {
        Sounder.Play("ClickModel");
        click.Clickable.OnClick();
        mainVibration.Raise(TapMilliseconds);
    }

    private void OnMergeEnd(MergeEndMessage merge)
    {
        if (merge.Entity is not MagicEntity)
            mainVibration.Raise(MergeMilliseconds);
    }

    private static void OnVictory(IGame game) =>
        new GameUI.Victory(game.FinalStars, game.CountdownStars, game.Level.Identifier, game.MatchNum).Publish();

    public void OnReset() => (Game as IResettable)?.Reset();
}

public sealed class ScriptableMainGameLogic : ScriptableLogic
{
    public required ObservableGameInteraction ObservableGameInteraction { get; set; }

    public required OneShotVibrationChannel MainVibration { get; set; }

    public override ILogic CreateLogic() => new MainGameLogic(ObservableGameInteraction, MainVibration);
}
