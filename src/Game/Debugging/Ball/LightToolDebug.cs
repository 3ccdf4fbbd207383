/*
 * Keeps one light tool alive across scenes and points its sliders at the light it is given.
 * SetLightObject copies the light's values into the sliders, then BindLightSlider connects them so
 * that later moves write to the light. The ambient slider starts from that light's value but
 * changes every light in the scenes.
 */
using Vantrel.Game.Core.Widgets;

namespace Vantrel.Game.Debugging.Ball;

/// <summary>Three sliders that tune the light of the current level. Nothing is saved.</summary>
public sealed class LightToolDebug : Component
{
    private static readonly HostLocal<LightToolDebug?> _instance = new(() => null);

    private readonly SerialSlot _mainLightDisposable = new();
    private readonly SerialSlot _assistLightDisposable = new();
    private readonly SerialSlot _environmentLightDisposable = new();
    private Light? _mainLight;

    public static LightToolDebug? Instance => _instance.Value;

    public required Node LightToolContainer { get; set; }

    public required (Slider Slider, Text Value) Intensity { get; set; }

    public required (Slider Slider, Text Value) ShadowStrength { get; set; }

    public required (Slider Slider, Text Value) Ambient { get; set; }

    protected override void OnCreate()
    {
        // A second tool removes its whole node and leaves the first one registered.
        if (Instance.Alive())
        {
            Node.Destroy();
            return;
        }
        _instance.Value = this;
        Node.KeepAcrossScenes();
    }

    public void SetLightObject(Light? mainLight)
    {
        // Without a light, the earlier light and its bindings stay in place.
        if (mainLight is null)
            return;
        _mainLight = mainLight;
        (ShadowStrength.Slider.Min, ShadowStrength.Slider.Max) = (0, 1);
        // Set silently because the old bindings are still in place and would write these values to
        // the previous light. The values must also come before the binding, which copies them into
        // the texts.
        Intensity.Slider.SetSilently(mainLight.Intensity);
        ShadowStrength.Slider.SetSilently(mainLight.ShadowStrength);
        Ambient.Slider.SetSilently(mainLight.AmbientIntensity);
        BindLightSlider();
    }

    public void BindLightSlider()
    {
        if (!_mainLight.Alive())
            return;
        // Each slot holds one binding, so binding again replaces the old one instead of adding to
        // it.
        _mainLightDisposable.Current = Intensity.Slider.BindToLightIntensity(_mainLight, Intensity.Value);
        _assistLightDisposable.Current = ShadowStrength.Slider.BindToShadowStrength(_mainLight, ShadowStrength.Value);
        _environmentLightDisposable.Current = Ambient.Slider.BindToEnvironmentLight(Ambient.Value);
    }
}
