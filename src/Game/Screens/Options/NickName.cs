using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;

namespace Vantrel.Game.Screens.Options;

/// <summary>
/// The dialog in which the player types a new name. An accepted one goes into the channel, from which the profile takes it.
/// </summary>
public sealed class NickName : PanelView
{
    public NickNameChannel NickNameChannel { get; set; } = null!;

    public TextInput InputField { get; set; } = null!;

    public Toast PleaseEnterToast { get; set; } = null!;

    public Toast InvalidNameToast { get; set; } = null!;

    public Toast NameSupportToast { get; set; } = null!;

    public required AssetRef<ForbiddenWordsValidator> ValidatorAsset { get; set; }

    /// <summary>A name is made of the letters A to Z in either case, digits and underscores.</summary>
    public static bool IsNotSupport(string text) =>
        text.Length == 0 || !text.All(character => char.IsAsciiLetterOrDigit(character) || character == '_');

    protected override void OnMock() => OnRouteEnterAsync().Detach();

    protected override Tween DoEnterAnimation() => base.DoEnterAnimation().WhenCompleted(InputField.Focus);

    /// <summary>Does nothing, because the name is checked only when the player confirms it.</summary>
    public void OnInputFieldValueChanged(string text) { }

    [Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, Router.Back);

    [Audio("Boo")]
    public void OnDoneClick() => Aspect.Run(this, () =>
    {
        if (Objection(InputField.Value) is { } toast)
        {
            Show(toast);
            InputField.Focus();
            return;
        }

        NickNameChannel.Value = InputField.Value;
        Router.Back();
    });

    private Toast? Objection(string name) =>
        string.IsNullOrWhiteSpace(name) ? PleaseEnterToast
        : IsNotSupport(name) ? NameSupportToast
        : ValidatorAsset.Get().IsValidate(name) ? null
        : InvalidNameToast;

    /// <summary>All three toasts appear in the same place, so any that is still showing is hidden first.</summary>
    private void Show(Toast toast)
    {
        foreach (var other in (Toast[])[PleaseEnterToast, InvalidNameToast, NameSupportToast])
            other.Reset();
        toast.ShowToast();
    }
}
