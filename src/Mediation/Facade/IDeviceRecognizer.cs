namespace Vantrel.Mediation.Facade;

/// <summary>Tells a tablet from a phone, which decides the banner's size.</summary>
public interface IDeviceRecognizer
{
    bool IsPadDevice();
}
