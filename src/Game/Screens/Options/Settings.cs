/*
 * Shows the saved sound and vibration choices on two toggles and writes each change straight back
 * to UIPreferences. OnCreate ties the toggles' sprites to their state, OnStart subscribes to the
 * privacy page's events and to the name, and OnEnterQuery then fills the toggles from the
 * preferences. The name is only displayed here, since the NickName dialog is what puts a new one
 * into the channel. Opening a legal page hides the ad banner, and the handlers from OnStart bring
 * it back.
 */
using R3;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Game.Ads;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Tracking;
using Vantrel.Mediation.Facade;

namespace Vantrel.Game.Screens.Options;

/// <summary>The settings screen: sound, vibration, the player's name, and the legal pages.</summary>
public sealed class Settings : PanelView
{
    private const float NoticeFade = 0.3f;

    public NickNameChannel NickNameChannel { get; set; } = null!;

    public Toggle Sound { get; set; } = null!;

    public Toggle Vibrate { get; set; } = null!;

    /// <summary>What a toggle's own image shows while it is off.</summary>
    public Sprite? ToggleOff { get; set; }

    /// <summary>What the toggle's child "Icon" shows while it is off.</summary>
    public Sprite? SoundOff { get; set; }

    /// <inheritdoc cref="SoundOff"/>
    public Sprite? VibrateOff { get; set; }

    public Text NameText { get; set; } = null!;

    /// <summary>The frame, which grows downwards when the consent entry is needed.</summary>
    public Rect SettingPanel { get; set; } = null!;

    public Rect PrivacySetting { get; set; } = null!;

    public required string SupportAddress { get; set; }

    /// <summary>Tells the address, since a computer without a mail program opens no mail.</summary>
    public Group AddressNotice { get; set; } = null!;

    /// <summary>
    /// Resolved anew at each use and possibly null, so callers go through a null check.
    /// </summary>
    private static IPrivacy? Privacy => D.Resolve<IPrivacy>();

    protected override void OnCreate()
    {
        WatchState(Sound, SoundOff);
        WatchState(Vibrate, VibrateOff);
    }

    /// <summary>
    /// Shows the state by sprite overrides: null while on, the off sprite while off. A toggle
    /// without an image of its own, or without a child named "Icon", skips that part.
    /// </summary>
    private void WatchState(Toggle toggle, Sprite? offIcon) => this.Watch(() => toggle.IsOn).Subscribe(isOn =>
    {
        toggle.Node.Get<Image>()?.OverrideSprite = isOn ? null : ToggleOff;
        toggle.Node.Find("Icon")?.Get<Image>()?.OverrideSprite = isOn ? null : offIcon;
    });

    protected override void OnStart()
    {
        if (Privacy?.LoadPrivacyWeb() is { } web)
        {
            // However the page ends, by closing, agreeing or refusing, the banner that OpenPage
            // hid is shown again.
            web.OnCloseEvent += ShowBanner;
            web.OnAgreeEvent += ShowBanner;
            web.OnRefuseEvent += ShowBanner;
        }

        NickNameChannel.NickName.SubscribeToText(NameText).AddTo(this);
        if (CorvaneMediation.Instance.UmpPrivacyOptionsRequired())
        {
            PrivacySetting.Node.SetActive(true);
            // The frame grows by exactly the height of the entry just switched on, so 600 with an
            // entry of 80 becomes 680. This adds to the current height, so it must run only once
            // per screen.
            SettingPanel.SetHeight(SettingPanel.Size.Y + PrivacySetting.Size.Y);
        }
    }

    private static void ShowBanner() => Advertiser.Instance.ShowBanner("home");

    [SendEvent("settings_pv")]
    protected override void OnEnterQuery() => Aspect.Run(this, () =>
    {
        // Set silently, because a plain change would count as the player's own and reach
        // OnSoundChange, which sends a click event and saves.
        Sound.SetSilently(UIPreferences.MusicEnable);
        Vibrate.SetSilently(UIPreferences.VibratorEnable);
    });

    [Audio("Boo"), SendEvent("settings_close")]
    public void OnCloseClick() => Aspect.Run(this, Router.Back);

    [Audio("Boo")]
    public void OnSoundChange(bool value) => Aspect.Run(this, () =>
    {
        Tracker.SendEvent("settings_music_click", ("mode", value ? 1 : 0));
        UIPreferences.MusicEnable = value;
    });

    [Audio("Boo")]
    public void OnVibrateChange(bool value) => Aspect.Run(this, () =>
    {
        Tracker.SendEvent("settings_vibrate_click", ("mode", value ? 1 : 0));
        UIPreferences.VibratorEnable = value;
    });

    [Audio("Boo"), SendEvent("settings_terms_click")]
    public void OnTermsOfServiceClick() => Aspect.Run(this, () => OpenPage(PrivacyAgreementType.TermsOfService));

    [Audio("Boo"), SendEvent("settings_privacy_click")]
    public void OnPrivacyPolicyClick() => Aspect.Run(this, () => OpenPage(PrivacyAgreementType.PrivacyPolicy));

    private static void OpenPage(PrivacyAgreementType page)
    {
        // Hidden before the page opens; ShowBanner undoes this through the events subscribed in
        // OnStart.
        Advertiser.Instance.HideBanner();
        Privacy?.OpenPrivacyWeb(page);
    }

    [Audio("Boo"), SendEvent("settings_feedback_click")]
    public void OnContactUsClick() => Aspect.Run(this, () =>
    {
        // The notice fades in at every click, as nothing here learns whether a mail program
        // opened.
        AddressNotice.FadeTo(1, NoticeFade).Link(Node);
        Machine.Current.OpenLink(FeedbackMail.Link(SupportAddress, Store.Player));
    });

    [Audio("Boo")]
    public void OnPlayerNameClick() => Aspect.Run(this, () => Router.Push("/NickName"));

    [Audio("Boo")]
    public void OnPrivacySettingClick() => Aspect.Run(this, CorvaneMediation.Instance.ShowUmpPrivacyOptionsForm);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Lets go of the page that OnStart loaded.
        Privacy?.ReleasePrivacyWeb();
    }
}
