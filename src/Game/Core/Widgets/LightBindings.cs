/*
 * Connects sliders to light settings through Bind, which shows the slider's present value at once
 * but applies a value only when the slider changes.
 */
namespace Vantrel.Game.Core.Widgets;

/// <summary>The sliders of the light tool. Each writes its value, to two decimals, into a text.</summary>
public static class LightBindings
{
    public static IDisposable BindToLightIntensity(this Slider slider, Light light, Text text) =>
        Bind(slider, text, value => light.Intensity = value).AddTo(light);

    public static IDisposable BindToShadowStrength(this Slider slider, Light light, Text text) =>
        Bind(slider, text, value => light.ShadowStrength = value).AddTo(light);

    /// <summary>
    /// Looks the lights up at each change, so later ones are reached too. The binding is tied to no
    /// light, so its owner must dispose it.
    /// </summary>
    public static IDisposable BindToEnvironmentLight(this Slider slider, Text text) =>
        Bind(slider, text, value => Scenes.All<Light>().ForEach(light => light.AmbientIntensity = value));

    private static IDisposable Bind(Slider slider, Text text, Action<float> apply)
    {
        Show(slider.Value);
        return slider.Changed.AddListener(value =>
        {
            apply(value);
            Show(value);
        });

        // 0.456 becomes 45.6, then 46, then "0.46"; trailing zeros are not written.
        void Show(float value) => text.Value = $"{MathF.Round(value * 100) / 100}";
    }
}
