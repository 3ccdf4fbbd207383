namespace Vantrel.Framework.Privacy;

/// <summary>How the player left the privacy panel.</summary>
public interface IPrivacyWeb
{
    event Action? OnCloseEvent;
    event Action? OnAgreeEvent;
    event Action? OnRefuseEvent;
}
