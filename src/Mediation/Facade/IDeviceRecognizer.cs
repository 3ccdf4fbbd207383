using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Facade;

/// <summary>Tells a tablet from a phone, which decides the banner's size.</summary>
public interface IDeviceRecognizer
{
    bool IsPadDevice();
}

/// <summary>Takes a screen for a tablet's by the length of its short side.</summary>
public sealed class DefaultDeviceRecognizer : IDeviceRecognizer
{
    private const int TabletDp = 600;

    public bool IsPadDevice() => Math.Min(Screen.Width, Screen.Height) >= Utils.Dp2Pixels(TabletDp);
}
