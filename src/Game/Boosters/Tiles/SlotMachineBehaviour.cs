using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Boosters.Tiles;

public interface ISlotMachine
{
    void SetNextTargets(int[] targets);
    IEnumerable<Image> GetSelectedSlotElements();
    void PlaySlotElementsAppearParticle();
    void Run();
}

/// <summary>Spins the reels that reveal a level's magic tile, and stops them one after another on their targets.</summary>
public sealed class SlotMachineBehaviour : Controller, ISlotMachine
{
    private (Vector2 Position, Vector2 Size)[] _restingResults = [];
    private bool _isRunning;
    private float _runDuration;

    /// <summary>In design units a second. Each reel starts a little slower, so that it travels a whole number of symbols.</summary>
    public float StartSpeed { get; set; }

    /// <summary>The seconds until the first reel stands.</summary>
    public float TotalTime { get; set; }

    public float StopInterval { get; set; }

    /// <summary>The front and the back animation each play their state once at every spin.</summary>
    public required (StatePlayer Player, string State) FrontAnimation { get; set; }

    public required (StatePlayer Player, string State) BackAnimation { get; set; }

    /// <summary>A symbol is known by its index in this list.</summary>
    public IReadOnlyList<BlurSprites> ElementSprites { get; set; } = [];

    public List<SlotMachineRunner> SlotMachineRunners { get; set; } = [];

    /// <summary>The images that take over the results, one for each reel.</summary>
    public IReadOnlyList<Image> SelectedSlotElements { get; set; } = [];

    public IReadOnlyList<Particles> SlotElementAppearParticles { get; set; } = [];
    public required AssetRef<SoundClip> TurnAudioReference { get; set; }
    public required AssetRef<SoundClip> SelectAudioReference { get; set; }

    protected override void OnCreate()
    {
        SlotMachineRunners.ForEach(reel => reel.Prepare(ElementSprites));
        _restingResults = [.. SelectedSlotElements.Select(image => (image.Rect.AnchoredPosition, image.Rect.Size))];
    }

    protected override IDisposable AddHandler()
    {
        var stops = new Bag();
        foreach (var reel in SlotMachineRunners)
            reel.OnStopEvent.AddListener(() => Play(SelectAudioReference, AudioType.SoundEffect)).AddTo(stops);
        return stops;
    }

    private static void Play(AssetRef<SoundClip> sound, AudioType type) =>
        Sounder.Instance.Play(AudioReference.Create(sound.Get(), type, 1));

    public void SetNextTargets(int[] targets)
    {
        foreach (var (reel, target) in SlotMachineRunners.Zip(targets))
            reel.Target = target;
    }

    public void Run()
    {
        ReRun();
        Play(TurnAudioReference, AudioType.BackGroundSound);
    }

    private void ReRun()
    {
        SlotMachineRunners.ForEach(reel => reel.Restart());
        _runDuration = 0;
        _isRunning = true;
        FrontAnimation.Player.Play(FrontAnimation.State);
        BackAnimation.Player.Play(BackAnimation.State);
    }

    protected override void OnFixedUpdate()
    {
        if (!_isRunning)
            return;

        if (_runDuration > TotalTime + StopInterval * SlotMachineRunners.Count)
        {
            _isRunning = false;
            ReleaseSounds();
            return;
        }

        _runDuration += Clock.FixedStep;
        for (var index = 0; index < SlotMachineRunners.Count; index++)
            SlotMachineRunners[index].RunToTarget(StartSpeed, TotalTime + index * StopInterval, _runDuration);
    }

    protected override void OnUpdate()
    {
        foreach (var reel in SlotMachineRunners)
            reel.Interpolate(_isRunning ? Clock.FixedAlpha : 1);
    }

    /// <summary>The result images. Enumerating them also puts them back over their reels and gives them the targets' pictures.</summary>
    public IEnumerable<Image> GetSelectedSlotElements()
    {
        ResetSelectedSlotElements();
        foreach (var (reel, image) in SlotMachineRunners.Zip(SelectedSlotElements))
        {
            image.Sprite = ElementSprites.ElementAtOrDefault(reel.Target)?.GetSprite(0) ?? image.Sprite;
            yield return image;
        }
    }

    private void ResetSelectedSlotElements()
    {
        foreach (var (image, rest) in SelectedSlotElements.Zip(_restingResults))
        {
            image.Alpha = 1;
            image.Rect.AnchoredPosition = rest.Position;
            image.Node.LocalScale = Vector3.One;
            image.Rect.Size = rest.Size;
        }
    }

    public void PlaySlotElementsAppearParticle()
    {
        foreach (var particles in SlotElementAppearParticles)
            particles.Play();
    }

    public void ResetPosition() => SlotMachineRunners.ForEach(reel => reel.ResetPosition());

    private void ReleaseSounds()
    {
        TurnAudioReference.Release();
        SelectAudioReference.Release();
    }

    protected override void OnDestroy() => ReleaseSounds();
}

/// <summary>The pictures of one symbol, from sharp to most blurred.</summary>
public sealed record BlurSprites(IReadOnlyList<Sprite> ElementSprites)
{
    public Sprite GetSprite(float blur) => ElementSprites[Numbers.Round(Numbers.Lerp(0, ElementSprites.Count - 1, blur))];
}
