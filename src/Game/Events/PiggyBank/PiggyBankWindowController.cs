using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Events.PiggyBank;

/// <summary>
/// A window in which the last level's coins drop into the pig.
/// It closes by itself, and then calls the action that came with its route. Nothing in the game uses it.
/// </summary>
public sealed class PiggyBankWindowController : BaseView
{
    public const string FillingState = "pig01";
    public const string FullState = "pig02";

    private const float EntryDelay = 0.2f;
    private const float SoundTime = 0.25f;
    private const int CoinDrops = 6;
    private const float CoinInterval = 0.2f;
    private const float ExitSeconds = 0.34f;

    /// <summary>Animates the pig. The window closes when that animation ends.</summary>
    public required StatePlayer SpinGraphicAnimation { get; set; }

    public required Slider ProgressImage { get; set; }

    public required Group SliderGroup { get; set; }

    public required Particles CoinEnterEffect { get; set; }

    public float EntryDuration { get; set; }

    public float ProgressDuration { get; set; }

    /// <summary>The nodes that shrink away as the window closes.</summary>
    public IReadOnlyList<Node> ContentObjects { get; set; } = [];

    protected override void OnStart()
    {
        var jar = PigBankManager.Default;
        var previous = jar.Progress - jar.IncrementAmount;
        PlayPig(previous >= PigBankManager.FullAmount ? FullState : FillingState).Detach();
        ProgressImage.Value = previous;
        Tweens.Sequence()
            .Append(SliderGroup.FadeTo(1, EntryDuration).Delay(EntryDelay))
            .AppendCallback(() => DropCoins().Detach())
            .Append(ProgressImage.ValueTo(jar.Progress, ProgressDuration))
            .InsertCallback(SoundTime, () => Sounder.Play("box_sound"))
            .Link(Node);
    }

    private async Task DropCoins()
    {
        for (var drop = 0; drop < CoinDrops; drop++)
        {
            await Wait.Seconds(CoinInterval, Token);
            CoinEnterEffect.Play();
        }
    }

    private async Task PlayPig(string state)
    {
        SpinGraphicAnimation.Play(state);
        await Wait.While(() => SpinGraphicAnimation.IsPlaying, Token);
        Tweens.Sequence()
            .Append(CanvasGroup?.FadeTo(0, ExitSeconds)).Join(Tweens.To(1f, 0f, ExitSeconds, ScaleContent))
            .Unscaled().Link(Node).WhenCompleted(Router.Back);
    }

    private void ScaleContent(float scale)
    {
        foreach (var content in ContentObjects)
            content.LocalScale = new Vector3(scale);
    }

    public override async Task OnRouteLeaveAsync()
    {
        await base.OnRouteLeaveAsync();
        (Route.ObjectParameter as Action)?.Invoke();
    }
}
