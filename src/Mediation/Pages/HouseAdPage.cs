using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Pages;

/// <summary>The full page of a house ad. It never closes by itself, so no level runs on while the player looks away.</summary>
public sealed class HouseAdPage : FullScreenAdPage
{
    private const float FadeSeconds = 0.2f;
    private const float InterstitialSeconds = 2;
    private const float RewardSeconds = 5;
    private const float RewardedCloseSeconds = 0.5f;

    private HousePageKind _kind;
    private double _openedAt;
    private int _shownSeconds = -1;

    public event Action? Clicked;
    public event Action? RewardEarned;

    public required Group Fade { get; init; }
    public required Node[] Slides { get; init; }
    public required Button Picture { get; init; }
    public required Button CloseButton { get; init; }
    public required Button ContinueButton { get; init; }
    public required Node Countdown { get; init; }
    public required Image CountdownRing { get; init; }
    public required Text CountdownText { get; init; }
    public required Node RewardPlate { get; init; }
    public required Text RewardText { get; init; }
    public required Node EarlyCloseWarning { get; init; }

    private bool IsRewarded => _kind == HousePageKind.Rewarded;

    /// <summary>Does ahead of the opening what takes long. The game goes on meanwhile.</summary>
    public static Task Prepare() => Assets.Require<Template>(MediationResources.HousePage).Prepare();

    /// <summary>The page number chooses the picture, so that they come in turn.</summary>
    public static HouseAdPage Open(HousePageKind kind, int pageNumber)
    {
        var page = Open<HouseAdPage>(MediationResources.HousePage);
        page.Begin(kind, pageNumber);
        return page;
    }

    protected override void OnCreate()
    {
        Picture.Clicked.AddListener(() => Clicked?.Invoke());
        CloseButton.Clicked.AddListener(Close);
        ContinueButton.Clicked.AddListener(Close);
        Begin(HousePageKind.Interstitial, 0);
    }

    public void Begin(HousePageKind kind, int pageNumber)
    {
        _kind = kind;
        _openedAt = Clock.RealTime;
        _shownSeconds = -1;
        foreach (var (index, slide) in Slides.Index())
            slide.SetActive(index == pageNumber % Slides.Length);
        RewardPlate.SetActive(IsRewarded);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var age = (float)(Clock.RealTime - _openedAt);
        var duration = _kind switch
        {
            HousePageKind.Rewarded => RewardSeconds,
            HousePageKind.Interstitial => InterstitialSeconds,
            _ => 0,
        };
        var left = Math.Max(0, duration - age);
        var closable = left == 0 || (IsRewarded && age >= RewardedCloseSeconds);

        // The dark "Loading ad..." or the offer of an ad break goes as an advert comes, so the bright board would flash through a fade.
        // A rewarded one may take a frame to be built and another to be painted, for what asked for it is still there in the first.
        Fade.Alpha = _kind switch
        {
            HousePageKind.Interstitial => 1,
            HousePageKind.Rewarded => age > 0 ? 1 : 0,
            _ => Math.Min(1, age / FadeSeconds),
        };
        CloseButton.Node.SetActive(closable);
        Countdown.SetActive(!IsRewarded && !closable);
        CountdownRing.FillAmount = left / InterstitialSeconds;
        EarlyCloseWarning.SetActive(closable && left > 0);
        ContinueButton.Node.SetActive(IsRewarded && left == 0);
        ShowSeconds((int)MathF.Ceiling(left));
    }

    private void ShowSeconds(int seconds)
    {
        if (seconds == _shownSeconds)
            return;
        _shownSeconds = seconds;
        CountdownText.Value = $"{seconds}";
        RewardText.Value = seconds > 0 ? $"Reward in {seconds} s" : "Reward earned!";
        if (IsRewarded && seconds == 0)
            RewardEarned?.Invoke();
    }
}

public enum HousePageKind { Interstitial, Rewarded, BannerDetail }
