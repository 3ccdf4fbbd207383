namespace Vantrel.Mediation.Pages;

/// <summary>A page that covers the game. While it is open the game is suspended and has lost the focus, as behind another app.</summary>
public abstract class FullScreenAdPage : Component
{
    private IDisposable? _suspension;
    private IDisposable? _focus;

    /// <summary>Raised when the page is gone and the game has its focus back.</summary>
    public event Action? Closed;

    protected static T Open<T>(string address) where T : FullScreenAdPage
    {
        var root = Assets.Instantiate(address);
        root.KeepAcrossScenes();
        var page = root.Get<T>()!;
        page._suspension = Clock.Suspend();
        page._focus = App.TakeFocus();
        return page;
    }

    public void Close()
    {
        if (!this.Alive())
            return;
        Dismiss();
        Closed?.Invoke();
    }

    /// <summary>Takes the page away without reporting a close.</summary>
    public void Dismiss()
    {
        if (!this.Alive())
            return;
        Node.Destroy();
        _suspension?.Dispose();
        _focus?.Dispose();
    }
}
